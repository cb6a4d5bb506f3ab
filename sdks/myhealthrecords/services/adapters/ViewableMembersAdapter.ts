/*
 * Maps the members that someone may view to the app's type, formatting the birth date for display;
 * a missing list counts as empty.
 */
import { formatDate } from '@core/format';
import { AbstractAdapter } from '@core/service';
import type { ViewableMembersResponse } from '@sdks/profile/contract';

import type { MhrMember } from '../types';

export class ViewableMembersAdapter extends AbstractAdapter {
  transformResponse({ allowedMembers = [] }: ViewableMembersResponse): MhrMember[] {
    return allowedMembers.map(({ member: { dob, firstNm, lastNm, mbrUid } }) => ({
      dateOfBirth: formatDate(dob),
      firstName: firstNm,
      lastName: lastNm,
      userId: mbrUid,
    }));
  }
}
