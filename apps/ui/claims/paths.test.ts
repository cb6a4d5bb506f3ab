import { pathConfig } from './paths';

const { BillingTerms, ClaimQuestionnaire, ClaimsSummary } = pathConfig;

test.each([
  [ClaimsSummary.parse.type, 'dental', 'dental'],
  [ClaimsSummary.parse.type, 'hospital', undefined],
  [ClaimsSummary.parse.type, 'toString', undefined],
  [ClaimsSummary.parse.claimId, '', undefined],
  [ClaimsSummary.parse.scrollTrigger, '17', 17],
  [ClaimsSummary.parse.scrollTrigger, '', undefined],
  [ClaimsSummary.parse.scrollTrigger, 'soon', undefined],
  [ClaimQuestionnaire.parse.formType, 'spending-account', 'spending-account'],
  [ClaimQuestionnaire.parse.formType, 'other', undefined],
  [ClaimQuestionnaire.parse.subType, 'RX', 'RX'],
  // The host lowers the case of a path.
  [BillingTerms.parse.claimTypeCode, 'medical', 'MEDICAL'],
])('a link’s parameter is read, or dropped (%#)', (read, text, value) => expect(read(text)).toBe(value));

test('a link carries the time of a scroll request, or nothing', () => {
  const { scrollTrigger } = ClaimsSummary.stringify;
  expect([scrollTrigger(12), scrollTrigger(undefined)]).toEqual(['12', '']);
});
