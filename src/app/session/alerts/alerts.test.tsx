import { act, screen, userEvent } from '@testing-library/react-native';

import { AppEvent, AuthEvent, eventBus, NavigationEvent } from '@core/events';
import { CoreFeatures } from '@core/features';
import { AppUrl, Business } from '@core/models';
import { renderScreen } from '@testing/render';
import { usePageAlert } from '@ui';

import { HotStateAlerts } from './HotStateAlerts';

function Home() {
  return (
    <>
      <HotStateAlerts />
      {usePageAlert().renderAlerts()}
    </>
  );
}

test('the dual-coverage alert shows once, in the current language, and sets the login link before it signs out', async () => {
  await renderScreen(<Home />, {
    business: Business.TOLVA,
    features: [CoreFeatures.FULLY_INTEGRATED_DUAL_EXPERIENCE_BANNER],
  });
  await act(async () => eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'ES'));
  expect(screen.getAllByTestId('fullyIntegratedDualExperienceAlert')).toHaveLength(1);
  expect(screen.getByText('Su cobertura ha cambiado')).toBeOnTheScreen();

  const emit = jest.spyOn(eventBus, 'emit').mockImplementation(() => undefined);
  await userEvent.press(screen.getByTestId('fullyIntegratedDualExperienceAlert-accessYourNewCoverage'));
  expect(emit.mock.calls).toEqual([
    [NavigationEvent.SET_INITIAL_URL, { appUrl: '/login?hideStoredAccounts=true' }],
    [AuthEvent.LOGOUT, { changeBusiness: Business.COMMERCIAL, userInteraction: true }],
  ]);
  emit.mockRestore();
});

test.each([
  ['UNREAD', [[{ action: AppUrl.INTERVENTION_LANDING, params: { interventionId: 'a' } }]]],
  ['READ', []],
])('an intervention that is %s leads to %j', async (status, links) => {
  const { calls, navigationHandler } = await renderScreen(<Home />, {
    answers: { GET_INTERVENTION: { content: [], id: 'a', status } },
    features: [CoreFeatures.SERENDIPITOUS_INTERVENTIONS],
  });
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(calls('GET_INTERVENTION')).toHaveLength(1);
  expect(jest.mocked(navigationHandler.linkTo).mock.calls).toEqual(links);
});
