import { screen, userEvent } from '@testing-library/react-native';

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

const infoOf = (pcpInfoList: typeof ids, highAgeRangeValue = 99) => ({
  pcpInfos: [
    { allowedAgeRange: { highAgeRangeValue, lowAgeRangeValue: 0 }, contractUid: 'C1', pcpInfoList, prefix: 'S1' },
  ],
});

afterEach(() => resourceCache().clear());

interface Directory {
  /** Takes no more patients. */
  isFull?: boolean;
  /** Whether the plan's directory is reliable in that. */
  knows?: boolean;
}

test.each<[string, WirePcpMember[], ReturnType<typeof infoOf> | Error, RegExp | string, Directory?]>([
  ['opens on the id of the doctor for someone with one plan', [dana], infoOf(ids), 'Your New PCP'],
  ['asks for whom in a family', [dana, { ...dana, mbrUid: 'member-2' }], infoOf(ids), 'Who Is the PCP For?'],
  ['explains a doctor for children', [dana], infoOf(ids, 18), /does not take patients like Dana Rivers/],
  ['explains a doctor whom the plan does not know', [dana], infoOf([]), /can’t be a primary care provider/],
  ['does not change what is so already', [{ ...dana, pcp: { pcpId: 'P1' } }], infoOf(ids), /is already Dana Rivers’s/],
  ['says when it cannot check', [dana], httpError(500), /could not check/],
  ['warns of a doctor with no room for more', [dana], infoOf(ids), /may not be taking new patients/, { isFull: true }],
  ['does not warn where the plan cannot know', [dana], infoOf(ids), 'Your New PCP', { isFull: true, knows: false }],
])('a change of doctor %s', async (_case, members, info, expected, { isFull = false, knows = true } = {}) => {
  await renderScreen(<ReroRaroWrapper />, {
    answers: {
      GET_CARE_BOOTSTRAP: { contractList: [bootstrap] },
      GET_CARE_MEMBER_CONTEXT: { contractList: [{ contractUid: 'C1', hasANPEligibleSourceSystem: knows }] },
      GET_CARE_PROVIDER_DETAILS: {
        providerDetail: {
          ...mockProviderDetail,
          location: { ...mockProviderDetail.location, anp: isFull ? { code: '1940' } : undefined },
          pcpInfos: ids,
        },
      },
      GET_PRIMARY_CARE_PHYSICIAN_DETAILS: detailsOf(members),
      GET_PROVIDER_PRIMARY_CARE_PHYSICIAN_INFO: info,
    },
    hosted: true,
    params: {
      params: { provider: { address: { addressId: 'address-1' }, id: 'provider-1', providerName: 'Priya Raman' } },
      screen: Screen.VELTRACE_PROVIDER_DETAIL,
    },
  });
  await userEvent.press(await screen.findByRole('button', { name: 'Assign as PCP' }));
  expect(await screen.findByText(expected)).toBeVisible();
});
