import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { useAsyncResource } from '@core/sdk';
import { renderScreen } from '@testing/render';

import { useBootstrapInitialDataLoad } from '../../hooks/useBootstrapInitialDataLoad';
import { mockProviderDetail } from '../../mocks/provider';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { transformProviderDetails } from '../../services/adapters/provider';
import { AddCareTeamButton } from './AddCareTeamButton';

const provider = transformProviderDetails(mockProviderDetail, 'https://care.example/');

function Finder() {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const [bootstrapReader] = useAsyncResource(providerFinderService.getBootstrap, {});
  useBootstrapInitialDataLoad({ bootstrapReader });
  return state.bootstrap ? <AddCareTeamButton multipleButtons={false} provider={provider} /> : null;
}

test('a doctor joins the care team with the codes of their field', async () => {
  const { calls } = await renderScreen(<Finder />, { hosted: true });
  const press = async () => userEvent.press((await screen.findAllByText('Add to Care Team')).at(-1)!);
  await press();
  await press();
  await press();
  await waitFor(() => expect(calls('ADD_CARE_TEAM_PROVIDER')).toHaveLength(1));
  // The word that it is done stands in the place of the button.
  expect(await screen.findByTestId('addCareTeamButton.added')).toBeOnTheScreen();
  expect(screen.queryByText('Add to Care Team')).toBeNull();
  expect(calls('ADD_CARE_TEAM_PROVIDER')[0]?.body).toMatchObject({ careTeam: { specialtyCd: [{ code: '25' }] } });
});
