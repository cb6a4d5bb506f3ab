import type { ProcedureMocks } from '@microapps/runtime';
import type { spendingAccountsProcedures } from '@models/lib/procedures';
import {
  AccountIdentifierType,
  AccountStatus,
  IntegrationType,
  TransactionCategory,
  TransactionStatus,
  TransactionType,
} from '@models/lib/spending-accounts';

/** One account with a purchase, for the developers' mock mode. */
export const spendingAccountsMocks: ProcedureMocks<typeof spendingAccountsProcedures> = {
  'spendingAccounts.v1.accountsSummary': {
    accounts: [
      {
        identifier: [{ type: AccountIdentifierType.AccountId, value: 'fsa' }],
        type: { code: 'FSA' },
        status: { code: AccountStatus.Open },
        balance: { availableBalance: 1200 },
        distributions: { totalYtdDistributions: 300 },
        supportingInfo: { vendorIntegration: { integrationType: IntegrationType.Integrated } },
      },
    ],
  },
  'spendingAccounts.v1.transactionHistory': ({ endDate }) => ({
    items: [
      {
        identifier: [{ type: AccountIdentifierType.TransactionId, value: 'T1' }],
        amount: 42.5,
        category: TransactionCategory.Other,
        description: 'Contact lenses',
        status: TransactionStatus.Paid,
        transactionDate: endDate,
        type: TransactionType.Card,
      },
    ],
  }),
};
