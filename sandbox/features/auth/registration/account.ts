/*
 * Creates accounts for people on a plan and serves the steps around that: security questions,
 * username checks and suggestions, and a few settings. Both create functions parse their own form
 * and hand over to addAccount, which takes the member from the flow that flowOf finds, so the
 * steps before the 'account' stage must be done first. updateRecoveryNumber and updatePaperless
 * need no flow and find an existing account through accountOf.
 */
import { z } from 'zod';

import { Business } from '@core/models';
import {
  RegistrationErrorCode as Code,
  type AccountCheckResponse,
  type AccountCreationResponse,
  type SecurityQuestionsResponse,
  type UsernameSuggestionsResponse,
} from '@sdks/auth/contract';
import type { UpdateResponse } from '@sdks/auth/services/accountSetup/endpoints';

import type { Call } from '../../../backend/Call';
import { HttpError } from '../../../backend/HttpError';
import { accounts, findAccount, type Account, ageOf } from '../../../members';
import { accountsOn, identityBody, isPerson } from '../lookup';
import { DEMO_QUESTIONS, securityOf } from '../securityQuestions';
import { flowOf } from './flows';

const MORE_QUESTIONS = [
  { question: 'What street did you grow up on?', spanish: '¿En qué calle creció?' },
  { question: 'What was your childhood nickname?', spanish: '¿Cuál era su apodo de la infancia?' },
];

const nameBody = z.object({ returnSuggestions: z.boolean().optional(), username: z.string() });
const password = z.string().min(8).max(20);

const usernameTaken = () => new HttpError(409, { code: Code.USERNAME_TAKEN });

export function listQuestions(call: Call): SecurityQuestionsResponse {
  return {
    questions: [...DEMO_QUESTIONS, ...MORE_QUESTIONS].map(({ question, spanish }) =>
      call.say(question, spanish ?? question),
    ),
  };
}

export function suggestUsernames(call: Call): UsernameSuggestionsResponse {
  const { returnSuggestions, username } = call.parse(nameBody);
  // Cutting the name first keeps each suggestion within 20 characters: '.health' has 7, so at most
  // 13 characters of the name stay. Taken names drop out before the first three are kept.
  const free = ['24', '.health', '_77', '365']
    .map((ending) => username.slice(0, 20 - ending.length) + ending)
    .filter((name) => !findAccount(name))
    .slice(0, 3);
  if (call.business === Business.COMMERCIAL) return { usernames: free };
  if (returnSuggestions) return { usernameSuggestions: free };
  if (findAccount(username)) throw usernameTaken();
  return {};
}

export function checkAccount(call: Call): AccountCheckResponse {
  flowOf(call, 'account');
  // 'true' means that the username is free.
  return { status: String(!findAccount(call.parse(nameBody).username)) };
}

function addAccount(
  call: Call,
  chosen: Pick<Account, 'email' | 'password' | 'traits' | 'username'>,
  phone?: string,
): Account {
  const { member } = flowOf(call, 'account');
  // The flow stays at its last stage once the account exists, so a repeated call gets this far and
  // is refused here.
  if (accountsOn(call.business).some(({ mbrUid }) => mbrUid === member.mbrUid))
    throw new HttpError(409, { code: Code.ALREADY_REGISTERED });
  if (findAccount(chosen.username)) throw usernameTaken();
  // The clone keeps the new account from sharing nested objects with the member, who may be built
  // from a subscriber's account. The chosen values come later and so win over the member's own,
  // and || lets an empty phone fall back to the one on file.
  const account: Account = {
    ...structuredClone(member),
    ...chosen,
    flagOverrides: {},
    phone: phone || member.phone,
    status: 'active',
  };
  accounts().push(account);
  return account;
}

const commercialBody = z.object({
  acctRecoveryNumber: z.string(),
  email: z.email(),
  newPassword: password,
  touAccepted: z.boolean(),
  username: z.string(),
});

export function createCommercialAccount(call: Call): AccountCreationResponse {
  const { acctRecoveryNumber, email, newPassword, touAccepted, username } = call.parse(commercialBody);
  const account = addAccount(
    call,
    { email, password: newPassword, traits: touAccepted ? ['firstVisit'] : ['firstVisit', 'termsDue'], username },
    acctRecoveryNumber,
  );
  // The form of this line asks for none.
  securityOf(account).questions = [];
  return { userNm: username, webguid: `web-${account.mbrUid}` };
}

const tolvaBody = z.object({
  accountRecovery: z.object({ number: z.string().optional() }),
  caregiverInformation: z.object({ firstName: z.string(), type: z.enum(['guardian', 'parent']) }).optional(),
  email: z.email(),
  password,
  questionAnswers: z.array(z.object({ answer: z.string(), question: z.string() })).length(3),
  username: z.string(),
});

export function createTolvaAccount(call: Call): object {
  // What is left in chosen is the e-mail address, password and username.
  const { accountRecovery, caregiverInformation, questionAnswers, ...chosen } = call.parse(tolvaBody);
  // Checked before addAccount, so a refused form leaves no account behind.
  if (ageOf(flowOf(call, 'account').member) < 18 && !caregiverInformation)
    throw new HttpError(400, 'A caregiver is required.');
  const account = addAccount(
    call,
    { ...chosen, traits: caregiverInformation ? ['firstVisit', 'newCaregiver'] : ['firstVisit'] },
    accountRecovery.number,
  );
  securityOf(account).questions = questionAnswers;
  return {};
}

const done = { status: 'true' };

function accountOf(call: Call, isMeant: (account: Account) => boolean): Account {
  const account = accountsOn(call.business).find(isMeant);
  if (!account) throw new HttpError(404, { code: Code.MEMBER_NOT_FOUND });
  return account;
}

export function updateRecoveryNumber(call: Call): UpdateResponse {
  const { recoveryNbr, ...identity } = call.parse(identityBody.extend({ recoveryNbr: z.string().regex(/^\d{10}$/) }));
  // Names, birth date and an identifier all have to agree; if nobody matches, accountOf throws its
  // 404 before anything is written.
  accountOf(call, (account) => isPerson(account, identity)).phone = recoveryNbr;
  return done;
}

export function updatePaperless(call: Call): UpdateResponse {
  const chosen = call.parse(z.object({ paperlessSelection: z.boolean(), password: z.string(), usernm: z.string() }));
  // Called for its 404 alone: a wrong username or password stops the request here.
  accountOf(call, ({ password: known, username }) => username === chosen.usernm && known === chosen.password);
  return done;
}

const secretQuestions = z.object({
  secretQuestions: z.array(z.object({ answer: z.string().min(1), question: z.string().min(1) })).length(3),
});

export function updateQuestions(call: Call): void {
  const { member } = flowOf(call, 'account');
  // The new questions replace the set as a whole. A form with more or fewer than three, or with an
  // empty answer, fails in parse before anything is replaced.
  securityOf(member).questions = call.parse(secretQuestions).secretQuestions;
}
