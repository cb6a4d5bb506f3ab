import { useState } from 'react';

import { usePdfDownload } from '@core/files';
import { useAction } from '@core/hooks';
import { consoleLog } from '@core/utils';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { ClaimEobRequest } from '../../contract';

/** Opens one EOB at a time. A request made while another runs is ignored. */
export function useEobDownload() {
  const { claimsService, content } = useClaimsContextOnly();
  const { download, hasFailed } = usePdfDownload((error) => consoleLog.warn('Failed to download an EOB', error));
  const [loadingEobId, setLoadingEobId] = useState<string>();

  async function open({ fileName, ...request }: ClaimEobRequest & { fileName: string }, onError?: () => void) {
    setLoadingEobId(request.eobId);
    const isOpen = await download({
      fileName,
      load: () => claimsService.getClaimEob(request),
      successMessage: content.eobsSummaryScreen.downloadCompleteNotification,
    });
    setLoadingEobId(undefined);
    if (!isOpen) onError?.();
  }

  return { downloadEob: useAction(open).run, hasFailed, loadingEobId };
}
