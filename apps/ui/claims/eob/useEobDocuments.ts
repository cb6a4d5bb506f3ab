/*
 * Keeps the state of EOB downloads and of the dialog that asks for the PDF's form. A press on a
 * download button stores its arguments in chosen, which makes the dialog visible, and the form
 * picked there starts the download. While it runs, downloadingEobId names the EOB, and a failure
 * ends in a snackbar that can retry.
 */
import { useDownloadFile } from '@microapps/runtime';
import { type Focusable, useSnackbar } from '@microapps/ui';
import type { ClaimType } from '@models/lib/claims';
import { type RefObject, useState } from 'react';

import { consoleLog } from '@core/utils';

import { type PdfType, useEobDownload } from '../documents/useEobDownload';

/** The button is where the focus returns to after a failure. */
export type OnEobDownload = (eobId: string, claimId: string, button: RefObject<Focusable | null>) => void;

/** Opens an EOB in the form that the member chooses. */
export function useEobDocuments(claimType: ClaimType) {
  const { content } = useDownloadFile();
  const showSnackbar = useSnackbar();
  const { downloadEob } = useEobDownload();
  const [downloadingEobId, setDownloadingEobId] = useState<string>();
  const [chosen, setChosen] = useState<Parameters<OnEobDownload>>();

  async function download(eob: Parameters<OnEobDownload>, pdfType: PdfType) {
    const [eobId, claimId, button] = eob;
    setDownloadingEobId(eobId);
    try {
      await downloadEob(eobId, claimId, claimType, pdfType);
    } catch (error) {
      consoleLog.error('Download failed:', error);
      // The retry uses the EOB and form of this very call, so it skips the dialog and isn't
      // affected by what has been chosen since.
      showSnackbar({
        actions: [{ label: content.retry, onPress: () => void download(eob, pdfType) }],
        message: content.downloadFailed,
        restoreFocusRef: button,
      });
    } finally {
      // Another one may have been started since.
      setDownloadingEobId((current) => (current === eobId ? undefined : current));
    }
  }
  const choose = (pdfType: PdfType) => () => {
    if (chosen) void download(chosen, pdfType);
  };
  const handleEobDownload: OnEobDownload = (...eob) => setChosen(eob);

  return {
    accessibilityDialog: {
      onAccessiblePdfPress: choose('accessible'),
      // Only this clears the choice. Picking a form starts the download but leaves chosen set.
      onDismiss: () => setChosen(undefined),
      onStandardPdfPress: choose('standard'),
      visible: chosen !== undefined,
    },
    downloadingEobId,
    handleEobDownload,
  };
}
