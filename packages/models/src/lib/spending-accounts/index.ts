export {
  AccountIdentifierListSchema,
  AccountIdentifierType,
  AccountStatus,
  IntegrationType,
  type SpendingAccount,
  SpendingAccountSchema,
  SpendingAccountsSummarySchema,
  SpendingAccountType,
} from './account';
export { SpendingAccountsContentEntrySchema, SpendingAccountsContentListSchema } from './content';
export { Feature } from './features';
export { SpendingAccountsMicroappDataSchema } from './microapp';
export {
  type AccountTransaction,
  AccountTransactionSchema,
  TransactionCategory,
  type TransactionHistory,
  TransactionHistorySchema,
  TransactionMethod,
  TransactionStatus,
  TransactionType,
} from './models';
export {
  type ClaimServiceDetails,
  ClaimServiceDetailsSchema,
  ServiceType,
  type TransactionDetails,
  TransactionDetailsSchema,
  TransactionDocumentType,
} from './transactionDetails';
