/*
 * Prepares a contract for display by joining its coverages into labels and resolving its member
 * references against the finder's state. Members without a record there are left out.
 */
import { formatDate, formatLabel } from '@core/format';
import { DateFormat, ProviderFinder } from '@core/models';
import { isDefined } from '@core/utils';

import { useGetCoverageLabel } from '../../hooks/useGetCoverageLabel';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { PlanRecord } from '../../state';

export function useContractDetails(contract: PlanRecord) {
  const { content, state, styles, testId } = useProviderFinderContext('contractDetails');
  const { contractStatus, contractUid, coverages, members } = contract;
  // The first coverage's date stands for the whole contract. It is undefined when there are no
  // coverages.
  const start = coverages[0]?.effectiveDate;
  // A future contract without a date gets no label. The check also narrows start to a defined
  // value for formatDate.
  const isToCome = contractStatus === ProviderFinder.ContractStatus.FUTURE && start !== undefined;

  return {
    content,
    contractDetailsTestId: `${contractUid}-${start}`,
    coverageLabel: useGetCoverageLabel(contract),
    effectiveDateLabel: isToCome
      ? formatLabel(content.effectiveDate, { effectiveDate: formatDate(start, DateFormat.MM_DD_YY) })
      : undefined,
    members: members.map(({ mbrUid }) => state.members[mbrUid]).filter(isDefined),
    planLabel: coverages.map(({ planName }) => planName).join(', '),
    styles,
    testId,
  };
}
