import { html } from 'hono/html';

import { formatPhoneNumber } from '@core/format';

import type { Session } from '../../backend/sessions';
import type { Account } from '../../members';
import { directoryFor } from '../providerFinder/directory/directory';
import { type KindName, kinds } from '../providerFinder/directory/kinds';
import type { Say } from './language';

export type Markup = ReturnType<typeof html>;

/** Who signed in, and whose pages these are. */
export type Visitor = Pick<Session, 'account' | 'person'>;

export interface PortalPage {
  body: Markup;
  title: string;
}

export const card = (title: string, ...lines: (string | undefined)[]) =>
  html`<p class="card">
    <strong>${title}</strong>${lines.map((line) => (line ? html`<span class="quiet">${line}</span>` : ''))}
  </p>`;

/** Some of those in the member's town whom the provider search knows. */
export function cardsNearby(account: Account, say: Say, isWanted: (kind: KindName) => boolean | undefined): Markup[] {
  return [...directoryFor(account).values()]
    .filter(({ kind, offices: [{ town }] }) => isWanted(kind) && town?.city === account.address.city)
    .slice(0, 4)
    .map(({ kind, name, offices: [{ phone, street }] }) =>
      card(name, say(...kinds[kind].names), street, formatPhoneNumber(phone)),
    );
}
