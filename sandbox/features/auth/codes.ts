import { randomInt } from 'node:crypto';

import { ContactInfoSubType, getContactInfoType } from '@core/models';
import { ValidateOtpFailureReason } from '@sdks/auth/constants';
import type { CommercialContactRecord, TolvaContactRecord } from '@sdks/auth/contract';

import { HttpError } from '../../backend/HttpError';
import { remember } from '../../state';
import { deliver } from './outbox';

const TRIES = 3;
const MAX_SENDS = 6;
const LIFETIME_MS = 10 * 60_000;

export interface Contact {
  address: string;
  channel: ContactInfoSubType;
  /** As it is shown to someone who has not proved who they are. */
  masked: string;
  uid: string;
}

export function contactsOf({ email, phone }: { email?: string; phone?: string }): Contact[] {
  const byPhone = [ContactInfoSubType.TEXT, ContactInfoSubType.VOICE].flatMap((channel) =>
    phone ? [{ address: phone, channel, masked: `(•••) •••-${phone.slice(-4)}`, uid: 'phone-1' }] : [],
  );
  if (!email) return byPhone;
  const masked = email.replace(/(?<=^.).*(?=@)/, '•••••');
  return [...byPhone, { address: email, channel: ContactInfoSubType.EMAIL, masked, uid: 'email-1' }];
}

export const commercialContact = ({ channel, masked, uid }: Contact): CommercialContactRecord => ({
  channel,
  contactUid: uid,
  contactValue: masked,
});

export const tolvaContact = ({ channel, masked }: Contact): TolvaContactRecord => ({
  subtype: channel,
  type: getContactInfoType(channel),
  value: masked,
});

const codes = remember(() => new Map<string, { code: string; expiresAt: number; sends: number; triesLeft: number }>());

/** Sends a code for the registration or recovery that `flowId` names. It replaces the last one and lifts its block. */
export function sendCode(flowId: string, { address, channel }: Pick<Contact, 'address' | 'channel'>): void {
  const sends = (codes().get(flowId)?.sends ?? 0) + 1;
  if (sends > MAX_SENDS) throw new HttpError(429, { code: 'TOO_MANY_CODES' });
  const digits = channel === ContactInfoSubType.VOICE ? 5 : 6;
  const code = String(randomInt(10 ** (digits - 1), 10 ** digits));
  codes().set(flowId, { code, expiresAt: Date.now() + LIFETIME_MS, sends, triesLeft: TRIES });
  deliver({ code, subject: 'Your security code is', to: `${address} (${channel.toLowerCase()})` });
}

/** Spends the right code, and counts a wrong one. Refuses once the code is stale or the last try is used. */
export function checkCode(flowId: string, typed: string): { count: number; valid: boolean } {
  const sent = codes().get(flowId);
  if (!sent || sent.expiresAt < Date.now()) throw new HttpError(400, { code: ValidateOtpFailureReason.EXPIRED });
  if (sent.triesLeft > 0 && typed === sent.code) {
    codes().delete(flowId);
    return { count: sent.triesLeft, valid: true };
  }
  sent.triesLeft -= 1;
  if (sent.triesLeft <= 0) throw new HttpError(400, { code: 'NO_TRIES_LEFT' });
  return { count: sent.triesLeft, valid: false };
}
