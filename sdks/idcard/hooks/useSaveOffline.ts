/*
 * Runs a download as an action with a busy flag. The caller brings the download itself, and the
 * hook adds the ID card context, the log entry and the alert.
 */
import { useAction } from '@core/hooks';
import { usePageAlert } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import type { DownloadContext } from '../services/offline/download';

/** `save` tells whether it worked, and shows an alert when it did not. */
export function useSaveOffline() {
  const context = useIDCardContext();
  const { addError, clearAlerts } = usePageAlert();
  const { loading: isSaving, run: save } = useAction(
    async (download: (context: DownloadContext) => Promise<void>) => {
      // Comes first, so that a retry doesn't run under the alert of the attempt before.
      clearAlerts();
      await download(context);
    },
    (error) => {
      context.logger.error('Failed to save the ID card', { error, remote: true });
      addError(context.content.savedCard.saveError);
    },
  );

  return { isSaving, save };
}
