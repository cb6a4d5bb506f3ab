/*
 * Tests the push pre-ask at two levels: a table calls the rule shouldShowPopup directly, while the
 * later tests render the component and drive it with route events and a press of OK. For those,
 * the permission calls and the answer to whether the member is at home are faked, but the page and
 * ask counters go through the real manager and storage wrapper. Results are read from the recorded
 * back-end calls and from hasPreAsk.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';

import { RouteEvent, routeEmitter } from '@core/events';
import { AppUrl } from '@core/models';
import { permissions } from '@platform/permissions';
import { renderScreen } from '@testing/render';

import { isAtHome } from '../../navigation/navigationRef';
import { storage, StorageNamespace } from '../../storage';
import { shouldShowPopup } from './askRules';
import { NotificationsAsk } from './NotificationsAsk';
import { notificationsAskManager } from './notificationsAskManager';

jest.mock('../../navigation/navigationRef', () => ({ isAtHome: jest.fn() }));

// The rows sit on both sides of the limits. After one ask the pause is 14 days, so 13 fails and 15
// passes; after two it is 30, so 31 passes with 4 pages but not with 3. Three asks fail even after
// 400 days, because the pause table has no entry at index 3.
test.each([
  ['denied', 0, 4, 0, true],
  ['granted', 0, 9, 0, false],
  ['denied', 1, 4, 13, false],
  ['denied', 1, 4, 15, true],
  ['denied', 2, 4, 29, false],
  ['denied', 2, 3, 31, false],
  ['denied', 2, 4, 31, true],
  ['denied', 3, 9, 400, false],
])('%s, asked %d times, %d pages, %d days ago: %s', (permissionsStatus, timesAsked, pagesViewed, days, expected) => {
  const lastAskedDate = DateTime.now().minus({ days }).toISO();
  expect(shouldShowPopup({ lastAskedDate, pagesViewed, permissionsStatus, timesAsked })).toBe(expected);
});

/**
 * The mock is set before the event, since the listener asks isAtHome as soon as it has counted the
 * page.
 */
const visit = (appUrl: AppUrl) => {
  jest.mocked(isAtHome).mockReturnValue(appUrl === AppUrl.DASHBOARD);
  return act(async () => routeEmitter.emit(RouteEvent.ROUTE_CHANGE, { appUrl }));
};

// A null page count is not an integer, so the whole third record is dropped, including its two
// earlier asks.
test.each([
  ['no history', undefined],
  ['a history that is cut off', '{"pagesVi'],
  ['a history of the wrong shape', '{"pagesViewed":null,"timesAsked":2}'],
])(
  'asks at home after four pages with %s, and an agreement reaches the system and the back end',
  async (_case, held) => {
    if (held) await storage(StorageNamespace.NotificationsAsk).setString('history', held);
    jest.spyOn(permissions, 'check').mockResolvedValue('undetermined');
    const request = jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
    const { calls } = await renderScreen(<NotificationsAsk />);
    // The count is 1 at home and reaches 4 away from it, so nothing shows until the fifth visit.
    for (const appUrl of [AppUrl.DASHBOARD, AppUrl.ABOUT, AppUrl.PROFILE, AppUrl.ABOUT]) await visit(appUrl);
    expect(screen.queryByText('Stay Up to Date')).toBeNull();
    await visit(AppUrl.DASHBOARD);
    await userEvent.press(await screen.findByRole('button', { name: 'OK' }));

    await waitFor(() =>
      expect(calls('UPDATE_PUSH_NOTIFICATIONS_PREFERENCES')).toMatchObject([{ body: { globalEnable: true } }]),
    );
    expect(request).toHaveBeenCalledWith('notifications');
    expect(await notificationsAskManager.hasPreAsk()).toBe(false);
  },
);

test('a system prompt that fails counts as no answer', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('undetermined');
  jest.spyOn(permissions, 'request').mockRejectedValue(new Error('no activity'));
  const { calls } = await renderScreen(<NotificationsAsk />);
  for (let page = 0; page < 4; page++) await visit(AppUrl.DASHBOARD);
  await userEvent.press(await screen.findByRole('button', { name: 'OK' }));
  // Lets the rejected request settle first; an empty call list would prove nothing while the steps
  // still ran.
  await act(() => new Promise((resolve) => setTimeout(resolve)));

  expect(calls('UPDATE_PUSH_NOTIFICATIONS_PREFERENCES')).toEqual([]);
  // The rejection comes before userMadeDecision, so the four counted pages still stand.
  expect(await notificationsAskManager.hasPreAsk()).toBe(true);
});
