/*
 * Offers the calls about the email addresses of a member and of adult dependents, with `createApi`
 * turning each row of the table into a method. Arguments fill the path first, and the body follows
 * where there is one. `emailControllerGetPrimaryEmail` alone gives parsed JSON; the others resolve
 * with the whole response.
 */
import type { HttpResponse } from '@platform/http';

import { createApi, get, post, put, remove } from './createApi';

/**
 * Leaves the body for the caller to read. A refusal still rejects, because `send` checks `ok`
 * before it looks at this.
 */
const RAW = { rawResponse: true };
const EMAILS = '/members/{mbrUid}/profile/emails';
const DEPENDENTS = '/family/adult-dependents';

type WriteEmail = (mbrUid: string, email: { emailAddress: string }) => HttpResponse;

export class EmailApi extends createApi({
  // Everything to be sent is in the request options.
  emailControllerCreateAdultDependentsEmail: post<() => HttpResponse>(`${DEPENDENTS}/emails`, {
    ...RAW,
    hasBody: false,
  }),
  emailControllerCreatePrimaryEmail: post<WriteEmail>(EMAILS, RAW),
  emailControllerDeleteNonRegisteredAdultDependentsEmail: remove<(mbrUid: string, dependentId: string) => HttpResponse>(
    `/members/{mbrUid}${DEPENDENTS}/{dependentId}/email`,
    RAW,
  ),
  emailControllerGetNonRegisteredAdultDependents: get<(mbrUid: string) => HttpResponse>(
    `/members/{mbrUid}${DEPENDENTS}`,
    RAW,
  ),
  emailControllerGetPrimaryEmail: get<(mbrUid: string) => { email?: { emailAddress: string }[] }>(EMAILS),
  emailControllerUpdatePrimaryEmail: put<WriteEmail>(EMAILS, RAW),
  emailControllerValidateMemberEmail: post<(email: { emailAddress: string }) => HttpResponse>(
    '/profile/emails/validate',
    { ...RAW, allowedInEmulation: true },
  ),
}) {}
