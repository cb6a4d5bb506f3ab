/*
 * Shows an adult the state of a household invitation and takes their answer to it. A sent answer
 * is applied before the page is drawn, and the buttons in the form follow from the link's status.
 * The form carries the session along, because a POST is identified by that field and not by the
 * request's headers.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';

import { FamilyAccounts } from '@core/models';

import { fullName } from '../../members';
import { page } from '../../web/page';
import { invitationOf, setAccess } from '../auth/households';
import { card, withLinks } from './cards';
import { readForm, sessionField } from './form';
import { sayIn } from './language';

const { APPROVED, DENIED, PENDING, REVOKED } = FamilyAccounts.AccessStatus;

/** Where an adult answers the invitation of a head of household later, or takes the access back. */
export async function accessPage(c: Context): Promise<Response> {
  const { sent, session } = await readForm(c);
  if (!session) return c.text('Please open this page again.', 401);

  const say = sayIn(session);
  const invitation = invitationOf(session.account);
  // Looks for the sent value among three permitted ones. PENDING is left out, so a form cannot put
  // an invitation back to waiting, and a GET gives no answer at all.
  const answer = [APPROVED, DENIED, REVOKED].find((status) => status === sent?.access);
  if (invitation && answer) {
    setAccess(invitation.head, invitation.link, answer);
    // Refusing and ending the access both set the mark; allowing clears it.
    invitation.link.hasChangedStatus = answer !== APPROVED;
  }

  const head = invitation && fullName(invitation.head);
  // Read only after setAccess has run. PENDING brings two buttons, APPROVED one, and another
  // status or no invitation brings the text without a form.
  const status = invitation?.link.status;
  const button = (access: string, text: string) => html`<button name="access" value="${access}">${text}</button>`;
  const body =
    status === PENDING || status === APPROVED
      ? html`<form method="post">
          ${sessionField(session)}
          ${
            status === PENDING
              ? html`${card(say(`${head} would like to see and use your account.`, `${head} quiere ver y usar su cuenta.`))}
                ${button(APPROVED, say('Allow', 'Permitir'))} ${button(DENIED, say('Don’t allow', 'No permitir'))}`
              : html`${card(say(`${head} can see and use your account.`, `${head} puede ver y usar su cuenta.`))}
                ${button(REVOKED, say('End the access', 'Terminar el acceso'))}`
          }
        </form>`
      : html`<p class="card">
          ${withLinks(
            say(
              'You have given nobody access. To let someone help you, call 1-800-555-0100.',
              'No le ha dado acceso a nadie. Para que alguien le ayude, llame al 1-800-555-0100.',
            ),
          )}
        </p>`;
  return c.html(page(say('Who can see your plan', 'Quién puede ver su plan'), body, say('en', 'es')));
}
