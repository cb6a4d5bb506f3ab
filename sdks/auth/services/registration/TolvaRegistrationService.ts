import type { AuthServiceContext } from '../AuthServiceContext';
import {
  TolvaCreateDigitalAccountAdapter,
  TolvaRegistrationSendOneTimePasswordAdapter,
  TolvaRegistrationValidateMemberAdapter,
  TolvaRegistrationValidateOneTimePasswordAdapter,
  TolvaUsernameSuggestionsAdapter,
} from './adapters/tolva';
import { RegistrationService, type RegistrationAdapters } from './RegistrationService';

export class TolvaRegistrationService extends RegistrationService {
  static getDefaultAdapters(): RegistrationAdapters {
    return {
      createDigitalAccountAdapter: new TolvaCreateDigitalAccountAdapter(),
      registrationSendOneTimePasswordAdapter: new TolvaRegistrationSendOneTimePasswordAdapter(),
      registrationValidateOneTimePasswordAdapter: new TolvaRegistrationValidateOneTimePasswordAdapter(),
      usernameSuggestionsAdapter: new TolvaUsernameSuggestionsAdapter(),
      validateMemberAdapter: new TolvaRegistrationValidateMemberAdapter(),
    };
  }

  constructor(context: AuthServiceContext, overrides?: Partial<RegistrationAdapters>) {
    super(context, { ...TolvaRegistrationService.getDefaultAdapters(), ...overrides });
  }
}
