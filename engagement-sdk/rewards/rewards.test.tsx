/*
 * Checks how back-end answers and the editors' document become what the rewards screens show, and
 * how the services keep, refresh and fail. The transformers are called directly with small inputs,
 * while the services and the view model run against one mocked fetchApi. That mock, the config and
 * the content document are shared by the tests, so a test must not change the document, and one
 * that fetches sets its own answer first.
 */
import { rewards } from '@app/features/engagement/mocks/documents/rewards';
import { engagementConfig } from '@testing/engagement';

import type { IncentiveProgram } from '../clients/RewardsApi';
import { getEngagement } from '../core/Engagement';
import type { BadgesCmsContent, RewardsCmsContent } from '../documents/types/rewards';
import { EngagementSDK } from '../EngagementSDK';
import { BadgesService } from './services/BadgesService';
import { BadgesTransformer, filterBadges } from './services/BadgesTransformer';
import { BhrService } from './services/BhrService';
import { BhrTransformer } from './services/BhrTransformer';
import { RewardsTransformer } from './services/RewardsTransformer';
import { formatActivityDate } from './viewModels/dollars';
import { RewardPointsActivitiesViewModel } from './viewModels/points';

const fetchApi = jest.fn();
const config = engagementConfig({ fetchApi });

/**
 * Stands for a fetch response with only the parts given here: 200 is ok, while 400, 404 and 500
 * are not.
 */
const answer = (body: unknown, status = 200) => ({ json: async () => body, ok: status < 300, status });

beforeEach(() => {
  // Clears the recorded calls, on which the request counts and calls[0] below rely. It does not
  // remove a mocked answer, so one set by an earlier test would still be in force.
  jest.clearAllMocks();
  EngagementSDK.initialize(config);
});

/**
 * The callback returns each text as it came, so the expected strings below can be the plain words
 * of the mock document.
 */
const content = rewards((text) => text);

describe('a way to earn', () => {
  // Sends a single program through the transformer and reads back its rewardData. The fixed id
  // comes first, so a case may override it.
  const earn = (program: Partial<IncentiveProgram>, rewardType?: string) =>
    new BhrTransformer().transformBHRIncentives({ programs: [{ id: 'a', ...program }], rewardType }, content)
      .programs[0]?.rewardData;

  // A dollar amount carries its sign, while a points amount is the bare number, its unit being a
  // text of its own. Zero and a missing amount both give an empty string. A string that already
  // has a sign and cents comes out as "$25", without a second sign.
  test.each([
    [25, undefined, '$25'],
    [25, 'POINTS', '25'],
    [0, undefined, ''],
    [undefined, 'POINTS', ''],
    // As some back ends write it.
    ['$25.00' as unknown as number, undefined, '$25'],
  ])('%s in a program of %s is "%s"', (dollarAmount, rewardType, amount) =>
    expect(earn({ dollarAmount }, rewardType)?.amount).toBe(amount),
  );

  // Has a task inside, so the breakdowns go two levels deep and the amounts can be checked on
  // both.
  const part = { dollarAmount: 5, id: 'b', tasks: [{ dollarAmount: 5, id: 'c', subTasks: [] }], title: 'Walk' };
  // The accordion needs an "or" card, more than one part and a title on each: a single part or an
  // empty title turns it off. The last column is for the inner level, which in these rows shows
  // its amount for each "or" card, even one that does not open.
  test.each([
    ['or', [part, part], true, true],
    ['or', [part], false, true],
    ['or', [part, { ...part, title: '' }], false, true],
    ['and', [part, part], false, false],
  ])(
    '"%s" with these parts opens one by one only if each has a name',
    (cardType, subPrograms, isOpening, showAmount) => {
      const data = earn({ cardType, subPrograms }, 'POINTS');
      expect(data?.accordionMode).toBe(isOpening);
      // On the outer level the amount shows exactly when the accordion opens. Here the amounts
      // carry their unit, "5 points", unlike the program's own amount.
      expect(data?.breakdowns?.[0]).toMatchObject({
        amount: '5 points',
        breakdowns: [{ amount: '5 points', showAmount }],
        showAmount: isOpening,
      });
    },
  );

  test('those of the same kind keep to their own links, and the document stays as it was', () => {
    // Taken before the transformer runs, because putting a program's actionUrl into a link that
    // belongs to the document would change it for the tests that follow.
    const before = JSON.stringify(content);
    // Three programs share one actionType and so one link in the document, but differ in actionUrl
    // and status. The last has a type for which the document holds no link.
    const programs = [
      { actionType: 'TOBACCO_FREE', actionUrl: '/tobacco-free', completionDate: '2024-03-07', status: 'COMPLETED' },
      { actionType: 'TOBACCO_FREE', actionUrl: '/other', status: 'OPEN' },
      { actionType: 'TOBACCO_FREE' },
      { actionType: 'UNKNOWN' },
    ].map((program, index) => ({ ...program, id: String(index) }));
    const data = new BhrTransformer()
      .transformBHRIncentives({ programs }, content)
      .programs.map(({ rewardData: { ssoConfig, statusText } }) => [
        ssoConfig?.lnkText,
        ssoConfig?.additionalParams,
        statusText,
      ]);
    // The completed program gets "View Now" and a dated status, the others "Confirm" and no status
    // text. The third has empty parameters, which shows that no actionUrl is carried over from the
    // two before it.
    expect(data).toEqual([
      ['View Now', { actionUrl: '/tobacco-free' }, 'Completed on 03/07/2024'],
      ['Confirm', { actionUrl: '/other' }, ''],
      ['Confirm', {}, ''],
      [undefined, undefined, ''],
    ]);
    expect(JSON.stringify(content)).toBe(before);
  });
});

