/*
 * Logs commercial members in and records their consent to the terms of use. `identify` settles who
 * is calling; the account's traits then decide between a full answer with a session and a partial
 * one that asks for consent. In the partial case, the public token handed out is what
 * `updateTermsOfUse` later expects in the authorization header. Accepting removes the `termsDue`
 * trait, so that the next login goes through.
 */
import { z } from 'zod';

import { Brand, isValidStateCode, SourceSystem } from '@core/models';
import { PartialRegistrationIndicators } from '@sdks/auth/constants';
import type { CommercialLoginResponse, UpdateTermsOfUseResponse } from '@sdks/auth/contract';

import type { Call } from '../../backend/Call';
import { flagsOf } from '../../backend/flags';
import { HttpError } from '../../backend/HttpError';
import { openSession } from '../../backend/sessions';
import type { Account } from '../../members';
import { remember } from '../../state';
import { identify, interruptLogin, newToken } from './proof';
import { addressOf, coverageStatusOf, visitTypeOf } from './records';
import { withSession } from './session';

/**
 * Sent with the partial answer and compared as text on acceptance, so both sides follow a change
 * made here.
 */
const TERMS_VERSION = '7';

/** Tokens that let their holder accept the terms and nothing else. */
const publicTokens = remember(() => new Map<string, Account>());

function identityOf({ brand = Brand.QOV, username }: Account): CommercialLoginResponse {
  return { usernm: username, brandCd: [brand] };
}

/**
 * Builds the full record from the account, with much of it derived: a plan name containing "HMO"
 * gives that plan type and any other gives PPO, and traits switch the source system, carve-outs,
 * emulation and contact update. A state that is not a valid code is left undefined.
 */
function memberOf(account: Account): CommercialLoginResponse {
  const { address, mbrUid, traits } = account;
  return {
    ...identityOf(account),
    encryptedUsernm: Buffer.from(account.username).toString('base64url'),
    webguid: `web-${mbrUid}`,
    member: {
      mbrUid,
      hcid: account.hcid,
      sbrUid: mbrUid,
      firstNm: account.firstName,
      lastNm: account.lastName,
      dob: account.dateOfBirth,
      email: account.email,
      phone: account.phone,
      homeAddress: addressOf(account),
      mailingAddress: addressOf(account),
    },
    contract: {
      statusCd: coverageStatusOf(account),
      groupId: account.groupId,
      mbu: account.memberUnit,
      underwritingState: isValidStateCode(address.state) ? address.state : undefined,
      sourceSystem: traits.includes('medicare') ? SourceSystem.HARVEX : SourceSystem.MGS,
      planType: account.planName.includes('HMO') ? 'HMO' : 'PPO',
      carveoutEligible: traits.includes('carveOuts'),
    },
    featureFlags: flagsOf(account),
    restrictions: [],
    visitType: visitTypeOf(account),
    emulation: traits.includes('emulated') ? { representativeId: 'rep-204' } : undefined,
    isContactUpdate: traits.includes('contactUpdateDue'),
  };
}

export async function commercialLogin(call: Call): Promise<Response | CommercialLoginResponse> {
  const identity = await identify(call);
  const { account, refreshToken } = identity;
  // Must be decided before `openSession`, so that a member who still owes consent gets no access
  // token and the login is not counted on the account.
  if (account.traits.includes('termsDue')) {
    const publicJwtToken = newToken();
    publicTokens().set(publicJwtToken, account);
    return {
      ...identityOf(account),
      indicators: [PartialRegistrationIndicators.FORCE_SET_LATEST_TOU],
      termsOfUseVersion: TERMS_VERSION,
      publicJwtToken,
      // The one that was used for this login is void now, also if the member never accepts.
      refreshToken,
      resumeToken: interruptLogin(identity),
    };
  }
  const session = openSession(account);
  return withSession(session, { ...memberOf(account), accessToken: session.token, refreshToken });
}

const termsBody = z.object({ usernm: z.string(), options: z.array(z.object({ name: z.string(), value: z.string() })) });

export function updateTermsOfUse(call: Call): UpdateTermsOfUseResponse {
  const { options, usernm } = call.parse(termsBody);
  const account = publicTokens().get(call.headers.get('authorization')?.replace(/^Bearer /, '') ?? '');
  // An unknown token finds no account, and `undefined` never equals the parsed user name, so this
  // one comparison covers a missing token and somebody else's.
  if (account?.username !== usernm) throw new HttpError(401, 'The token is missing or not valid.');
  // A different version is no error: the answer is the text 'false', and the trait stays.
  if (!options.some(({ name, value }) => name === 'version' && value === TERMS_VERSION)) return { status: 'false' };
  account.traits = account.traits.filter((trait) => trait !== 'termsDue');
  return { status: 'true' };
}
