/*
 * Stores messages in a shared list and shows them on a page. Code that has something to send calls
 * deliver, which puts the message at the front of outbox; outboxPage reads the same list on each
 * request, so a new message appears on the next load.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';

import { remember } from '../../state';
import { page } from '../../web/page';
import { DEMO_QUESTIONS } from './securityQuestions';

export interface SentMessage {
  code?: string;
  link?: string;
  subject: string;
  to: string;
}

/** The texts, calls and e-mails that a back end would have sent, newest first. */
export const outbox = remember((): SentMessage[] => []);

export function deliver(message: SentMessage): void {
  outbox().unshift(message);
  console.log(`To ${message.to}: ${message.subject} ${message.code ?? message.link ?? ''}`);
}

export function outboxPage(c: Context) {
  // The header has to be exactly this string; a list such as 'application/json, text/plain' gets
  // the HTML page.
  if (c.req.header('accept') === 'application/json') return c.json(outbox());
  const messages = outbox().map(
    ({ code, link, subject, to }) =>
      html`<div class="card">
        <span class="quiet">To ${to}</span> ${subject} <strong>${code}</strong>
        ${link && html`<a href="${link}">Open the link</a>`}
      </div>`,
  );
  return c.html(
    page(
      'Codes and messages',
      html`<p>What members would get by text, phone or email. <a href="">Reload</a></p>
        ${messages.length > 0 ? messages : html`<p class="card">Nothing has been sent yet.</p>`}
        <h2>The demo members’ security answers</h2>
        ${DEMO_QUESTIONS.map(({ answer, question }) => html`<div class="card">${question} <strong>${answer}</strong></div>`)}`,
    ),
  );
}
