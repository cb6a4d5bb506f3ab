/*
 * Sets up account recovery for the commercial back end by giving the shared service its adapters.
 * It adds two things: a feature flag that moves four operations to the Okta endpoints, and the
 * sending of a reset e-mail. The flows themselves stay in the base class, which reads `endpoints`
 * and `adapters`.
 */
import { AuthFeatures } from '../../contract';
import type { AuthServiceContext } from '../AuthServiceContext';
import { AccountRecoveryService } from './AccountRecoveryService';
import {
  CommercialAccountRecoveryMemberSearchAdapter,
  CommercialAccountRecoveryResetPasswordAdapter,
  CommercialAccountRecoverySendOneTimePasswordAdapter,
  CommercialAccountRecoveryValidateOneTimePasswordAdapter,
  CommercialAccountRecoveryValidateSecurityQuestionAdapter,
  CommercialValidateResetPasswordBypassTokenAdapter,
} from './adapters/commercial';
import {
  ACCOUNT_RECOVERY_SEND_EMAIL,
  OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD,
  OKTA_ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD,
  OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD,
  OKTA_SEARCH_FUP_MEMBER,
} from './endpoints';
import type { AccountRecoveryAdapters, ResetEmailRequest } from './types';

interface Adapters extends AccountRecoveryAdapters {
  /**
   * Narrowed to the concrete class, since the reset e-mail needs a method that the commercial
   * adapter adds.
   */
  accountRecoveryResetPasswordAdapter: CommercialAccountRecoveryResetPasswordAdapter;
}

/**
 * The keys must match those of the base class's endpoints, or the override would not type-check.
 */
const OKTA_ENDPOINTS = {
  resetPassword: OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD,
  search: OKTA_SEARCH_FUP_MEMBER,
  sendCode: OKTA_ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD,
  validateCode: OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD,
};

export class CommercialAccountRecoveryService extends AccountRecoveryService<Adapters> {
  static getDefaultAdapters(): Adapters {
    return {
      accountRecoveryMemberSearchAdapter: new CommercialAccountRecoveryMemberSearchAdapter(),
      accountRecoveryResetPasswordAdapter: new CommercialAccountRecoveryResetPasswordAdapter(),
      accountRecoverySendOneTimePasswordAdapter: new CommercialAccountRecoverySendOneTimePasswordAdapter(),
      accountRecoveryValidateOneTimePasswordAdapter: new CommercialAccountRecoveryValidateOneTimePasswordAdapter(),
      accountRecoveryValidateSecurityQuestion: new CommercialAccountRecoveryValidateSecurityQuestionAdapter(),
      validateResetPasswordBypassTokenAdapter: new CommercialValidateResetPasswordBypassTokenAdapter(),
    };
  }

  constructor(context: AuthServiceContext, overrides?: Partial<Adapters>) {
    // The defaults are static because `this` cannot be read before `super` returns. Overrides come
    // last and win, so a test can replace one adapter and keep the rest.
    super(context, { ...CommercialAccountRecoveryService.getDefaultAdapters(), ...overrides });
  }

  // An account is recovered in the store that it was registered in.
  protected override get endpoints() {
    // Checked at each access, so the four operations follow the flag's current value.
    return this.context.features.isEnabled(AuthFeatures.OKTA_REGISTRATION_SERVICES) ? OKTA_ENDPOINTS : super.endpoints;
  }

  override async sendResetPasswordEmail(request: ResetEmailRequest): Promise<void> {
    const body = this.adapters.accountRecoveryResetPasswordAdapter.transformSendResetPasswordEmailRequest(request);
    await this.serviceProvider.callService(ACCOUNT_RECOVERY_SEND_EMAIL, body);
  }
}
