import { useSaveFile } from '@microapps/runtime';
import { createDateTime } from '@microapps/ui';
import { FileType } from '@models/lib/common';
import { useMutation } from '@tanstack/react-query';

import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { getServerFilterCriteria } from '../filters/filterClaims';
import { buildDefaultFilterState, type ClaimsFilterState } from '../filters/filterState';
import { claimsRpc } from '../rpc';

interface Listed {
  appliedState: ClaimsFilterState | undefined;
  /** A claim that was looked up, which the filters would leave out. */
  found: ClaimSummaryItem | undefined;
  shown: readonly ClaimSummaryItem[];
}

function getExportRequest({ appliedState, found, shown }: Listed) {
  if (found) {
    const day = createDateTime(found.serviceDate ?? found.created);
    return { criteria: [{ type: 'claimId' as const, value: [found.claimNumber] }], endDate: day, startDate: day };
  }
  const { endDate, startDate } = appliedState ?? buildDefaultFilterState();
  return { criteria: getServerFilterCriteria(appliedState, shown), endDate, startDate };
}

/** The list as a file, with the filters that are applied to it. */
export function useClaimsExport(listed: Listed) {
  const { download } = claimsRpc.useProcedureClient().claims.v1;
  const saveFile = useSaveFile();
  const { isError, isPending, mutate, reset } = useMutation({
    async mutationFn() {
      const { criteria, endDate, startDate } = getExportRequest(listed);
      const file = await download.mutate({
        criteria,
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
