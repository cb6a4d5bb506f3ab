import { Icon } from '@core/models';
import { DetailRow, LoadingIndicator, Text } from '@ui';

import { DocumentCard } from '../../components/DocumentCard';
import { PdfLink } from '../../components/PdfLink';
import type { TaxDocument } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';
import { type TaxDocumentsDetailsProps, useTaxDocumentsDetails } from './useTaxDocumentsDetails';

const FIELD_ID = 'documents.taxDocumentsDetail.field';

function TaxDocumentsLink({ document, onPress }: { document: TaxDocument; onPress: (accessible: boolean) => void }) {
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

export function TaxDocumentsDetails(props: TaxDocumentsDetailsProps) {
  const { content, isDownloading, onTaxDocumentPress } = useTaxDocumentsDetails(props);
  const { document } = props;
  const actions = (
    <>
      <Text bodySmall testID={`${FIELD_ID}.documents.taxDocumentName`}>
        {content.documentType}
      </Text>
      <TaxDocumentsLink document={document} onPress={onTaxDocumentPress} />
      {isDownloading && <LoadingIndicator testID="documents.taxDocuments.loadingIndicator" />}
    </>
  );
  return (
    <DocumentCard actions={actions}>
      <DetailRow
        label={content.taxYear}
        prominent
        testID={`${FIELD_ID}.${document.planYear}`}
        value={document.planYear}
      />
    </DocumentCard>
  );
}
