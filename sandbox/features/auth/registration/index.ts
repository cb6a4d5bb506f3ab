/*
 * Wires the registration handlers to their operation names and adds the flags and the people page.
 * The usual path is a validate operation that starts a flow, an identity check where one is
 * needed, a one-time code and then account creation, all joined by the flow's token. The plain and
 * the Okta names for sending and checking codes lead to the same two handlers.
 */
import { Business } from '@core/models';
import { AuthFeatures } from '@sdks/auth/contract';

import type { SandboxFeature } from '../../../backend/feature';
import {
  checkAccount,
  createCommercialAccount,
  createTolvaAccount,
  listQuestions,
  suggestUsernames,
  updatePaperless,
  updateQuestions,
  updateRecoveryNumber,
} from './account';
import { checkRegistrationCode, sendRegistrationCode } from './challenge';
import {
  readIdCard,
  validateCommercialMember,
  validateInvitation,
  validateTolvaMember,
  verifyIdentity,
} from './members';
import { peoplePage } from './peoplePage';

// The commercial line always registers through Okta, so the plain forms are played for Tolva.
const operations = {
  CREATE_DIGITAL_ACCOUNT: createTolvaAccount,
  GET_SECURITY_QUESTIONS_REGISTRATION: listQuestions,
  OKTA_CREATE_DIGITAL_ACCOUNT: createCommercialAccount,
  OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD: sendRegistrationCode,
  OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: checkRegistrationCode,
  OKTA_VALIDATE_DIGITAL_ACCOUNT: checkAccount,
  OKTA_VALIDATE_MEMBER: validateCommercialMember,
  REGISTRATION_SEND_ONE_TIME_PASSWORD: sendRegistrationCode,
  REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: checkRegistrationCode,
  UPDATE_ACCOUNT_RECOVERY_NUMBER: updateRecoveryNumber,
  UPDATE_PREFERENCES: updatePaperless,
  UPDATE_SECURITY_QUESTIONS: updateQuestions,
  UPLOAD_MEMBERID_CARD_IMAGE: readIdCard,
  USERNAME_SUGGESTIONS: suggestUsernames,
  VALIDATE_HCID_BYPASS_TOKEN: validateInvitation,
  VALIDATE_MEMBER: validateTolvaMember,
  VERIFY_IDENTITY: verifyIdentity,
};

/**
 * publicOperations is taken from the keys of operations, so an operation added above becomes
 * public too.
 */
export const registration: SandboxFeature = {
  operations,
  // The commercial line gets both flags, any other line just the first.
  publicFlags: (business) => [
    AuthFeatures.VALIDATE_FUP_FOR_ALREADY_REGISTERED_MEMBER,
    ...(business === Business.COMMERCIAL ? [AuthFeatures.HCID_FREE_REGISTRATION] : []),
  ],
  publicOperations: Object.keys(operations),
  routes: (app) => app.get('/web/register', peoplePage),
};
