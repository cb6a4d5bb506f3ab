/*
 * Serves the app's profile: contact details, communication preferences, going paperless, household
 * members and deleting the account. Delivery choices are kept per person in choicesOf, and
 * everything about letters reads or writes that one map, including lettersTo and chooseDelivery
 * for the portal. A type without an entry counts as paper, so the default is applied on reading
 * and not stored. Contact details come straight from the account. The handlers at the end are
 * grouped by the way the app calls them, as operations or procedures.
 */
import {
  type Address,
  AddressIdentifierType,
  type AddressList,
  AddressUse,
  type GoDigitalPreferenceType,
  type GoDigitalStatus,
} from '@models/lib/common';
import { z } from 'zod';

import { CoreFeatures } from '@core/features';
import { AddressType, Business, Profile } from '@core/models';
import { ProfileFeatures } from '@sdks/profile/contract';
import type {
  AddressResponse,
  CommunicationPreferencesResponse,
  EmailResponse,
  PhoneNumbersResponse,
  PreferredNameResponse,
  ViewableMembersResponse,
} from '@sdks/profile/services/wire';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';
import { type Account, household, type Person } from '../members';
import { rememberFor } from '../state';

const { EMAIL, MAIL } = Profile.ContactPointSystem;
const Type = Profile.PreferenceType;

/**
 * This order is the order in which both the app and the portal list the letters.
 */
const PREFERENCES: [type: Profile.PreferenceType, english: string, spanish: string][] = [
  [Type.EOB, 'Explanations of benefits', 'Explicaciones de beneficios'],
  [Type.ANNUAL_NOTICE_OF_CHANGE, 'Annual notice of change', 'Aviso anual de cambios'],
  [Type.MEMBERSHIP_MATERIALS, 'Membership materials', 'Materiales para miembros'],
  [Type.STATEMENTS, 'Statements and tax forms', 'Estados de cuenta y formularios de impuestos'],
  [Type.HEALTH_RISK_ASSESSMENT, 'Health risk assessment', 'Evaluación de riesgos de salud'],
];

/**
 * Made from the code alone, so an update can be checked against its type without storing any ids.
 */
const uidOf = (code: string) => `preference-${code}`;

/** The methods that a member has chosen, by preference type. Everything starts out on paper. */
const choicesOf = rememberFor(() => new Map<string, string[]>());

/**
 * Digital means email and no paper. No entry, both methods, or an empty list all give false; only
 * email without mail gives true.
 */
const isDigital = (person: Person, code: string): boolean => {
  const methods = choicesOf(person).get(code) ?? [MAIL];
  return methods.includes(EMAIL) && !methods.includes(MAIL);
};

/** What the plan sends a member, and whether that comes without paper. */
export const lettersTo = (person: Person) =>
  PREFERENCES.map(([code, ...name]) => ({ code, isDigital: isDigital(person, code), name }));

/**
 * Replaces the whole list, so someone who had both methods is left with the one given here.
 */
export const chooseDelivery = (person: Person, code: string, { isDigital: byEmail }: { isDigital: boolean }): void =>
  void choicesOf(person).set(code, [byEmail ? EMAIL : MAIL]);

function getPreferences(call: Call): CommunicationPreferencesResponse {
  const choices = choicesOf(call.person);
  const methods = [
    { code: MAIL, name: call.say('Mail', 'Correo postal'), uid: 'address-1' },
    { code: EMAIL, name: call.say('Email', 'Correo electrónico'), uid: 'email-1' },
  ];
  // Both methods are listed under every preference, and a filled contactUid marks the chosen ones.
  // With nothing chosen yet, mail carries 'address-1', email carries an empty string and defaulted
  // is the string 'true'.
  return {
    memberPreference: PREFERENCES.map(([code, english, spanish]) => ({
      contactMethod: methods.map(({ uid, ...contactTypeCd }) => ({
        contactTypeCd,
        contactUid: (choices.get(code) ?? [MAIL]).includes(contactTypeCd.code) ? uid : '',
      })),
      defaulted: String(!choices.has(code)),
      preferenceTypeCd: { code, description: call.say(english, spanish), name: call.say(english, spanish) },
      preferenceUid: uidOf(code),
    })),
  };
}

const coded = z.object({ code: z.string() });
/**
 * A preference sent without contactMethod is read as one with no methods.
 */
const preferenceUpdate = z.object({
  memberPreference: z.array(
    z.object({
      contactMethod: z.array(z.object({ contactTypeCd: coded, contactUid: z.string().optional() })).default([]),
      preferenceTypeCd: coded,
      preferenceUid: z.string().optional(),
    }),
  ),
});

function updatePreferences(call: Call): CommunicationPreferencesResponse {
  for (const { contactMethod, preferenceTypeCd, preferenceUid } of call.parse(preferenceUpdate).memberPreference) {
    // The id may be left out, but one that is given has to belong to the type it comes with.
    if (preferenceUid && preferenceUid !== uidOf(preferenceTypeCd.code))
      throw new HttpError(404, 'No such preference.');
    // Reads the same convention that getPreferences writes: mail with an empty contactUid and
    // email with 'email-1' gives email alone. If all are empty, an empty list is stored, which
    // counts as a choice: defaulted becomes 'false' and no method is marked.
    const chosen = contactMethod.filter(({ contactUid }) => contactUid).map(({ contactTypeCd }) => contactTypeCd.code);
    choicesOf(call.person).set(preferenceTypeCd.code, chosen);
  }
  return getPreferences(call);
}

