/*
 * Builds the list of people whose pass can be viewed: the signed-in member first, taken from the
 * profile in the shared state, then the children from the answer who are still under the age of
 * privacy. Without a profile it throws instead of returning a partial list.
 */
import { DateTime } from 'luxon';

import { readDay } from '@core/format';
import { AbstractAdapter } from '@core/service';
import type { ViewableMembersResponse } from '@sdks/profile/contract';

import type { HealthPassServiceContext, ViewableMember } from '../types';

/** From this age on, a vaccination record is the child's own to share. */
const AGE_OF_PRIVACY = 14;

export class ViewableMembersAdapter extends AbstractAdapter<HealthPassServiceContext> {
  transformResponse({ allowedMembers = [] }: ViewableMembersResponse): ViewableMember[] {
    const profile = this.context.state.memberContext?.profile;
    if (!profile) throw new Error("Member context wasn't initialized properly");
    const { dateOfBirth = '', firstName = '', lastName = '', primaryId = '' } = profile;

    // The member's own entry is dropped because the profile supplies it below. Ages are compared
    // as fractions: 13.9 years stays, 14.0 goes.
    const children = allowedMembers
      .map(({ member }) => ({
        dateOfBirth: readDay(member.dob),
        firstName: member.firstNm,
        lastName: member.lastNm,
        userId: member.mbrUid,
      }))
      .filter(
        (child) => child.userId !== primaryId && DateTime.now().diff(child.dateOfBirth, 'years').years < AGE_OF_PRIVACY,
      );
    return [{ dateOfBirth: readDay(dateOfBirth), firstName, lastName, userId: primaryId }, ...children];
  }
}
