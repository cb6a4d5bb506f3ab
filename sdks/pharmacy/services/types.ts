/*
 * Defines the shapes that the pharmacy service takes and returns. The adapters build most of them
 * from the wire types, so screens can rely on the formatting and defaults applied there. Some
 * shapes, such as PricedPharmacy and DrugSuggestion, describe the server's answer too, so changing
 * them changes what is expected from the server.
 */
import type { Pharmacy } from '@core/models';

export interface PrescriptionDetail {
  /**
   * refillsLeft is undefined when the count is not known, which differs from 0, no refills left.
   */
  drug: { detail: { name: string; refillInformation: { refillsLeft?: number } } };
  person: string;
  prescriberName: string;
}

interface PrescriptionGroup {
  /** The first word of the pharmacy's name. */
  fulfilledBy?: string;
  prescriptionDetails: PrescriptionDetail[];
}

interface MemberPrescriptions {
  /** As in "(03/07/85)"; empty when it is not known. */
  dateOfBirth: string;
  patientName: string;
  prescriptions: PrescriptionGroup[];
}

/** One record for each member. */
export type AllPrescriptions = { memberPrescriptions: [MemberPrescriptions] }[];

interface OrderedPrescription {
  drugName: string;
  isRefill: boolean;
  patientName: string;
  rxNumber: string;
}

/**
 * The adapter ties two fields together: hasPaymentProblem is true whenever it sets status to
 * PAYMENT_HOLD because of the reason code.
 */
export interface PharmacyOrder {
  hasPaymentProblem: boolean;
  isTwoDayShipping: boolean;
  /** ISO date. */
  orderDate: string;
  orderNumber: string;
  prescriptions: OrderedPrescription[];
  /**
   * Holds a known code only; the adapter turns others into UNAVAILABLE.
   */
  status: Pharmacy.StatusCode;
  trackingUrl?: string;
}

/**
 * Comes back from the preferred pharmacies call and goes out again in DrugPriceRequest, as the
 * pharmacies to price.
 */
export interface PreferredPharmacy {
  id: string;
  name: string;
  state: string;
}

export interface PharmacyEligibility {
  ensureRxPlans: { planId: string }[];
}

export interface DrugSearchQuery {
  drugName: string;
  selectedMbrUid: string;
}

export interface DrugSuggestion {
  commonDispensedQuantity: number;
  daysSupply: number;
  frequency: string;
  genericProductIdentifierCode: string;
  ndcId: string;
  /** The drug's name and strength. */
  text: string;
}

export interface DrugSearchResult {
  drugs: DrugSuggestion[];
}

/**
 * city and state count only as a pair; the adapter drops one that comes without the other.
 */
export interface PrescriberSearchQuery {
  city?: string;
  firstName: string;
  lastName: string;
  state?: string;
  zipCode?: string;
}

export interface Prescriber {
  address: { city: string; state: string; street: string; zipCode: string };
  faxNumber?: string;
  firstName: string;
  lastName: string;
  npi: string;
  phoneNumber?: string;
  specialty?: string;
}

export interface PrescriberSearchResult {
  /**
   * False when the answer doesn't say.
   */
  additionalPrescribersAvailable: boolean;
  prescriberList: Prescriber[];
}

/**
 * Carries over the quantity, supply, frequency and product code of a DrugSuggestion. text gives
 * way to name, and ndcId travels in DrugPriceQuery because it belongs in the path.
 */
export interface DrugPriceRequest extends Omit<DrugSuggestion, 'ndcId' | 'text'> {
  name: string;
  pharmacies: PreferredPharmacy[];
  /** Empty when the member has no pharmacy plan. */
  planId: string;
}

export interface DrugPriceQuery {
  ndcId: string;
  /**
   * The commercial service doesn't read this and puts its own member id in the request.
   */
  selectedMbrUid: string;
}

export interface PricedPharmacy {
  drugStatus: Pharmacy.DrugStatus;
  id: string;
  /** In dollars; absent for a drug that is not covered. */
  memberCost?: number;
  name: string;
  pharmacyType: Pharmacy.PharmacyType;
  priorAuthorizationRequired: boolean;
}