test('a document without its optional parts still gives ways to earn and milestones', () => {
  // Takes away the sign-on links and leaves a single default credit type without images, on a copy
  // so that the shared content keeps its own.
  const document: RewardsCmsContent = {
    ...content,
    collectRewardsDollars: { ...content.collectRewardsDollars, sso: undefined },
    collectRewardsPoints: { ...content.collectRewardsPoints, creditType: [{ code: 'default', title: 'gift card' }] },
  };
  const { programs } = new BhrTransformer().transformBHRIncentives({ programs: [{ id: 'a' }] }, document);
  const { milestones } = new RewardsTransformer().transformRewardMilestones(
    { milestones: [{ milestoneCd: 'M1', pointsEarned: 5, rewardAmount: 50, status: 'LOCKED', totalPoints: 5 }] },
    document,
  );
  expect(programs).toHaveLength(1);
  // The title still takes its "gift card" from the default credit type, and the image falls back
  // to an empty string.
  expect(milestones).toMatchObject([{ imageUrl: '', title: 'Milestone 1: $50 gift card' }]);
});

test('incentives are kept for each filter until they are refreshed, and so is the history', async () => {
  const service = new BhrService(config);
  const asked = () => fetchApi.mock.calls.length;
  fetchApi.mockImplementation(async () => answer({ activities: [], programs: [] }));
  // Both calls start before either has an answer, so they have to share one request; the history
  // then makes the second.
  await Promise.all([service.getBhrIncentives(content), service.getBhrIncentives(content)]);
  await service.getBhrActivities();
  expect(asked()).toBe(2);
  await service.getBhrIncentives(content, 'GC');
  // The third argument forces a refresh. It also drops what is kept for other filters and the
  // history, so the two calls after it ask again.
  await service.getBhrIncentives(content, undefined, true);
  await service.getBhrActivities();
  await service.getBhrIncentives(content, 'GC');
  // Two requests from before and one for each of the four calls since: the new filter, the
  // refresh, the history and the filter once more.
  expect(asked()).toBe(6);
});

