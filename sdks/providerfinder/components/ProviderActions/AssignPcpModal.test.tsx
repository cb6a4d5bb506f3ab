/*
 * Opens the details of a doctor in the hosted finder, presses "Assign as PCP" and checks where
 * that leads: to a step of the change, or to a drawer that explains or warns. `detailsOf` supplies
 * the plans and members, `infoOf` the doctor's ids and age range, and `assign` does the way up to
 * the press. The last two tests go on through the steps, to the review and to a change that fails
 * after the screen was left.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { ReroRaroWrapper } from '@app/features/providerfinder/ReroRaroWrapper';
import { ProviderFinder, SourceSystem } from '@core/models';
import { resourceCache } from '@core/sdk';
import { renderScreen } from '@testing/render';
import { httpError } from '@testing/service';

import { mockProviderDetail } from '../../mocks/provider';
import { Screen } from '../../navigation/routes';
import { BootstrapProductFlag } from '../../services/enums';
import type { WirePcpMember } from '../../services/wire';

const { ContractStatus, PCPIndicator, RelationshipCode } = ProviderFinder;

const ids = [{ affiliationName: 'Alder Family Medicine', id: 'P1' }];
const dana = { ageAsOnPcpEffDt: 40, firstName: 'Dana', lastName: 'Rivers', mbrUid: 'member-1' };

/**
 * The active contract and the `PCP_CAPABLE` flag matter here: without a fitting flag on the
 * selected plan the button isn't drawn. `mbrUid` equals that of `dana`, which lets the check
 * recognise her as the selected member.
 */
const bootstrap = {
  brandCd: 'QOV',
  contractUid: 'C1',
  coverageList: [{ coverageTypeList: ['MEDICAL'], networkList: [], planNm: 'Gold HMO', prefixList: [] }],
  firstNm: 'Dana',
  hcId: 'H1',
  lastNm: 'Rivers',
  mbrUid: 'member-1',
  productFlagList: [BootstrapProductFlag.PCP_CAPABLE],
  relationshipCd: RelationshipCode.SUBSCRIBER,
  statusCd: ContractStatus.ACTIVE,
};

/**
 * One contract with one plan, so only the number of members decides whether there is something to
 * choose first.
 */
const detailsOf = (members: WirePcpMember[]) => ({
  contracts: [
    {
      contractStatus: ContractStatus.ACTIVE,
      contractUid: 'C1',
      members,
      pcpIndicator: PCPIndicator.PCP_REQUIRED,
      plans: [{ planNm: 'Gold HMO', planStartDate: '2026-01-01' }],
      sourceSystem: SourceSystem.STAR,
      surrogatePrefix: 'S1',
    },
  ],
});

/**
 * Dana is 40. The default range of 0 to 99 accepts her, while a high value of 18 puts her outside
 * and brings the refusal.
 */
const infoOf = (pcpInfoList: typeof ids, highAgeRangeValue = 99) => ({
  pcpInfos: [
    { allowedAgeRange: { highAgeRangeValue, lowAgeRangeValue: 0 }, contractUid: 'C1', pcpInfoList, prefix: 'S1' },
  ],
});

/**
 * The ids are there, but under contract 'C2'. The first check, which only asks for some id,
 * passes, and the refusal comes when the ids for the plan on 'C1' are looked up.
 */
const onAnotherPlan = infoOf(ids).pcpInfos.map((info) => ({ ...info, contractUid: 'C2' }));

// Preloaded answers are cached, so without this a case could read the details or ids of the one
// before.
afterEach(() => resourceCache().clear());

/**
 * The warning needs both: a full doctor and a directory that knows. With `isFull: true` and
 * `knows: false` the change opens as usual.
 */
interface Directory {
  /** Takes no more patients. */
  isFull?: boolean;
  /** Whether the plan's directory is reliable in that. */
  knows?: boolean;
}

async function assign(answers: Record<string, unknown>, { isFull = false, knows = true }: Directory = {}) {
  // Settled only after the press, so the check has to wait for the member context instead of going
  // on without it.
  const pressed = Promise.withResolvers<void>();
  const rendered = await renderScreen(<ReroRaroWrapper />, {
    answers: {
      GET_CARE_BOOTSTRAP: { contractList: [bootstrap] },
      // Comes late, when the doctor has long been shown.
      GET_CARE_MEMBER_CONTEXT: async () => {
        await pressed.promise;
        return { contractList: [{ contractUid: 'C1', hasANPEligibleSourceSystem: knows }] };
      },
      GET_CARE_PROVIDER_DETAILS: {
        providerDetail: {
          ...mockProviderDetail,
          location: { ...mockProviderDetail.location, anp: isFull ? { code: '1940' } : undefined },
        },
      },
      ...answers,
    },
    hosted: true,
    params: {
      params: { provider: { address: { addressId: 'address-1' }, id: 'provider-1', providerName: 'Priya Raman' } },
      screen: Screen.VELTRACE_PROVIDER_DETAIL,
    },
  });
  await userEvent.press(await screen.findByRole('button', { name: 'Assign as PCP' }));
  // `act` lets the updates that follow the late answer finish before the test looks at the screen.
  await act(async () => pressed.resolve());
  return rendered;
}

