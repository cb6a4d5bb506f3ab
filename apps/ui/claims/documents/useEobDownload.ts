import { useSaveFile } from '@microapps/runtime';
import type { ClaimType } from '@models/lib/claims';
import { useCallback } from 'react';

import { claimsRpc } from '../rpc';

export type PdfType = 'accessible' | 'standard';

export function useEobDownload() {
  const { download } = claimsRpc.useProcedureClient().eob.v1;
  const saveFile = useSaveFile();
  /** Rejects when the document could not be had, saved or opened. */
  const downloadEob = useCallback(
    async (eobId: string, claimId: string, claimType: ClaimType, pdfType: PdfType, beforeOpen?: () => void) => {
      const accessibilityIndicator = pdfType === 'accessible';
      await saveFile(await download.query({ accessibilityIndicator, claimId, claimType, eobId }), beforeOpen);
    },
    [download, saveFile],
  );
  return { downloadEob };
}
