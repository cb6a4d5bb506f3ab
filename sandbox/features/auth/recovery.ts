/*
 * Runs account recovery for both lines, from the first search to a new password. search or
 * followLink finds an account, and challenge files a recovery under a new token; later calls carry
 * that token, and recoveryOf finds the recovery by it. The member then proves who they are by a
 * sent code or by security answers, which opens resetPassword and emailUsername to them. Both
 * lines share the handlers but differ in the shape of requests and answers and in where the token
 * travels.
 */
import { z } from 'zod';

import { Auth, Brand, Business } from '@core/models';
import { ValidateOtpFailureReason } from '@sdks/auth/constants';
import {
  RecoveryErrorCode,
  SecurityQuestionsFailure,
  type MemberSearchResponse,
  type SendCodeResponse,
} from '@sdks/auth/contract';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { revokeTokensOf } from '../../identity/memoryAdapter';
import { type Account, ageOf } from '../../members';
import { remember } from '../../state';
import { checkCode, commercialContact, contactsOf, sendCode, tolvaContact } from './codes';
import { accountsOn, identityBody, isPerson, isSameText, unregisteredPeople } from './lookup';
import { deliver, outboxPage } from './outbox';
import { newToken } from './proof';
import { securityOf } from './securityQuestions';

const ANSWER_TRIES = 3;
const ANSWERS_NEEDED = 2;

interface Recovery {
  /**
   * The live entry of accounts(), not a copy, so a password or status written here changes the
   * account itself.
   */
  account: Account;
  /** Whether a code or the security answers were right. */
  isProven?: boolean;
  /** Comes with the right code. Security answers have none. */
  resetToken?: string;
  /**
   * The key of this entry in recoveries, and also the key under which its codes are sent and
   * checked.
   */
  token: string;
}

const recoveries = remember(() => new Map<string, Recovery>());
const resetLinks = remember(() => new Map<string, Account>());

const isTolva = (call: Call) => call.business === Business.TOLVA;
const refusal = (status: number, code: RecoveryErrorCode) => new HttpError(status, { code });

/**
 * The tolva-token header wins over the authorization header, from which the Bearer prefix is cut.
 * An unknown token finds no recovery, so its business is undefined and differs from the call's;
 * the same 401 covers a token of the other line.
 */
function recoveryOf(call: Call): Recovery {
  const token = call.headers.get('tolva-token') ?? call.headers.get('authorization')?.replace(/^Bearer /, '');
  const recovery = recoveries().get(token ?? '');
  if (recovery?.account.business !== call.business) throw new HttpError(401, 'The token is missing or not valid.');
  return recovery;
}

function provenRecoveryOf(call: Call): Recovery {
  const recovery = recoveryOf(call);
  if (!recovery.isProven) throw new HttpError(403, 'The member has not proved who they are.');
  return recovery;
}

/**
 * Ids are positions counted from 1, and the text is whatever say picks for the call. Answers are
 * matched by that id or text, so order and wording have to be the same at the challenge and at the
 * check.
 */
function questionsOf(call: Call, account: Account) {
  return securityOf(account).questions.map(({ answer, question, spanish = question }, index) => ({
    answer,
    id: index + 1,
    text: call.say(question, spanish),
  }));
}

function challenge(call: Call, account: Account): Response {
  const token = newToken();
  recoveries().set(token, { account, token });
  const questions = questionsOf(call, account);
  if (isTolva(call)) {
    const body: MemberSearchResponse = {
      memberContactDetails: contactsOf(account).map(tolvaContact),
      questions: questions.map(({ id, text }) => ({ id, text })),
      threatAssessment: { status: Auth.ThreatAssessmentStatus.TWO_FACTOR },
    };
    return Response.json(body, { headers: { 'tolva-token': token } });
  }
  // This line gets its token in the body, and just the first two questions, without ids.
  // validateAnswers refuses a locked account, so a code is the way left for it.
  return Response.json({
    authenticationType: {
      otp: { contact: contactsOf(account).map(commercialContact) },
      secretQuestions: questions.slice(0, ANSWERS_NEEDED).map(({ text }) => ({ question: text })),
    },
    brandCd: [account.brand ?? Brand.QOV],
    mbrType: 'MEMBER',
    mfaRiskId: `risk-${account.mbrUid}`,
    multifactor: account.status === 'locked' ? 'OTP' : undefined,
    threatType: Auth.MultifactorAction.AUTHENTICATE,
    token,
    webguid: `web-${account.mbrUid}`,
  } satisfies MemberSearchResponse);
}

function search(call: Call): Response {
  const body = call.parse(identityBody.extend({ recoverPassword: z.boolean().optional() }));
  const account = accountsOn(call.business).find((candidate) => isPerson(candidate, body));
  if (!account) {
    const person = unregisteredPeople(call.business).find((candidate) => isPerson(candidate, body));
    if (!person) throw refusal(404, RecoveryErrorCode.MEMBER_NOT_FOUND);
    throw refusal(
      400,
      ageOf(person) < 18 ? RecoveryErrorCode.UNREGISTERED_MINOR : RecoveryErrorCode.UNREGISTERED_MEMBER,
    );
  }
  // The link is an extra: the challenge follows either way, and an account without an e-mail
  // address gets no link.
  if (body.recoverPassword && account.email) {
    const token = newToken();
    resetLinks().set(token, account);
    deliver({
      link: `${call.url.origin}/accountrecovery?token=${token}`,
      subject: 'Reset your password.',
      to: account.email,
    });
  }
  return challenge(call, account);
}

