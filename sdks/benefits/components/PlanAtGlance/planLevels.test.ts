import {
  getMemberPlanLevelInformation,
  getPhases,
  getPlanLevelBenefitDescriptions,
  getProgressDetails,
} from './planLevels';

const level = { benefitCode: 'deductible', description: '', familyLimitReached: false, name: 'Deductible' };

test.each([
  [250, 1000, false, 0.25, 'INCOMPLETE'],
  [1000, 1000, false, 1, 'COMPLETE'],
  [1200, 1000, false, 1.2, 'COMPLETE'],
  [0, undefined, false, 0, 'INCOMPLETE'],
  [undefined, undefined, false, 0, 'COMPLETE'],
  [undefined, 'Unlimited', false, 0, 'INCOMPLETE'],
  [300, 0, false, 300, 'INCOMPLETE'],
  [250, 1000, true, 0.25, 'COMPLETE'],
  ['$250.00', '$1,000.00', false, 0.25, 'INCOMPLETE'],
])('%s of %s, family limit reached: %s', (accumulatedAmount, limit, familyLimitReached, progress, status) =>
  expect(getProgressDetails({ ...level, accumulator: { accumulatedAmount, limit }, familyLimitReached })).toMatchObject(
    { progress, status },
  ),
);

test.each([
  [false, 156.6],
  [true, 0],
])(
  'what remains is worked out where the back end leaves it out; family limit reached: %s',
  (familyLimitReached, left) => {
    const accumulator = { accumulatedAmount: 93.4, limit: 250 };
    expect(getProgressDetails({ ...level, accumulator, familyLimitReached }).remaining).toBe(left);
  },
);

test.each([
  [3000, 3000, ['COMPLETE', 'COMPLETE']],
  [2900, 3000, ['INCOMPLETE', 'INCOMPLETE']],
  // There is no maximum.
  [0, 0, ['INCOMPLETE', 'COMPLETE']],
])('with %s of %s at most out of pocket, an unmet deductible and it are %j', (accumulatedAmount, limit, expected) => {
  const deductible = { ...level, accumulator: { accumulatedAmount: 100, limit: 500 } };
  const maximum = { ...level, accumulator: { accumulatedAmount, limit }, benefitCode: 'outofpocketmax' };
  expect(getPhases([deductible, maximum]).map(({ status }) => status)).toEqual(expected);
});

test('the code that is no member’s holds the family’s levels', () => {
  const data = {
    members: [
      { firstName: 'Ana', mbrUid: 'a', memberCode: '10' },
      { firstName: '', mbrUid: 'b', memberCode: '11' },
    ],
    planInfo: { 10: { levels: [] }, 99: { levels: [level] } },
  };
  const read = (userId: string) =>
    getMemberPlanLevelInformation({ lastName: 'Ruiz', userId }, data, { family: 'Family' });
  expect(read('a')).toEqual({ planInfo: { levels: [] }, selectedUser: 'Ana' });
  expect(read('')).toEqual({ planInfo: { levels: [level] }, selectedUser: 'Family' });
  // A newborn has no first name yet.
  expect(read('b').selectedUser).toBe('Ruiz');
});

test('additional limits count towards the out-of-pocket maximum only', () => {
  const codes = ['deductible', 'outofpocketmax'];
  const covered = codes.map((code) => ({ benefitCode: { code }, costShareIncludes: ['copays'] }));
  const describeWith = (items: { name: string }[]) =>
    getPlanLevelBenefitDescriptions(
      items,
      codes.map((benefitCode) => ({ benefitCode })),
      covered,
      { benefitIncludes: '${benefitIncludes}' },
    ).map(({ benefitDescription }) => benefitDescription);

  expect(describeWith([{ name: 'Vision' }])).toEqual(['copays', 'copays, Vision']);
  expect(covered[1]?.costShareIncludes).toEqual(['copays']);
  expect(describeWith([])).toEqual([undefined, undefined]);
});
