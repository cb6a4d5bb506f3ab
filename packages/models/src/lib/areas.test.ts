/*
 * Feeds sample values to the schemas of several areas and checks whether they are accepted and
 * what parsing gives back. The constants hold shared sample objects, which the tests spread into
 * new ones with one part changed, so that a failure points to that part. One table covers plain
 * acceptance or refusal. The separate tests after it cover results that a yes or no can't show:
 * defaults, converted dates, object identity and the order of messages.
 */
import type { z } from 'zod';

import {
  createBaseSchemaFromConfig,
  hasConsecutiveUsernameChars,
  PasswordSchema,
  USERNAME_RULES,
  UsernameSchema,
} from './authentication';
import {
  BankAccountUpdateSchema,
  ClaimIdentifierSchema,
  ClaimsMicroappDataSchema,
  EncounterSchema,
  PharmacyDetailSchema,
  ReimbursementMethodsSchema,
  SubmissionCardSchema,
} from './claims';
import { microappContextSchemaOf } from './common';
import { IdCardMicroappDataSchema, IdCardPublicMicroappDataSchema } from './idcard';
import { CommunicationPreferenceSchema, ProfileMicroappDataSchema } from './profile';
import { AccountTransactionSchema, SpendingAccountSchema } from './spending-accounts';
import {
  AttributeUpdateSchema,
  AuthenticationListQuerySchema,
  MicroAppTenantAssignmentSchema,
  RoleListQuerySchema,
  TenantRecordSchema,
} from './tenant-manager';

/**
 * Holds no member. Rows for schemas that need one add it, while the public id card row passes this
 * object as it stands.
 */
const data = { content: {}, features: [], tenant: 'orlith-commercial', themeKey: 'brevant' };
const member = { id: 'c1001', firstName: 'Maria', lastName: 'Alvarez' };
/**
 * An identifier type that the transaction schema has no name for, yet the table expects it to be
 * accepted.
 */
const newId = { type: 'ledgerId', value: '1' };
/**
 * Used once and then twice in the same list, which shows that the limit is on the list and not on
 * the method itself.
 */
const paperCheck = { address: {}, identifier: [], type: 'paperCheck' };
/**
 * Has no value, so that the rows can add one: for this type 'PUSH' is accepted and 'MAIL' is
 * refused.
 */
const preference = { allowClearSelection: true, defaulted: false, identifier: [], type: 'NOTIFICATION' };
const vendor = { vendorIntegration: { singleSignOn: { vendor: 'Alegeus' } } };
const account = { identifier: [], status: { code: 'OPEN' }, supportingInfo: vendor, type: { code: 'FSA' } };
/**
 * Leaves out the currency, which the test of the dollar default relies on. Adding one here would
 * make that test prove nothing.
 */
const transaction = {
  amount: 25,
  category: 'MEDICAL',
  identifier: [],
  status: 'PAID',
  transactionDate: '2024-05-01',
  type: 'CLAIM',
};

// Each row gives a name, a schema, a value and the expected verdict. A refusal doesn't tell its
// reason, so a refused value should break one rule and keep the others. 'Sand box!2468' has 13
// characters, a digit, both cases and an exclamation mark, which leaves the space as the one
// cause. 'ma1984' likewise has the six characters needed and fails for its two letters followed by
// digits.
test.each<[string, z.ZodType, unknown, boolean]>([
  ['a claim number', ClaimIdentifierSchema, { type: 'claimNumber', value: '1' }, true],
  ['an identifier by its name in code', ClaimIdentifierSchema, { type: 'ClaimId', value: '1' }, false],
  ['an encounter', EncounterSchema, { serviceType: { text: 'Critical Illness' } }, true],
  ['a card for no submission', SubmissionCardSchema, { cardType: { code: 'A' }, identifier: [{ value: 'A' }] }, false],
  ['one paper check', ReimbursementMethodsSchema, { method: [paperCheck] }, true],
  ['two paper checks', ReimbursementMethodsSchema, { method: [paperCheck, paperCheck] }, false],
  ['a change of no account', BankAccountUpdateSchema, {}, false],
  ['an account that says nothing of its sign-on', SpendingAccountSchema, account, true],
  ['a transaction on no day', AccountTransactionSchema, { ...transaction, transactionDate: '2024-13-01' }, false],
  ['a transaction with an id of a new kind', AccountTransactionSchema, { ...transaction, identifier: [newId] }, true],
  ['a transaction with a nameless provider', AccountTransactionSchema, { ...transaction, provider: {} }, true],
  ['a medicine without a number', PharmacyDetailSchema, { drugName: 'Statin' }, true],
  ['a flag of another area', ClaimsMicroappDataSchema, { ...data, features: ['idcard.fax'], member }, false],
  ['a context without a member', IdCardMicroappDataSchema, data, false],
  ['a public context', IdCardPublicMicroappDataSchema, data, true],
  ['a public context with a member', IdCardPublicMicroappDataSchema, { ...data, member }, false],
  ['a profile without texts', ProfileMicroappDataSchema, { ...data, content: null, member }, true],
  ['notifications by push', CommunicationPreferenceSchema, { ...preference, value: [{ value: 'PUSH' }] }, true],
  ['notifications by mail', CommunicationPreferenceSchema, { ...preference, value: [{ value: 'MAIL' }] }, false],
  ['an assignment by nobody', MicroAppTenantAssignmentSchema, { microapp_id: 'a', tenant_id: 'b' }, false],
  ['a user name with a period at its end', UsernameSchema, 'maria.', true],
  ['two letters and numbers', UsernameSchema, 'ma1984', false],
  ['a password', PasswordSchema, 'Sandbox#2468!', true],
  ['a password that repeats a letter', PasswordSchema, 'Sandbox!!!2468', false],
  ['a password with a space', PasswordSchema, 'Sand box!2468', false],
])('%s', (_name, schema, value, isAccepted) => expect(schema.safeParse(value).success).toBe(isAccepted));

