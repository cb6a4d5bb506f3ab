/*
 * Checks the pure parts of the breakdown: the choice of columns, the display of a procedure, the
 * merging of codes and the sums. Claims and lines are parsed by the model schemas, so the
 * functions receive data in the shape the schemas produce, and the column tests use the English
 * label tables.
 */
import { ClaimType, type ServiceLine, ServiceLineSchema } from '@models/lib/claims';
import { PATIENT_VIEW_ONLY } from '@models/lib/common';
import { ClaimServiceDetailsSchema, ServiceType } from '@models/lib/spending-accounts';

import { spendingAccountsContent } from '../content';
import { getColumns } from './columns';
import { sumAmounts, toServiceRow } from './serviceRow';

const tables = spendingAccountsContent.EN.costBreakdown;

/**
 * Builds the smallest line the tests need; the given fields come last and so replace the defaults.
 */
const line = (fields: object = {}): ServiceLine =>
  ServiceLineSchema.parse({ explanationCodes: [], financialSummary: {}, traceNumber: '1', ...fields });

// The first case has neither type and falls back to the general labels. The last pairs a pharmacy
// claim with a medical service, where the claim type has to win.
test.each([
  [undefined, undefined, 'billedByProvider'],
  [ClaimType.Medical, ServiceType.Medical, 'amountNotCovered'],
  [ClaimType.Vision, ServiceType.Vision, 'amountCovered'],
  [ClaimType.Pharmacy, ServiceType.Medical, 'ourDiscountedPrice'],
])('a claim of type %s for a service of type %s shows %s', (code, serviceType, column) => {
  const claim = ClaimServiceDetailsSchema.parse({ serviceType, servicesRendered: [], type: code && { code } });
  const keys = getColumns(claim, tables).map(([key]) => key);
  // Besides the one expected column, each table must begin with service and end with whatYouPay.
  expect(keys).toContain(column);
  expect([keys[0], keys.at(-1)]).toEqual(['service', 'whatYouPay']);
});

// The first case replaces the marker by the given text and then counts as having a display. The
// others contain no marker, so the procedure comes back unchanged, and a missing one is still
// given the render type text.
test.each([
  [{ code: 'A1', display: PATIENT_VIEW_ONLY }, { code: 'A1', display: 'hidden' }, 'display'],
  [{ code: 'A1' }, { code: 'A1' }, 'code'],
  [{ text: 'Visit' }, { text: 'Visit' }, 'text'],
  [undefined, undefined, 'text'],
])('the procedure %j is shown as %j by its %s', (procedure, shown, renderType) => {
  expect(toServiceRow(line({ procedure }), 'hidden').service).toEqual({ procedure: shown, renderType });
});

test('a code is listed once, with its explanation, and a total leaves out what is not known', () => {
  // C1 comes first without words and again later with them. The explained entry takes over but
  // keeps the first place, so the result is C1, C2 and then the entry without a code.
  const explanationCodes = [
    { code: 'C1' },
    { code: 'C2', display: 'two' },
    { code: 'C1', display: 'one' },
    { display: 'no code' },
  ];
  // Only the first line states a copay, and it is zero, which must count as a known amount.
  const lines = [
    line({ explanationCodes, financialSummary: { allowedInPlan: 10, copay: 0 } }),
    line({ financialSummary: { allowedInPlan: 5.5 } }),
  ];
  expect(toServiceRow(lines[0]!, '').codes.items).toEqual([
    { code: 'C1', display: 'one' },
    { code: 'C2', display: 'two' },
    { display: 'no code' },
  ]);
  // The sum 10 + 5.5 = 15.5 appears under two keys because allowedByPlan and amountCovered both
  // read allowedInPlan. The copayment is 0, not undefined, while whatYouPay has no source amount
  // on either line and stays unknown.
  const totals = sumAmounts(lines);
  expect(totals).toMatchObject({ allowedByPlan: 15.5, amountCovered: 15.5, copayment: 0 });
  expect(totals.whatYouPay).toBeUndefined();
});
