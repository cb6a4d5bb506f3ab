/*
 * Sends wire replies through the real adapter and then through getTrackers, so the tests cover
 * what the two do together, from amounts as text to figures as shown. Small builders make the
 * limits and members, and trackersOf joins the trackers of all benefits into one list. The
 * carryover test calls the adapter itself because it needs the dental reply.
 */
import { fakeServiceContext } from '@testing/service';

import { defaultContent } from '../../content';
import { CommercialPlanProgressAdapter } from '../../services/adapters/CommercialPlanProgressAdapter';
import type { WireProgressCostShare } from '../../services/wire';
import { getTrackers } from './trackers';

/**
 * Default user of trackersOf and also the selected user in the adapter's state. A test that passes
 * another user changes what getTrackers sees, not what the adapter sees.
 */
const family = { dateOfBirth: '', firstName: '', lastName: '', userId: '' };
const adapter = new CommercialPlanProgressAdapter(
  fakeServiceContext({ content: defaultContent.EN, state: { selectedUser: family } }),
);

/**
 * A member code makes this an individual's limit; without one it is the family's.
 */
const limit = (value: string, accumulated: string, remaining: string, mbrCd?: string): WireProgressCostShare => ({
  accums: [{ accumulated, mbrCd, remaining }],
  benefitOptionDesc: 'In Network',
  benefitOptionNm: 'INN',
  coverageCd: mbrCd ? 'INDIVIDUAL' : 'FAMILY',
  coverageLevel: '',
  value,
});

const namesake = (mbrCd: string, dob: string) => ({ dob, firstNm: 'Sam', lastNm: 'Lee', mbrCd });
const fatherAndSon = [namesake('10', '1960-05-01'), namesake('30', '2004-02-03')];

/**
 * Everything goes into a single network of one deductible, so the order of the result comes from
 * the ranking in getTrackers and not from several benefits.
 */
function trackersOf(costShare: WireProgressCostShare[], user = family, member = fatherAndSon) {
  const { members = [], planProgress } = adapter.transformResponse({
    planProgressReply: { benefit: [{ cd: 'Deductible', network: [{ costShare }] }], member },
  });
  return getTrackers(planProgress.benefits, members, user).flatMap(({ trackers }) => trackers);
}

// The rows check in turn that cents survive, that overspending by 50 leaves 0 instead of -50, that
// a remaining amount which is no number is worked out as 1500 - 400 = 1100, and that a limit
// counts as unlimited when its total is no number either.
test.each<[Parameters<typeof limit>, object]>([
  [['$1,500.75', '1500', '0.75'], { remaining: 0.75, spent: 1500, total: 1500.75 }],
  [['1500', '1550', '-50'], { remaining: 0, spent: 1550, total: 1500 }],
  [['1500', '400', 'Not Applicable'], { hasUnlimitedLimitAndRemaining: false, remaining: 1100 }],
  [['Unlimited', '400', 'Unlimited'], { hasUnlimitedLimitAndRemaining: true, spent: 400 }],
])('the limit, spent and remaining amounts %j show as %j', (amounts, expected) => {
  expect(trackersOf([limit(...amounts)])).toMatchObject([expected]);
});

/**
 * Same person as member 30, but with the birth date in the selected user's format. findOwnCode
 * formats the member's date before it compares the two.
 */
const junior = { dateOfBirth: '02/03/2004', firstName: 'Sam', lastName: 'Lee', userId: 'c2' };

test('a member gets their own figures first, not a namesake’s, and nothing is left once the family has met its limit', () => {
  // Member 10 is the father and is filtered out. The son's own limit would leave 1300, but the
  // family's 3000 of 3000 turns that into 0, and his tracker ranks before the family's.
  const limits = [limit('3000', '3000', '0'), limit('1500', '1500', '0', '10'), limit('1500', '200', '1300', '30')];
  expect(trackersOf(limits, junior)).toMatchObject([
    { familyLimitReached: true, remaining: 0, spent: 200 },
    { isFamily: true, spent: 3000 },
  ]);
});

test.each([
  ['the one with amounts', ['30'], [30]],
  ['none, if several have', ['10', '30'], []],
])('of two with the same name and birth date it is %s', (_whose, codes, spent) => {
  const twins = [namesake('10', '2004-02-03'), namesake('30', '2004-02-03')];
  // The code doubles as the amount spent, so a spent of 30 shows that the tracker belongs to
  // member 30. When both twins have amounts, findOwnCode gives null, which matches neither code,
  // and no figures are shown rather than someone else's.
  const limits = codes.map((code) => limit('1500', code, '', code));
  expect(trackersOf(limits, junior, twins).map((tracker) => tracker.spent)).toEqual(spent);
});

// The carryover has to have money left: 400 sets the flag on the annual maximum, 0 does not.
// Neither limit has a member code, which is how the two match.
test.each([
  ['400', true],
  ['0', false],
])('a used-up annual maximum with a carryover of %s is followed by it: %s', (left, hasCarryover) => {
  const benefit = (benefitCd: string, costShare: WireProgressCostShare) => ({
    benefitCd,
    groups: [{ coverageLevel: [{ members: [{ networks: [{ costShare: [costShare] }] }] }] }],
  });
  const { planProgress } = adapter.transformResponse({
    ddsPlanProgressReply: {
      benefit: [
        benefit('Annual Maximum', limit('1500', '1500', '0')),
        benefit('Carry Over Maximum', limit('1000', '0', left)),
      ],
    },
  });
  expect(getTrackers(planProgress.benefits, [], family)[0]?.trackers).toMatchObject([{ hasCarryover }]);
});

// Both members are called Sam Lee, so the name alone can't tell them apart and the birth date is
// added.
test('the family sees whose figures are whose', () => {
  const limits = [limit('1500', '1', '', '10'), limit('1500', '2', '', '30')];
  expect(trackersOf(limits).map(({ memberName }) => memberName)).toEqual([
    'Sam Lee (05/01/1960)',
    'Sam Lee (02/03/2004)',
  ]);
});
