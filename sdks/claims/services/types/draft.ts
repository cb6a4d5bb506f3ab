import type { DateTime } from 'luxon';

import type { Address, Claims } from '@core/models';

import type { ClaimPerson } from './account';

/** One service line of a bill. Every field that it holds is sent. */
export interface ClaimDraftDetail {
  billAmount?: number | string;
  deletedClaimLine?: boolean;
  diagnosisPartner?: string;
  fromDate?: DateTime;
  id?: string;
  lineNumber?: string;
  /** The modifiers, joined by commas. On equipment they leave out `purchaseOrRental`. */
  modifierCode?: string;
  /** The modifiers as the back end holds them. They serve the change marks; edit `modifierCode` instead. */
  modifierCodeOne?: string;
  modifierCodeTwo?: string;
  modifierCodeThree?: string;
  nationalDrugCode?: string;
  placeOfServiceCode?: string;
  procedureCode?: string;
  /** The first modifier. On equipment it is "NU" for a purchase or "RR" for a rental. */
  purchaseOrRental?: string;
  toDate?: DateTime;
  unitOfOccurance?: string;
}

export interface DiagnosisCode {
  diagnosisCode: string;
  isExpired?: boolean;
}

interface DraftProvider {
  address?: Address;
  name?: string;
  nationalProviderId?: string;
  prescriberName?: string;
  prescriberNpi?: string;
  taxId?: string;
}

export interface ExtractDataFlags {
  covidClaim?: boolean;
  dovrelClaimIndicator?: boolean;
  duplicateSubmission?: boolean;
  durableMedicalEquipmentIndicator?: boolean;
  facilityClaimIndicator?: boolean;
  grendalSystemIndicator?: boolean;
  internationalMedicalBill?: boolean;
  isIndependentLabWork?: boolean;
  isSpecialtyRx?: boolean;
}

export interface WarningScenario {
  code: Claims.WarningCode;
  missingFields?: Claims.ClaimField[];
}

/** What the back end read from an uploaded bill, as the member corrects it. */
export interface ClaimDraft {
  claimChangedByUser?: boolean;
  claimDraftDetails?: ClaimDraftDetail[];
  /** ISO date. */
  createdDate?: string;
  dateOfService?: DateTime;
  diagnosisArea?: { diagnosisCodes: DiagnosisCode[] };
  /** What the files were uploaded as. */
  documentType?: Claims.OnlineClaimType;
  extractDataFlags?: ExtractDataFlags;
  forceRouteToVendor?: boolean;
  hardEdit?: boolean;
  hardEditCause?: string;
  memberInfo?: ClaimPerson & { durableMedicalEquipmentType?: Claims.DurableMedicalEquipmentLocation };
  providerData?: DraftProvider;
  renderProviderData?: Pick<DraftProvider, 'address' | 'name' | 'nationalProviderId'>;
  /** `VALIDATION_IN_PROGRESS` while the bill is being read, `CLAIM_ERROR` when that has failed. */
  status?: Claims.ClaimDraftStatusCode;
  submissionId?: string;
  totalAmount?: number;
  /** ISO date. */
  updatedDate?: string;
  warnings?: { scenarios: WarningScenario[] };

  // Equipment
  retailAddress?: Address;
  shippingAddress?: Address;

  // Test kits
  covidNumberOfTests?: number;
  covidPurchaseAmount?: number | string;
  covidReceiptNumber?: string;
  covidSalesTaxAmount?: number | string;
  covidVaccineBrands?: string[];
  covidVaccineStoreName?: string;
}

export interface DeletedClaimLine {
  deletedClaimLine: ClaimDraftDetail;
  index: number;
}
