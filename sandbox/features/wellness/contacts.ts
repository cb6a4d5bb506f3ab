/*
 * Keeps email addresses and pharmacy preferences for the wellness clients. The primary address is
 * written onto the account itself, while those of adult dependents sit in a map by mbrUid that is
 * remembered for the account. Preferences are remembered for the person instead, so members on one
 * account have their own.
 */
import { z } from 'zod';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { isAdult, type Person } from '../../members';
import { rememberFor } from '../../state';

const emailBody = z.object({ emailAddress: z.email() });

/** Addresses of those on the plan who have no account of their own. */
const dependentEmailsOf = rememberFor(() => new Map<string, string>());

const pharmacyPreferencesOf = rememberFor(() => ({ autoRefill: false, refillReminders: true }));

/**
 * Looks only among the adult dependents of the caller's account, so a minor's id or one from
 * another account ends in a 404.
 */
function adultDependent({ account }: Call, id: string | undefined): Person {
  const dependent = account.dependents.filter(isAdult).find(({ mbrUid }) => mbrUid === id);
  if (!dependent) throw new HttpError(404, 'There is no such adult dependent.');
  return dependent;
}

/**
 * Serves both creating and updating, since the account holds one address and either request
 * overwrites it.
 */
function setEmail(call: Call): void {
  call.account.email = call.parse(emailBody).emailAddress;
}

/** The addresses and preferences that only the wellness clients ask for. The profile has the others. */
export const wellnessContacts: SandboxFeature = {
  operations: {
    emailControllerCreateAdultDependentsEmail(call) {
      const { emailAddress, memberUid } = call.parse(emailBody.extend({ memberUid: z.string() }));
      dependentEmailsOf(call.account).set(adultDependent(call, memberUid).mbrUid, emailAddress);
    },
    emailControllerCreatePrimaryEmail: setEmail,
    // Deleting an address that was never set is no error: void drops the boolean that tells the
    // difference.
    emailControllerDeleteNonRegisteredAdultDependentsEmail: (call) =>
      void dependentEmailsOf(call.account).delete(adultDependent(call, call.params.dependentId).mbrUid),
    emailControllerGetNonRegisteredAdultDependents: ({ account }) => ({
      dependents: account.dependents.filter(isAdult).map(({ firstName, lastName, mbrUid }) => ({
        emailAddress: dependentEmailsOf(account).get(mbrUid),
        firstName,
        lastName,
        memberUid: mbrUid,
      })),
    }),
    emailControllerUpdatePrimaryEmail: setEmail,
    // safeParse doesn't throw, so a malformed or missing address is answered with isValid false
    // instead of an error.
    emailControllerValidateMemberEmail: ({ body }) => ({ isValid: emailBody.safeParse(body).success }),
    preferenceControllerGetPharmacyPreferences: ({ person }) => pharmacyPreferencesOf(person),
    preferenceControllerUpdatePharmacyPreferences(call) {
      // Either field may be left out, and Object.assign then keeps its old value: sending just
      // autoRefill leaves refillReminders as it was.
      const change = call.parse(z.object({ autoRefill: z.boolean(), refillReminders: z.boolean() }).partial());
      Object.assign(pharmacyPreferencesOf(call.person), change);
    },
  },
};
