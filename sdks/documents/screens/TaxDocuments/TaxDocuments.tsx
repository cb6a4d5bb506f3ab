/*
 * Puts the tax documents page together: a header with links, one card for each document or an
 * alert when there are none, and the preference drawer. The header opens the drawer through the
 * hook's state, and the cards share the page's download error.
 */
import { Page } from '../../components/Page';
import { DocumentsCommunicationPreferenceDrawer } from './DocumentsCommunicationPreferenceDrawer';
import { TaxDocumentsDetails } from './TaxDocumentsDetails';
import { TaxDocumentsEmptyAlert } from './TaxDocumentsEmptyAlert';
import { TaxDocumentsHeader } from './TaxDocumentsHeader';
import { useTaxDocuments } from './useTaxDocuments';

export function TaxDocuments() {
  const { documents, downloadError, isDrawerVisible, onCommunicationPreferencePress, onDrawerClose } =
    useTaxDocuments();
  // The drawer stays mounted while hidden; only its visible prop changes.
  return (
    <Page downloadError={downloadError}>
      <TaxDocumentsHeader onCommunicationPreferencePress={onCommunicationPreferencePress} />
      {documents.length === 0 && <TaxDocumentsEmptyAlert />}
      {documents.map((document) => (
        <TaxDocumentsDetails key={document.uuid} document={document} onDownloadError={downloadError.show} />
      ))}
      <DocumentsCommunicationPreferenceDrawer onClose={onDrawerClose} visible={isDrawerVisible} />
    </Page>
  );
}
