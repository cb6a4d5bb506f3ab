import { AbstractService, notImplemented, type ServiceEndpoint } from '@core/service';

import type { AuthServiceContext } from '../AuthServiceContext';
import type { MemberInformation } from '../memberInformation';
import { throwSendError, throwValidateError } from '../otpErrors';
import {
  CREATE_DIGITAL_ACCOUNT,
  REGISTRATION_SEND_ONE_TIME_PASSWORD,
  REGISTRATION_VALIDATE_ONE_TIME_PASSWORD,
  USERNAME_SUGGESTIONS,
  VALIDATE_MEMBER,
} from './endpoints';
import { throwRegistrationError } from './failures';
import type {
  CheckCodeRequest,
  CheckedCode,
  CreateAccountRequest,
  CreatedAccount,
  SendCodeRequest,
  StepAdapter,
  UsernameRequest,
  ValidatedMember,
  VerifyIdentityRequest,
} from './types';
import type {
  AccountCreationResponse,
  CodeCheckResponse,
  CodeSentResponse,
  CommercialMemberValidation,
  TolvaMemberValidation,
  UsernameSuggestionsResponse,
  VerifyIdentityResponse,
} from './wire';

/** The steps that both lines have. */
export interface RegistrationAdapters {
  createDigitalAccountAdapter: StepAdapter<CreateAccountRequest, AccountCreationResponse, CreatedAccount>;
  registrationSendOneTimePasswordAdapter: StepAdapter<SendCodeRequest, CodeSentResponse, CodeSentResponse>;
  registrationValidateOneTimePasswordAdapter: StepAdapter<CheckCodeRequest, CodeCheckResponse, CheckedCode>;
  usernameSuggestionsAdapter: StepAdapter<UsernameRequest, UsernameSuggestionsResponse, { usernames?: string[] }>;
  validateMemberAdapter: StepAdapter<
    MemberInformation,
    CommercialMemberValidation & TolvaMemberValidation,
    ValidatedMember
  >;
}

export abstract class RegistrationService<
  TAdapters extends RegistrationAdapters = RegistrationAdapters,
> extends AbstractService<AuthServiceContext> {
  constructor(
    context: AuthServiceContext,
    protected readonly adapters: TAdapters,
  ) {
    super(context);
  }

  protected async run<Request, Response, Result>(
    endpoint: ServiceEndpoint<Response>,
    adapter: StepAdapter<Request, NoInfer<Response>, Result>,
    request: Request,
    onFailure: (error: unknown) => never = throwRegistrationError,
  ): Promise<Result> {
    const call = this.serviceProvider.callService(endpoint, adapter.transformRequest(request));
    return adapter.transformResponse(await call.catch(onFailure));
  }

  protected async sendCode<Request, Response, Result>(
    endpoint: ServiceEndpoint<Response>,
    adapter: StepAdapter<Request, NoInfer<Response>, Result>,
    request: Request,
  ): Promise<Result> {
    const call = this.serviceProvider.callService(endpoint, adapter.transformRequest(request));
    return adapter.transformResponse(await call.catch(throwSendError));
  }

  validateMember(request: MemberInformation): Promise<ValidatedMember> {
    return this.run(VALIDATE_MEMBER, this.adapters.validateMemberAdapter, request);
  }

  registrationSendOneTimePassword(request: SendCodeRequest): Promise<CodeSentResponse> {
    return this.sendCode(
      REGISTRATION_SEND_ONE_TIME_PASSWORD,
      this.adapters.registrationSendOneTimePasswordAdapter,
      request,
    );
  }

  validateOTP(request: CheckCodeRequest): Promise<CheckedCode> {
    return this.run(
      REGISTRATION_VALIDATE_ONE_TIME_PASSWORD,
      this.adapters.registrationValidateOneTimePasswordAdapter,
      request,
      throwValidateError,
    );
  }

  usernameSuggestions(request: UsernameRequest): Promise<{ usernames?: string[] }> {
    return this.run(USERNAME_SUGGESTIONS, this.adapters.usernameSuggestionsAdapter, request);
  }

  createDigitalAccount(request: CreateAccountRequest): Promise<CreatedAccount> {
    return this.run(CREATE_DIGITAL_ACCOUNT, this.adapters.createDigitalAccountAdapter, request);
  }

  // Only the commercial line offers the rest.

  validateMemberOKTA(_request: MemberInformation): Promise<ValidatedMember> {
    return notImplemented();
  }

  registrationSendOneTimePasswordOKTA(_request: SendCodeRequest): Promise<CodeSentResponse> {
    return notImplemented();
  }

  validateOTPOKTA(_request: CheckCodeRequest): Promise<CheckedCode> {
    return notImplemented();
  }

  validateDigitalAccount(_request: UsernameRequest): Promise<void> {
    return notImplemented();
  }

  createDigitalAccountOKTA(_request: CreateAccountRequest): Promise<CreatedAccount> {
    return notImplemented();
  }

  validateHcidBypassToken(_request: { token: string }): Promise<void> {
    return notImplemented();
  }

  verifyIdentity(_request: VerifyIdentityRequest): Promise<VerifyIdentityResponse> {
    return notImplemented();
  }
}
