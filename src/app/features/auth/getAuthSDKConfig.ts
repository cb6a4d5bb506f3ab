import { settings } from '@platform/settings';
import {
  accountManager,
  biometricsHelper,
  CommercialAccountRecoveryService,
  CommercialGetSecurityQuestionsAdapter,
  CommercialLoginService,
  CommercialRegistrationService,
  CommercialTermsOfUseService,
  GetSecurityQuestionsService,
  MemberIdCardService,
  TolvaAccountRecoveryService,
  TolvaGetSecurityQuestionsAdapter,
  TolvaLoginService,
  TolvaRegistrationService,
  TolvaTermsOfUseService,
  type AuthSDKConfig,
} from '@sdks/auth';

import type { BusinessContext } from '../../business/BusinessContext';

/** The line of business's part of the configuration. Its three stores also serve the biometric login setup. */
export function getAuthSDKConfig(businessContext: BusinessContext) {
  const { forLine, inMemoryCredentialStorage } = businessContext;
  const stores = { accountManager, biometricsHelper, inMemoryCredentialStorage };
  const AccountRecoveryService = forLine({
    COMMERCIAL: CommercialAccountRecoveryService,
    TOLVA: TolvaAccountRecoveryService,
  });
  const LoginService = forLine({ COMMERCIAL: CommercialLoginService, TOLVA: TolvaLoginService });
  const QuestionsAdapter = forLine({
    COMMERCIAL: CommercialGetSecurityQuestionsAdapter,
    TOLVA: TolvaGetSecurityQuestionsAdapter,
  });
  const RegistrationService = forLine({ COMMERCIAL: CommercialRegistrationService, TOLVA: TolvaRegistrationService });
  const TermsOfUseService = forLine({ COMMERCIAL: CommercialTermsOfUseService, TOLVA: TolvaTermsOfUseService });

  const services: AuthSDKConfig['services'] = {
    accountRecoveryService: (context) => new AccountRecoveryService(context),
    getSecurityQuestionsService: (context) => new GetSecurityQuestionsService(context, new QuestionsAdapter()),
    loginService: (context) => new LoginService(context, stores),
    memberIdCardService: (context) => new MemberIdCardService(context),
    registrationService: (context) => new RegistrationService(context),
    termsOfUseService: (context) => new TermsOfUseService(context),
  };
  const loginClient = { clientId: forLine(settings.loginClientIds), redirectUri: settings.loginRedirectUri };
  return { ...stores, loginClient, services };
}
