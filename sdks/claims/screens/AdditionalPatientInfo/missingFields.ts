import { parseFormDate } from '@core/format';
import { Claims } from '@core/models';

import type { ClaimDraft } from '../../services/types';

const Status = Claims.ClaimDraftStatusCode;

/** Also once the member has answered: the line made of the answers bills nothing, and they can still be corrected. */
const isEmpty = ({ claimDraftDetails = [], covidPurchaseAmount, totalAmount }: ClaimDraft) =>
  claimDraftDetails.every(({ billAmount }) => !Number(billAmount)) && !totalAmount && !covidPurchaseAmount;

/** The bill's mandatory fields could not be read, or nothing was. A facility's bill goes on as it is. */
export function needsServiceDetails(draft: ClaimDraft): boolean {
  const { extractDataFlags, status, warnings } = draft;
  if (extractDataFlags?.facilityClaimIndicator) return false;
  return (
    isEmpty(draft) ||
    status === Status.MANDATORY_FIELDS_MISSING ||
    status === Status.FAILED_EXTRACTION ||
    !!warnings?.scenarios.some(({ code }) => code === Claims.WarningCode.MANDATORY_FIELDS_MISSING)
  );
}

/** The least that the vendor needs to key in the bill by hand. */
export function routeToVendor(draft: ClaimDraft, dateOfService: string, state: string): ClaimDraft {
  const date = parseFormDate(dateOfService);
  return {
    ...draft,
    claimDraftDetails: [{ billAmount: 0, fromDate: date, lineNumber: '1', toDate: date }],
    forceRouteToVendor: true,
    providerData: { address: { state } },
  };
}