/** No street is on file for a member who has yet to complete the profile. */
const hasAddress = ({ traits }: Account) => !traits.includes('calledUs');

/**
 * The address carries the id 'address-1', the same one that the mail method has in the
 * preferences.
 */
function getAddresses({ account }: Call): AddressList {
  const { city, state, street, zipCode } = account.address;
  const home: Address = {
    city,
    identifier: [{ type: AddressIdentifierType.AddressUid, value: 'address-1' }],
    line: [street],
    postalCode: zipCode,
    state,
    use: AddressUse.Home,
  };
  // An account without a street gets an empty list, not an address with blank fields.
  return { addresses: hasAddress(account) ? [home] : [] };
}

/** What is delivered without paper, from the same choices as the communication preferences. */
function goDigitalStatus({ account, person }: Call, codes: GoDigitalPreferenceType[]): GoDigitalStatus {
  // One type still on paper makes accepted false for the whole request. An empty list of codes
  // gives true, as `every` does.
  return {
    accepted: codes.every((code) => isDigital(person, code)),
    emailAvailable: account.email !== undefined,
    preferenceCode: codes.map((code) => ({ code })),
  };
}

function deleteAccount({ account, session }: Call): void {
  // The person in the session must be the account's own member. The check comes first, so a
  // refused call leaves the status alone.
  if (session.person.mbrUid !== account.mbrUid) throw new HttpError(403, 'Only its owner can delete an account.');
  // The account is only marked; its record stays where it is.
  account.status = 'deleted';
}

export const profile: SandboxFeature = {
  flags: ({ business }) => [
    ProfileFeatures.PROFILE,
    CoreFeatures.DELETE_DIGITAL_ACCOUNT,
    ...(business === Business.COMMERCIAL ? [CoreFeatures.APP_LANGAUGE_BABEL_SHEET_PDF] : []),
  ],
  operations: {
    // Checks the shape of the request and returns nothing; no insurance is stored.
    ADD_ADDITIONAL_INSURANCE: (call) => void call.parse(z.object({ insuranceTypeCd: coded })),
    DELETE_DIGITAL_ACCOUNT: deleteAccount,
    GET_COMMUNICATION_PREFERENCES: getPreferences,
    GET_EMAIL({ account: { email } }): EmailResponse {
      // A missing email is an error here, while a missing address gives an empty list.
      if (!email) throw new HttpError(404, 'There is no address on file.');
      return { email: [{ emailAddress: email, emailUid: 'email-1' }] };
    },
    GET_PHONE_NUMBERS: ({ account }): PhoneNumbersResponse => ({
      phones: [{ contactUid: 'phone-1', isPreferredNumber: true, number: account.phone }],
    }),
    GET_PREFERRED_NAME: ({ person }): PreferredNameResponse => ({ attrTxt: person.firstName }),
    GET_PROFILE_ADDRESS: ({ account }): AddressResponse => ({
      address: hasAddress(account)
        ? [
            {
              addressLineOne: account.address.street,
              addressTypeCd: { code: AddressType.HOME },
              addressUid: 'address-1',
              city: account.address.city,
              countryCd: { code: 'US' },
              stateCd: { code: account.address.state },
              zipCd: account.address.zipCode,
            },
          ]
        : [],
    }),
    // Lists the whole household of the account, renamed to the fields that the app expects.
    GET_VIEWABLE_MEMBERS: ({ account }): ViewableMembersResponse => ({
      allowedMembers: household(account).map(({ dateOfBirth, firstName, lastName, mbrUid }) => ({
        member: { dob: dateOfBirth, firstNm: firstName, lastNm: lastName, mbrUid },
      })),
    }),
    OKTA_DELETE_DIGITAL_ACCOUNT: deleteAccount,
    UPDATE_COMMUNICATION_PREFERENCE: updatePreferences,
  },
  procedures: {
    'profile.v1.addresses': getAddresses,
    'profile.v1.goDigital': (call, { preferenceCode }) => goDigitalStatus(call, preferenceCode),
    'profile.v1.acceptGoDigital': (call, { acknowledged, emailAddress, paperless, preferenceCode }) => {
      const { account, person } = call;
      // Fills in an email only where none is on file; an existing one wins over the one sent.
      account.email ??= emailAddress;
      // Comes before any choice is stored, so nobody is switched to email without an address to
      // send to.
      if (!account.email) throw new HttpError(400, 'There is no address to send documents to.');
      // Leaving paperless out counts as agreeing; only an explicit false declines. With
      // acknowledged true and paperless false, nothing changes and the answer reports the present
      // state.
      if (acknowledged && paperless !== false) for (const code of preferenceCode) choicesOf(person).set(code, [EMAIL]);
      return goDigitalStatus(call, preferenceCode);
    },
  },
};
