import { useDownloadFile, useFileOperations, writeAndPreviewFile } from '@microapps/runtime';
import type { TransactionDocumentType } from '@models/lib/spending-accounts';
import { useMutation } from '@tanstack/react-query';

import { spendingAccountsRpc } from '../rpc';

interface DocumentRequest {
  documentId: string;
  documentType: TransactionDocumentType;
}

export function useTransactionDocumentButton({ documentId, documentType }: DocumentRequest) {
  const { transactionDocument } = spendingAccountsRpc.useProcedureClient().spendingAccounts.v1;
  const { content: downloadContent } = useDownloadFile();
  const fileOperations = useFileOperations();

  // A file that can't be saved or opened is as good as none.
  const { data, error, isError, isPending, mutate, reset } = useMutation({
    async mutationFn() {
      const document = await transactionDocument.mutate({ documentId, documentType });
      await writeAndPreviewFile(fileOperations, {
        content: downloadContent,
        contentType: document.type,
        fileBase64: document.file,
        fileNameWithExtension: document.name,
      });
      return document;
    },
  });

  function handleDocumentDownload() {
    if (documentId) mutate();
  }
  return {
    document: data,
    downloadContent,
    error,
    handleDocumentDownload,
    handleErrorClose: reset,
    handleRetryError: handleDocumentDownload,
    isPending,
    showError: isError,
  };
}
