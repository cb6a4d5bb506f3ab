/*
 * Runs two services against canned answers, keyed by the name of the request. `buildService` also
 * hands back the calls made and the context, so a test can count requests or look at warnings as
 * well as compare results.
 */
import { Dashboard } from '@core/models';
import { buildService } from '@testing/service';

import { CommercialGenAiService } from './genAi/GenAiService';
import type { PlanProgressDTO } from './genAi/wire';
import { CommercialInAppNotificationService } from './notifications/InAppNotificationService';

describe('the deductible percentage', () => {
  const entry = (accumulated: number | string, limit: number | string, coverageLevel = 'individual') => ({
    accumulated,
    benefitType: 'DEDUCTIBLE',
    coverageLevel,
    limit,
  });
  // The dental plan comes first and has no progress at all, so the figure has to be found in the
  // medical plan behind it.
  const progressOf = (planProgress: PlanProgressDTO[]) =>
    buildService(CommercialGenAiService, {
      answers: { GET_GENAI_BENEFIT_DETAILS: { costShare: [{ planType: 'DEN' }, { planProgress, planType: 'MED' }] } },
    }).service.getPlanProgressDetails();

  // In the first row the family entry wins: 900 of 3000 is 30, where the individual one would give
  // 25. Amounts may be text, 1 of 3 is rounded to two decimals, and a limit of 0 gives 0 instead
  // of a division by zero.
  test.each([
    [[entry(250, 1000), entry('900', '3000', 'Family')], 30],
    [[entry(1, 3)], 33.33],
    [[entry(5, 0)], 0],
  ])('of %j is %d', (entries, progressValue) => expect(progressOf(entries)).resolves.toEqual({ progressValue }));

  test('is not taken from an out-of-pocket entry', () =>
    expect(progressOf([{ ...entry(1, 2), benefitType: 'OutOfPocket' }])).rejects.toThrow(
      'Deductible percentage not available',
    ));
});

describe('in-app notifications', () => {
  const { DASHBOARD } = Dashboard.Notifications.InAppNotificationsScreen;
  const build = (body: object) =>
    buildService(CommercialInAppNotificationService, {
      answers: { GET_IN_APP_NOTIFICATIONS: body, POST_NOTIFICATIONS_FEEDBACK: {} },
    });

  test('a message is cleaned, and an unknown intent passes with a warning', async () => {
    const { context, service } = build({
      messages: [{ desc: 'a\u0000b\u007f\t', header: '', id: '1', intent: 'new' }],
    });
    // The NUL and DEL characters go, while the tab stays. `toEqual` ignores undefined properties,
    // so the header may be absent or undefined.
    await expect(service.getInAppNotifications(DASHBOARD)).resolves.toEqual({
      messages: [{ description: 'ab\t', id: '1', intent: 'new' }],
    });
    expect(context.logger.warn).toHaveBeenCalledWith('cannot convert unknown intent : new');
  });

  test('the list is held until feedback is given', async () => {
    const { calls, service } = build({ messages: [] });
    await service.getInAppNotifications(DASHBOARD);
    await service.getInAppNotifications(DASHBOARD);
    await service.giveNotificationFeedback({ intent: 'a', isLinkClicked: false, messageId: '1', triggerStatus: 'b' });
    await service.getInAppNotifications(DASHBOARD);
    // Three reads make two requests: the second read is served from the held list, and the
    // feedback makes the third ask again.
    expect(calls.filter(({ key }) => key === 'GET_IN_APP_NOTIFICATIONS')).toHaveLength(2);
  });

  test('an answer without a list is refused', () =>
    expect(build({}).service.getInAppNotifications(DASHBOARD)).rejects.toThrow());
});
