import { withoutTime } from '@core/format';
import { AbstractAdapter } from '@core/service';

import type { ViewableMember } from '../types';
import type { ViewableMembersResponse, ViewableMemberWire } from '../wire';

export class ViewableMembersAdapter extends AbstractAdapter {
  transformResponse({ allowedMembers = [] }: ViewableMembersResponse): ViewableMember[] {
    return allowedMembers.map((entry) => this.mapFamilyMember(entry));
  }

  private mapFamilyMember({ member }: ViewableMemberWire): ViewableMember {
    return {
      dateOfBirth: withoutTime(member.dob),
      firstName: member.firstNm,
      lastName: member.lastNm,
      userId: member.mbrUid,
    };
  }
}
