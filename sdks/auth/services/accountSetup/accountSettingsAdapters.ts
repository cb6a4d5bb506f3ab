import { AbstractAdapter } from '@core/service';

import { AuthFeatures } from '../../features';
import type { AuthServiceContext } from '../AuthServiceContext';
import { toWireDate } from '../dates';
import { hasMemberInformation, type MemberInformation } from '../memberInformation';
import type { UpdateResponse } from './endpoints';

export interface UpdateAccountRecoveryNumberRequest {
  memberInformation: MemberInformation;
  recoveryNumber: string;
}

export interface UpdatePreferencesRequest {
  memberInformation: { password?: string; username?: string };
  paperlessSelection: boolean;
}

/** Saves one setting of an account. Only the commercial line can, so both mappings fail unless it overrides them. */
export abstract class AccountSettingAdapter<Request> extends AbstractAdapter<AuthServiceContext> {
  transformRequest(_request: Request): object {
    throw new Error('Method not implemented.');
  }

  transformResponse(_response: UpdateResponse | undefined): void {
    throw new Error('Method not implemented.');
  }
}

export class TolvaUpdateAccountRecoveryNumberAdapter extends AccountSettingAdapter<UpdateAccountRecoveryNumberRequest> {}

export class TolvaUpdatePreferencesAdapter extends AccountSettingAdapter<UpdatePreferencesRequest> {}

export class CommercialUpdateAccountRecoveryNumberAdapter extends AccountSettingAdapter<UpdateAccountRecoveryNumberRequest> {
  override transformRequest({ memberInformation, recoveryNumber }: UpdateAccountRecoveryNumberRequest) {
    if (
      !hasMemberInformation(memberInformation, this.context.features.isEnabled(AuthFeatures.HCID_FREE_REGISTRATION))
    ) {
      throw new Error('field missing from update account recovery number request');
    }
    const { activationCode, alternateId, dateOfBirth, employeeId, firstName, hcid, hcidBypassToken, lastName } =
      memberInformation;
    return {
      alternateId,
      dob: toWireDate(dateOfBirth),
      employeeId,
      firstName,
      hcid,
      lastName,
      memberId: activationCode || hcidBypassToken || '',
      recoveryNbr: recoveryNumber,
    };
  }

  override transformResponse(response: UpdateResponse | undefined): void {
    if (response?.status !== 'true') throw new Error('Update account recovery number request failed');
  }
}

export class CommercialUpdatePreferencesAdapter extends AccountSettingAdapter<UpdatePreferencesRequest> {
  override transformRequest({
    memberInformation: { password, username },
    paperlessSelection,
  }: UpdatePreferencesRequest) {
    if (!password) throw new Error('field password is missing from update preferences request');
    if (!username) throw new Error('field username is missing from update preferences request');
    return { paperlessSelection, password, usernm: username };
  }

  override transformResponse(response: UpdateResponse | undefined): void {
    if (response?.status !== 'true') throw new Error('Update Preferences request failed');
  }
}
