import { type Features } from '@core/features';
import { formatLabel } from '@core/format';
import { GenderCode, ProviderFinder, SourceSystem } from '@core/models';
import { consoleLog } from '@core/utils';

import { ProviderFinderFeatures } from '../contract';
import type { PcpIdEntry } from '../navigation/routes';
import type { PcpContract, PcpMember, PrimaryCarePhysicianDetails, Provider, ProviderPcpInfo } from '../services/types';

const { ContractStatus, GenderPreference, PCPIndicator, ProviderCategoryCode } = ProviderFinder;

const GENDER_SYSTEMS: (SourceSystem | undefined)[] = [SourceSystem.MGS, SourceSystem.STAR];
const AGE_SYSTEMS: (SourceSystem | undefined)[] = [...GENDER_SYSTEMS, SourceSystem.MGS20];

const genderOf: Partial<Record<string, string>> = {
  [GenderPreference.FEMALE]: GenderCode.FEMALE,
  [GenderPreference.MALE]: GenderCode.MALE,
};

const findContract = (details: PrimaryCarePhysicianDetails | undefined, isIt: (contract: PcpContract) => unknown) =>
  details?.contracts?.find(isIt);

export const getActiveContractDetails = (details?: PrimaryCarePhysicianDetails) =>
  findContract(details, ({ contractStatus }) => contractStatus === ContractStatus.ACTIVE);
export const getFutureContractDetails = (details?: PrimaryCarePhysicianDetails) =>
  findContract(details, ({ contractStatus }) => contractStatus === ContractStatus.FUTURE);
export const getDefaultContractDetails = (details?: PrimaryCarePhysicianDetails) =>
  findContract(details, ({ defaultContract }) => defaultContract);

/** Only some plans hold a member to the patients whom a doctor prefers. */
export function hasMatchingGender(
  genderCode: string | undefined,
  contract: Pick<PcpContract, 'contractStatus' | 'pcpIndicator' | 'sourceSystem'>,
  patientGenderPreference: string | undefined,
  providerCategoryCode: string | undefined,
): boolean {
  const isHeldToIt =
    providerCategoryCode === ProviderCategoryCode.INDIVIDUAL_PROVIDER &&
    contract.pcpIndicator === PCPIndicator.PCP_REQUIRED &&
    GENDER_SYSTEMS.includes(contract.sourceSystem);
  const wanted = genderOf[patientGenderPreference ?? ''];
  const isKnown = genderCode === GenderCode.FEMALE || genderCode === GenderCode.MALE;
  return !contract.contractStatus || !isHeldToIt || !wanted || !isKnown || wanted === genderCode;
}

interface AgeRange {
  maximum?: number;
  minimum?: number;
}

function hasMatchingAge({ ageAsOfPcpEffectiveDate: age }: PcpMember, range: AgeRange, contract?: PcpContract): boolean {
  const { maximum, minimum } = range;
  if (!contract || !AGE_SYSTEMS.includes(contract.sourceSystem)) return true;
  if (contract.pcpIndicator !== PCPIndicator.PCP_REQUIRED) return true;
  if (minimum === undefined || maximum === undefined || age === undefined) return true;
  return minimum <= age && age <= maximum;
}

interface EligibilityInput extends Pick<
  Provider,
  'agePreferenceHigh' | 'agePreferenceLow' | 'patientGenderPreference'
> {
  features: Pick<Features<ProviderFinderFeatures>, 'isEnabled'>;
  pcpDetailInfo: PrimaryCarePhysicianDetails;
  pcpInfo: readonly ProviderPcpInfo[];
  providerCategoryCode?: string;
  selectedMember: PcpMember;
  selectedPlan: PcpContract;
}

