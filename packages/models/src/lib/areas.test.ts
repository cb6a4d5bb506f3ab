import type { z } from 'zod';

import {
  BankAccountUpdateSchema,
  ClaimIdentifierSchema,
  ClaimsMicroappDataSchema,
  EncounterSchema,
  ReimbursementMethodsSchema,
  SubmissionCardSchema,
} from './claims';
import { microappContextSchemaOf } from './common';
import { IdCardMicroappDataSchema, IdCardPublicMicroappDataSchema } from './idcard';
import { AccountTransactionSchema } from './spending-accounts';

const data = { content: {}, features: [], tenant: 'orlith-commercial', themeKey: 'brevant' };
const member = { id: 'c1001', firstName: 'Maria', lastName: 'Alvarez' };
const paperCheck = { address: {}, identifier: [], type: 'paperCheck' };
const transaction = {
  amount: 25,
  category: 'MEDICAL',
  identifier: [],
  status: 'PAID',
  transactionDate: '2024-05-01',
  type: 'CLAIM',
};

test.each<[string, z.ZodType, unknown, boolean]>([
  ['a claim number', ClaimIdentifierSchema, { type: 'claimNumber', value: '1' }, true],
  ['an identifier by its name in code', ClaimIdentifierSchema, { type: 'ClaimId', value: '1' }, false],
  ['an encounter', EncounterSchema, { serviceType: { text: 'Critical Illness' } }, true],
  ['a card for no submission', SubmissionCardSchema, { cardType: { code: 'A' }, identifier: [{ value: 'A' }] }, false],
  ['one paper check', ReimbursementMethodsSchema, { method: [paperCheck] }, true],
  ['two paper checks', ReimbursementMethodsSchema, { method: [paperCheck, paperCheck] }, false],
  ['a change of no account', BankAccountUpdateSchema, {}, false],
  ['a transaction on no day', AccountTransactionSchema, { ...transaction, transactionDate: '2024-13-01' }, false],
  ['a flag of another area', ClaimsMicroappDataSchema, { ...data, features: ['idcard.fax'], member }, false],
  ['a context without a member', IdCardMicroappDataSchema, data, false],
  ['a public context', IdCardPublicMicroappDataSchema, data, true],
  ['a public context with a member', IdCardPublicMicroappDataSchema, { ...data, member }, false],
])('%s', (_name, schema, value, isAccepted) => expect(schema.safeParse(value).success).toBe(isAccepted));

test('a transaction is in dollars unless it says otherwise', () => {
  expect(AccountTransactionSchema.parse(transaction).currency).toBe('USD');
  expect(AccountTransactionSchema.parse({ ...transaction, currency: 'EUR' }).currency).toBe('EUR');
});

test('a context may be in the performance environment, and keeps the host’s handlers', () => {
  const walletApi = { canAddToWallet: () => true };
  const handlers = { logger: {}, navigationHandler: {}, persistentStorageAdapter: {}, walletApi };
  const context = { data: { ...data, member }, environment: 'zqn-perf', language: 'es', ...handlers };
  expect(microappContextSchemaOf(ClaimsMicroappDataSchema).parse(context).walletApi).toBe(walletApi);
  expect(() => microappContextSchemaOf(ClaimsMicroappDataSchema).parse({ ...context, logger: undefined })).toThrow();
});
