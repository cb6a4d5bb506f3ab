import type { PractitionerWire } from '@sdks/myhealthrecords/services/wire';

import type { Call } from '../../backend/Call';
import { household, isAdult, type Person } from '../../members';
import { directoryFor, knownProvider } from '../providerFinder/directory/directory';
import { type KindName, kinds } from '../providerFinder/directory/kinds';
import { primaryDoctorOf } from '../providerFinder/primaryCare';

/** How much there is to show: the subscriber's records fill several pages, and a newcomer has none. */
export type Extent = 'full' | 'none' | 'some';

export function extentOf({ account }: Call, { relationship }: Person): Extent {
  if (account.traits.includes('firstVisit')) return 'none';
  return relationship === 'subscriber' ? 'full' : 'some';
}

/** The account holder sees the family, but for adult children; whoever else the session shows sees themselves. */
export const viewableBy = ({ account, session }: Call): Person[] =>
  household(account).filter((person) =>
    session.person.mbrUid === account.mbrUid
      ? person.relationship !== 'child' || !isAdult(person)
      : person.mbrUid === session.person.mbrUid,
  );

/** The person's own doctor, or the member's specialist in town, as the provider search shows them. */
export function practitionerOf(call: Call, person: Person, specialty?: KindName): PractitionerWire {
  const { account } = call;
  const specialist = [...directoryFor(account).values()].find(
    ({ kind, offices }) => kind === specialty && offices[0].town?.city === account.address.city,
  );
  const provider = specialist ?? primaryDoctorOf(call, person)?.provider ?? knownProvider(account, 'Priya Raman');
  const [{ phone, street, town }] = provider.offices;
  return {
    address: [{ city: town?.city, line: street, state: town?.state, zip: town?.zipCode }],
    fax: specialist ? [] : [{ number: `${phone.slice(0, 3)}.556.${phone.slice(6)}` }],
    name: provider.name,
    phone: [{ number: phone }],
    specialty: call.say(...kinds[provider.kind].names),
  };
}
