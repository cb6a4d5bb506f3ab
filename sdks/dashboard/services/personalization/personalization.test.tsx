/*
 * Checks both personalization services against canned answers, with the recorded calls showing
 * what would have reached the back end. The commercial tests cover flags, ordering, fallbacks,
 * refreshes, logout and emulation. The Tolva tests cover which configured items a profile turns on
 * and in which order.
 */
import { DateTime } from 'luxon';

import { tavrinContent } from '@context/shared/content';
import { CoreFeatures as Flag } from '@core/features';
import { runCleanUp } from '@core/lifecycle';
import { Dashboard, type MemberProfile } from '@core/models';
import { preloadResource } from '@core/sdk';
import { buildService, type CannedAnswers, httpError, testMember } from '@testing/service';

import { actionItemsResponse } from '../../mocks/actionItems';
import { CommercialPersonalizationService } from './CommercialPersonalizationService';
import { TolvaPersonalizationService } from './TolvaPersonalizationService';
import type { ActionItem } from './types';

const { LinkType, Origin, Status } = Dashboard.ActionItem;

/**
 * Dynamic seeds take effect only with both flags on, which is why one case below sets just the
 * first.
 */
const SEEDS = [Flag.DYNAMIC_SEEDS, Flag.WELCOME_DASHBOARD];

const ownQuestion: ActionItem = {
  destination: { route: '' },
  headerContent: '',
  id: 'own',
  isDismissible: true,
  likelihoodScore: '0',
  linkType: LinkType.EXTERNAL_LINK,
  relevancyWeight: 0,
  status: Status.PENDING,
};

const idsOf = ({ items }: { items: ActionItem[] }) => items.map(({ id }) => id);

/**
 * Overrides replace single answers, such as a list that fails with 503. The lower score comes
 * first in the canned list, so ['low', 'high'] means the engine's order was kept and ['high',
 * 'low'] that it was sorted. The scores 9 and 10 would also sort the wrong way round as strings.
 */
function commercial(features: string[] = [], overrides: CannedAnswers = {}, emulation?: object) {
  const answers = {
    GET_ACTION_ITEMS_INTERACTION_TAGS: { analyticsAction: ['pressed'], navigation: ['went'] },
    GET_PERSONALIZATION_SESSION_ID: { personalizedSessionId: 'session' },
    GET_RECOMMENDED_ACTION_ITEMS: actionItemsResponse([
      { actionId: 'low', body: 'Which doctors?', relevancyscore: '9' },
      { actionId: 'high', relevancyscore: '10' },
    ]),
    PUBLISH_ACTION_ITEM_EVENT: {},
    PUBLISH_ACTION_ITEM_INTERACTION: {},
    ...overrides,
  };
  const state = { memberContext: { ...testMember, emulation } };
  const { calls, service } = buildService(CommercialPersonalizationService, { answers, features, state });
  return { calls, service };
}

describe('the commercial list', () => {
  // In turn: one seed flag alone changes nothing; both bring version 2 and the engine's order;
  // FIND_CARE keeps that order but sends no version; and the renewals flag doesn't stop the home
  // list.
  test.each([
    [[Flag.DYNAMIC_SEEDS], Origin.HOME, undefined, ['high', 'low']],
    [SEEDS, Origin.HOME, '2', ['low', 'high']],
    [SEEDS, Origin.FIND_CARE, undefined, ['low', 'high']],
    [[Flag.GENERATIVE_AI_RENEWALS_ONBOARDING], Origin.HOME, undefined, ['high', 'low']],
  ])('with %j, %s asks for rules version %s and gets %j', async (flags, origin, rulesVersion, ids) => {
    const { calls, service } = commercial(flags);
    expect(idsOf(await service.getRecommendedActionItems('current', origin))).toEqual(ids);
    // `toEqual` treats an undefined property as absent, so this also fits params without a
    // `rulesVersion`.
    expect(calls[0]?.params).toEqual({ actionType: 'current', nbaDestination: origin, rulesVersion });
  });

  // Each flag is paired with an origin it applies to; the renewals flag only holds back the
  // assistant.
  test.each([
    [Flag.GENERATIVE_AI_ONBOARDING, Origin.HOME],
    [Flag.GENERATIVE_AI_RENEWALS_ONBOARDING, Origin.GEN_AI],
  ])('%s answers %s without a call', async (flag, origin) => {
    const { calls, service } = commercial([flag]);
    expect(idsOf(await service.getRecommendedActionItems('current', origin, [ownQuestion]))).toEqual(['own']);
    expect(calls).toEqual([]);
  });

  test('a recommended question that repeats one of ours is dropped', async () => {
    // The row matches the canned item's id and body, and `own` is among the static items, so all
    // the conditions for a repeat are met.
    const duplicates = [{ dynamicActionId: 'low', dynamicContent: 'Which doctors?', staticActionId: 'own' }];
    const result = await commercial().service.getRecommendedActionItems(
      'current',
      Origin.GEN_AI,
      [ownQuestion],
      duplicates,
    );
    expect(idsOf(result)).toEqual(['high', 'own']);
  });

  // The same 503 gives two results: home is told of the failure, while the assistant gets its
  // questions and a full set of ids.
  test('a failure is marked for home, and leaves the assistant its own questions', async () => {
    const { service } = commercial([], { GET_RECOMMENDED_ACTION_ITEMS: httpError(503) });
    await expect(service.getRecommendedActionItems('current', Origin.HOME)).resolves.toEqual({
      hasFailed: true,
      items: [],
    });
    await expect(service.getRecommendedActionItems('current', Origin.GEN_AI, [ownQuestion])).resolves.toMatchObject({
      items: [ownQuestion],
      nbaRootResponseId: '',
    });
  });
});