/** Tells whether a doctor takes patients like this member. */
export function validatePatientGenderAndAgeInformation(input: EligibilityInput) {
  const { features, pcpDetailInfo, pcpInfo, selectedMember, selectedPlan } = input;
  const usesPreferences = features.isEnabled(ProviderFinderFeatures.FC_PCP_AGE_GENDER_RULE_MGN);
  const isBoth = selectedPlan.contractStatus === ContractStatus.BOTH;
  const active = isBoth ? getActiveContractDetails(pcpDetailInfo) : undefined;
  const future = isBoth ? getFutureContractDetails(pcpDetailInfo) : undefined;

  const acceptsGender = (contract: PcpContract | undefined, name: string) => {
    const isAccepted =
      !contract ||
      hasMatchingGender(selectedMember.genderCode, contract, input.patientGenderPreference, input.providerCategoryCode);
    if (!isAccepted && isBoth) {
      consoleLog.error(`Member gender from ${name} contract is not matching with the provider gender.`);
    }
    return isAccepted;
  };
  const isGenderAccepted =
    !usesPreferences ||
    (isBoth
      ? [acceptsGender(active, 'active'), acceptsGender(future, 'future')].every(Boolean)
      : acceptsGender(selectedPlan, 'selected'));
  if (!isGenderAccepted) return { isGenderAccepted, memberAgeWithinLimit: false };

  const acceptsAge = (contract: PcpContract | undefined) => {
    const range = usesPreferences
      ? { maximum: input.agePreferenceHigh, minimum: input.agePreferenceLow }
      : pcpInfo.find(({ prefix }) => prefix === contract?.surrogatePrefix)?.allowedAgeRange;
    return hasMatchingAge(selectedMember, range ?? {}, contract);
  };
  const isSingle = [ContractStatus.ACTIVE, ContractStatus.FUTURE].some((one) => one === selectedPlan.contractStatus);
  return {
    isGenderAccepted,
    memberAgeWithinLimit: isSingle ? acceptsAge(selectedPlan) : acceptsAge(active) && acceptsAge(future),
  };
}

export type PcpIds = Record<string, PcpIdEntry>;

function tableOf({ pcpInfoList }: ProviderPcpInfo, { plans }: PcpContract): PcpIds {
  const table: PcpIds = {};
  for (const { affiliationName, id } of pcpInfoList) {
    const entry = (table[id] ??= { affiliationNames: [], pcpId: id, planName: plans[0]?.name ?? '' });
    if (!entry.affiliationNames.includes(affiliationName)) entry.affiliationNames.push(affiliationName);
  }
  return table;
}

const hasSameNames = (some: readonly string[], others: readonly string[]) =>
  some.length === others.length && some.every((name) => others.includes(name));

/** The ids under which a doctor can be chosen. For two contracts together, those that both know. */
export function getPcpInformation(
  pcpInfos: readonly ProviderPcpInfo[],
  selectedPlan: PcpContract,
  activeContract?: PcpContract,
  futureContract?: PcpContract,
  labelForFuturePlan?: string,
): PcpIds | undefined {
  const tableFor = (contract: PcpContract) => {
    const info = pcpInfos.find(
      ({ contractUid, prefix }) => contractUid === contract.contractUid && prefix === contract.surrogatePrefix,
    );
    return info && tableOf(info, contract);
  };
  const isBoth = selectedPlan.contractStatus === ContractStatus.BOTH;
  if (!isBoth || !activeContract || !futureContract || !labelForFuturePlan) return tableFor(selectedPlan);

  const active = tableFor(activeContract);
  const future = tableFor(futureContract);
  if (!active || !future) return undefined;
  const [nextPlan] = futureContract.plans;
  const planName = formatLabel(labelForFuturePlan, {
    planName: nextPlan?.name,
    startDate: nextPlan?.startDate.toFormat('MM/dd/yyyy'),
  });
  const shared = Object.entries(active).flatMap(([id, entry]) => {
    const futureAffiliationNames = future[id]?.affiliationNames;
    if (!futureAffiliationNames) return [];
    const isSame = hasSameNames(entry.affiliationNames, futureAffiliationNames);
    return [[id, isSame ? entry : { ...entry, futureAffiliationNames, planName }] as const];
  });
  return Object.fromEntries(shared);
}
