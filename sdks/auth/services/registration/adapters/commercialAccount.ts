import { AbstractAdapter } from '@core/service';
import { isTrue } from '@core/utils';

import type { AuthServiceContext } from '../../AuthServiceContext';
import { hasMemberInformation } from '../../memberInformation';
import type { CreateAccountRequest, CreatedAccount, UsernameRequest } from '../types';
import type { AccountCheckResponse, AccountCreationResponse, UsernameSuggestionsResponse } from '../wire';
import { isHcidFree, memberFields } from './commercialFields';

function creationBody(
  { email, memberInformation, password, recoveryNumber, username }: CreateAccountRequest,
  isComplete: boolean,
) {
  if (!username || !password || !isComplete) throw new Error('field missing from create digital account request');
  return {
    ...memberFields(memberInformation),
    acctRecoveryNumber: recoveryNumber,
    email,
    newPassword: password,
    username,
  };
}

function toCreatedAccount({ token, userNm, webguid }: AccountCreationResponse): CreatedAccount {
  if (!userNm || !webguid) throw new Error('Create digital account failed');
  return { token, userName: userNm, webguid };
}

export class CommercialCreateDigitalAccountAdapter extends AbstractAdapter {
  transformRequest(request: CreateAccountRequest) {
    const { memberInformation, recoveryNumber } = request;
    return creationBody(
      request,
      Boolean(recoveryNumber || memberInformation.alternateId) && hasMemberInformation(memberInformation),
    );
  }

  transformResponse(response: AccountCreationResponse): CreatedAccount {
    return toCreatedAccount(response);
  }
}

export class CommercialCreateDigitalAccountOKTAAdapter extends AbstractAdapter<AuthServiceContext> {
  transformRequest(request: CreateAccountRequest) {
    const { memberInformation, paperlessPreference, touAccepted = false } = request;
    const { alternateId, employeeId, hcid } = memberInformation;
    const identifierOptional = isHcidFree(this.context);
    return {
      ...creationBody(request, hasMemberInformation(memberInformation, identifierOptional)),
      isHcidRegistrationFlow: identifierOptional && !(employeeId && alternateId && hcid),
      isPaperlessPreference: paperlessPreference,
      touAccepted,
    };
  }

  transformResponse(response: AccountCreationResponse): CreatedAccount {
    return toCreatedAccount(response);
  }
}

export class CommercialValidateDigitalAccountAdapter extends AbstractAdapter<AuthServiceContext> {
  transformRequest({ memberInformation, password, username }: UsernameRequest) {
    if (!hasMemberInformation(memberInformation, isHcidFree(this.context)))
      throw new Error('field missing from digital account validation request');
    return { ...memberFields(memberInformation), newPassword: password, username };
  }

  transformResponse({ status }: AccountCheckResponse): void {
    if (!isTrue(status)) throw new Error('Validation failed');
  }
}

export class CommercialUsernameSuggestionsAdapter extends AbstractAdapter<AuthServiceContext> {
  transformRequest({ memberInformation, username }: UsernameRequest) {
    if (!username || !hasMemberInformation(memberInformation, isHcidFree(this.context))) {
      throw new Error('field missing from username suggestions validation request');
    }
    return { ...memberFields(memberInformation), username };
  }

  transformResponse({ usernames = [] }: UsernameSuggestionsResponse) {
    return { usernames };
  }
}