describe('commercial reports', () => {
  test('only an event about an item refreshes the lists', async () => {
    const { service } = commercial();
    const getList = () => preloadResource(service.getRecommendedActionItems, 'current', Origin.HOME);
    // Held to compare by identity: the same resource means no refresh, a new one means the list
    // was refreshed.
    const held = getList();
    await service.publishActionItemEvent({ event: 'slideout-1', origin: Origin.HOME, subOrigin: 'loadmore' });
    expect(getList()).toBe(held);
    await service.publishActionItemEvent({ id: 'low', origin: Origin.HOME });
    expect(getList()).not.toBe(held);
  });

  test('only a listed tag is sent, and the session and the list are fetched once', async () => {
    const { calls, service } = commercial();
    // The method is handed over detached from its service, so it must work without being called on
    // it.
    await Promise.all(['other', 'went'].map(service.publishActionItemInteraction));
    // The first two calls are the shared fetches of session and tags. What is left must be exactly
    // one report, as `toMatchObject` also compares the length of arrays.
    expect(calls.slice(2)).toMatchObject([{ body: { analyticTag: 'went', personalizedSessionId: 'session' } }]);
  });

  test('the session does not survive logout', async () => {
    const { calls, service } = commercial();
    await service.getPersonalizationSession();
    await runCleanUp('logout');
    await service.getPersonalizationSession();
    // One fetch on each side of the logout; a session that stayed cached would leave a single
    // call.
    expect(calls).toHaveLength(2);
  });

  test('the press that signs a member out is not reported without their session', async () => {
    const { calls, service } = commercial();
    const report = service.publishActionItemInteraction('went');
    // The report has already begun when the clean-up starts, so its lookups are under way but
    // nothing has been published. The two calls counted are those lookups.
    await Promise.all([report, runCleanUp('logout')]);
    expect(calls).toHaveLength(2);
  });

  test("a representative's presses are not reported", async () => {
    // An empty object is enough for emulation, since only its presence is tested. Neither report
    // below archives an item, so neither gets through.
    const { calls, service } = commercial([], {}, {});
    await service.publishActionItemInteraction('pressed');
    await service.publishActionItemEvent({ id: 'low', origin: Origin.HOME });
    expect(calls).toEqual([]);
  });
});

describe('the Tolva list', () => {
  const features = [Flag.COVID_ALERT_CARD, Flag.NO_PCP_ASSIGNED, Flag.RENEWALS_EXPIRATION_BANNER];
  // Replaces the test member's whole profile, so a field left out here is really absent. No origin
  // is passed, which gives the ordinary list.
  const listFor = (profile: MemberProfile) =>
    buildService(TolvaPersonalizationService, {
      content: tavrinContent.EN,
      features,
      state: { memberContext: { ...testMember, profile } },
    }).service.getRecommendedActionItems();

  test('is ordered by weight, with the renewal date filled in', async () => {
    const renewalDate = DateTime.now().plus({ days: 10 });
    const list = await listFor({ renewalDate });
    // Weights 100, 80 and 10. The renewal is 10 days off, inside the 30-day notice, and the
    // profile names no doctor.
    expect(idsOf(list)).toEqual([Flag.RENEWALS_EXPIRATION_BANNER, Flag.NO_PCP_ASSIGNED, Flag.COVID_ALERT_CARD]);
    expect(list.items[0]?.headerContent).toContain(renewalDate.toFormat('MM/dd/yyyy'));
  });

  // 200 days is beyond the notice and a doctor is named, so two items drop out; the third has no
  // profile check and stays.
  test('leaves out what the profile does not bear out', async () => {
    const list = await listFor({
      primaryCareProvider: { name: 'Dr. Osei' },
      renewalDate: DateTime.now().plus({ days: 200 }),
    });
    expect(idsOf(list)).toEqual([Flag.COVID_ALERT_CARD]);
  });
});
