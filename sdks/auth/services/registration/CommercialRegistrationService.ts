import { SecurityQuestionsError } from '../../utils/errors/securityQuestions';
import {
  CommercialUpdateAccountRecoveryNumberAdapter,
  CommercialUpdatePreferencesAdapter,
} from '../accountSetup/accountSettingsAdapters';
import {
  UPDATE_ACCOUNT_RECOVERY_NUMBER,
  UPDATE_PREFERENCES,
  UPDATE_SECURITY_QUESTIONS,
} from '../accountSetup/endpoints';
import {
  CommercialUpdateSecurityQuestionsAdapter,
  type UpdateSecurityQuestionsRequest,
} from '../accountSetup/securityQuestionsAdapters';
import type { AuthServiceContext } from '../AuthServiceContext';
import type { MemberInformation } from '../memberInformation';
import { throwValidateError } from '../otpErrors';
import {
  CommercialCreateDigitalAccountAdapter,
  CommercialCreateDigitalAccountOKTAAdapter,
  CommercialUsernameSuggestionsAdapter,
  CommercialValidateDigitalAccountAdapter,
} from './adapters/commercialAccount';
import {
  CommercialRegistrationSendOneTimePasswordAdapter,
  CommercialRegistrationSendOneTimePasswordOktaAdapter,
  CommercialRegistrationValidateOneTimePasswordAdapter,
  CommercialRegistrationValidateOneTimePasswordOktaAdapter,
} from './adapters/commercialCodes';
import {
  CommercialOKTARegistrationValidateMemberAdapter,
  CommercialRegistrationValidateMemberAdapter,
  CommercialValidateHcidBypassTokenAdapter,
} from './adapters/commercialMember';
import {
  OKTA_CREATE_DIGITAL_ACCOUNT,
  OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD,
  OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD,
  OKTA_VALIDATE_DIGITAL_ACCOUNT,
  OKTA_VALIDATE_MEMBER,
  VALIDATE_HCID_BYPASS_TOKEN,
  VERIFY_IDENTITY,
} from './endpoints';
import { throwRegistrationError } from './failures';
import { RegistrationService } from './RegistrationService';
import type {
  CheckCodeRequest,
  CreateAccountRequest,
  SendCodeRequest,
  UsernameRequest,
  VerifyIdentityRequest,
} from './types';

function getDefaultAdapters(context: AuthServiceContext) {
  return {
    createDigitalAccountAdapter: new CommercialCreateDigitalAccountAdapter(),
    createDigitalAccountOktaAdapter: new CommercialCreateDigitalAccountOKTAAdapter(context),
    registrationSendOneTimePasswordAdapter: new CommercialRegistrationSendOneTimePasswordAdapter(),
    registrationSendOneTimePasswordOktaAdapter: new CommercialRegistrationSendOneTimePasswordOktaAdapter(),
    registrationValidateMemberOktaAdapter: new CommercialOKTARegistrationValidateMemberAdapter(),
    registrationValidateOneTimePasswordAdapter: new CommercialRegistrationValidateOneTimePasswordAdapter(),
    registrationValidateOneTimePasswordOktaAdapter: new CommercialRegistrationValidateOneTimePasswordOktaAdapter(
      context,
    ),
    updateAccountRecoveryNumberAdapter: new CommercialUpdateAccountRecoveryNumberAdapter(context),
    updatePreferencesAdapter: new CommercialUpdatePreferencesAdapter(context),
    updateSecurityQuestionsAdapter: new CommercialUpdateSecurityQuestionsAdapter(),
    usernameSuggestionsAdapter: new CommercialUsernameSuggestionsAdapter(context),
    validateDigitalAccountAdapter: new CommercialValidateDigitalAccountAdapter(context),
    validateHcidBypassTokenAdapter: new CommercialValidateHcidBypassTokenAdapter(),
    validateMemberAdapter: new CommercialRegistrationValidateMemberAdapter(),
  };
}

type Adapters = ReturnType<typeof getDefaultAdapters>;

export class CommercialRegistrationService extends RegistrationService<Adapters> {
  constructor(context: AuthServiceContext, overrides?: Partial<Adapters>) {
    super(context, { ...getDefaultAdapters(context), ...overrides });
  }

  override validateMemberOKTA(request: MemberInformation) {
    return this.run(OKTA_VALIDATE_MEMBER, this.adapters.registrationValidateMemberOktaAdapter, request);
  }

  override registrationSendOneTimePasswordOKTA(request: SendCodeRequest) {
    return this.sendCode(
      OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD,
      this.adapters.registrationSendOneTimePasswordOktaAdapter,
      request,
    );
  }

  override validateOTPOKTA(request: CheckCodeRequest) {
    return this.run(
      OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD,
      this.adapters.registrationValidateOneTimePasswordOktaAdapter,
      request,
      throwValidateError,
    );
  }

  override validateDigitalAccount(request: UsernameRequest) {
    return this.run(OKTA_VALIDATE_DIGITAL_ACCOUNT, this.adapters.validateDigitalAccountAdapter, request);
  }

  override createDigitalAccountOKTA(request: CreateAccountRequest) {
    return this.run(OKTA_CREATE_DIGITAL_ACCOUNT, this.adapters.createDigitalAccountOktaAdapter, request);
  }

  /** The plain creation does not take the account's settings, so they follow it. The account stands without them. */
  override async createDigitalAccount(request: CreateAccountRequest) {
    const account = await super.createDigitalAccount(request);
    await this.saveSettings(request).catch((error: unknown) => {
      this.context.logger.warn('Could not save the settings of the new account', { error, remote: true });
    });
    return account;
  }

  override async validateHcidBypassToken(request: { token: string }) {
    const body = this.adapters.validateHcidBypassTokenAdapter.transformRequest(request);
    await this.serviceProvider.callService(VALIDATE_HCID_BYPASS_TOKEN, body).catch(throwRegistrationError);
  }

  override verifyIdentity(request: VerifyIdentityRequest) {
    return this.serviceProvider.callService(VERIFY_IDENTITY, request);
  }

  private async saveSettings(request: CreateAccountRequest): Promise<void> {
    const { memberInformation, paperlessPreference, password, recoveryNumber, securityQuestions, username } = request;
    const { updateAccountRecoveryNumberAdapter, updatePreferencesAdapter } = this.adapters;
    await Promise.all([
      recoveryNumber &&
        this.run(UPDATE_ACCOUNT_RECOVERY_NUMBER, updateAccountRecoveryNumberAdapter, {
          memberInformation,
          recoveryNumber,
        }),
      paperlessPreference &&
        this.run(UPDATE_PREFERENCES, updatePreferencesAdapter, {
          memberInformation: { password, username },
          paperlessSelection: true,
        }),
      securityQuestions &&
        this.updateSecurityQuestions({
          mfaRiskId: this.context.state.twoFactorAuthentication.mfaRiskId,
          securityQuestionAnswers: securityQuestions,
        }),
    ]);
  }

  private async updateSecurityQuestions(request: UpdateSecurityQuestionsRequest): Promise<void> {
    const body = this.adapters.updateSecurityQuestionsAdapter.transformRequest(request);
    await this.serviceProvider.callService(UPDATE_SECURITY_QUESTIONS, body).catch(() => {
      throw new SecurityQuestionsError();
    });
  }
}
