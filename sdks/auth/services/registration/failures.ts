import { getErrorCode } from '@core/errors';

import {
  UsernameTakenError,
  ValidateHcidBypassTokenAlreadyUsedError,
  ValidateHcidBypassTokenExpiredError,
  ValidateMemberInfoActivationCodeExpiredError,
  ValidateMemberInfoAlreadyRegisteredError,
  ValidateMemberInfoContactUidError,
  ValidateMemberInfoMemberNotFoundError,
  ValidateMemberInfoMultipleMembersFoundError,
} from '../../utils/errors/registration';
import { RegistrationErrorCode as Code } from './wire';

const ERRORS = new Map<string | undefined, new () => Error>([
  [Code.ACTIVATION_CODE_EXPIRED, ValidateMemberInfoActivationCodeExpiredError],
  [Code.ALREADY_REGISTERED, ValidateMemberInfoAlreadyRegisteredError],
  [Code.CONTACT_UID_INVALID, ValidateMemberInfoContactUidError],
  [Code.MEMBER_NOT_FOUND, ValidateMemberInfoMemberNotFoundError],
  [Code.MULTIPLE_MEMBERS_FOUND, ValidateMemberInfoMultipleMembersFoundError],
  [Code.TOKEN_ALREADY_USED, ValidateHcidBypassTokenAlreadyUsedError],
  [Code.TOKEN_EXPIRED, ValidateHcidBypassTokenExpiredError],
  [Code.USERNAME_TAKEN, UsernameTakenError],
]);

/** For `.catch`: gives a refusal its own class, and passes any other failure on. */
export function throwRegistrationError(error: unknown): never {
  const Refusal = ERRORS.get(getErrorCode(error));
  throw Refusal ? new Refusal() : error;
}
