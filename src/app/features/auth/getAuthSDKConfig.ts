/*
 * Builds the part of the login configuration that differs between the two lines of business. The
 * caller's business context supplies forLine, which picks one entry from a pair, and the in-memory
 * credential storage. The result carries the stores, the login client and a set of service
 * factories, which AuthSdkWrapper spreads over the default configuration.
 */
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
  // Both are taken off the context and forLine is called bare, so it must work without its object
  // as this.
  const { forLine, inMemoryCredentialStorage } = businessContext;
  // The login service and the returned configuration get the same three objects, so credentials
  // put in memory by one side are there for the other.
  const stores = { accountManager, biometricsHelper, inMemoryCredentialStorage };
  // Each class is named inside its factory, so that the other line's are never evaluated.
  const services = forLine<AuthSDKConfig['services'], AuthSDKConfig['services']>({
    COMMERCIAL: {
      accountRecoveryService: (context) => new CommercialAccountRecoveryService(context),
      getSecurityQuestionsService: (context) =>
        new GetSecurityQuestionsService(context, new CommercialGetSecurityQuestionsAdapter()),
      loginService: (context) => new CommercialLoginService(context, stores),
      memberIdCardService: (context) => new MemberIdCardService(context),
      registrationService: (context) => new CommercialRegistrationService(context),
      termsOfUseService: (context) => new CommercialTermsOfUseService(context),
    },
    TOLVA: {
      accountRecoveryService: (context) => new TolvaAccountRecoveryService(context),
      getSecurityQuestionsService: (context) =>
        new GetSecurityQuestionsService(context, new TolvaGetSecurityQuestionsAdapter()),
      loginService: (context) => new TolvaLoginService(context, stores),
      memberIdCardService: (context) => new MemberIdCardService(context),
      registrationService: (context) => new TolvaRegistrationService(context),
      termsOfUseService: (context) => new TolvaTermsOfUseService(context),
    },
  });
  // The client id depends on the line of business, while the redirect address is one setting for
  // both.
  const loginClient = { clientId: forLine(settings.loginClientIds), redirectUri: settings.loginRedirectUri };
  return { ...stores, loginClient, services };
}
