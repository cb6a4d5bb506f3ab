/*
 * Sets up account recovery for the Tolva back end by handing its adapters to the shared service.
 * Nothing else is overridden, so the four switchable operations use the plain endpoints, and
 * asking for a reset e-mail is rejected.
 */
import type { AuthServiceContext } from '../AuthServiceContext';
import { AccountRecoveryService } from './AccountRecoveryService';
import {
  TolvaAccountRecoveryMemberSearchAdapter,
  TolvaAccountRecoveryResetPasswordAdapter,
  TolvaAccountRecoverySendOneTimePasswordAdapter,
  TolvaAccountRecoveryValidateOneTimePasswordAdapter,
  TolvaAccountRecoveryValidateSecurityQuestionAdapter,
  TolvaValidateResetPasswordBypassTokenAdapter,
} from './adapters/tolva';
import type { AccountRecoveryAdapters } from './types';

export class TolvaAccountRecoveryService extends AccountRecoveryService {
  static getDefaultAdapters(): AccountRecoveryAdapters {
    return {
      accountRecoveryMemberSearchAdapter: new TolvaAccountRecoveryMemberSearchAdapter(),
      accountRecoveryResetPasswordAdapter: new TolvaAccountRecoveryResetPasswordAdapter(),
      accountRecoverySendOneTimePasswordAdapter: new TolvaAccountRecoverySendOneTimePasswordAdapter(),
      accountRecoveryValidateOneTimePasswordAdapter: new TolvaAccountRecoveryValidateOneTimePasswordAdapter(),
      accountRecoveryValidateSecurityQuestion: new TolvaAccountRecoveryValidateSecurityQuestionAdapter(),
      validateResetPasswordBypassTokenAdapter: new TolvaValidateResetPasswordBypassTokenAdapter(),
    };
  }

  constructor(context: AuthServiceContext, overrides?: Partial<AccountRecoveryAdapters>) {
    // A given override replaces the default under the same key; a key set to undefined would
    // replace it too, so leave out what is not meant to change.
    super(context, { ...TolvaAccountRecoveryService.getDefaultAdapters(), ...overrides });
  }
}
