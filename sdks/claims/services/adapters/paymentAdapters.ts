import { AccountStatus, Claims, PreferenceValueCode } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type {
  BankAccountCheckResult,
  PaymentMethod,
  PaymentMethods,
  PaymentPreference,
  UpdatePaymentMethodRequest,
  UpdatePaymentMethodResult,
} from '../types';
import type {
  BankAccountCheckResponse,
  PaymentMethodDto,
  PaymentMethodsResponse,
  PreferenceDto,
  PreferencesBody,
  RoutingNumberResponse,
  UpdatePaymentMethodBody,
  UpdatePaymentMethodResponse,
} from '../wire/payments';
import { toAddress } from './toAddress';

const toPaymentMethod = (dto: PaymentMethodDto): PaymentMethod => ({
  accountName: dto.accountName,
  accountNumber: dto.confirmAccountNo,
  accountStatus: dto.accountStatus,
  bankAccountType: dto.bankAccountType,
  isDefaultPayment: dto.disbursementFlag,
  isRecurring: dto.recurringPaymentAssociated,
  paymentType: dto.paymentType,
  routingNumber: dto.routingNumber,
  tokenId: dto.tokenId,
});

const toPreference = (dto: PreferenceDto | undefined): PaymentPreference => ({
  typeCode: dto?.preferenceTypeCd,
  uniqueId: dto?.preferenceUid,
  valueCode: dto?.preferenceValueCd,
});

export class CommercialPaymentMethodsAdapter extends AbstractAdapter {
  transformResponse(body: PaymentMethodsResponse): PaymentMethods {
    const preference = toPreference(body.memberPreference);
    const optedIn = preference.valueCode?.code === PreferenceValueCode.OPT_IN;
    const paymentMethods = (body.memberPayPaymentMethods ?? []).map((dto) => ({
      ...toPaymentMethod(dto),
      isDefaultPayment: optedIn && dto.disbursementFlag === true,
    }));
    return {
      directDeposit: paymentMethods.some(({ isDefaultPayment }) => isDefaultPayment),
      paperCheckAddress: toAddress(body.papercheckAddress),
      paymentMethods,
      preference,
    };
  }
}

export class CommercialUpdatePaymentMethodAdapter extends AbstractAdapter {
  transformRequest({
    action,
    disbursement,
    hcId,
    paymentMethod,
    sourceSystem,
  }: UpdatePaymentMethodRequest): UpdatePaymentMethodBody {
    if (Object.keys(paymentMethod).length === 0) throw new Error('payment method is required');
    return {
      action,
      forDisbursementScreen: disbursement,
      hcid: hcId,
      paymentMethod: {
        accountName: paymentMethod.accountName,
        bankAccountType: paymentMethod.bankAccountType,
        confirmAccountNo: paymentMethod.accountNumber,
        disbursementFlag: paymentMethod.isDefaultPayment,
        maskedAccountNumber: paymentMethod.accountNumber,
        paymentType: paymentMethod.paymentType,
        routingNumber: paymentMethod.routingNumber,
        tokenId: paymentMethod.tokenId ?? '',
      },
      sourceSystem,
    };
  }

  transformResponse({
    memberPayException,
    memberpayPaymentMethod: method,
    message,
  }: UpdatePaymentMethodResponse): UpdatePaymentMethodResult {
    return {
      exception: memberPayException ?? '',
      message: { code: message?.messageCode, description: message?.messageText },
      paymentMethod: method && { ...toPaymentMethod(method), active: method.accountStatus === AccountStatus.ACTIVE },
    };
  }
}

export class CommercialUpdatePreferenceAdapter extends AbstractAdapter {
  transformRequest({ typeCode, uniqueId, valueCode }: PaymentPreference): PreferencesBody {
    return {
      memberPreference: [{ preferenceTypeCd: typeCode, preferenceUid: uniqueId, preferenceValueCd: valueCode }],
    };
  }

  transformResponse(body: PreferencesBody | undefined): PaymentPreference {
    return toPreference(body?.memberPreference?.[0]);
  }
}

export class CommercialRoutingNumberAdapter extends AbstractAdapter {
  transformResponse({ memberPayException, valid }: RoutingNumberResponse): { valid: boolean } {
    return { valid: memberPayException === null && valid === true };
  }
}

export class CommercialBankAccountNumberAdapter extends AbstractAdapter {
  transformResponse({ message }: BankAccountCheckResponse): BankAccountCheckResult {
    return {
      message: { code: message?.messageCode ?? Claims.BankErrorCode.GENERIC, description: message?.messageText },
    };
  }
}
