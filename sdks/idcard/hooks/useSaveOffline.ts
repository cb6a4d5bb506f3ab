import { useState } from 'react';

import { usePageAlert } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import type { DownloadContext } from '../services/offline/download';

/** `save` tells whether it worked, and shows an alert when it did not. */
export function useSaveOffline() {
  const context = useIDCardContext();
  const { addError, clearAlerts } = usePageAlert();
  const [isSaving, setSaving] = useState(false);

  async function save(download: (context: DownloadContext) => Promise<void>): Promise<boolean> {
    clearAlerts();
    setSaving(true);
    try {
      await download(context);
      return true;
    } catch (error) {
      context.logger.error('Failed to save the ID card', { error, remote: true });
      addError(context.content.savedCard.saveError);
      return false;
    } finally {
      setSaving(false);
    }
  }

  return { isSaving, save };
}
