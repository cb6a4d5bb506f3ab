/*
 * Offers a document as an accessible or a standard PDF. The download itself belongs to the
 * parent's onDownload, while this dialog keeps track of the form being fetched and of whether the
 * last try failed.
 */
import { Alert, Dialog, Text } from '@microapps/ui';
import { useState } from 'react';

import { consoleLog } from '@core/utils';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { PdfType } from './useEobDownload';

interface EobDownloadProps<Eob> {
  eob?: Eob;
  onDismiss: () => void;
  /**
   * Has to reject when the document can't be had, since that is what brings up the error. The
   * dialog passes its onDismiss as beforeOpen.
   */
  onDownload: (eob: Eob, pdfType: PdfType, beforeOpen: () => void) => Promise<void>;
  visible: boolean;
}

/** Lets the member choose the form of a document. It stays open until one has been had. */
export function EobDownload<Eob>({ eob, onDismiss, onDownload, visible }: EobDownloadProps<Eob>) {
  const { analyticsId, content, testId } = useClaimsMicroappContext('eobDownload');
  const [pending, setPending] = useState<PdfType>();
  const [hasFailed, setHasFailed] = useState(false);
  // A parent that clears eob in onDismiss also loses the error, as nothing is drawn without a
  // document.
  if (!eob) return null;

  function dismiss() {
    // A failure keeps the dialog open even when visible is false, so it has to be cleared for the
    // dialog to close.
    setHasFailed(false);
    onDismiss();
  }

  async function download(chosen: Eob, pdfType: PdfType) {
    setHasFailed(false);
    setPending(pdfType);
    try {
      await onDownload(chosen, pdfType, onDismiss);
    } catch (error) {
      consoleLog.error('Download error:', error);
      setHasFailed(true);
    } finally {
      setPending(undefined);
    }
  }

  // While the standard form is on its way, its own button shows loading and the accessible one is
  // disabled.
  const toAction = (pdfType: PdfType, label: string) => ({
    accessibilityLabel: label,
    analytics: analyticsId`${pdfType}-pdf-click`,
    analyticsProperties: { pdfType },
    disabled: pending !== undefined && pending !== pdfType,
    label,
    loading: pending === pdfType,
    onPress: () => void download(eob, pdfType),
    testID: testId`${pdfType}-pdf-button`,
  });
  return (
    <Dialog
      actions={[toAction('accessible', content.accessiblePdfButton), toAction('standard', content.standardPdfButton)]}
      onDismiss={dismiss}
      testID={testId`container`}
      title={content.title}
      // The window has closed by the time at which a document turns out not to open.
      visible={visible || hasFailed}
    >
      <Text testID={testId`description`}>{content.description}</Text>
      {hasFailed && (
        <Alert testID={testId`error`} type="error">
          {content.downloadError}
        </Alert>
      )}
    </Dialog>
  );
}
