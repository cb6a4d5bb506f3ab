import { links } from '@platform/links';
import { system } from '@platform/system';

import { isAllowedLink } from '../safety/links';
import { consoleLog } from '../utils/consoleLog';
import type { GeoPoint } from '../utils/geometry';
import { toDialString } from './dialString';

/** The one way to hand a link to the system. Rejects for a scheme that could start something else on the phone. */
export async function openLink(url: string): Promise<void> {
  const link = url.trim();
  if (!isAllowedLink(link)) throw new Error('Refused to open a link with an unknown scheme');
  await links.open(link);
}

/** `openLink` for a press: a link that is refused or cannot be opened leaves the screen as it is. */
export function openOutside(url: string): void {
  openLink(url).catch((error: unknown) => consoleLog.warn('Failed to open link', error));
}

async function openWebPage(url: string): Promise<void> {
  if (/^https?:/i.test(url) && (await links.canOpen(url))) await openLink(url);
}

/** Where the member can grant what they have refused. */
export function openAppSettings(): void {
  links.openAppSettings().catch((error: unknown) => consoleLog.warn('Failed to open the settings', error));
}

/** Opens a web address in the browser and ignores any other link. */
export function handleLinkNavigation(url: string | undefined): void {
  openWebPage(url?.trim() ?? '').catch(consoleLog.warn);
}

export function callPhoneNumber(phoneNumber: string): void {
  const scheme = system.isIOS ? 'telprompt' : 'tel';
  openLink(`${scheme}:${toDialString(phoneNumber)}`).catch((error: unknown) =>
    consoleLog.warn(`Failed to open the dialer: ${String(error)}`),
  );
}

const encodeAddress = (address: string) => encodeURIComponent(address).replace(/%40/g, '@');

export function openMailApp(to: string, cc: readonly string[] = [], subject?: string): void {
  const fields = [
    cc.length > 0 && `cc=${cc.map(encodeAddress).join(',')}`,
    subject && `subject=${encodeURIComponent(subject)}`,
  ].filter(Boolean);
  const query = fields.length > 0 ? `?${fields.join('&')}` : '';
  openLink(`mailto:${encodeAddress(to)}${query}`).catch((error: unknown) =>
    consoleLog.warn(`Failed to navigate to mail app: ${String(error)}`),
  );
}

interface OpenMapOptions {
  /** Shows the way there, not just the place. */
  directions?: boolean;
  onError?: (error: unknown) => void;
}

export async function openMap(
  { latitude, longitude }: GeoPoint,
  { directions = false, onError }: OpenMapOptions = {},
): Promise<void> {
  const location = encodeURIComponent(`${latitude},${longitude}`);
  const link = system.isIOS
    ? `maps:0,0//?${directions ? 'daddr' : 'll'}=${location}`
    : `https://www.google.com/maps/${directions ? 'dir/?api=1&destination' : 'search/?api=1&query'}=${location}`;
  try {
    await openLink(link);
  } catch (error) {
    consoleLog.warn(`Failed to open maps: ${String(error)}`);
    onError?.(error);
  }
}
