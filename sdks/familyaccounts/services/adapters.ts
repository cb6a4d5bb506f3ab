/*
 * Translates between the app's names and the back end's, and rejects answers that identify nobody.
 * Those checks throw before the hooks store anything, so a hollow answer ends in their error
 * handling.
 */
import type { FamilyAccounts, MemberContext } from '@core/models';
import { AbstractAdapter } from '@core/service';
import {
  type TolvaFamilyAccountRecord,
  type TolvaLoginResponse,
  transformFamilyAccountDetails,
} from '@sdks/auth/contract';

import type { SwitchFamilyAccountRequest, UpdateFamilyAccountRequest } from './types';

export interface LoginMapping {
  transformResponse(answer: TolvaLoginResponse): MemberContext;
}

/** The household has the same form as the one in the login's profile. */
export class TolvaGetFamilyAccountsAdapter extends AbstractAdapter {
  transformResponse(record: TolvaFamilyAccountRecord): FamilyAccounts.FamilyAccountDetails {
    const details = transformFamilyAccountDetails(record);
    // Anything at all would pass for a dependant's record, and take the place of the household.
    if (!details?.memberInfo.name) throw new Error('The household names no member');
    return details;
  }
}

export class TolvaSwitchFamilyAccountAdapter extends AbstractAdapter<LoginMapping> {
  transformRequest({ hcid, memberType }: SwitchFamilyAccountRequest) {
    // The back end calls the member type simply type, and hcid may be undefined, as when switching
    // to the head of household.
    return { hcid, type: memberType };
  }

  transformResponse(answer: TolvaLoginResponse): MemberContext {
    const memberContext = this.context.transformResponse(answer);
    // Throwing here keeps useSwitchFamilyAccount from announcing a successful login for a context
    // without a primaryId.
    if (!memberContext.profile?.primaryId) throw new Error('The switch names no member');
    return memberContext;
  }
}

export class TolvaUpdateFamilyAccountAdapter extends AbstractAdapter {
  transformRequest({ hcid, isHeadOfHousehold, status }: UpdateFamilyAccountRequest) {
    // Only the head of household flag is renamed; false for isHeadOfHousehold goes out as isHoH
    // false.
    return { hcid, isHoH: isHeadOfHousehold, status };
  }
}
