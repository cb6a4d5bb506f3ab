/*
 * Pins down two sets of rules without rendering a hook. The first table sends drafts through the
 * two pure routing functions in the order of precedence used here, findings first and status as
 * the fallback, and compares only the screen name. The second removes lines from a four-line list,
 * recording each index as it was at that moment, and expects the rebuilt list to match the
 * original order.
 */
import { Claims } from '@core/models';

import { type ClaimDraft, Screen } from '../contract';
import { updateClaimDraftWithDeletedLines } from './useDeletedClaimLine';
import { routeByFindings, routeByStatus } from './useDraftRouting';

const { ClaimDraftStatusCode: Status, WarningCode: Warning } = Claims;

/**
 * Called with no codes, this gives an empty scenario list, not a missing one, so the last routing
 * row also covers a draft whose warnings hold nothing.
 */
const warned = (...codes: Claims.WarningCode[]) => ({ warnings: { scenarios: codes.map((code) => ({ code })) } });
/**
 * The status matters only in the row where the form is available: routeByFindings then gives
 * nothing, and routeByStatus picks the review step.
 */
const equipment = { extractDataFlags: { durableMedicalEquipmentIndicator: true }, status: Status.MEMBER_SUBMISSION };

test.each<[string, ClaimDraft, boolean, Screen | undefined]>([
  [
    'a facility before its warning',
    { ...warned(Warning.PATIENT_NAME_MISMATCH), extractDataFlags: { facilityClaimIndicator: true } },
    true,
    Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO,
  ],
  [
    'care abroad in any position',
    warned(Warning.PATIENT_NAME_MISMATCH, Warning.INTERNATIONAL_CLAIM),
    true,
    Screen.ONLINE_CLAIM_SUBMISSION_INTERNATIONAL,
  ],
  [
    'a name mismatch only when first',
    warned(Warning.FUTURE_DATE, Warning.PATIENT_NAME_MISMATCH),
    true,
    Screen.ONLINE_CLAIM_SUBMISSION_MISSING_INFORMATION,
  ],
  ['equipment without its form', equipment, false, Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO],
  ['equipment with its form', equipment, true, Screen.ONLINE_CLAIM_SUBMISSION_MEDICAL_CLAIM_INFORMATION],
  [
    'a test kit',
    { extractDataFlags: { covidClaim: true }, status: Status.MEMBER_SUBMISSION },
    true,
    Screen.ONLINE_CLAIM_SUBMISSION_COVID_RECEIPT,
  ],
  ['a bill that is still being read', { ...warned(), status: Status.VALIDATION_IN_PROGRESS }, true, undefined],
])('routes %s', (_name, draft, hasEquipmentForm, screen) => {
  expect((routeByFindings(draft, hasEquipmentForm) ?? routeByStatus(draft))?.[0]).toBe(screen);
});

test.each([[[1, 0]], [[0, 0]], [[0, 2, 1]], [[3, 0]]])(
  'lines removed at %j return to their own positions',
  (indexes) => {
    const held = ['A', 'B', 'C', 'D'].map((id) => ({ id }));
    // Each splice shortens the list before the next index is applied. For [0, 2, 1], A leaves
    // ABCD, then D leaves BCD, then C leaves BC, so only B is still held.
    const removals = indexes.flatMap((index) =>
      held.splice(index, 1).map((deletedClaimLine) => ({ deletedClaimLine, index })),
    );

    const lines = updateClaimDraftWithDeletedLines(held, removals);
    expect(lines.map(({ id }) => id).join('')).toBe('ABCD');
    // Lines that were never removed must come back unmarked and in their held order.
    expect(lines.filter(({ deletedClaimLine }) => !deletedClaimLine)).toEqual(held);
  },
);
