/*
 * Renders the links that download one tax form. A form with an on-demand accessible version gets
 * two links, the accessible one first, and both labels then carry a prefix that tells them apart.
 * Any other form gets a single link labelled with its bare name.
 */
import { Icon } from '@core/models';
import { PdfLink } from '@ui';

import type { TaxDocument } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';

export function TaxDocumentsLink({
  document,
  onPress,
}: {
  document: TaxDocument;
  /**
   * Receives true for the accessible version and false for the standard one.
   */
  onPress: (accessible: boolean) => void;
}) {
  const { content, getIconNode } = useDocumentsContext('taxDocumentsLink');
  const { hasOnDemandAccessibleVersion, linkName } = document;
  return (
    <>
      {hasOnDemandAccessibleVersion && (
        <PdfLink
          icon={getIconNode(Icon.PDF_WINDOW)}
          label={content.accessiblePdf + linkName}
          onPress={() => onPress(true)}
          testID="documents.taxDocumentsDetail.downloadAccessibleTaxDocument"
        />
      )}
      <PdfLink
        label={hasOnDemandAccessibleVersion ? content.standardPdf + linkName : linkName}
        onPress={() => onPress(false)}
        testID="documents.taxDocumentsDetail.downloadTaxDocument"
      />
    </>
  );
}
