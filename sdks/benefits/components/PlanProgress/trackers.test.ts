import { fakeServiceContext } from '@testing/service';

import { defaultContent } from '../../content';
import { CommercialPlanProgressAdapter } from '../../services/adapters/CommercialPlanProgressAdapter';
import type { WireProgressCostShare } from '../../services/wire';
import { getTrackers } from './trackers';

const family = { dateOfBirth: '', firstName: '', lastName: '', userId: '' };
const adapter = new CommercialPlanProgressAdapter(
  fakeServiceContext({ content: defaultContent.EN, state: { selectedUser: family } }),
);

const limit = (value: string, accumulated: string, remaining: string, mbrCd?: string): WireProgressCostShare => ({
  accums: [{ accumulated, mbrCd, remaining }],
  benefitOptionDesc: 'In Network',
  benefitOptionNm: 'INN',
  coverageCd: mbrCd ? 'INDIVIDUAL' : 'FAMILY',
  coverageLevel: '',
  value,
});

function trackersOf(costShare: WireProgressCostShare[], user = family) {
  const member = [
    { dob: '1960-05-01', firstNm: 'Sam', lastNm: 'Lee', mbrCd: '10' },
    { dob: '2004-02-03', firstNm: 'Sam', lastNm: 'Lee', mbrCd: '30' },
  ];
  const { members = [], planProgress } = adapter.transformResponse({
    planProgressReply: { benefit: [{ cd: 'Deductible', network: [{ costShare }] }], member },
  });
  return planProgress.benefits.flatMap((benefit) => getTrackers(benefit, members, user));
}

test.each<[Parameters<typeof limit>, object]>([
  [['$1,500.75', '1500', '0.75'], { remaining: 0.75, spent: 1500, total: 1500.75 }],
  [['1500', '1550', '-50'], { remaining: 0, spent: 1550, total: 1500 }],
  [['1500', '400', 'Not Applicable'], { hasUnlimitedLimitAndRemaining: false, remaining: 1100 }],
  [['Unlimited', '400', 'Unlimited'], { hasUnlimitedLimitAndRemaining: true, spent: 400 }],
])('the limit, spent and remaining amounts %j show as %j', (amounts, expected) => {
  expect(trackersOf([limit(...amounts)])).toMatchObject([expected]);
});

test('a member gets their own figures first, not a namesake’s, and nothing is left once the family has met its limit', () => {
  const junior = { dateOfBirth: '02/03/2004', firstName: 'Sam', lastName: 'Lee', userId: 'c2' };
  const limits = [limit('3000', '3000', '0'), limit('1500', '1500', '0', '10'), limit('1500', '200', '1300', '30')];
  expect(trackersOf(limits, junior)).toMatchObject([
    { familyLimitReached: true, remaining: 0, spent: 200 },
    { isFamily: true, spent: 3000 },
  ]);
});
