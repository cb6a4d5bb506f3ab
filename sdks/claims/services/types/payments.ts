/*
 * Describes bank accounts, the payout preference and the paper-check address as the app handles
 * them, with the requests that change or check an account. All of it vanishes on compilation
 * except ValidationStatusEnum, which is a run-time value; a types-only re-export would drop it, so
 * the index lists this module's exports by name.
 */
import type {
  Address,
  BankAccountTypeCode,
  BankPaymentType,
  Claims,
  PreferenceTypeCode,
  PreferenceValueCode,
} from '@core/models';

/**
 * BankAccountCheckResponse types its validationStatus with this enum, so the strings are wire
 * values: a reply of 'Declined' equals INVALID. Members can be renamed freely, the strings can't.
 */
export enum ValidationStatusEnum {
  INVALID = 'Declined',
  VALID = 'Accepted',
}

export interface PaymentMethod {
  accountName: string;
  accountNumber: string;
  accountStatus?: string;
  bankAccountType?: BankAccountTypeCode;
  isDefaultPayment?: boolean;
  isRecurring?: boolean;
  paymentType: BankPaymentType;
  routingNumber: string;
  tokenId?: string;
}

export interface PaymentPreference {
  typeCode?: { code: PreferenceTypeCode };
  uniqueId?: string;
  valueCode?: { code: PreferenceValueCode };
}

export interface PaymentMethods {
  /** The member has opted in, and one account is the default. */
  directDeposit: boolean;
  paperCheckAddress: Address;
  paymentMethods: PaymentMethod[];
  preference: PaymentPreference;
}

export interface UpdatePaymentMethodRequest {
  action: Claims.PaymentMethodActions;
  disbursement: boolean;
  hcId?: string;
  paymentMethod: PaymentMethod;
  sourceSystem?: string;
}

export interface UpdatePaymentMethodResult {
  exception: string;
  /** Only code 0 means that the change was made. */
  message: { code?: number; description?: string };
  /**
   * May be missing, so read the message code first; when it is there, active is set too.
   */
  paymentMethod?: PaymentMethod & { active: boolean };
}

export interface BankAccountCheckRequest {
  accountNumber: string;
  bankAccountType?: BankAccountTypeCode;
  firstName?: string;
  isBusinessAccount?: boolean;
  lastName?: string;
  routingNumber: string;
}

export interface BankAccountCheckResult {
  message: { code: string; description?: string };
}
