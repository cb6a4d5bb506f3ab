import { AbstractAdapter } from '@core/service';
import { isTrue } from '@core/utils';

import type { AuthServiceContext } from '../AuthServiceContext';
import { hasMemberInformation, type MemberInformation } from '../memberInformation';
import { isHcidFree, memberFields } from '../registration/adapters/commercialFields';
import type { UpdateResponse } from './endpoints';

interface UpdateAccountRecoveryNumberRequest {
  memberInformation: MemberInformation;
  recoveryNumber: string;
}

interface UpdatePreferencesRequest {
  memberInformation: { password?: string; username?: string };
  paperlessSelection: boolean;
}

// Only the commercial line can save these apart from the account.

export class CommercialUpdateAccountRecoveryNumberAdapter extends AbstractAdapter<AuthServiceContext> {
  transformRequest({ memberInformation, recoveryNumber }: UpdateAccountRecoveryNumberRequest) {
    if (!hasMemberInformation(memberInformation, isHcidFree(this.context)))
      throw new Error('field missing from update account recovery number request');
    const { memberId = '', ...member } = memberFields(memberInformation);
    return { ...member, memberId, recoveryNbr: recoveryNumber };
  }

  transformResponse(response: UpdateResponse | undefined): void {
    if (!isTrue(response?.status)) throw new Error('Update account recovery number request failed');
  }
}

export class CommercialUpdatePreferencesAdapter extends AbstractAdapter<AuthServiceContext> {
  transformRequest({ memberInformation: { password, username }, paperlessSelection }: UpdatePreferencesRequest) {
    if (!password) throw new Error('field password is missing from update preferences request');
    if (!username) throw new Error('field username is missing from update preferences request');
    return { paperlessSelection, password, usernm: username };
  }

  transformResponse(response: UpdateResponse | undefined): void {
    if (!isTrue(response?.status)) throw new Error('Update Preferences request failed');
  }
}
