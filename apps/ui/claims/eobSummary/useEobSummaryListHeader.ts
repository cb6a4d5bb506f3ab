import { formatDate } from '@microapps/ui';
import type { EobSummary } from '@models/lib/claims';
import { useMemo } from 'react';

import { getProviderName } from '../eob/eobRecords';
import { buildDefaultEobFilters, type EobFilterState } from '../eobFilters/filterEobs';
import type { EobChoice } from '../eobFilters/useEobFilterGroups';
import type { EobFiltersHook } from '../eobFilters/useEobFilters';

/** One choice for each name, in the order of their appearance. */
const distinct = (choices: readonly EobChoice[]): EobChoice[] =>
  [...new Map([...choices].reverse().map((choice) => [choice.value, choice])).values()].reverse();

function toMember({ claim = [], patient }: EobSummary): EobChoice[] {
  if (!patient?.name) return [];
  const birthDate = claim.find((each) => each.patient.birthDate)?.patient.birthDate;
  const label = birthDate ? `${patient.name} (${formatDate(birthDate, 'SHORT_WITH_LEADING_ZEROS')})` : patient.name;
  return [{ label, value: patient.name }];
}

interface ListHeaderInput {
  eobData: readonly EobSummary[];
  filters: EobFiltersHook;
  onFiltersApplied: (filters: EobFilterState) => void;
}

/** What there is to choose from among the EOBs, and what the panel's buttons do. */
export function useEobSummaryListHeader({ eobData, filters, onFiltersApplied }: ListHeaderInput) {
  const memberNames = useMemo(() => distinct(eobData.flatMap(toMember)), [eobData]);
  const serviceFrom = useMemo(
    () =>
      distinct(
        eobData
          .flatMap(({ claim = [] }) => claim.map(getProviderName))
          .filter((name) => name.trim())
          .map((name) => ({ label: name, value: name })),
      ),
    [eobData],
  );
  return {
    memberNames,
    onFiltersApply() {
      onFiltersApplied(filters.filterState);
      filters.onFiltersApply();
    },
    onFiltersReset() {
      filters.resetFilters();
      onFiltersApplied(buildDefaultEobFilters());
    },
    serviceFrom,
  };
}