function followLink(call: Call): Response {
  const { linkToken } = call.parse(z.object({ linkToken: z.string() }));
  const account = resetLinks().get(linkToken);
  if (!account) throw refusal(404, RecoveryErrorCode.MEMBER_NOT_FOUND);
  // A link works once. It replaces the search and not the proof, since the member still gets a
  // challenge.
  resetLinks().delete(linkToken);
  return challenge(call, account);
}

const contactBody = z.union([
  z.object({ channel: z.string(), contactUid: z.string() }),
  z.object({ subType: z.string(), value: z.string() }),
]);

function send(call: Call): SendCodeResponse {
  const { account, token } = recoveryOf(call);
  const body = call.parse(contactBody);
  // The contact is looked up among the account's own, by channel and uid or by channel and masked
  // value, so the request picks a contact but never supplies a new one.
  const contact = contactsOf(account).find(({ channel, masked, uid }) =>
    'channel' in body
      ? body.channel === channel && body.contactUid === uid
      : body.subType === channel && body.value === masked,
  );
  if (!contact) throw new HttpError(400, 'That is none of the member’s contacts.');
  sendCode(token, contact);
  return isTolva(call)
    ? {}
    : { contactUid: contact.uid, mfaDeviceId: `device-${contact.uid}`, mfaUserId: account.mbrUid };
}

function prove(call: Call, recovery: Recovery) {
  const { account, token } = recovery;
  recovery.isProven = true;
  const { username } = account;
  return isTolva(call) ? { username } : { token, username, valid: 'true' };
}

function validateCode(call: Call) {
  const recovery = recoveryOf(call);
  const { count, valid } = checkCode(recovery.token, call.parse(z.object({ otp: z.string() })).otp);
  if (valid) {
    recovery.resetToken = newToken();
    return { ...prove(call, recovery), recoverCredentialsToken: isTolva(call) ? undefined : recovery.resetToken };
  }
  // A wrong code is an error for Tolva, but an ordinary answer with valid 'false' for the
  // commercial line.
  if (isTolva(call)) throw new HttpError(400, { code: ValidateOtpFailureReason.INVALID, count });
  return { count, valid: 'false' };
}

const tolvaAnswers = z.object({ questions: z.array(z.object({ id: z.number(), text: z.string() })) });
const commercialAnswers = z.object({
  secretQuestionAnswers: z.array(z.object({ securityAnswer: z.string(), securityQuestion: z.string() })),
});

function validateAnswers(call: Call) {
  const recovery = recoveryOf(call);
  const { account } = recovery;
  if (account.status === 'locked') throw new HttpError(403, { authErr: SecurityQuestionsFailure.ACCOUNT_DISABLED });

  const questions = questionsOf(call, account);
  const answerTo = ({ id, text }: { id: number; text: string }) =>
    isTolva(call)
      ? call.parse(tolvaAnswers).questions.find((given) => given.id === id)?.text
      : call.parse(commercialAnswers).secretQuestionAnswers.find((given) => given.securityQuestion === text)
          ?.securityAnswer;
  const right = questions.filter((question) => isSameText(answerTo(question), question.answer)).length;

  const security = securityOf(account);
  // With three questions two right answers suffice; with one, that one does; with none, right
  // stays 0 and the try counts as wrong. Starting from 0, wrong tries report counts of 2, 1 and 0,
  // and the third locks the account.
  security.wrongTries = right > 0 && right >= Math.min(ANSWERS_NEEDED, questions.length) ? 0 : security.wrongTries + 1;
  if (security.wrongTries === 0) return prove(call, recovery);
  if (security.wrongTries >= ANSWER_TRIES) account.status = 'locked';
  throw new HttpError(400, {
    authErr: SecurityQuestionsFailure.ANSWER_NOT_MATCHED,
    count: ANSWER_TRIES - security.wrongTries,
  });
}

function resetPassword(call: Call): void {
  const { account, resetToken, token } = provenRecoveryOf(call);
  // After a right code the header has to carry the reset token. After security answers alone there
  // is none, so the header must be absent: get returns null, which becomes undefined and equals
  // resetToken. Tolva skips this check.
  if (!isTolva(call) && (call.headers.get('x-reset-id') ?? undefined) !== resetToken)
    throw new HttpError(403, 'The reset id is not valid.');
  const { newPassword } = call.parse(z.object({ newPassword: z.string().min(8).max(20) }));
  if (newPassword === account.password) throw refusal(400, RecoveryErrorCode.PASSWORD_REUSED);
  Object.assign(account, { password: newPassword, status: 'active', wrongPasswords: 0 });
  revokeTokensOf(account.username);
  // An account locked by 3 wrong answers would otherwise stay at 3, and one more wrong answer
  // would lock it again.
  securityOf(account).wrongTries = 0;
  // Ends the recovery, so its token cannot set a second password.
  recoveries().delete(token);
}

function emailUsername(call: Call): void {
  const { email, username } = provenRecoveryOf(call).account;
  if (!email) throw new HttpError(400, 'The member has no e-mail address.');
  deliver({ subject: `Your username is ${username}.`, to: email });
}

const operations = {
  ACCOUNT_RECOVERY_RESET_PASSWORD: resetPassword,
  ACCOUNT_RECOVERY_SEND_EMAIL: emailUsername,
  ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: send,
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: validateCode,
  ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS: validateAnswers,
  OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD: resetPassword,
  OKTA_ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: send,
  OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: validateCode,
  OKTA_SEARCH_FUP_MEMBER: search,
  SEARCH_FUP_MEMBER: search,
  VALIDATE_RESET_PASSWORD_BYPASS_TOKEN: followLink,
};

export const recovery: SandboxFeature = {
  operations,
  publicOperations: Object.keys(operations),
  routes: (app) => app.get('/web/codes', outboxPage),
};
