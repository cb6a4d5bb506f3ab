import { getFullName } from '@core/format';
import { ID } from '@core/models';
import type { CoveragePeriod } from '@sdks/benefits/contract';

import type { ListedLetter } from './useLetters';

/**
 * The contract of a letter and the member it is for. The letter has only the number on the ID card, which outlives a
 * contract, and names.
 */
export function findLetterOwner({ contractId, mbrFullName, product }: ListedLetter, contracts: CoveragePeriod[]) {
  const hasPlan = ({ coverages, defaultPlanName }: CoveragePeriod) =>
    defaultPlanName === product || coverages.some(({ planName }) => planName === product);
  const onCard = contracts.filter(({ hcId }) => hcId === contractId);
  const contract = onCard.find(hasPlan) ?? onCard[0];
  const member = contract?.coverages
    .flatMap(({ members }) => members)
    .find((each) => getFullName(each).toLowerCase() === mbrFullName.toLowerCase());
  return { contractUid: contract?.contractUid, selectedMbrUid: member?.ids[ID.MEMBER_ID] };
}
