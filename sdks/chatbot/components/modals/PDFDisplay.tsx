/*
 * Shows a PDF that arrives as base64 text inside the modal, with a download button below it. The
 * viewer reads the document from a data URI, while the button runs shareOptions from usePdfDisplay
 * through useAction. The two paths are independent, so a document that fails to display can still
 * be downloaded. The title is put into the member's language by replacing its English wording, and
 * a title without that wording stays as it is.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAction } from '@core/hooks';
import { Icon } from '@core/models';
import { PdfView } from '@platform/pdf';
import { DrawerHeader, InlineAlert, LoadingIndicator, Text, Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PdfDisplayModal } from '../../services/types';
import type { ModalProps } from './types';
import { usePdfDisplay } from './usePdfDisplay';

export function PDFDisplay({ closeModal, modal }: ModalProps & { modal: PdfDisplayModal }) {
  const { getIcon, styles: allStyles } = useChatbotContextOnly();
  const { styles } = allStyles.modals.pdfDisplay;
  const { content, shareOptions } = usePdfDisplay(modal, closeModal);
  // `loading` disables the button and marks it as busy while a run is under way, so that a second
  // press can't start another download on top of the first.
  const { loading, run } = useAction(shareOptions);
  // Set by the viewer's onError and never set back, so the alert stands in for the viewer until
  // the modal is mounted anew.
  const [hasFailed, setHasFailed] = useState(false);
  // The record names the document in English only.
  const title = modal.title.replace('Claim EOB #', content.claimTitle);

  return (
    <View style={styles.mainContainer} testID="chatbot.modal.pdfdisplay">
      <DrawerHeader onRequestClose={() => closeModal(true)} title={title} />
      {hasFailed && (
        <InlineAlert networkRelated={false} type="error">
          {content.loadError}
        </InlineAlert>
      )}
      {modal.base64PDF && !hasFailed ? (
        <PdfView
          aria-label={title}
          onError={() => setHasFailed(true)}
          renderLoading={() => (
            <View style={styles.loadingPdf}>
              <LoadingIndicator />
            </View>
          )}
          source={{ uri: `data:application/pdf;base64,${modal.base64PDF}` }}
          style={styles.pdf}
        />
      ) : null}
      <View style={styles.footer}>
        <Touchable
          aria-busy={loading}
          aria-label={content.download}
          disabled={loading}
          onPress={() => void run()}
          style={styles.button}
          testID="chatbot.modal.pdfdisplay.download"
        >
          <Text style={styles.buttonText}>{content.download}</Text>
          {getIcon(Icon.DOWNLOAD, { style: styles.downloadButton })}
        </Touchable>
      </View>
    </View>
  );
}
