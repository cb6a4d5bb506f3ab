/*
 * Joins the data, range filter and downloads of the pharmacy statements for their screen. The
 * range exists twice: the one picked in the dropdown, and the applied one that filters the list.
 */
import { ClaimType } from '@models/lib/claims';
import { useMemo, useState } from 'react';

import { useEobData } from '../eob/useEobData';
import { useEobDocuments } from '../eob/useEobDocuments';
import { useClaimsParams } from '../navigation';
import { filterStatements, type StatementRange } from './statementRanges';

export function useEobPharmacySummary() {
  const { eobType = ClaimType.Pharmacy } = useClaimsParams<'ClaimsEobPharmacySummary'>() ?? {};
  const { eobData } = useEobData(eobType);
  const [selectedDateRange, handleDateRangeChange] = useState<StatementRange>('last3Months');
  // Begins with the same range, so the list is already filtered before the first press.
  const [appliedRange, setAppliedRange] = useState(selectedDateRange);
  const filteredEobData = useMemo(() => filterStatements(eobData, appliedRange), [appliedRange, eobData]);
  return {
    ...useEobDocuments(eobType),
    filteredEobData,
    handleDateRangeChange,
    onFilterApply: () => setAppliedRange(selectedDateRange),
    selectedDateRange,
  };
}
