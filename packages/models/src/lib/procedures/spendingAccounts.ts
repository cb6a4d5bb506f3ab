/*
 * Ties each spending-account call to the schemas for its input and its answer, keyed by a
 * versioned path. `query` and `mutation` only tag such a pair with its kind; the checking is left
 * to whoever parses with the schemas. The two calls that cover a span of time share
 * `accountWindow`, so a change to it reaches both the history and its download.
 */
import { z } from 'zod';

import { DownloadedFileSchema, FileType } from '../common/files';
import { SpendingAccountsSummarySchema } from '../spending-accounts/account';
import { TransactionHistorySchema } from '../spending-accounts/models';
import { TransactionDetailsSchema, TransactionDocumentType } from '../spending-accounts/transactionDetails';
import { RemoteConfigurationSchema } from './configuration';
import { mutation, query } from './procedure';
import { utilityProcedures } from './utility';

/** An empty account id finds nothing. */
const accountWindow = z.object({ accountId: z.string(), startDate: z.iso.date(), endDate: z.iso.date() });

/**
 * `accountsSummary` takes `undefined` as its input and rejects `{}`, while `microappConfiguration`
 * needs the object. The utility entries are spread first, so an equal key further down would
 * replace one of them.
 */
export const spendingAccountsProcedures = {
  ...utilityProcedures,
  'spendingAccounts.v1.microappConfiguration': query(z.object({}), RemoteConfigurationSchema),
  'spendingAccounts.v1.accountsSummary': query(z.void(), SpendingAccountsSummarySchema),
  /** By date, the newest first. */
  'spendingAccounts.v1.transactionHistory': query(accountWindow, TransactionHistorySchema),
  'spendingAccounts.v1.transactionDownload': query(
    accountWindow.extend({ mediaType: z.enum(FileType) }),
    DownloadedFileSchema,
  ),
  'spendingAccounts.v1.transactionDetails': query(
    z.object({ accountId: z.string(), transactionId: z.string() }),
    TransactionDetailsSchema,
  ),
  'spendingAccounts.v1.transactionDocument': mutation(
    z.object({ documentId: z.string(), documentType: z.enum(TransactionDocumentType) }),
    DownloadedFileSchema,
  ),
};
