import { FileType } from '@models/lib/common';
import { useMutation } from '@tanstack/react-query';

import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { useSaveFile } from '../documents/useSaveFile';
import { getServerFilterCriteria } from '../filters/filterClaims';
import { buildDefaultFilterState, type ClaimsFilterState } from '../filters/filterState';
import { claimsRpc } from '../rpc';

/** The list as a file, with the filters that are applied to it. */
export function useClaimsExport(appliedState: ClaimsFilterState | undefined, shown: readonly ClaimSummaryItem[]) {
  const { download } = claimsRpc.useProcedureClient().claims.v1;
  const saveFile = useSaveFile();
  const { isError, isPending, mutate, reset } = useMutation({
    async mutationFn() {
      const { endDate, startDate } = appliedState ?? buildDefaultFilterState();
      const file = await download.query({
        criteria: getServerFilterCriteria(appliedState, shown),
        end: endDate.toISODate() ?? '',
        mediaType: FileType.CSV,
        start: startDate.toISODate() ?? '',
      });
      await saveFile(file);
    },
  });
  return {
    closeExportError: reset,
    hasExportFailed: isError,
    isExporting: isPending,
    onExportButtonPress: () => mutate(),
  };
}
