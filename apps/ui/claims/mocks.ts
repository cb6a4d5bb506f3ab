/*
 * Answers the claims procedures with fixed data built around a single claim. The summary puts that
 * claim on the last day of the requested range, so it falls within any range asked for, and gives
 * an empty page for a non-zero offset, which matches its total of one. The detail uses today's
 * date in UTC.
 */
import type { ProcedureMocks } from '@microapps/runtime';
import { type Claim, ClaimIdentifierType, ClaimStatus, ClaimType } from '@models/lib/claims';
import type { claimsProcedures } from '@models/lib/procedures';

/**
 * One date fills all date fields. The amounts agree with the plan summary below: 180 billed less
 * 155 covered leaves 25 for the patient. Change them together.
 */
const claimOn = (date: string) => ({
  billablePeriod: { end: date, start: date },
  financialSummary: { copay: 25, patientResponsibility: 25, totalBilledByProvider: 180 },
  identifier: [{ type: ClaimIdentifierType.ClaimId, value: '1000001' } as Claim['identifier'][number]],
  insurance: { coverage: {} },
  patient: { name: { family: 'Rivera', given: ['Alex'] } },
  provider: { service: { organizationName: 'Family Clinic' } },
  status: { code: ClaimStatus.Approved },
  supportingInfo: { processDate: date, receiveDate: date },
  type: { code: ClaimType.Medical },
});

/** One paid visit, for the developers' mock mode. */
export const claimsMocks: ProcedureMocks<typeof claimsProcedures> = {
  'claims.v1.summary': ({ end, limit, offset }) => ({
    items: offset ? [] : [claimOn(end)],
    meta: { limit, offset, totalItems: 1 },
  }),
  'claims.v1.financialPlanSummary': () => ({
    financialSummary: { coveredInPlan: 155, patientResponsibility: 25, totalBilledByProvider: 180 },
    planSummary: { groupName: 'Group', name: 'Plan' },
  }),
  'eob.v1.summary': () => ({ eobList: [] }),
  'claims.v1.detail': () => ({
    claim: claimOn(new Date().toISOString().slice(0, 10)),
    servicesRendered: [
      {
        explanationCodes: [],
        financialSummary: { billedByProvider: 180, patientResponsibility: 25 },
        procedure: { code: '99213', display: 'Office visit' },
        traceNumber: '1',
      },
    ],
  }),
};
