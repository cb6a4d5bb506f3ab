/*
 * Fetches a document and saves it as a single mutation, and exposes its state for a button and an
 * error alert.
 */
import { useDownloadFile, useSaveFile } from '@microapps/runtime';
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
  const saveFile = useSaveFile();

  const { data, error, isError, isPending, mutate, reset } = useMutation({
    async mutationFn() {
      const document = await transactionDocument.mutate({ documentId, documentType });
      // Awaited so that pending lasts until the file is saved and a failed save is reported like a
      // failed fetch. A retry runs both steps again.
      await saveFile(document);
      return document;
    },
  });

  function handleDocumentDownload() {
    // Guards the button and the retry alike, since both call this function. Without an id nothing
    // is sent and no error appears.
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