test('a transaction is in dollars unless it says otherwise', () => {
  expect(AccountTransactionSchema.parse(transaction).currency).toBe('USD');
  // A given currency must survive parsing, so the default may fill a gap but not overwrite.
  expect(AccountTransactionSchema.parse({ ...transaction, currency: 'EUR' }).currency).toBe('EUR');
});

test('a context may be in the performance environment, and keeps the host’s handlers', () => {
  // Kept in a variable because the check below compares by identity.
  const walletApi = { canAddToWallet: () => true };
  const handlers = { logger: {}, navigationHandler: {}, persistentStorageAdapter: {}, walletApi };
  const context = { data: { ...data, member }, environment: 'zqn-perf', language: 'es', ...handlers };
  // toBe passes only for the very same object, so a schema that rebuilt the wallet handlers as an
  // equal copy would fail here.
  expect(microappContextSchemaOf(ClaimsMicroappDataSchema).parse(context).walletApi).toBe(walletApi);
  // The same context with one handler undefined must throw, which shows that the logger is
  // required and not merely let through.
  expect(() => microappContextSchemaOf(ClaimsMicroappDataSchema).parse({ ...context, logger: undefined })).toThrow();
});

test('a tenant’s rules say what is wrong with a user name', () => {
  // Gives the messages in the order in which the schema reports them, or undefined when the name
  // is accepted, since there is no error then.
  const messagesOf = (username: string, rules = USERNAME_RULES) =>
    createBaseSchemaFromConfig(rules)
      .safeParse(username)
      .error?.issues.map(({ message }) => message);
  // The five characters '1 ab.' break five rules at once, and the space counts twice: as a
  // character outside the pattern and as a space. The rule on two letters stays quiet because the
  // name starts with a digit.
  expect(messagesOf('1 ab.')).toEqual([
    'Username must be at least 6 characters',
    'Contains invalid characters',
    'Username cannot contain spaces',
    'Username cannot start with a number',
    'Username cannot start or end with a period',
  ]);
  // With both rules switched off the leading 1 and the final period pass, and undefined stands for
  // no error.
  expect(messagesOf('1maria.', { ...USERNAME_RULES, noLeadingNumber: false, noLeadingTrailingPeriod: false })).toBe(
    undefined,
  );
  // The parts of 'maria' are 'mar', 'ari' and 'ria'. The first is found in 'MARi' once case is
  // ignored.
  expect(hasConsecutiveUsernameChars('Sandbox#MARi', 'maria')).toBe(true);
  // A name of two characters has no part of three, so the answer is false although 'anything'
  // contains 'an'.
  expect(hasConsecutiveUsernameChars('anything', 'an')).toBe(false);
});

test('the tenant manager reads times in each form, and takes an attribute for a text', () => {
  const at = '2024-05-01T09:30:00.000Z';
  // The same moment as ISO text and as milliseconds. Both must come out as equal Date objects.
  const tenant = { id: 'a', name: 'A', created_at: at, updated_at: Date.parse(at) };
  expect(TenantRecordSchema.parse(tenant)).toMatchObject({ created_at: new Date(at), updated_at: new Date(at) });
  expect(TenantRecordSchema.safeParse({ ...tenant, created_at: 'soon' }).success).toBe(false);
  expect(AttributeUpdateSchema.parse({ id: 'a' })).toEqual({ id: 'a', data_type: 'string' });
  // An empty query gets a page of 50 from offset 0 in one list, while the other adds no defaults.
  expect([AuthenticationListQuerySchema.parse({}), RoleListQuerySchema.parse({})]).toEqual([
    { limit: 50, offset: 0 },
    {},
  ]);
});
