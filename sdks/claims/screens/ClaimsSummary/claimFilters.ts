import { capitalizeOnly, formatDate, getFullName } from '@core/format';
import { Claims } from '@core/models';
import { type FilterGroup, GroupType, removeDuplicates } from '@core/utils';

import { getClaimStatus, hideIfSensitive, isPharmacyClaim } from '../../components/claimFacts';
import { getDateFilters, GroupName, type RefineContext } from '../../components/List/refinement';
import { type Claim, CLAIMS_TAGS, ClaimsFeatures } from '../../contract';

const { ACTIONS } = CLAIMS_TAGS;

export const getStartDate = ({ startDate }: Claim) => startDate;

const keeping = (matches: (claim: Claim) => boolean) => (claims: Claim[]) => claims.filter(matches);

function getMemberFilters(claims: Claim[], { content }: RefineContext, memberName?: string): FilterGroup<Claim> {
  const patients = removeDuplicates(
    claims.map(({ patient }) => patient),
    'memberId',
  );
  return {
    id: GroupName.MEMBER,
    label: content.refineClaimsPage.member,
    modifiers: patients.map((patient) => ({
      action: keeping((claim) => claim.patient.memberId === patient.memberId),
      adobeTag: ACTIONS.FILTER_BY_MEMBER,
      isSelected: !memberName || patient.firstName?.toLowerCase() === memberName,
      label: getFullName(patient) + (patient.dateOfBirth ? ` (${formatDate(patient.dateOfBirth)})` : ''),
    })),
    type: GroupType.CHECKBOX,
  };
}

function getStatusFilters(claims: Claim[], { content }: RefineContext): FilterGroup<Claim> {
  const texts = content.refineClaimsPage.refineStatus;
  const labelOf = (claim: Claim) => {
    const status = getClaimStatus(claim);
    return (status === Claims.ClaimStatus.UNKNOWN && claim.status.name) || texts[status];
  };
  return {
    id: GroupName.STATUS,
    label: content.refineClaimsPage.status,
    modifiers: [...new Set(claims.map(labelOf))].map((label) => ({
      action: keeping((claim) => labelOf(claim) === label),
      adobeTag: ACTIONS.FILTER_BY_STATUS,
      isSelected: true,
      label,
    })),
    type: GroupType.CHECKBOX,
  };
}

function getProviderNames(claim: Claim, patientViewOnly: string): string[] {
  const { billingProvider, pharmacyProvider, serviceProvider } = claim;
  const isFacility = claim.type?.code === Claims.ClaimSubTypeCode.INSTITUTIONAL;
  const names = isPharmacyClaim(claim)
    ? [pharmacyProvider?.organizationName || pharmacyProvider?.professionalName]
    : [
        billingProvider?.organizationName,
        billingProvider?.professionalName,
        isFacility ? serviceProvider?.organizationName : serviceProvider?.professionalName,
      ].map((name) => hideIfSensitive(name, patientViewOnly));
  return names.flatMap((name) => name || []);
}

function getProviderFilters(claims: Claim[], { content }: RefineContext): FilterGroup<Claim> {
  const texts = content.refineClaimsPage;
  const namesOf = (claim: Claim) => getProviderNames(claim, texts.patientViewOnly);
  // Spellings that differ only in case are one provider. Capitals sort first, so the mixed-case one is the label.
  const labels = new Map(
    claims
      .flatMap(namesOf)
      .sort()
      .map((name) => [name.toLowerCase(), name]),
  );
  return {
    id: GroupName.PROVIDER,
    label: texts.provider,
    modifiers: [...labels].map(([key, label]) => ({
      action: keeping((claim) => namesOf(claim).some((name) => name.toLowerCase() === key)),
      isSelected: false,
      label,
    })),
    title: texts.selectProvider,
    type: GroupType.SELECT,
  };
}

function getNetworkFilters({ content }: RefineContext): FilterGroup<Claim> {
  const option = (label: string, inNetwork: boolean) => ({
    action: keeping((claim) => claim.inNetwork === inNetwork),
    isSelected: true,
    label: capitalizeOnly(label),
  });
  return {
    id: GroupName.NETWORK,
    label: content.refineClaimsPage.network,
    modifiers: [option(content.claimDetails.inNetwork, true), option(content.claimDetails.outNetwork, false)],
    type: GroupType.CHECKBOX,
  };
}

/** With `memberName`, a first name in lower case, only that member is ticked. */
export function createFilters(
  context: RefineContext,
  claims: Claim[],
  dateOption = Claims.ClaimsFilterByDateOption.LAST_6_MONTHS,
  memberName?: string,
): FilterGroup<Claim>[] {
  const { features } = context;
  return [
    getDateFilters(context, getStartDate, dateOption),
    ...(features.isEnabled(ClaimsFeatures.CLAIMS_REFINE_MEMBER) ? [getMemberFilters(claims, context, memberName)] : []),
    getStatusFilters(claims, context),
    ...(features.isEnabled(ClaimsFeatures.CLAIMS_REFINE_PROVIDER_AND_NETWORK)
      ? [getProviderFilters(claims, context), getNetworkFilters(context)]
      : []),
  ];
}
