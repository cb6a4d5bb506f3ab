import { useSaveFile } from '@microapps/runtime';
import { useSnackbar } from '@microapps/ui';
import type { Claim } from '@models/lib/claims';
import { useState } from 'react';

import { consoleLog } from '@core/utils';

import { claimsRpc } from '../rpc';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export type NotificationDocument = NonNullable<Claim['notificationDocuments']>[number];

/** Opens the letters about a claim. */
export function useNotificationDownload() {
  const { content } = useClaimsMicroappContext('notificationDownload');
  const { download } = claimsRpc.useProcedureClient().notificationDocument.v1;
  const showSnackbar = useSnackbar();
  const saveFile = useSaveFile();
  const [downloading, setDownloading] = useState(false);

  /** Tells the member of a failure, and rejects. */
  async function handleNotificationDownload(
    { downloadToken }: Pick<NotificationDocument, 'downloadToken'>,
    beforeOpen?: () => void,
  ) {
    setDownloading(true);
    try {
      await saveFile(await download.query({ accessibilityIndicator: true, downloadToken }), beforeOpen);
    } catch (error) {
      consoleLog.error('Failed to download notification:', error);
      showSnackbar({ message: content.downloadError });
      throw error;
    } finally {
      setDownloading(false);
    }
  }
  return { downloading, handleNotificationDownload };
}
