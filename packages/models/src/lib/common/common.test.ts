/*
 * Tests the common schemas and guards through the index, so the exports are exercised too. A table
 * covers plain acceptance and refusal, and the tests after it look at defaults, exact messages,
 * guards and forms with files.
 */
import type { z } from 'zod';

import {
  _createMultipartFileUploadSchema,
  AddressSchema,
  asEnumOrUndefined,
  BinaryFileContentSchema,
  ClientSchema,
  CptProcedureCodeSchema,
  DatePeriodSchema,
  DiagnosisCodeSchema,
  EmailSchema,
  FileAttachmentSchema,
  hasProp,
  HostApplicationContextSchema,
  isOfEnumType,
  listEnvironments,
  ListQuerySchema,
  LogLevel,
  NavigationTargetSchema,
  NetworkError,
  QuestionnaireSchema,
  Tenant,
  TenantEnvironmentSchema,
  tenantEnvironments,
  TenantOrBrandSchema,
} from './index';

/**
 * Gives undefined when the value is accepted, so a comparison with a list of messages fails in
 * that case too.
 */
const messagesOf = (schema: z.ZodType, value: unknown) =>
  schema.safeParse(value).error?.issues.map(({ message }) => message);

// Each row holds a title, a schema, a value and whether it passes. Refused values often differ
// from a good one in a single point: 2023 has no 29 February, and '99213' is a well-formed
// procedure code but lacks `expired`, which is required there and optional for a diagnosis.
test.each<[string, z.ZodType, unknown, boolean]>([
  ['a leap day', DatePeriodSchema, { start: '2024-02-29' }, true],
  ['no such day', DatePeriodSchema, { start: '2023-02-29' }, false],
  ['a time where a day belongs', DatePeriodSchema, { start: '2024-01-01T00:00:00Z' }, false],
  ['an address use by its value', AddressSchema, { use: 'temp', state: 'California' }, true],
  ['an address use by its name', AddressSchema, { use: 'Temporary' }, false],
  ['a diagnosis code', DiagnosisCodeSchema, { value: 'Z99.89' }, true],
  ['a provisional diagnosis code', DiagnosisCodeSchema, { value: 'U07.1' }, false],
  ['a procedure code that may be expired', CptProcedureCodeSchema, { value: '99213' }, false],
  ['an environment', TenantEnvironmentSchema, 'zqn-prodoffline', true],
  ['the performance environment', TenantEnvironmentSchema, 'zqn-perf', false],
  ['the maker as a tenant', TenantOrBrandSchema, 'orlith', true],
  ['no client', ClientSchema, undefined, true],
  ['a path as an outside address', NavigationTargetSchema, { type: 'external', url: '/claims' }, false],
  ['a place in the host', NavigationTargetSchema, { type: 'internal', destination: 'claims/history' }, true],
  ['an unknown sign-on', NavigationTargetSchema, { type: 'sso', ssoType: 'SAML' }, false],
  ['a group in a group', QuestionnaireSchema, { questionnaire: [{ item: [{ linkId: 'a', item: [{}] }] }] }, false],
])('%s', (_name, schema, value, isAccepted) => expect(schema.safeParse(value).success).toBe(isAccepted));

// Defaults show only in the parsed result, so both checks read what `parse` returns and not the
// input.
test('fills in what was left out', () => {
  expect(ListQuerySchema.parse({})).toEqual({ limit: 10, offset: 0, sortDirection: 'asc' });
  const host = { application: { type: 'native', version: '1.0' }, tenant: 'orlith' };
  expect(HostApplicationContextSchema.parse(host).application.environmentMode).toBe('online');
});

// Each input has a single fault, so the list must hold exactly one message.
test('says what is wrong with an e-mail address and a file', () => {
  expect(messagesOf(EmailSchema, { emailAddress: 'maria@', identifier: [] })).toEqual(['Invalid email address']);
  expect(messagesOf(FileAttachmentSchema, { data: 'JVBERi0=', title: '' })).toEqual(['File name cannot be empty']);
  // An empty array is still a byte view, so it is the size check that refuses it.
  expect(messagesOf(BinaryFileContentSchema, new Uint8Array())).toEqual(['Buffer cannot be empty']);
});

test('lists each environment once, and refuses a table without a choice', () => {
  // A fixed count: adding or removing an environment means changing it here.
  expect(tenantEnvironments).toHaveLength(11);
  // Two tenants both list 'dev', which leaves one unique value where two are needed.
  expect(() => listEnvironments({ a: ['dev'], b: ['dev'] })).toThrow('at least 2 unique environment values');
});

test('guards values of unknown shape', () => {
  // The guard takes the enum first and returns a function of the value, which is why it can go
  // straight to `map`. It matches values by exact case.
  expect(['warn', 'WARN', 'Warn', 1].map(isOfEnumType(LogLevel))).toEqual([true, false, false, false]);
  // 'orlith' passes the wider tenant-or-brand schema above but is no value of `Tenant`.
  expect(asEnumOrUndefined(Tenant)('orlith')).toBeUndefined();
  // Null and primitives must give false and not throw.
  expect([null, 1, 'text', { data: 1 }].map((value) => hasProp(value, 'data'))).toEqual([false, false, false, true]);
  // No status was passed, so the constructor's default of 0 appears.
  expect(new NetworkError('No answer').data).toEqual({ code: 'NETWORK_ERROR', httpStatus: 0 });
});

describe('a form with files', () => {
  const schema = _createMultipartFileUploadSchema(AddressSchema);
  // Leaves the `data` field out when it is undefined; setting it would store the text 'undefined'.
  // `append` lets several files share one key, and the cast lets a test slip in a text.
  const formOf = (data: string | undefined, ...files: unknown[]) => {
    const form = new FormData();
    if (data !== undefined) form.set('data', data);
    for (const file of files) form.append('file', file as File);
    return form;
  };
  const bill = new File(['bill'], 'bill.pdf');

  test('keeps its files and drops a text among them', () => {
    // The form holds two entries under `file`, a real file and a string, and only the first comes
    // back.
    const { data, file } = schema.parse(formOf('{"city":"Reno"}', bill, 'no file'));
    expect([data, file.map(({ name }) => name)]).toEqual([{ city: 'Reno' }, ['bill.pdf']]);
  });

  // The forms are built while the tests are being collected, so `bill` and `formOf` must be
  // defined above this table.
  test.each([
    ['no data', formOf(undefined, bill), 'data field is required and must be a JSON string'],
    ['data that is no JSON', formOf('{'), 'data field must be a valid JSON string'],
    ['an empty file', formOf('{}', new File([], 'empty.pdf')), 'All files must have a size greater than 0'],
    ['no form', {}, 'Input not FormData'],
  ])('refuses %s', (_name, form, message) => expect(() => schema.parse(form)).toThrow(message));

  test('needs no data where that may be absent', () => {
    // With an optional schema the missing field is no error, and a form without files gives an
    // empty list, not undefined.
    expect(_createMultipartFileUploadSchema(AddressSchema.optional()).parse(formOf(undefined)).file).toEqual([]);
  });
});
