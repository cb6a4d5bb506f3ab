/*
 * Carries out account recovery: find the member, prove who it is by a one-time code or security
 * answers, then set a new password. Requests pass through an adapter before the endpoint is
 * called, and answers that carry a result are read through an adapter too. Subclasses supply the
 * adapters and may swap four of the endpoints. Failed calls are turned into typed errors, except
 * in the password reset, which lets them through.
 */
import { AbstractService } from '@core/service';

import { ValidateOneTimePasswordIncorrectCodeError } from '../../utils/errors/oneTimePassword';
import type { AuthServiceContext } from '../AuthServiceContext';
import { getCodeError, throwSendError, throwValidateError } from '../otpErrors';
import {
  ACCOUNT_RECOVERY_RESET_PASSWORD,
  ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD,
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD,
  ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS,
  SEARCH_FUP_MEMBER,
  VALIDATE_RESET_PASSWORD_BYPASS_TOKEN,
} from './endpoints';
import { getBypassTokenError, getValidateSecurityQuestionsError, throwMemberSearchError } from './failures';
import type {
  AccountRecoveryAdapters,
  BypassTokenRequest,
  MemberSearchRequest,
  MemberSearchResult,
  ResetEmailRequest,
  ResetPasswordRequest,
  SendCodeRequest,
  ValidateAnswersRequest,
  ValidateCodeRequest,
} from './types';
import type { SendCodeResponse } from './wire';

/**
 * The security questions and the bypass token are not listed, because their methods use fixed
 * endpoints.
 */
const PLAIN_ENDPOINTS = {
  resetPassword: ACCOUNT_RECOVERY_RESET_PASSWORD,
  search: SEARCH_FUP_MEMBER,
  sendCode: ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD,
  validateCode: ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD,
};

/** An answer that names no account has proved nothing. */
function withUsername<Result extends { username?: string }>(result: Result): Result & { username: string } {
  // An empty username is refused like a missing one.
  if (!result.username) throw new Error('The answer names no account');
  return { ...result, username: result.username };
}

export abstract class AccountRecoveryService<
  TAdapters extends AccountRecoveryAdapters = AccountRecoveryAdapters,
> extends AbstractService<AuthServiceContext> {
  constructor(
    context: AuthServiceContext,
    protected readonly adapters: TAdapters,
  ) {
    super(context);
  }

  /**
   * Read at each call, so a subclass can choose the endpoints anew each time.
   */
  protected get endpoints(): typeof PLAIN_ENDPOINTS {
    return PLAIN_ENDPOINTS;
  }

  async searchFupMember(request: MemberSearchRequest): Promise<MemberSearchResult> {
    const adapter = this.adapters.accountRecoveryMemberSearchAdapter;
    const call = this.serviceProvider.callService(this.endpoints.search, adapter.transformRequest(request));
    // The `catch` covers the call alone: an error thrown by the adapter, such as a hard stop,
    // reaches the caller unchanged.
    return adapter.transformResponse(await call.catch(throwMemberSearchError));
  }

  async sendOneTimePassword(request: SendCodeRequest): Promise<SendCodeResponse> {
    const adapter = this.adapters.accountRecoverySendOneTimePasswordAdapter;
    const call = this.serviceProvider.callService(this.endpoints.sendCode, adapter.transformRequest(request));
    return adapter.transformResponse(await call.catch(throwSendError));
  }

  async validateOneTimePassword(request: ValidateCodeRequest): Promise<{ username: string }> {
    const adapter = this.adapters.accountRecoveryValidateOneTimePasswordAdapter;
    const call = this.serviceProvider.callService(this.endpoints.validateCode, adapter.transformRequest(request));
    const response = await call.catch(throwValidateError);
    const result = adapter.transformResponse(response);
    // The commercial back end refuses a wrong code with a success status.
    if (result.valid === false) {
      // A reason found in the answer wins; otherwise a count of "2" becomes 2 and a missing one 0.
      throw getCodeError(response) ?? new ValidateOneTimePasswordIncorrectCodeError(Number(result.count ?? 0));
    }
    return withUsername(result);
  }

  async validateSecurityQuestions(request: ValidateAnswersRequest): Promise<{ username: string }> {
    const adapter = this.adapters.accountRecoveryValidateSecurityQuestion;
    // The adapter and the username check run inside the `try`, so their errors are mapped too,
    // unlike in the code check above.
    try {
      const body = adapter.transformRequest(request);
      return withUsername(
        adapter.transformResponse(
          await this.serviceProvider.callService(ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS, body),
        ),
      );
    } catch (error) {
      throw getValidateSecurityQuestionsError(error);
    }
  }

  async resetPassword(request: ResetPasswordRequest): Promise<void> {
    const body = this.adapters.accountRecoveryResetPasswordAdapter.transformRequest(request);
    await this.serviceProvider.callService(this.endpoints.resetPassword, body);
  }

  sendResetPasswordEmail(_request: ResetEmailRequest): Promise<void> {
    // Rejects instead of throwing, so a caller that handles the promise sees the failure; a
    // subclass with such an operation overrides this.
    return Promise.reject(new Error('send ResetPassword Email not implemented'));
  }

  /** The link of a reset e-mail takes the place of the member search, and is answered like one. */
  async validateResetPasswordBypassToken(request: BypassTokenRequest): Promise<MemberSearchResult> {
    // Runs before the `try`, so an error that the adapter throws for a missing token is not mapped
    // as a failed link.
    const body = this.adapters.validateResetPasswordBypassTokenAdapter.transformRequest(request);
    try {
      const response = await this.serviceProvider.callService(VALIDATE_RESET_PASSWORD_BYPASS_TOKEN, body);
      // A hard stop or an unknown brand thrown here does pass through `getBypassTokenError`.
      return this.adapters.accountRecoveryMemberSearchAdapter.transformResponse(response);
    } catch (error) {
      throw getBypassTokenError(error);
    }
  }
}
