import type { EobSummary } from '@models/lib/claims';
import { useMemo } from 'react';

import { withBirthDate } from '../claim/patientChoice';
import { getPatient, getProviderName, objectGroupBy, toNameKey } from '../eob/eobRecords';
import type { EobChoice } from '../eobFilters/useEobFilterGroups';

/** One choice for each name, in the order of their appearance. What is written in capitals too is shown without. */
export const distinctChoices = (choices: readonly EobChoice[]): EobChoice[] =>
  objectGroupBy(choices, ({ value }) => toNameKey(value)).flatMap(
    ([, same]) => same.find(({ value }) => value !== value.toUpperCase()) ?? same[0] ?? [],
  );

function toMember(eob: EobSummary): EobChoice[] {
  const label = withBirthDate(getPatient(eob));
  return label ? [{ label, value: label }] : [];
}

/** What there is to choose from among the EOBs. */
export function useEobSummaryListHeader(eobData: readonly EobSummary[]) {
  const memberNames = useMemo(() => distinctChoices(eobData.flatMap(toMember)), [eobData]);
  const serviceFrom = useMemo(
    () =>
      distinctChoices(
        eobData
          .flatMap(({ claim = [] }) => claim.map(getProviderName))
          .filter((name) => name.trim())
          .map((name) => ({ label: name, value: name })),
      ),
    [eobData],
  );
  return { memberNames, serviceFrom };
}
