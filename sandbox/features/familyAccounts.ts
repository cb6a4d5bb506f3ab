/*
 * Moves the links between a head of household and the other members through their states, and
 * switches a session from one person to another. A link that is UNLINKED is claimed by add, which
 * makes it APPROVED or PENDING; the invited member then answers through answerInvitation, and
 * acknowledge returns refused links to UNLINKED so that add can find them again. switchAccount
 * changes no link and relies on the APPROVED status alone. The shared state is the links of the
 * household, read through linksOf and invitationOf.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';

import { Business, FamilyAccounts } from '@core/models';
import { TolvaFamilyAccountFeatures } from '@sdks/auth/contract';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';
import { openSession } from '../backend/sessions';
import { ageOf } from '../members';
import { familyOf, invitationOf, linksOf, setAccess } from './auth/households';
import { withSession } from './auth/session';
import { tolvaLoginRecord, tolvaProfile } from './auth/tolvaLogin';

const { AccessStatus, AcknowledgementType, MemberType } = FamilyAccounts;

/**
 * Claims a member by the details the head of household types in. Nothing is created: the person
 * must already be among the account's links, and the request only picks the link whose status
 * changes.
 */
function add(call: Call): void {
  const request = call.parse(
    z.object({ dateOfBirth: z.string(), firstName: z.string(), hcid: z.string(), lastName: z.string() }),
  );
  // All four details must fit one link. The requested hcid is upper-cased first, so "ab12" finds
  // "AB12", while names must match letter for letter, case included. The stored ISO date is turned
  // into the form of the request: 2010-03-05 is compared as "03/05/2010". Links in any status but
  // UNLINKED are passed over, so asking again for a pending or approved member ends in the same
  // 422 as a misspelled name.
  const link = linksOf(call.account).find(
    ({ person, status }) =>
      status === AccessStatus.UNLINKED &&
      person.hcid === request.hcid.toUpperCase() &&
      person.firstName === request.firstName &&
      person.lastName === request.lastName &&
      DateTime.fromISO(person.dateOfBirth).toFormat('MM/dd/yyyy') === request.dateOfBirth,
  );
  if (!link) throw new HttpError(422, 'The details do not match a member of this household.');
  // The limit is exact: at 17 the access is approved at once, at 18 it is pending until the member
  // answers through answerInvitation.
  setAccess(call.account, link, ageOf(link.person) < 18 ? AccessStatus.APPROVED : AccessStatus.PENDING);
}

/**
 * Opens a session for another person under the same account, and answers with the login and
 * profile that belong to it.
 */
function switchAccount(call: Call): Response {
  const { account } = call;
  const { hcid, type } = call.parse(z.object({ hcid: z.string(), type: z.enum(MemberType) }));
  // The flatMap filters and unwraps in one go: an approved link yields its person, and any other
  // link yields an empty list, which disappears.
  const approved = linksOf(account).flatMap(({ person, status }) => (status === AccessStatus.APPROVED ? person : []));
  // The type decides where the hcid is looked up. As head of household the only candidate is the
  // account itself, so another member's hcid fails even if that member has approved; with any
  // other type the account itself is not a candidate.
  const accounts = type === MemberType.HEAD_OF_HOUSEHOLD ? [account] : approved;
  const person = accounts.find((each) => each.hcid === hcid);
  if (!person) throw new HttpError(403, 'That member has not approved your access.');

  // The last session stays open for the requests that are still on their way.
  const session = openSession(account, person);
  // Login and profile are both built from the new session, not from the one in the call, so the
  // client gets the data of the person it switched to.
  return withSession(session, { login: tolvaLoginRecord(session), profile: tolvaProfile(session, call.say) });
}

/**
 * Runs in the invited member's session but changes the link on the head's side: invitationOf leads
 * from the member's account to the head and the link that points back at the member.
 */
function answerInvitation(call: Call) {
  const { APPROVED, DENIED, REVOKED } = AccessStatus;
  // The schema takes three statuses only, so a member cannot set the link to PENDING or UNLINKED
  // from here.
  const { hcid, status } = call.parse(
    z.object({ hcid: z.string(), isHoH: z.boolean(), status: z.enum([APPROVED, DENIED, REVOKED]) }),
  );
  const invitation = invitationOf(call.account);
  // The optional chaining also covers an account without an invitation: undefined differs from
  // every hcid, so it gets the same 403 as a wrong one. Past this line the invitation is known to
  // exist.
  if (invitation?.link.person.hcid !== hcid) throw new HttpError(403, 'Only the invited member can answer.');

  setAccess(invitation.head, invitation.link, status);
  // DENIED and REVOKED raise the mark that acknowledge looks for. APPROVED lowers it, so a member
  // who refuses and then approves is not reset to UNLINKED by a later acknowledgement.
  invitation.link.hasChangedStatus = status !== APPROVED;
  return { confirmationMessage: call.say('The access was updated.', 'Se actualizó el acceso.') };
}

/**
 * Echoes the flag for every type of acknowledgement, but touches the links only if the family link
 * interstitial is acknowledged with true.
 */
function acknowledge(call: Call) {
  const { isAcknowledged, type } = call.parse(
    z.object({ isAcknowledged: z.boolean(), type: z.enum(AcknowledgementType) }),
  );
  if (isAcknowledged && type === AcknowledgementType.FAMILY_LINK_INTERSTITIAL) {
    // Once the head of household has heard of a refusal, the member can be invited anew.
    for (const link of linksOf(call.account).filter(({ hasChangedStatus }) => hasChangedStatus)) {
      // Both fields change together. UNLINKED lets add match the link again, and without clearing
      // the mark the next acknowledgement would undo an invitation sent in the meantime.
      Object.assign(link, { hasChangedStatus: false, status: AccessStatus.UNLINKED });
    }
  }
  return { isAcknowledged };
}

export const familyAccounts: SandboxFeature = {
  flags: ({ business }) =>
    business === Business.TOLVA ? [TolvaFamilyAccountFeatures.FAMILY_ACCOUNTS_SWITCH_ACCOUNTS] : [],
  operations: {
    ADD_FAMILY_ACCOUNT: add,
    GET_FAMILY_ACCOUNTS: ({ account }) => familyOf(account, account),
    SWITCH_FAMILY_ACCOUNT: switchAccount,
    UPDATE_ACKNOWLEDGEMENT: acknowledge,
    UPDATE_FAMILY_ACCOUNT: answerInvitation,
  },
};
