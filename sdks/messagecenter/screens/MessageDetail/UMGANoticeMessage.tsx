/*
 * Offers a button that fetches a notice letter and hands it to the shared PDF download. A press is
 * tracked first, then the download hook calls load for the file's data and drives the button's
 * spinner. The button is disabled while the account is viewed under emulation.
 */
import { showErrorModal } from '@core/events';
import { usePdfDownload } from '@core/files';
import { Button } from '@ui';

import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';

/** Opens the notice letter that belongs to a message. */
export function UMGANoticeMessage({ fileId }: { fileId?: string }) {
  const { content, logger, messageCenterService, metrics, state } = useMessageCenterContext('messageDetail');
  const labels = content.umgaNoticeMessage;
  // Failures are logged with their cause, while the member sees the general error modal.
  const { download, isDownloading } = usePdfDownload((error) => {
    logger.error('Message Detail Screen | View Notice Button | Couldnot load notice', { error });
    showErrorModal();
  });

  // Without an id the promise is rejected before any request goes out, so a missing id is handled
  // as a failed load.
  async function load() {
    if (!fileId) throw new Error('File ID is not available');
    return (await messageCenterService.getNotice(fileId)).fileData;
  }

  function loadUMGANotice() {
    metrics.trackAction(MESSAGE_CENTER_TAGS.ACTIONS.MESSAGE_DETAIL_VIEW_NOTICE_BUTTON);
    void download({ fileName: `${fileId}.pdf`, load, successMessage: labels.downloadCompleteNotification });
  }

  return (
    <Button
      disabled={Boolean(state.memberContext.emulation)}
      loading={isDownloading}
      onPress={loadUMGANotice}
      testID="messagecenter.UMGANoticeMessage.readThisLetter"
      title={labels.readThisLetterButtonTitle}
    />
  );
}