// A history that is not found may come as status 404 or as a 400 whose code ends in 404, and both
// mean an empty list. A 500 is a real failure and must not look like an empty history.
test.each([
  [answer({}, 404), []],
  [answer({ code: 'engage.bhractivities.404' }, 400), []],
  [answer({}, 500), undefined],
])('a member without a history has an empty one', async (response, activities) => {
  fetchApi.mockResolvedValue(response);
  // A rejection becomes undefined, which sets a failure apart from the empty list.
  const found = await new BhrService(config).getBhrActivities().catch(() => undefined);
  expect(found).toEqual(activities);
});

describe('a milestone', () => {
  // The points are strings by default, so the cases also prove that they are read as numbers: "30"
  // of "120" is 25 percent. A case overrides just the fields it names.
  const transform = (milestone: object, creditType?: string) =>
    new RewardsTransformer().transformRewardMilestones(
      {
        creditType,
        milestones: [{ milestoneCd: 'M1', pointsEarned: '30', status: 'LOCKED', totalPoints: '120', ...milestone }],
      },
      content,
    ).milestones[0];

  // A missing amount leaves its place empty, hence the two spaces, and 0 is written without a
  // dollar sign. A totalPoints of 0 gives 0 percent instead of a division by zero. A code unknown
  // to the document, M9, gives empty texts, and the status chooses between the locked image and
  // the milestone's own.
  test.each([
    [{ rewardAmount: 50 }, { pointsPercentage: 25, title: 'Milestone 1: $50 gift card' }],
    [{}, { imageUrl: 'rewards/milestone-locked.png', title: 'Milestone 1:  gift card' }],
    [{ rewardAmount: 0 }, { title: 'Milestone 1: 0 gift card' }],
    [{ rewardAmount: '1,000' }, { title: 'Milestone 1: $1,000 gift card' }],
    [{ rewardAmount: '$50.00' }, { title: 'Milestone 1: $50 gift card' }],
    [{ totalPoints: 0 }, { pointsPercentage: 0 }],
    [{ milestoneCd: 'M9' }, { imageUrl: '', pointsPercentage: 0, title: '' }],
    [{ status: 'OPEN' }, { imageUrl: 'rewards/milestone-1.png' }],
  ])('%j reads %j', (milestone, expected) => expect(transform(milestone)).toMatchObject(expected));

  test('a late answer for one does not show under the next', async () => {
    // Holds back the answers for M1 until the test lets them go, which fixes the order in which
    // the two loads finish.
    const slow = Promise.withResolvers<void>();
    fetchApi.mockImplementation(async (url: string) => {
      if (url.includes('/M1/')) await slow.promise;
      if (url.includes('ENGAGE_REWARDS')) return answer(content);
      // Tells the two answers apart: EXAM can come only from M1 and STEPS only from M2.
      const activityCd = url.includes('/M1/') ? 'EXAM' : 'STEPS';
      const milestones = ['M1', 'M2'].map((milestoneCd) => ({ milestoneCd, pointsEarned: 5, totalPoints: 5 }));
      return answer({ activities: [{ achievedDate: '2024-01-05', activityCd, pointsEarned: 5 }], milestones });
    });
    const titles: string[] = [];
    getEngagement().headerListener.subscribe(({ title }) => titles.push(title));
    const viewModel = new RewardPointsActivitiesViewModel(getEngagement());
    // Not awaited here, because it cannot finish before slow is resolved below. M2 is loaded to
    // its end in between, so the answer for M1 comes last.
    const first = viewModel.load('M1');
    await viewModel.load('M2');
    slow.resolve();
    await first;
    expect(viewModel.state).toMatchObject({ activities: [{ activityCd: 'STEPS' }], loading: false });
    // The header must not change either: the overtaken load sets no title at all, neither before
    // nor after that of M2.
    expect(titles).toEqual(['Milestone 2']);
  });
});

