import { useSaveFile } from '@microapps/runtime';
import type { HealthIdentificationCard } from '@models/lib/idcard';

import { idCardRpc } from '../rpc';

/** Downloads cards all at once. Rejects after the last one with the first failure; the other files stay. */
export function useIdCardFiles() {
  const { downloadIdCard } = idCardRpc.useProcedureClient().idcard.v1;
  const saveFile = useSaveFile();

  return async (cards: readonly HealthIdentificationCard[], mediaType: string): Promise<void> => {
    const context = { headers: { accept: mediaType } };
    const results = await Promise.allSettled(
      cards.map(async ({ cardType, identifier }) =>
        saveFile(await downloadIdCard.query({ identifier, type: cardType }, { context })),
      ),
    );
    const failure = results.find((result) => result.status === 'rejected');
    if (failure) throw failure.reason;
  };
}
