/*
 * Adapts the prescriptions and the savings opportunities. For prescriptions, each member's entry
 * becomes a record of its own, with the date of birth, the names and the pharmacy made ready for
 * display; for opportunities, the lists shrink to one yes or no.
 */
import { readDay } from '@core/format';
import { AbstractAdapter } from '@core/service';

import type { AllPrescriptions, PrescriptionDetail } from '../types';
import type { AllPrescriptionsResponse, OpportunitiesResponse, PrescriptionDetailDTO } from '../wire';
import { formatDrugName, formatName } from './names';

/**
 * '1985-03-07' becomes '(03/07/85)'. Text that is no valid day, such as 'unknown', gives an empty
 * string, so no error text reaches the screen.
 */
function formatDateOfBirth(text: string): string {
  const date = readDay(text);
  return date.isValid ? date.toFormat('(LL/dd/yy)') : '';
}

/**
 * Copies just the fields the app uses. refillInformation is always an object, even when the answer
 * has none, so readers need to check refillsLeft alone.
 */
function toDetail({ drug: { detail }, person, prescriberName }: PrescriptionDetailDTO): PrescriptionDetail {
  const refillInformation = { refillsLeft: detail.refillInformation?.refillsLeft };
  return { drug: { detail: { name: formatDrugName(detail.name), refillInformation } }, person, prescriberName };
}

export class CommercialAllPrescriptionsAdapter extends AbstractAdapter {
  transformResponse({ memberPrescriptions }: AllPrescriptionsResponse): AllPrescriptions {
    // The inner list always holds exactly one member, as the tuple in AllPrescriptions requires.
    // Of 'Cornerstone Drugs' only 'Cornerstone' is kept, and a missing fulfilledBy stays
    // undefined.
    return memberPrescriptions.map(({ dateOfBirth, patientName, prescriptions }) => ({
      memberPrescriptions: [
        {
          dateOfBirth: formatDateOfBirth(dateOfBirth),
          patientName: formatName(patientName),
          prescriptions: prescriptions.map(({ fulfilledBy, prescriptionDetails }) => ({
            fulfilledBy: fulfilledBy?.split(' ')[0],
            prescriptionDetails: prescriptionDetails.map(toDetail),
          })),
        },
      ],
    }));
  }
}

export class CommercialGetOpportunitiesAdapter extends AbstractAdapter {
  transformResponse({ memberOpportunities }: OpportunitiesResponse): boolean {
    // Stops at the first member with an entry; with no members at all the answer is false.
    return memberOpportunities.some(({ opportunities }) => opportunities.length > 0);
  }
}
