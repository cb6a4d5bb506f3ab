import { DateTime } from 'luxon';

import { keysOf } from '@core/utils';

import type { ClaimDraftDetail } from '../types';
import type { TrackedLine, TrackedValue } from '../wire/draft';
import { toWireDay } from './dates';
import { getValueIndicator, track } from './trackedValues';

type FieldValue = ClaimDraftDetail[keyof ClaimDraftDetail];

const FURTHER_MODIFIERS = ['modifierCodeOne', 'modifierCodeTwo', 'modifierCodeThree'] as const;

function trackField(value: FieldValue, previous: FieldValue): TrackedValue<unknown> {
  const comparable = (field: FieldValue) => (DateTime.isDateTime(field) ? field.toMillis() : (field ?? ''));
  const sent = (field: FieldValue) => (DateTime.isDateTime(field) ? toWireDay(field) : field);
  return track(sent(value) ?? '', comparable(value) !== comparable(previous), sent(previous));
}

/** The back end keeps each modifier in a field of its own. The first is the purchase-or-rental choice on equipment. */
function splitModifiers(line: ClaimDraftDetail, original: ClaimDraftDetail, isEquipment: boolean): ClaimDraftDetail {
  const pieces = (line.modifierCode ?? '').split(',').map((piece) => piece.trim());
  const split = { ...line };
  if (!isEquipment) split.purchaseOrRental = pieces[0] ? pieces.shift() : undefined;
  FURTHER_MODIFIERS.forEach((name, index) => {
    // A modifier that the member took away goes out empty, so that the change is marked.
    if (index < pieces.length || original[name]) split[name] = pieces[index] ?? '';
    else delete split[name];
  });
  return split;
}

/** Each line is compared with the line at its position in the back end's copy. */
export function transformClaimLineRequest(
  finalLines: ClaimDraftDetail[] | undefined,
  originalLines: ClaimDraftDetail[] | undefined,
  dateOfService: DateTime | undefined,
  isEquipment: boolean,
): TrackedLine[] {
  return (finalLines ?? []).map((held, index) => {
    const original = originalLines?.[index] ?? {};
    const { deletedClaimLine, purchaseOrRental, ...line } = splitModifiers(held, original, isEquipment);
    line.fromDate ??= dateOfService;
    line.lineNumber ??= String(index + 1);
    if (line.fromDate) line.toDate ??= line.fromDate;
    // A form holds the amount as text, which would never equal the back end's number.
    if (typeof line.billAmount === 'string' && typeof original.billAmount === 'number' && line.billAmount) {
      line.billAmount = Number(line.billAmount);
    }

    const tracked: TrackedLine = {};
    for (const name of keysOf(line)) tracked[name] = trackField(line[name], original[name]);
    if (purchaseOrRental) tracked.modifierCode = getValueIndicator(purchaseOrRental, original.purchaseOrRental);
    if (deletedClaimLine !== undefined) tracked.deleteInd = deletedClaimLine;
    return tracked;
  });
}
