import { useSaveFile } from '@microapps/runtime';
import type { HealthIdentificationCard } from '@models/lib/idcard';

import { idCardRpc } from '../rpc';

/**
 * Downloads cards all at once, and then opens them. Rejects after the last one with the first failure; the other files
 * stay. `beforeOpen` closes the window that asked for them.
 */
export function useIdCardFiles() {
  const { downloadIdCard } = idCardRpc.useProcedureClient().idcard.v1;
  const saveFile = useSaveFile();

  return async (
    cards: readonly HealthIdentificationCard[],
    mediaType: string,
    beforeOpen?: () => void,
  ): Promise<void> => {
    const context = { headers: { accept: mediaType } };
    const downloads = await Promise.allSettled(
      cards.map(({ cardType, identifier }) => downloadIdCard.query({ identifier, type: cardType }, { context })),
    );
    const files = downloads.flatMap((result) => (result.status === 'fulfilled' ? result.value : []));
    const openings = await Promise.allSettled(files.map((file) => saveFile(file, beforeOpen)));
    const failure = [...downloads, ...openings].find((result) => result.status === 'rejected');
    if (failure) throw failure.reason;
  };
}
