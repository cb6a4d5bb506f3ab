import type { Context } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';

import { findSession, type Session } from '../../backend/sessions';

/** What a page's form has sent, if it was, and who did. The sign-on reaches the first request only, so the form carries it on. */
export async function readForm(c: Context) {
  const sent = c.req.method === 'POST' ? await c.req.parseBody() : undefined;
  const session = findSession(
    sent ? new Headers({ authorization: z.string().catch('').parse(sent.session) }) : c.req.raw.headers,
  );
  return { sent, session };
}

export const sessionField = ({ token }: Session) => html`<input name="session" type="hidden" value="${token}" />`;