/**
 * Earlier steps can stay mounted beneath the current one and share its test ids, so the last match
 * is taken.
 */
const press = async (testID: string) => userEvent.press((await screen.findAllByTestId(testID)).at(-1)!);

// Each row gives a name, the members, the answer about the doctor's ids, the expected text and,
// where needed, the directory. An `Error` as the answer makes that request fail. In the row on an
// existing doctor, the member's 'P1' equals the id in `ids`.
test.each<[string, WirePcpMember[], ReturnType<typeof infoOf> | Error, RegExp | string, Directory?]>([
  ['opens on the id of the doctor for someone with one plan', [dana], infoOf(ids), 'Your New PCP'],
  ['asks for whom in a family', [dana, { ...dana, mbrUid: 'member-2' }], infoOf(ids), 'Who Is the PCP For?'],
  ['explains a doctor for children', [dana], infoOf(ids, 18), /does not take patients like Dana Rivers/],
  ['explains a doctor whom the plan does not know', [dana], infoOf([]), /can’t be a primary care provider/],
  [
    'explains a doctor whom another plan knows',
    [dana],
    { pcpInfos: onAnotherPlan },
    /can’t be a primary care provider/,
  ],
  [
    'explains a doctor without an id on the plan',
    [dana],
    { pcpInfos: [...infoOf([]).pcpInfos, ...onAnotherPlan] },
    /can’t be a primary care provider/,
  ],
  ['does not change what is so already', [{ ...dana, pcp: { pcpId: 'P1' } }], infoOf(ids), /is already Dana Rivers’s/],
  ['says when it cannot check', [dana], httpError(500), /could not check/],
  ['warns of a doctor with no room for more', [dana], infoOf(ids), /may not be taking new patients/, { isFull: true }],
  ['does not warn where the plan cannot know', [dana], infoOf(ids), 'Your New PCP', { isFull: true, knows: false }],
])('a change of doctor %s', async (_case, members, info, expected, directory = {}) => {
  await assign(
    { GET_PRIMARY_CARE_PHYSICIAN_DETAILS: detailsOf(members), GET_PROVIDER_PRIMARY_CARE_PHYSICIAN_INFO: info },
    directory,
  );
  expect(await screen.findByText(expected)).toBeVisible();
});

// Both plans offer 'P1', so the id alone can't tell the medical group; the review has to take it
// from the chosen plan. Two plans also make the change begin with the choice of a plan.
test('an id that two plans share is reviewed with the medical group of the chosen one', async () => {
  const [contract] = detailsOf([dana]).contracts;
  const [info] = infoOf(ids).pcpInfos;
  await assign({
    GET_PRIMARY_CARE_PHYSICIAN_DETAILS: {
      contracts: [
        contract,
        { ...contract, contractUid: 'C2', plans: [{ planNm: 'Silver HMO', planStartDate: '2026-01-01' }] },
      ],
    },
    GET_PROVIDER_PRIMARY_CARE_PHYSICIAN_INFO: {
      pcpInfos: [info, { ...info, contractUid: 'C2', pcpInfoList: [{ affiliationName: 'Birch Clinic', id: 'P1' }] }],
    },
    VALIDATE_PRIMARY_CARE_PHYSICIAN: { results: [{}] },
  });
  // Goes from the choice of a plan to the review. Each plan has a single member, so no step asks
  // for whom.
  const review = async (plan: RegExp) => {
    await userEvent.press(await screen.findByRole('radio', { name: plan }));
    await press('next');
    await screen.findByText('Your New PCP');
    await press('next');
    await screen.findByText('Is Everything Right?');
  };
  await review(/^Gold/);
  expect(screen.getByText('Alder Family Medicine')).toBeVisible();
  // Two steps back, from the review over the doctor's id to the plan. The second round then shows
  // whether the group of the first plan lingers.
  await press('previous');
  await press('previous');
  await review(/^Silver/);
  expect(screen.getByText('Birch Clinic')).toBeVisible();
});

test('whoever leaves while a change of doctor is sent hears that it failed', async () => {
  // Held open so that the screen can be left while the change is still on its way.
  const answer = Promise.withResolvers<Error>();
  const { navigation } = await assign({
    GET_PRIMARY_CARE_PHYSICIAN_DETAILS: detailsOf([dana]),
    GET_PROVIDER_PRIMARY_CARE_PHYSICIAN_INFO: infoOf(ids),
    UPDATE_PRIMARY_CARE_PHYSICIAN: answer.promise,
    VALIDATE_PRIMARY_CARE_PHYSICIAN: { results: [{}] },
  });
  await screen.findByText('Your New PCP');
  await press('next');
  await screen.findByText('Is Everything Right?');
  await press('next');
  // Leaving comes before the answer; in the other order the failure would be told on the screen
  // itself and the test would prove nothing.
  await act(async () => navigation.goBack());
  await act(async () => answer.resolve(httpError(500)));
  expect(await screen.findByText(/may not be the PCP of Dana Rivers in Gold HMO/)).toBeVisible();
});
