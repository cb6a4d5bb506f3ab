import { simpleCache } from '@core/cache';
import { Claims } from '@core/models';
import { AbstractService, refreshAfter, settleWrite } from '@core/service';

import { lastAccountNumberDigits } from '../utils/format';
import {
  CommercialBankAccountNumberAdapter,
  CommercialPaymentMethodsAdapter,
  CommercialRoutingNumberAdapter,
  CommercialUpdatePaymentMethodAdapter,
  CommercialUpdatePreferenceAdapter,
} from './adapters/paymentAdapters';
import type { ClaimsServiceContext } from './ClaimsService';
import {
  GET_PAYMENT_METHODS,
  UPDATE_PAYMENT_METHODS,
  UPDATE_PREFERENCE,
  VALIDATE_BANK_ACCOUNT,
  VALIDATE_ROUTING_NUMBER,
} from './endpoints';
import { InvalidAccountNumberError } from './errors';
import {
  type BankAccountCheckRequest,
  type BankAccountCheckResult,
  type PaymentMethod,
  type PaymentMethods,
  type PaymentPreference,
  type UpdatePaymentMethodRequest,
  type UpdatePaymentMethodResult,
  ValidationStatusEnum,
} from './types';

const ACCEPTED: UpdatePaymentMethodResult = { exception: '', message: { code: 0 } };

/** An account that was added before just like this one is as good as the new one. */
function hasChanged(accounts: PaymentMethod[], { action, paymentMethod }: UpdatePaymentMethodRequest): boolean {
  const { accountNumber, isDefaultPayment = false, tokenId } = paymentMethod;
  if (action === Claims.PaymentMethodActions.CREATE) {
    const digits = lastAccountNumberDigits(accountNumber);
    return accounts.some((account) => lastAccountNumberDigits(account.accountNumber) === digits);
  }
  const account = accounts.find((one) => one.tokenId === tokenId);
  if (action === Claims.PaymentMethodActions.DELETE) return !account;
  return (account?.isDefaultPayment ?? false) === isDefaultPayment;
}

type Adapters = ReturnType<typeof PaymentsService.getDefaultAdapters>;

export class PaymentsService extends AbstractService<ClaimsServiceContext> {
  private readonly adapters: Adapters;

  constructor(context: ClaimsServiceContext, adapters?: Partial<Adapters>) {
    super(context);
    this.adapters = { ...PaymentsService.getDefaultAdapters(), ...adapters };
  }

  static getDefaultAdapters() {
    return {
      bankAccountNumberAdapter: new CommercialBankAccountNumberAdapter(),
      paymentMethodsAdapter: new CommercialPaymentMethodsAdapter(),
      routingNumberAdapter: new CommercialRoutingNumberAdapter(),
      updatePaymentMethodAdapter: new CommercialUpdatePaymentMethodAdapter(),
      updatePaymentPreferenceAdapter: new CommercialUpdatePreferenceAdapter(),
    };
  }

  override get staleAfter() {
    return { contactDetails: [this.loadPaymentMethods, this.getPaymentMethods] };
  }

  /** Resolves with nothing when the lookup fails, since a claim can be submitted without it. The next call asks again. */
  async getPaymentMethods(): Promise<PaymentMethods | undefined> {
    try {
      return await this.loadPaymentMethods();
    } catch (error) {
      this.context.logger.error('Payment method Api failed', { error });
      return undefined;
    }
  }

  async updatePaymentMethod(request: UpdatePaymentMethodRequest): Promise<UpdatePaymentMethodResult> {
    const adapter = this.adapters.updatePaymentMethodAdapter;
    const write = async () =>
      adapter.transformResponse(
        await this.serviceProvider.callService(UPDATE_PAYMENT_METHODS, adapter.transformRequest(request)),
      );
    const find = async () => hasChanged((await this.fetchPaymentMethods()).paymentMethods, request) && ACCEPTED;
    return this.change(() => settleWrite(write, { find, sent: [UPDATE_PAYMENT_METHODS, request] }));
  }

  async updatePaymentPreference(preference: PaymentPreference): Promise<PaymentPreference> {
    const adapter = this.adapters.updatePaymentPreferenceAdapter;
    const params = { mcid: this.mbrUid };
    const write = () =>
      this.serviceProvider.callService(UPDATE_PREFERENCE.setParams(params), adapter.transformRequest(preference));
    return adapter.transformResponse(await this.change(write));
  }

  async validateRoutingNumber(routingNumber: string): Promise<{ valid: boolean }> {
    const body = await this.serviceProvider.callService(VALIDATE_ROUTING_NUMBER, { routingNumber });
    return this.adapters.routingNumberAdapter.transformResponse(body);
  }

  /** Rejects with `InvalidAccountNumberError` for an account that the bank declines. */
  async validateBankAccountNumber(request: BankAccountCheckRequest): Promise<BankAccountCheckResult> {
    const body = await this.serviceProvider.callService(VALIDATE_BANK_ACCOUNT, request);
    const result = this.adapters.bankAccountNumberAdapter.transformResponse(body);
    if (body.validationStatus !== ValidationStatusEnum.VALID)
      throw new InvalidAccountNumberError({ code: result.message.code });
    return result;
  }

  @simpleCache
  private loadPaymentMethods(): Promise<PaymentMethods> {
    return this.fetchPaymentMethods();
  }

  private async fetchPaymentMethods(): Promise<PaymentMethods> {
    const body = await this.serviceProvider.callService(GET_PAYMENT_METHODS);
    return this.adapters.paymentMethodsAdapter.transformResponse(body);
  }

  private change<T>(write: () => Promise<T>): Promise<T> {
    return refreshAfter(write, this.loadPaymentMethods, this.getPaymentMethods);
  }
}
