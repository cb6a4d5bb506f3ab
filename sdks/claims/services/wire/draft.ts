/*
 * Describes a claim draft in both directions: ClaimDraftDto is what the back end returns,
 * SubmitClaimDraftBody what it gets when the member submits. The body wraps the editable values in
 * TrackedValue, so that each tells whether the member changed it. The tracked types are derived
 * from the keys of the plain ones, so a field added to a draft line can be tracked without a
 * second declaration.
 */
import type { Address, Claims, GenderCode } from '@core/models';

import type { ContactInformation, DiagnosisCode, ExtractDataFlags, WarningScenario } from '../types';

export interface PatientDto {
  patientDob?: string;
  patientFirstName?: string;
  /**
   * The empty string is allowed beside the gender codes, so test for it as well as for a missing
   * value.
   */
  patientGender?: GenderCode | '';
  patientLastName?: string;
  patientMbrUid?: string;
  patientMiddleName?: string;
}

export interface DraftLineDto {
  billAmount?: number;
  diagnosisPartner?: string;
  fromDate?: string;
  id: string;
  lineNumber?: string;
  modifierCode?: string;
  modifierCodeOne?: string;
  modifierCodeTwo?: string;
  modifierCodeThree?: string;
  nationalDrugCode?: string;
  placeOfServiceCode?: string;
  procedureCode?: string;
  toDate?: string;
  /**
   * The spelling is part of the wire format; correcting it here would read a field that the back
   * end does not send.
   */
  unitOfOccurance?: number | string;
}

export type ProviderField =
  | 'city'
  | 'npi'
  | 'orderingProviderName'
  | 'orderingProviderNPI'
  | 'providerName'
  | 'renderProviderName'
  | 'renderProviderNPI'
  | 'renderProviderStateCode'
  | 'renderProviderZipCode'
  | 'stateCode'
  | 'streetAddress'
  | 'taxID'
  | 'zipCode';

type OrderingAddressField =
  | 'orderingProviderCity'
  | 'orderingProviderStateAddress'
  | 'orderingProviderStateCode'
  | 'orderingProviderZipCode';

/** Its dates are ISO dates. */
export interface ClaimDraftDto {
  claimHeader?: { dateOfService?: string; totalAmount?: number };
  claimLine?: DraftLineDto[];
  covidBrands?: string[];
  covidNumberOfTests?: number;
  covidPurchaseAmount?: number;
  covidReceiptNumber?: string;
  covidSalesTaxAmount?: number;
  createdDate?: string;
  diagnosisArea?: { diagnosisCodes?: DiagnosisCode[] };
  documentType?: Claims.OnlineClaimType;
  extractDataFlags?: ExtractDataFlags;
  forceRouteToVendor?: boolean;
  hardEdit?: boolean;
  hardEditCause?: string;
  memberInfo?: PatientDto & { dmeType?: Claims.DurableMedicalEquipmentLocation; healthCareID?: string };
  providerData?: Partial<Record<ProviderField, string>>;
  purchasedCovidStoreName?: string;
  status: Claims.ClaimDraftStatusCode;
  submissionId: string;
  updatedDate?: string;
  warnings?: { scenarios?: WarningScenario[] };
}

/** A value with the mark of whether the member changed it. */
export interface TrackedValue<T = string> {
  /**
   * An amount changed from 40 to 45 is { value: 45, valueChanged: true, prevValue: 40 }; an
   * untouched one is { value: 40, valueChanged: false }.
   */
  value: T;
  valueChanged: boolean;
  /** Only beside a changed value. */
  prevValue?: T;
}

/**
 * The values are typed unknown because line fields mix numbers and text. The deletion mark is a
 * bare boolean, not a tracked value.
 */
export type TrackedLine = Partial<Record<keyof DraftLineDto, TrackedValue<unknown>>> & { deleteInd?: boolean };

/**
 * All the provider fields must be present, even those that the draft lacked, while the ordering
 * provider's address fields may be left out.
 */
export type TrackedProvider = Record<ProviderField, TrackedValue> & Partial<Record<OrderingAddressField, TrackedValue>>;

export interface SubmittedMemberInfo extends PatientDto {
  contact?: ContactInformation;
  dmeType?: Claims.DurableMedicalEquipmentLocation;
  healthCareID?: string;
  otherInsurance?: Partial<Record<'companyName' | 'employerName' | 'groupNumber' | 'policyNumber', string>>;
  retailAddress?: Address;
  shippingAddress?: Address;
}

/**
 * Only the flags are tracked; the test kit data beside them is sent plain.
 */
export type TrackedFlags = Partial<Record<keyof ExtractDataFlags, TrackedValue<boolean>>> & {
  testKit?: { brands?: string[]; numberOfTests?: number; purchaseDate?: string };
};

export interface SubmitClaimDraftBody {
  activeIndicator: true;
  claimAttestedByUser: true;
  claimHeader: {
    injuryIndicator?: boolean;
    otherInsuranceIndicator?: boolean;
    totalAmount: TrackedValue<number>;
    /**
     * The wrapper is required but its value may be undefined, and JSON then leaves out the value
     * key while valueChanged still goes out.
     */
    workersCompensationIndicator: TrackedValue<boolean | undefined>;
  };
  claimLine: TrackedLine[];
  covidReceiptNumber?: string;
  createdDate: string;
  diagnosisArea: { diagnosisCodes: { diagnosisCode: TrackedValue & { isExpired?: boolean } }[] };
  extractDataFlags: TrackedFlags;
  forceRouteToVendor?: boolean;
  hardEdit?: boolean;
  hardEditCause?: string;
  memberInfo: SubmittedMemberInfo;
  providerData: TrackedProvider;
  purchasedCovidStoreName?: string;
  status: Claims.ClaimDraftStatusCode;
  submissionId: string;
  updatedDate: string;
  /**
   * Sums up the whole draft, beside the valueChanged marks on the single fields.
   */
  claimChangedByUser: boolean;
}
