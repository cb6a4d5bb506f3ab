/*
 * Runs the preventive care screens through the app's own wrapper, with canned answers in place of
 * the server. The tests press buttons by their accessible names, then check the drawer, the calls
 * sent or the link that was followed. They cover marking a service as done, the visit history and
 * where the search for care leads.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { PreventiveCareGuideWrapper } from '@app/features/preventivecare/PreventiveCareGuideWrapper';
import { AppUrl } from '@core/models';
import { renderScreen } from '@testing/render';

import { PreventiveCareGuideFeatures as Flag, Screen } from './contract';
import { demoPreventiveCares } from './mocks';

/**
 * findByRole waits for the button to appear, so a press can follow a load or an opening drawer
 * without a separate wait.
 */
const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));

/**
 * Starts on the details screen; the inner params are the ones that screen gets, the outer ones
 * choose it.
 */
const openDetails = (code: string, features: string[] = []) =>
  renderScreen(<PreventiveCareGuideWrapper />, { features, params: { params: { code }, screen: Screen.DETAILS } });

test('a refusal leaves the drawer open', async () => {
  const { calls } = await renderScreen(<PreventiveCareGuideWrapper />, {
    answers: { UPDATE_PREVENTIVE_CARE_MARK_AS_DONE: { data: { markPreventiveCareAsDone: 'failed' } } },
  });
  // The first press opens the drawer from the service's own button; the second confirms inside the
  // drawer, whose button has the short name.
  await press('Mark as Done, Flu Shot');
  await press('Mark as Done');
  expect(await screen.findByRole('button', { name: 'Mark as Done' })).toBeEnabled();
  // The request did go out, and a refusal doesn't send it a second time.
  expect(calls('UPDATE_PREVENTIVE_CARE_MARK_AS_DONE')).toHaveLength(1);
});

test('a service that is marked late leaves the drawer of another one open', async () => {
  // The test keeps hold of this promise, so the answer for the first service can arrive after the
  // second drawer has opened.
  const slow = Promise.withResolvers<object>();
  // Both services need to offer the button, so all of them get the same status code.
  const preventiveCares = demoPreventiveCares().map((care) => ({ ...care, serviceStatusCode: 'M' }));
  await renderScreen(<PreventiveCareGuideWrapper />, {
    answers: {
      GET_PREVENTIVE_CARES: { data: { preventiveCares } },
      UPDATE_PREVENTIVE_CARE_MARK_AS_DONE: () => slow.promise,
    },
  });
  await press('Mark as Done, Flu Shot');
  await press('Mark as Done');
  await press(/^Close/);
  await press('Mark as Done, Dental Cleaning');
  // By now the drawer is for Dental Cleaning. The late success belongs to Flu Shot, so it must not
  // close this drawer; act lets the resulting updates finish before the check.
  await act(async () => slow.resolve({ data: { markPreventiveCareAsDone: 'success' } }));
  expect(await screen.findByRole('button', { name: 'Mark as Done' })).toBeEnabled();
});

test('the history shows the next service and two visits, and leads to the claims for the rest', async () => {
  const { navigationHandler } = await openDetails('WELEXM');
  expect(await screen.findByText('UPCOMING')).toBeVisible();
  // The find above has already waited for the screen, so these queries can run at once.
  // queryByRole returns null where a get would throw.
  expect(screen.getAllByText('Rao, Anita')).toHaveLength(2);
  expect(screen.queryByRole('button', { name: /Done/ })).toBeNull();
  await press('View All');
  expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action: AppUrl.CLAIMS_LANDING });
});

// Only the flu shot with both flags leads to the pharmacy search. Without the PHARMACY flag, or
// for DTLEXM even with both, the link goes to the care landing page.
test.each([
  ['FLUSHT', [Flag.PHARMACY, Flag.FIND_A_PHARMACY], AppUrl.FIND_PHARMACY],
  ['FLUSHT', [Flag.FIND_A_PHARMACY], AppUrl.CARE_LANDING],
  ['DTLEXM', [Flag.PHARMACY, Flag.FIND_A_PHARMACY], AppUrl.CARE_LANDING],
])('care for %s with the flags %j is found at %s', async (code, features, action) => {
  const { navigationHandler } = await openDetails(code, features);
  await press(/^Find a/);
  expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action, backToPrevious: true });
});
