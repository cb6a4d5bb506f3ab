import type { ZodType } from 'zod';

import type { Translate } from '@core/content';
import type { Business } from '@core/models';

import { household, type Account, type Person } from '../members';
import { HttpError } from './HttpError';
import { findSession, type Session } from './sessions';

/** One request to a back end, as its handler sees it. */
export class Call {
  protected readonly languageHeaders = ['meta-locale', 'x-madt-language'];

  constructor(
    readonly business: Business,
    readonly url: URL,
    /** Path and query parameters, by the names in the endpoint table. */
    readonly params: Record<string, string>,
    readonly headers: Headers,
    /** Parsed JSON, `FormData` for an upload, or text. */
    readonly body: unknown,
  ) {}

  get session(): Session {
    const session = findSession(this.headers);
    if (session?.account.business !== this.business) throw new HttpError(401, 'The token is missing or not valid.');
    return session;
  }

  /** Who signed in. */
  get account(): Account {
    return this.session.account;
  }

  /** Who the request is about: the person it names, else the one the session shows. */
  get person(): Person {
    const mbrUid = this.params.mbrUid ?? this.params.mcid;
    return mbrUid === undefined ? this.session.person : this.personOnPlan(mbrUid);
  }

  personOnPlan(mbrUid: string): Person {
    const person = household(this.account).find((candidate) => candidate.mbrUid === mbrUid);
    if (!person) throw new HttpError(403, 'That member is not on your plan.');
    return person;
  }

  /** The body, checked against its schema. */
  parse<T>(schema: ZodType<T>): T {
    const result = schema.safeParse(this.body);
    if (!result.success) throw new HttpError(400, { message: 'Malformed body.', issues: result.error.issues });
    return result.data;
  }

  /** Picks the text in the language that the app asked for. */
  readonly say = (english: string, spanish: string): string =>
    this.languageHeaders.some((name) => /^es/i.test(this.headers.get(name) ?? '')) ? spanish : english;

  /** The same for what is written for both languages at once. */
  readonly translate: Translate = (english, spanish) => (this.say('en', 'es') === 'es' ? spanish : english);
}
