/*
 * Runs the button against a hosted finder with prepared answers and looks at both the screen and
 * the calls that were sent. The tests cover one person alone, a doctor who is already in the care
 * team, and two members of a family in turn.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { ProviderFinder } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { renderScreen } from '@testing/render';

import { useBootstrapInitialDataLoad } from '../../hooks/useBootstrapInitialDataLoad';
import { mockProviderDetail } from '../../mocks/provider';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { transformProviderDetails } from '../../services/adapters/provider';
import { AddCareTeamButton } from './AddCareTeamButton';

const { RelationshipCode } = ProviderFinder;

const provider = transformProviderDetails(mockProviderDetail, 'https://care.example/');

/**
 * Holds the button back until the bootstrap is in the state, since the selected member and plan
 * that it needs come from there.
 */
function Finder() {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const [bootstrapReader] = useAsyncResource(providerFinderService.getBootstrap, {});
  useBootstrapInitialDataLoad({ bootstrapReader });
  return state.bootstrap ? <AddCareTeamButton multipleButtons={false} provider={provider} /> : null;
}

/**
 * The button on the page and the one in the drawer share a title. The last match is the one in the
 * drawer once that is open.
 */
const pressAdd = async () => userEvent.press((await screen.findAllByText('Add to Care Team')).at(-1)!);

test('a doctor joins the care team with the codes of their field', async () => {
  const { calls } = await renderScreen(<Finder />, { hosted: true });
  // The first press opens the drawer, the second brings the question, and the third sends. One
  // call after three presses shows that the first two send nothing.
  await pressAdd();
  await pressAdd();
  await pressAdd();
  await waitFor(() => expect(calls('ADD_CARE_TEAM_PROVIDER')).toHaveLength(1));
  // The word that it is done stands in the place of the button.
  expect(await screen.findByTestId('addCareTeamButton.added')).toBeOnTheScreen();
  expect(screen.queryByText('Add to Care Team')).toBeNull();
  expect(calls('ADD_CARE_TEAM_PROVIDER')[0]?.body).toMatchObject({ careTeam: { specialtyCd: [{ code: '25' }] } });
});

test('nobody alone on a plan is offered a doctor who is in the care team', async () => {
  // The match is made on `providerId` alone, so it has to equal the id of the rendered provider.
  const member = { memberType: 'provider', providerDisplayNm: provider.providerName, providerId: provider.id };
  const { calls } = await renderScreen(<Finder />, {
    answers: { GET_CARE_TEAM: { careTeam: [member] } },
    hosted: true,
  });
  // Waits for the request first. Otherwise the missing button could be that of a screen not yet
  // drawn, and the next check would pass too early.
  await waitFor(() => expect(calls('GET_CARE_TEAM')).not.toHaveLength(0));
  await waitFor(() => expect(screen.queryByText('Add to Care Team')).toBeNull());
});

test('after one of the family the next one can have the doctor, too', async () => {
  // The first name doubles as `mbrUid`, so the calls at the end tell who was added.
  const covered = (firstNm: string, relationshipCd: ProviderFinder.RelationshipCode) => ({
    contractUid: 'C1',
    coverageList: [{ coverageTypeList: ['MEDICAL'], networkList: [], planNm: 'Gold', prefixList: [] }],
    firstNm,
    lastNm: 'Rivers',
    mbrUid: firstNm,
    relationshipCd,
    statusCd: ProviderFinder.ContractStatus.ACTIVE,
  });
  const contractList = [covered('Dana', RelationshipCode.SUBSCRIBER), covered('Leo', RelationshipCode.DEPENDENT)];
  const { calls } = await renderScreen(<Finder />, { answers: { GET_CARE_BOOTSTRAP: { contractList } }, hosted: true });
  // With two members the button stays after the first addition. Opening the drawer again clears
  // the earlier notice, so the second round has to produce its own, with Leo's name.
  for (const name of ['Dana Rivers', 'Leo Rivers']) {
    await pressAdd();
    await userEvent.press(await screen.findByText(name));
    await pressAdd();
    await pressAdd();
    expect(await screen.findByText(new RegExp(`is now in ${name}’s care team`))).toBeVisible();
  }
  // The array must match in length and order: one call for each person, Dana before Leo.
  expect(calls('ADD_CARE_TEAM_PROVIDER').map(({ body }) => body)).toMatchObject([
    { mbrUid: 'Dana' },
    { mbrUid: 'Leo' },
  ]);
});
