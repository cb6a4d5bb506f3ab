import { AuthFeatures } from '../../../contract';
import type { AuthServiceContext } from '../../AuthServiceContext';
import { toWireDate } from '../../dates';
import type { MemberInformation } from '../../memberInformation';

/** How every commercial request after validation names the member. */
export function memberFields(member: MemberInformation) {
  const { activationCode, alternateId, dateOfBirth, employeeId, firstName, hcid, hcidBypassToken, lastName } = member;
  return {
    alternateId,
    dob: toWireDate(dateOfBirth),
    employeeId,
    firstName,
    hcid,
    lastName,
    memberId: activationCode || hcidBypassToken,
  };
}

export const isHcidFree = ({ features }: AuthServiceContext) => features.isEnabled(AuthFeatures.HCID_FREE_REGISTRATION);
