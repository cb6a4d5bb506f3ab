import { getFinancialSummary } from './financialSummary';

test('amounts add up to the cent, in the order first met, without those that are always zero', () => {
  const totals = getFinancialSummary({
    servicesRendered: [
      { financialSummary: { copay: 0, patientResponsibility: 0.1, planPaid: 0 } },
      {},
      { financialSummary: { copay: null, patientResponsibility: 0.2, planPaid: 40 } },
    ],
  });
  expect(Object.entries(totals ?? {})).toEqual([
    ['patientResponsibility', 0.3],
    ['planPaid', 40],
  ]);
});

test('a claim without services has no summary; an empty list has an empty one', () => {
  expect(getFinancialSummary({})).toBeUndefined();
  expect(getFinancialSummary({ servicesRendered: [] })).toEqual({});
});
