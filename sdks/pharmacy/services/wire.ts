/*
 * Describes the answers as they arrive, before the adapters turn them into the types the screens
 * use. Codes are plain strings here, and optional marks show which gaps an adapter has to handle.
 */
import type { PricedPharmacy } from './types';

export interface PrescriptionDetailDTO {
  /**
   * refillInformation may be missing here, while PrescriptionDetail requires it; toDetail closes
   * that gap.
   */
  drug: { detail: { name: string; refillInformation?: { refillsLeft?: number } } };
  person: string;
  prescriberName: string;
}

export interface AllPrescriptionsResponse {
  memberPrescriptions: {
    dateOfBirth: string;
    patientName: string;
    prescriptions: { fulfilledBy?: string; prescriptionDetails: PrescriptionDetailDTO[] }[];
  }[];
}

/**
 * The value is a string because statusReasonCode is one, and toOrder compares them with ===.
 */
export enum StatusReasonCode {
  PAYMENT_HOLD_REASON_CODE = '54',
}

export enum ShipMethod {
  TWO_DAY_SHIPPING = 'B',
}

export interface OrderDTO {
  orderDate: string;
  orderNumber: string;
  prescriptions: { drugName: string; orderType: string; patientName: string; rxNumber: string }[];
  shipMethod?: string;
  /**
   * Typed as string and not as the app's enum, so toOrder has to check the code before using it.
   */
  statusCode: string;
  statusReasonCode?: string;
  trackingUrl?: string;
}

export interface OrdersResponse {
  orders: OrderDTO[];
}

export interface OpportunitiesResponse {
  /**
   * Only the number of entries matters to the adapter, so their content is left open as object.
   */
  memberOpportunities: { opportunities: object[] }[];
}

export interface PreferredPharmaciesResponse {
  pharmacies: { pharmacyName: string; pharmacyNumber: string; state: string }[];
}

export interface DrugPriceResponse {
  pharmacies: PricedPharmacy[];
}
