/*
 * Puts the tracking prompt before a stubbed system permission and checks what metrics hear: one
 * state if the alert can be shown, and an action that depends on the answer.
 */
import { trackingPermission } from '@platform/tracking';
import { fakeMetrics } from '@testing/service';

import { askToTrack } from './askToTrack';

test.each([
  [true, 'granted', 1, /Allow Button$/],
  [true, 'denied', 1, /Ask App Not to Track Button$/],
  [true, 'undetermined', 1, /^$/],
  [false, 'granted', 0, /^$/],
] as const)('can ask: %s, answer: %s', async (canAsk, answer, alerts, action) => {
  jest.spyOn(trackingPermission, 'canAsk').mockResolvedValue(canAsk);
  jest.spyOn(trackingPermission, 'request').mockResolvedValue(answer);
  const metrics = fakeMetrics();

  await askToTrack(metrics);
  expect(metrics.trackState).toHaveBeenCalledTimes(alerts);
  // An uncalled mock joins to an empty string, hence /^$/.
  expect(jest.mocked(metrics.trackAction).mock.calls.join()).toMatch(action);
});
