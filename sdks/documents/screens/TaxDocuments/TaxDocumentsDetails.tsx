/*
 * Shows one tax document as a card with its plan year, its name and a link that starts the
 * download. The press handler and download state come from the hook, and a loading indicator
 * appears below the link while the download runs.
 */
import { DetailRow, LoadingIndicator, Text } from '@ui';

import { DocumentCard } from '../../components/DocumentCard';
import { TaxDocumentsLink } from './TaxDocumentsLink';
import { type TaxDocumentsDetailsProps, useTaxDocumentsDetails } from './useTaxDocumentsDetails';

/**
 * Prefix of the test IDs: plan year 2023 gives documents.taxDocumentsDetail.field.2023.
 */
const FIELD_ID = 'documents.taxDocumentsDetail.field';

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
