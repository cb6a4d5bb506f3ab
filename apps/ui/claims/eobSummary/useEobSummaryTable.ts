/*
 * Flattens EOBs into table rows, one for each distinct claim, and pairs the columns with their
 * texts. Records with the same identifier are merged first, so their claims stand together and
 * share one service span and one group size. The first row of each group is flagged, which lets
 * the table print the details of the EOB once.
 */
import type { EobClaim, EobSummary } from '@models/lib/claims';
import { DateTime } from 'luxon';
import { useMemo } from 'react';

import { getClaimUid } from '../claim/claimRecord';
import type { TableHeader } from '../costs/CommonDataTable';
import { extractClaimData2, groupEobsByIdentifier } from '../eob/eobRecords';

/**
 * The order here is the order of the headers and has to match the cells built by the table. The
 * literal types make EobColumn, so a new column without a header text fails to compile.
 */
const COLUMNS = [
  { fieldKey: 'eobStatementDate', flex: 1.5 },
  { fieldKey: 'serviceDate', flex: 1.5 },
  { fieldKey: 'claimNumber', flex: 1.5 },
  { fieldKey: 'patientName', flex: 1.5 },
  { fieldKey: 'careProvider', flex: 1.5 },
  { fieldKey: 'amountYouPay', flex: 1.5 },
  { fieldKey: 'actions', flex: 2.5 },
] as const;
export type EobColumn = (typeof COLUMNS)[number]['fieldKey'];

/** A claim without an id of its own is never taken for another one. */
function withoutRepeats(claims: readonly EobClaim[]): EobClaim[] {
  const seen = new Set<string>();
  return claims.filter((claim) => {
    // The first of several equal claims is kept, which preserves the order of the records.
    const uid = getClaimUid(claim);
    if (uid && seen.has(uid)) return false;
    seen.add(uid);
    return true;
  });
}

const read = (date: string | undefined) => (date ? DateTime.fromISO(date) : undefined);
/**
 * Luxon returns an invalid DateTime for text it cannot parse, and such a value would spoil the
 * comparison in min and max.
 */
const valid = (dates: readonly (DateTime | undefined)[]) => dates.flatMap((date) => (date?.isValid ? [date] : []));

/** One row for each claim, those of an EOB together. */
export const toEobRows = (eobData: readonly EobSummary[]) =>
  groupEobsByIdentifier(eobData).flatMap((eobs) => {
    // The first record speaks for the group: each claim, even one from a later record, is combined
    // with this one.
    const [eob] = eobs;
    const claims = withoutRepeats(eobs.flatMap(({ claim = [] }) => claim));
    const periods = claims.map(({ billablePeriod }) => billablePeriod);
    const groupServiceStart = DateTime.min(...valid(periods.map(({ start }) => read(start)?.startOf('day'))));
    // A claim without an end counts with its start. For March 1 to 3 and a second claim on March 5
    // without an end, the span is March 1 to March 5. If no date is usable, both bounds are
    // undefined and the table leaves the span out.
    const groupServiceEnd = DateTime.max(
      ...valid(periods.map(({ end, start }) => read(end)?.endOf('day') ?? read(start)?.startOf('day'))),
    );
    return claims.flatMap((claim, index) =>
      eob
        ? [
            {
              ...extractClaimData2(eob, claim),
              groupServiceEnd,
              groupServiceStart,
              groupSize: claims.length,
              isFirst: index === 0,
            },
          ]
        : [],
    );
  });

export function useEobSummaryTable(eobData: readonly EobSummary[], headers: Record<EobColumn, string>) {
  const rowsData = useMemo(() => toEobRows(eobData), [eobData]);
  const tableHeaders = useMemo<TableHeader[]>(
    () => COLUMNS.map((column) => ({ ...column, text: headers[column.fieldKey] })),
    [headers],
  );
  return { rowsData, tableHeaders };
}
