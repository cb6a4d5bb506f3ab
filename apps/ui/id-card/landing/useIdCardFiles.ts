import { useDownloadFile, useFileOperations, writeAndPreviewFile } from '@microapps/runtime';
import type { HealthIdentificationCard } from '@models/lib/idcard';

import { idCardRpc } from '../rpc';

/** Downloads cards all at once. Rejects after the last one with the first failure; the other files stay. */
export function useIdCardFiles() {
  const { downloadIdCard } = idCardRpc.useProcedureClient().idcard.v1;
  const { content } = useDownloadFile();
  const fileOperations = useFileOperations();

  return async (cards: readonly HealthIdentificationCard[], mediaType: string): Promise<void> => {
    const context = { headers: { accept: mediaType } };
    const results = await Promise.allSettled(
      cards.map(async ({ cardType, identifier }) => {
        const { file, name, type } = await downloadIdCard.query({ identifier, type: cardType }, { context });
        await writeAndPreviewFile(fileOperations, {
          content,
          contentType: type,
          fileBase64: file,
          fileNameWithExtension: name,
        });
      }),
    );
    const failure = results.find((result) => result.status === 'rejected');
    if (failure) throw failure.reason;
  };
}
