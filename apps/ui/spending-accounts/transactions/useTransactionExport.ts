/*
 * Downloads the transactions of a date window, as CSV unless another type is asked for, and passes
 * the result on to be saved, with a flag that is true meanwhile.
 */
import { useSaveFile } from '@microapps/runtime';
import { FileType } from '@models/lib/common';
import { useState } from 'react';

import { spendingAccountsRpc } from '../rpc';

interface ExportRequest {
  accountId: string;
  endDate: string;
  mediaType?: FileType;
  startDate: string;
}

export function useTransactionExport() {
  const { transactionDownload } = spendingAccountsRpc.useProcedureClient().spendingAccounts.v1;
  const saveFile = useSaveFile();
  const [exporting, setExporting] = useState(false);

  /** Rejects when the file could not be had, saved or opened. */
  async function handleTransactionExport({ mediaType = FileType.CSV, ...window }: ExportRequest) {
    setExporting(true);
    try {
      await saveFile(await transactionDownload.query({ ...window, mediaType }));
    } finally {
      // Also runs after a failure, so the flag cannot stay true, while the error still reaches the
      // caller.
      setExporting(false);
    }
  }
  return { exporting, handleTransactionExport };
}