describe('badges', () => {
  // The level codes are in capitals while the achievements below name them in small letters, so
  // the cases rely on a match that ignores case.
  const category = (code: string) => ({
    badges: [
      { code: 'BRONZE', image: 'bronze', title: 'Bronze' },
      { code: 'SILVER', image: 'silver', title: 'Silver' },
    ],
    code,
    description: '',
    imageInactive: 'inactive',
    tasksNotes: 'activities',
    title: code,
  });
  const document = {
    categories: [category('LEARN'), category('IMPROVE_MY_SMILE')],
    completed: 'Earned',
    notStarted: 'Not started',
  };
  // Each entry is for the achievement "learn" unless it names another, and it finds the category
  // LEARN in spite of the case.
  const read = (achievements: object[], content: BadgesCmsContent = document) =>
    new BadgesTransformer().transformBadgesModel(
      { achievements: achievements.map((entry) => ({ achievementId: 'learn', ...entry })) },
      content,
    );

  // With no points the badge is inactive. On the way it shows the target's image, 3 of 5 being 60
  // percent, and at the target the earned one. Without a target the label has no slash, and the
  // percentage is 100 for 10 points and 0 for none.
  test.each([
    [0, 5, ['inactive', 'Not started', '0/5 activities', 0]],
    [3, 5, ['silver', 'SILVER', '3/5 activities', 60]],
    [5, 5, ['bronze', 'Earned', '5/5 activities', 100]],
    [10, undefined, ['bronze', 'Earned', '10 activities', 100]],
    [0, undefined, ['inactive', 'Not started', '0 activities', 0]],
  ])('%s points of %s', (earnedPoints, targetPoints, expected) => {
    const [badge] = read([{ earnedBadge: 'bronze', earnedPoints, targetBadge: 'silver', targetPoints }]).achievements;
    expect([badge?.imageUrl, badge?.nextLevelLabel, badge?.progressLabel, badge?.progressPercentage]).toEqual(expected);
  });

  test('count without a note too', () => {
    // Without a note the label has to end at the number, with no space or "undefined" after it.
    const categories = [{ ...category('LEARN'), tasksNotes: undefined }];
    const { achievements } = read([{ earnedPoints: 3, targetPoints: 5 }], { ...document, categories });
    expect(achievements[0]?.progressLabel).toBe('3/5');
  });

  test('come in the order of the document, the dental one only where it is on', () => {
    // The dental achievement is passed in first, so finding it second shows that the document's
    // order wins. The ids come back spelled as the back end wrote them.
    const ids = (features: string[]) =>
      filterBadges(read([{ achievementId: 'IMPROVE_MY_SMILE' }, {}]), new Set(features)).achievements.map(
        ({ achievementId }) => achievementId,
      );
    expect(ids(['DENTAL_HEALTH_ASSESSMENT_BADGES'])).toEqual(['learn', 'IMPROVE_MY_SMILE']);
    expect(ids([])).toEqual(['learn']);
    // An achievement without a category throws instead of being skipped. The call is wrapped in a
    // function so that expect can catch the error.
    expect(() => read([{ achievementId: 'OTHER' }])).toThrow('missing content for badge');
  });

  test('the options of the area win over the caller’s', async () => {
    const globalOptions = { headers: { from: 'area' } };
    // The options go in through updateConfig and not through the config given to the service, so
    // the service has to look them up in the engagement.
    getEngagement().updateConfig({ ...config, serviceParams: { ...config.serviceParams, globalOptions } });
    // A body of null must give an empty list of achievements rather than an error.
    fetchApi.mockResolvedValue(answer(null));
    await expect(new BadgesService(config).getBadges(document, { headers: { from: 'caller' } })).resolves.toEqual({
      achievements: [],
    });
    // The second argument of the first request holds the options: its header says "area", although
    // the caller passed "caller".
    expect(fetchApi.mock.calls[0][1]).toMatchObject(globalOptions);
  });
});

// Month and day lose their leading zeros and a time is ignored. A month of one digit, as in
// 2024-3-07, does not count as a date and gives an empty string.
test.each([
  ['2024-03-07', '3.7.2024'],
  ['2024-10-01T00:00:00', '10.1.2024'],
  ['2024-3-07', ''],
])('the date of an activity, %s, reads "%s"', (date, text) => expect(formatActivityDate(date)).toBe(text));
