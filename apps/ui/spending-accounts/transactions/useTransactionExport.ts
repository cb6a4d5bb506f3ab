import { useDownloadFile, useFileOperations, writeAndPreviewFile } from '@microapps/runtime';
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
  const fileOperations = useFileOperations();
  const { content } = useDownloadFile();
  const [exporting, setExporting] = useState(false);

  /** Rejects when the file could not be had, saved or opened. */
  async function handleTransactionExport({ mediaType = FileType.CSV, ...window }: ExportRequest) {
    setExporting(true);
    try {
      const { file, name, type } = await transactionDownload.query({ ...window, mediaType });
      await writeAndPreviewFile(fileOperations, {
        content,
        contentType: type,
        fileBase64: file,
        fileNameWithExtension: name,
      });
    } finally {
      setExporting(false);
    }
  }
  return { exporting, handleTransactionExport };
}
