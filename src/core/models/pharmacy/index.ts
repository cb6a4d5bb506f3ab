export { DrugForm } from './drugForm';

export enum PharmacyType {
  MAIL = 'Mail',
  OTHER = 'Other',
  RETAIL = 'Retail',
}

export enum DrugStatus {
  COVERED = 'COVERED',
  COVERED_WITH_RESTRICTIONS = 'COVERED_WITH_RESTRICTIONS',
  NOT_COVERED = 'NOT_COVERED',
  OTHER = 'OTHER',
  PHARMACY_TYPE_NOT_SUPPORTED = 'PHARMACY_TYPE_NOT_SUPPORTED',
}

export enum OrderType {
  REFILL = 'Refill',
}

/** The status of a prescription order. */
export enum StatusCode {
  CANCELED = 'CANCELED',
  FUTURE_FILL = 'FUTURE_FILL',
  IN_PROGRESS = 'IN_PROGRESS',
  MOVED = 'MOVED',
  PAYMENT_HOLD = 'PAYMENT_HOLD',
  PICKED = 'PICKED',
  READY_TO_PICK = 'READY_TO_PICK',
  SHIPPED = 'SHIPPED',
  UNAVAILABLE = 'UNAVAILABLE',
  VOIDED = 'VOIDED',
}

export enum PharmacyLineOfBusiness {
  PBM = 'PBM',
  SPECIALTY = 'SPECIALTY',
}

export enum PriorAuthorizationStatus {
  APPROVED = 'APPROVED',
  CANCELLED = 'CANCELLED',
  DENIED = 'DENIED',
  EXPIRED = 'EXPIRED',
  PENDING = 'PENDING',
}

export enum RefillAnswer {
  NO = 'N',
  YES = 'Y',
}
