/*
 * Tells the member that there are no tax documents, using the shared alert and the context's
 * texts.
 */
import { EmptyAlert } from '../../components/EmptyAlert';
import { useDocumentsContext } from '../../DocumentsContext';

export function TaxDocumentsEmptyAlert() {
  const { content } = useDocumentsContext('taxDocumentsEmptyAlert');
  return <EmptyAlert body={content.errorMessage} testID="documents.tax.noDocuments" title={content.noTaxDocuments} />;
}
