/*
 * Builds the pieces that the portal's pages share: cards, the notice for ended cover and lists of
 * providers in the member's town. cardsNearby filters through providersNearby and draws through
 * providerCard, which ends in card, so phone numbers become links there too.
 */
import { html } from 'hono/html';

import { formatDate, formatPhoneNumber } from '@core/format';

import type { Session } from '../../backend/sessions';
import { dayFromNow } from '../../clock';
import { type Account, COVER_ENDED_DAYS_AGO } from '../../members';
import { directoryFor } from '../providerFinder/directory/directory';
import { type KindName, kinds } from '../providerFinder/directory/kinds';
import type { DirectoryProvider } from '../providerFinder/directory/types';
import type { Say } from './language';

export type Markup = ReturnType<typeof html>;

/** Who signed in, and whose pages these are. */
export type Visitor = Pick<Session, 'account' | 'person'>;

export interface PortalPage {
  body: Markup;
  title: string;
}

/**
 * The outer group makes split keep the numbers, which then fall on odd indexes: 'Call
 * 1-800-555-0100.' gives 'Call ', the number and '.'. The inner group must stay non-capturing, or
 * the indexes would shift.
 */
const PHONE_NUMBER = /((?:1-)?\d{3}-\d{3}-\d{4})/;

/** The phone numbers of a text can be called. */
export const withLinks = (text: string) =>
  text
    .split(PHONE_NUMBER)
    .map((part, index) => (index % 2 === 1 ? html`<a href="tel:${part.replaceAll('-', '')}">${part}</a>` : part));

/**
 * A line that is undefined or empty is left out, so callers can pass optional values unchecked.
 */
export const card = (title: string, ...lines: (string | undefined)[]) =>
  html`<p class="card">
    <strong>${withLinks(title)}</strong>${lines.map((line) =>
      line ? html`<span class="quiet">${withLinks(line)}</span>` : '',
    )}
  </p>`;

/** What takes the place of a page about cover that has ended. */
export function endOfCover({ planName, traits }: Account, say: Say): Markup | undefined {
  // Undefined tells the caller to show its normal page.
  if (!traits.includes('inactive')) return undefined;
  const end = formatDate(dayFromNow(-COVER_ENDED_DAYS_AGO));
  return card(planName, say(`This plan ended on ${end}.`, `Este plan terminó el ${end}.`));
}

/** Some of those in the member's town whom the provider search knows. */
export const providersNearby = (account: Account, isWanted: (provider: DirectoryProvider) => boolean | undefined) =>
  [...directoryFor(account).values()]
    .filter((provider) => isWanted(provider) && provider.offices[0].town?.city === account.address.city)
    .slice(0, 4);

/**
 * Shows the first office, the same one whose town providersNearby compares.
 */
export const providerCard = ({ kind, name, offices: [{ phone, street }] }: DirectoryProvider, say: Say) =>
  card(name, say(...kinds[kind].names), street, formatPhoneNumber(phone));

export const cardsNearby = (account: Account, say: Say, isWanted: (kind: KindName) => boolean | undefined): Markup[] =>
  providersNearby(account, ({ kind }) => isWanted(kind)).map((provider) => providerCard(provider, say));
