/*
 * Describes what the back end sends and expects for payment methods, preferences and bank account
 * checks. The fields are named differently from the app's own payment types, so values have to be
 * mapped and can't be passed through. Failures can show in the body, as an exception text or a
 * message code.
 */
import type {
  AccountStatus,
  BankAccountTypeCode,
  BankPaymentType,
  Claims,
  PreferenceTypeCode,
  PreferenceValueCode,
} from '@core/models';

import type { ValidationStatusEnum } from '../types';
import type { AddressDto } from './account';

export interface PaymentMethodDto {
  accountName: string;
  accountStatus?: AccountStatus;
  bankAccountType?: BankAccountTypeCode;
  confirmAccountNo: string;
  disbursementFlag?: boolean;
  paymentType: BankPaymentType;
  recurringPaymentAssociated?: boolean;
  routingNumber: string;
  tokenId: string;
}

export interface PreferenceDto {
  preferenceTypeCd?: { code: PreferenceTypeCode };
  preferenceUid?: string;
  preferenceValueCd?: { code: PreferenceValueCode };
}

export interface PaymentMethodsResponse {
  memberPayPaymentMethods?: PaymentMethodDto[];
  memberPreference?: PreferenceDto;
  papercheckAddress: AddressDto;
}

export interface UpdatePaymentMethodBody {
  action: Claims.PaymentMethodActions;
  forDisbursementScreen: boolean;
  hcid?: string;
  /**
   * The body needs maskedAccountNumber on top of confirmAccountNo, which PaymentMethodDto already
   * requires.
   */
  paymentMethod: PaymentMethodDto & { maskedAccountNumber: string };
  sourceSystem?: string;
}

export interface UpdatePaymentMethodResponse {
  memberPayException?: string | null;
  // The back end spells this one with a lower-case p.
  memberpayPaymentMethod?: PaymentMethodDto;
  message?: { messageCode: number; messageText?: string };
}

/**
 * Takes a list, though PaymentMethodsResponse has a single preference under the same name.
 */
export interface PreferencesBody {
  memberPreference?: PreferenceDto[];
}

export interface RoutingNumberResponse {
  memberPayException?: string | null;
  valid?: boolean;
}

export interface BankAccountCheckResponse {
  /**
   * This messageCode is text, while the one in UpdatePaymentMethodResponse is a number.
   */
  message?: { messageCode?: string; messageText?: string };
  validationStatus: ValidationStatusEnum;
}
