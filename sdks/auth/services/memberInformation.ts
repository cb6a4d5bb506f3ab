/** What a registration knows about the member. An identifier that is not set is absent or empty. */
export interface MemberInformation {
  activationCode?: string;
  /** The student ID. */
  alternateId?: string;
  /** Comes with the answer to member validation. */
  brandCode?: string;
  /** "MM/DD/YYYY" */
  dateOfBirth: string;
  emailAddress?: string;
  employeeId?: string;
  firstName: string;
  /** The member ID. */
  hcid?: string;
  /** Stands in for the member ID. */
  hcidBypassToken?: string;
  /** The member registers without any identifier. */
  isHcidFreeRegistration?: boolean;
  lastName: string;
  stateRid?: string;
}

export function hasMemberInformation(member: MemberInformation, identifierOptional = false): boolean {
  const {
    activationCode,
    alternateId,
    dateOfBirth,
    emailAddress,
    employeeId,
    firstName,
    hcid,
    hcidBypassToken,
    lastName,
  } = member;
  const hasIdentifier = [hcid, emailAddress, employeeId, alternateId, activationCode, hcidBypassToken].some(Boolean);
  return Boolean(firstName && lastName && dateOfBirth) && (identifierOptional || hasIdentifier);
}
