/*
 * Decides whether someone can register and starts a flow for those who can. The two validate
 * functions look among the unregistered people first and then among the accounts, to tell a
 * stranger from someone who already has an account; on success they hand out the token of a new
 * flow. verifyIdentity moves a flow from 'identity' to 'code'.
 */
import { z } from 'zod';

import { Auth, Business } from '@core/models';
import {
  RegistrationErrorCode as Code,
  type CommercialMemberValidation,
  type MemberIdCardResponse,
  type TolvaMemberValidation,
  type VerifyIdentityResponse,
} from '@sdks/auth/contract';

import type { Call } from '../../../backend/Call';
import { HttpError } from '../../../backend/HttpError';
import { type Person, ageOf } from '../../../members';
import { commercialContact, contactsOf, tolvaContact } from '../codes';
import { accountsOn, identityBody, isPerson, isSameText, unregisteredPeople } from '../lookup';
import { flowOf, startFlow } from './flows';

const { IdentityVerificationMethods: Method, IdentityVerificationStatus: Status } = Auth.Registration;
const IDENTITY_TRIES = 3;

export const EXPIRED = 'EXPIRED';
/**
 * Everything but digits falls out: 'T12-345' becomes '12345'.
 */
export const otherIdOf = ({ hcid }: Person) => hcid.replace(/\D/g, '');
/**
 * 'T12345' gives 'WELCOME2345'.
 */
export const activationCodeOf = ({ hcid }: Person) => `WELCOME${hcid.slice(-4)}`;
export const invitationOf = ({ mbrUid }: Person) => `invite-${mbrUid}`;

/** An empty one would be looked up like any other. */
const identifier = z.string().min(1).optional();

const validationBody = identityBody.extend({
  activationCd: identifier,
  alternateId: identifier,
  employeeId: identifier,
  hcid: identifier,
  isHcidRegistrationFlow: z.boolean().optional(),
  mbrUniqueId: identifier,
  rid: identifier,
});

/**
 * An invitation already names the person, so birth date and member ID are filled in from the
 * person and just the names in the form are compared. A digits-only ID, an activation code or the
 * flow without an ID fills in the member ID alone; names and birth date still have to agree.
 */
function matches(person: Person, body: z.infer<typeof validationBody>): boolean {
  const { hcid } = person;
  if (body.mbrUniqueId)
    return body.mbrUniqueId === invitationOf(person) && isPerson(person, { ...body, dob: person.dateOfBirth, hcid });
  const isNamedOtherwise =
    body.isHcidRegistrationFlow ||
    body.hcid === otherIdOf(person) ||
    isSameText(body.activationCd, activationCodeOf(person));
  return isPerson(person, isNamedOtherwise ? { ...body, hcid } : body);
}

export function validateCommercialMember(call: Call): CommercialMemberValidation {
  const body = call.parse(validationBody);
  if (isSameText(body.activationCd, EXPIRED)) throw new HttpError(400, { code: Code.ACTIVATION_CODE_EXPIRED });
  const [member, namesake] = unregisteredPeople(Business.COMMERCIAL).filter((person) => matches(person, body));
  // Two people can share names and birth date, and taking the first could register the wrong one.
  // unregisteredPeople lists a person once, so a second match is someone else.
  if (namesake) throw new HttpError(409, { code: Code.MULTIPLE_MEMBERS_FOUND });
  if (!member) {
    const account = accountsOn(Business.COMMERCIAL).find((person) => matches(person, body));
    if (!account) throw new HttpError(404, { code: Code.MEMBER_NOT_FOUND });
    return { webguid: `web-${account.mbrUid}` };
  }
  // No flow is started for a minor, so there is no token to go on with.
  if (ageOf(member) < 18) return { threatType: 'STOP' };
  // With isHcidRegistrationFlow the flow starts at 'identity', and verifyIdentity has to succeed
  // before a code can be sent.
  return {
    authenticationType: { otp: { contact: contactsOf(member).map(commercialContact) } },
    brandCd: member.brand && [member.brand],
    enforceStrict2FA: String(body.isHcidRegistrationFlow === true),
    threatType: 'AUTHENTICATE',
    token: startFlow(member, body.isHcidRegistrationFlow ? 'identity' : 'code').token,
  };
}

export function validateTolvaMember(call: Call): Response {
  const body = call.parse(validationBody);
  // isPerson is used directly, so an invitation or activation code does not count here.
  const member = unregisteredPeople(Business.TOLVA).find((person) => isPerson(person, body));
  if (!member) {
    const isRegistered = accountsOn(Business.TOLVA).some((person) => isPerson(person, body));
    throw isRegistered
      ? new HttpError(409, { code: Code.ALREADY_REGISTERED })
      : new HttpError(404, { code: Code.MEMBER_NOT_FOUND });
  }
  const answer: TolvaMemberValidation = {
    caregiverRequired: ageOf(member) < 18,
    memberContactDetails: contactsOf(member).map(tolvaContact),
    threatAssessment: { status: Auth.ThreatAssessmentStatus.TWO_FACTOR },
  };
  return Response.json(answer, { headers: { 'tolva-token': startFlow(member, 'code').token } });
}

export function verifyIdentity(call: Call): VerifyIdentityResponse {
  const flow = flowOf(call, 'identity', 'code');
  const { member } = flow;
  const { type, verificationValue } = call.parse(z.object({ type: z.enum(Method), verificationValue: z.string() }));
  const known = {
    EMAIL_ADDRESS: member.email,
    EMPLOYEE_ID: otherIdOf(member),
    MEMBER_ID: member.hcid,
    PHONE: member.phone,
    STUDENT_ID: otherIdOf(member),
  };
  // The first two wrong values give MISMATCH and the third FAILED. From then on even a right value
  // fails, because the count is no longer below 3.
  if (flow.wrongIdentities < IDENTITY_TRIES && isSameText(verificationValue, known[type])) {
    flow.stage = 'code';
    return { status: Status.VERIFIED };
  }
  flow.wrongIdentities += 1;
  return { status: flow.wrongIdentities < IDENTITY_TRIES ? Status.MISMATCH : Status.FAILED };
}

export function validateInvitation(call: Call): void {
  const { uniqueId } = call.parse(z.object({ uniqueId: z.string() }));
  const isInvited = (person: Person) => invitationOf(person) === uniqueId;
  if (uniqueId === EXPIRED) throw new HttpError(400, { code: Code.TOKEN_EXPIRED });
  // Has to come before the next check: someone with an account is no longer among the unregistered
  // and would get the 404 of an unknown invitation.
  if (accountsOn(call.business).some(isInvited)) throw new HttpError(400, { code: Code.TOKEN_ALREADY_USED });
  if (!unregisteredPeople(call.business).some(isInvited)) throw new HttpError(404, 'No such invitation.');
}

/** Whatever the photo shows, it is the card of the first person who can still register. */
export function readIdCard({ body, business }: Call): MemberIdCardResponse {
  if (!(body instanceof FormData) || !(body.get('image') instanceof Blob)) throw new HttpError(400, 'No image.');
  // With nobody left to register, person is undefined and so are all three fields, but the call
  // still succeeds.
  const [person] = unregisteredPeople(business);
  return { firstNm: person?.firstName, hcId: person?.hcid, lastNm: person?.lastName };
}
