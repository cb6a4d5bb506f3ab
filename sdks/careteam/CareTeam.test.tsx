/*
 * Renders the care team's navigator inside its context, with canned answers, and checks what the
 * member sees and where each press leads. One test goes from a failed load over a retry to the
 * empty state; the other calls and writes to a coordinator under different feature flags. `open`
 * and `press` hold the steps that the tests share.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { CareTeamContext } from '@app/features/careteam/CareTeamContext';
import { AppUrl, Business } from '@core/models';
import { fakeDevice } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { CareTeamNavigator } from './CareTeamNavigator';
import { CareTeamFeatures as Flag } from './contract';

/**
 * The options are spread last, so a test can replace the business too.
 */
const open = (options: Parameters<typeof renderScreen>[1]) =>
  renderScreen(
    <CareTeamContext>
      <CareTeamNavigator />
    </CareTeamContext>,
    { business: Business.TOLVA, ...options },
  );

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));

test('without a doctor and coordinators the team begins with a search, once it could be loaded', async () => {
  const answers: CannedAnswers = { GET_CARE_COORDINATOR: httpError(503) };
  const { navigationHandler } = await open({ answers, features: [Flag.CARE_COORDINATOR], member: withoutDoctor });
  const retry = await screen.findByRole('button', { name: /try again/i });
  // This is the same object that `open` was given, so the changed answer is the one the retry
  // should meet.
  answers.GET_CARE_COORDINATOR = {};
  await userEvent.press(retry);

  expect(await screen.findByText("You don't have a care team yet")).toBeVisible();
  await press('Search for a doctor');
  expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action: AppUrl.PRIMARY_CARE_PROVIDER });
});

/**
 * Stands below the test that uses it, which works because the test's body runs only after the
 * whole module has been evaluated.
 */
const withoutDoctor = { profile: { ids: { HCID: 'TLV1' } } };

// Each row pairs flags with the link expected, and `undefined` stands for none. The last row shows
// that chat takes the place of the compose screen when both flags are on.
test.each([
  [[], undefined],
  [[Flag.CARE_COORDINATOR_SEND_MESSAGE], { action: AppUrl.MESSAGE_COMPOSE }],
  [
    [Flag.CARE_COORDINATOR_SEND_MESSAGE, Flag.CHAT_CARE_COORDINATOR],
    { action: AppUrl.CHATBOT, params: { careCoordinator: true, livePerson: true } },
  ],
])('with the flags %j a coordinator is written to at %j', async (features, destination) => {
  const { navigationHandler } = await open({ features: [Flag.CARE_COORDINATOR, ...features] });
  await press(/^Rosa Delgado/);
  await userEvent.press(await screen.findByRole('link', { name: /^Call/ }));
  // The call goes to the device and not to the navigation handler, so it must not appear among the
  // `linkTo` calls checked below.
  expect(fakeDevice.openedUrls).toEqual(['tel:5125550140']);

  // `queryByRole` gives null where `findByRole` would throw, and the row without flags expects no
  // such link.
  const message = screen.queryByRole('link', { name: /^Send a message/ });
  if (message) await userEvent.press(message);
  // Comparing the whole list of calls also proves that nothing else was opened.
  expect(navigationHandler.linkTo.mock.calls).toEqual(destination ? [[destination]] : []);
});
