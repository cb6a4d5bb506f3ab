import { z } from 'zod';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import type { Person } from '../../members';
import { findTowns } from '../places/towns';
import { directoryFor } from './directory/directory';
import type { Point } from './directory/geo';
import type { DirectoryProvider } from './directory/types';

// The app leaves out what it does not know, or sends null.
export const text = z.string().nullish();
export const texts = z.array(z.string()).nullish();
export const memberCriteria = z.looseObject({ contractUid: text, mbrUid: text }).nullish();

export const place = z.looseObject({
  city: text,
  distance: z.number().nullish(),
  latitude: text,
  longitude: text,
  postalCode: text,
  state: text,
});

const termBody = z.looseObject({ query: text, searchTerm: text, searchText: text });

/** What the member has typed. */
export function termOf(call: Call): string {
  const { query, searchTerm, searchText } = call.parse(termBody);
  return query ?? searchTerm ?? searchText ?? '';
}

/** The point that a request names, else the middle of its town, else that of the member's. */
export function pointOf(
  call: Call,
  { city, latitude, longitude, postalCode }: Partial<z.infer<typeof place>> = {},
): Point {
  if (latitude && longitude) return { latitude: Number(latitude), longitude: Number(longitude) };
  const { address } = call.account;
  const town = [postalCode, city, address.city].map((name) => (name ? findTowns(name)[0] : undefined)).find(Boolean);
  if (!town) throw new HttpError(400, 'That place is not known.');
  return town;
}

export function providerOf(call: Pick<Call, 'account'>, id: string): DirectoryProvider {
  const provider = directoryFor(call.account).get(id);
  if (!provider) throw new HttpError(404, 'There is no such provider.');
  return provider;
}

const withMembers = z.looseObject({
  mbrUid: text,
  member: z.looseObject({ mbrUid: text }).nullish(),
  memberCriteria,
  memberId: text,
  selMbrUid: text,
});

/** Everyone whom a body names must be on the plan. Gives the one whom the request is about. */
export function patientOf(call: Call): Person {
  const named = withMembers.safeParse(call.body);
  if (!named.success) return call.person;
  const { mbrUid, member, memberCriteria: criteria, memberId, selMbrUid } = named.data;
  const people = [selMbrUid, memberId, criteria?.mbrUid, member?.mbrUid, mbrUid].flatMap((id) =>
    id ? call.personOnPlan(id) : [],
  );
  return people[0] ?? call.person;
}
