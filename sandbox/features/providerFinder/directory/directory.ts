/*
 * Generates the whole provider directory from the lists of towns, practices and people, and looks
 * providers up in it. Identity rests on numbers: each town owns a block of 60, and ids, names and
 * phones follow from the number, so the same provider has the same id whichever town is home. The
 * home town changes certain names only. A finished directory is kept per home town and shared by
 * members who live there.
 */
import { ProviderFinder } from '@core/models';

import type { Member } from '../../../members';
import { remember } from '../../../state';
import { type Town, towns } from '../../places/towns';
import { moved } from './geo';
import { kinds } from './kinds';
import { personAt } from './people';
import { practices, practiceWords } from './practices';
import type { DirectoryProvider, Office } from './types';
import { virtualProviders } from './virtual';

const { NetworkStatusCodes: Network } = ProviderFinder;

const SMALL_TOWNS = ['Modesto', 'Albany'];
const CROWDED_TOWN = 'Denver';
const CROWD = 1000;
/**
 * A town's practices and their clinicians together must fit into this many numbers, or their ids
 * would run into the next town's. Town 2 owns 120 to 179.
 */
const PER_TOWN = 60;

/**
 * The remainder keeps the last part between 1000 and 9999, so it has four digits for every number.
 */
const phoneOf = (number: number) => `800555${String(1000 + (number % 9000))}`;
const idOf = (number: number) => `PR${100000 + number}`;

function providersOf(town: Town, townIndex: number, isHome: boolean): DirectoryProvider[] {
  const isSmall = SMALL_TOWNS.includes(town.city);
  const first = townIndex * PER_TOWN;
  // A practice's number is its place in the list, so the hospital's id is known before the
  // hospital is built and staff listed ahead of it can refer to it.
  const hospitalId = idOf(first + practices.findIndex(({ kind }) => kind === 'hospital'));
  // Clinicians are numbered after the practices, and the count runs on from one practice to the
  // next. Adding a practice or a clinician therefore shifts the ids that follow.
  let clinicians = practices.length;

  return practices.flatMap((practice, index) => {
    const number = first + index;
    // The town's index shifts the choice by 5, which varies the words a practice gets from town to
    // town.
    const word = practiceWords[(townIndex * 5 + index) % practiceWords.length];
    const office: Office = {
      ...moved(town, practice.at),
      id: `A${number}`,
      phone: phoneOf(number),
      street: practice.street,
      town,
    };
    const [east, north] = practice.at;
    // Lies 3.5 to the west and 2.5 to the north of the main office, and is used for practices
    // marked isElsewhereToo.
    const branch: Office = {
      ...moved(town, [east - 3.5, north + 2.5]),
      id: `A${number}-2`,
      phone: phoneOf(number + 1),
      street: '2300 Prospect Avenue',
      town,
    };
    const offices: DirectoryProvider['offices'] = practice.isElsewhereToo ? [office, branch] : [office];
    const place: DirectoryProvider = {
      id: idOf(number),
      isChain: practice.isChain,
      kind: practice.kind,
      lead: practice.kind === 'group' ? practice.staff?.[0]?.kind : undefined,
      name: (isHome && practice.atHome) || `${word} ${practice.name}`,
      network: Network.TP_INNETWORK,
      number,
      offices,
    };
    // Staff share the offices array of their practice and point back to it through practiceId.
    // Those in medical care also belong to the town's hospital.
    const staff = (practice.staff ?? []).map((clinician): DirectoryProvider => {
      const own = first + clinicians++;
      const person = personAt(own);
      // The fixed name applies in the home town; elsewhere the clinician bears the generated one.
      const known = isHome ? clinician.atHome : undefined;
      return {
        gender: known
          ? ['Louis Tran', 'Marcus Bell', 'Samuel Whitaker'].includes(known)
            ? 'Male'
            : 'Female'
          : person.gender,
        hospitalId: kinds[clinician.kind].careType === 'MEDICAL' ? hospitalId : undefined,
        id: idOf(own),
        kind: clinician.kind,
        name: known ?? person.name,
        network: clinician.network ?? Network.TP_INNETWORK,
        number: own,
        offices,
        practiceId: place.id,
      };
    });
    // Dropped here rather than at the start, so the numbers are used up in small towns too and a
    // given practice has the same offset in every town.
    return practice.onlyInCities && isSmall ? [] : [place, ...staff];
  });
}

/** One town has more doctors than any list or map should draw at once. */
function crowd(town: Town): DirectoryProvider[] {
  // Starts after the last town's block, so these ids cannot meet those of the town providers.
  const first = towns.length * PER_TOWN;
  return Array.from({ length: CROWD }, (_unused, index): DirectoryProvider => {
    const number = first + index;
    // Eight doctors share an address: indexes 0 to 7 are block 0, and 1000 doctors fill 125
    // blocks.
    const block = Math.floor(index / 8);
    // Lays the blocks out in rows of 12. Block 13 is column 1 of row 1, which puts it at -5.7 and
    // -4.8 from the town.
    const at = [(block % 12) * 1.3 - 7, Math.floor(block / 12) * 1.2 - 6] as const;
    const office: Office = {
      ...moved(town, at),
      id: `A${first + block}`,
      phone: phoneOf(first + block),
      street: `${100 + block * 20} Quarry Road`,
      town,
    };
    return {
      ...personAt(number),
      id: idOf(number),
      kind: 'internal',
      network: Network.TP_INNETWORK,
      number,
      offices: [office],
    };
  });
}

/**
 * The map keeps insertion order: towns as listed, the crowd right after its own town, virtual
 * providers at the end. Should two share an id, the later one wins.
 */
function build(homeTown: string): Map<string, DirectoryProvider> {
  const everyone = towns.flatMap((town, index) => [
    ...providersOf(town, index, town.city === homeTown),
    ...(town.city === CROWDED_TOWN ? crowd(town) : []),
  ]);
  return new Map([...everyone, ...virtualProviders].map((provider) => [provider.id, provider]));
}

const byHomeTown = remember(() => new Map<string, Map<string, DirectoryProvider>>());

/**
 * Every provider by id, as this member knows them: those in their home town bear the names that their claims, their
 * prescriptions and their benefits show.
 */
export function directoryFor({ address }: Pick<Member, 'address'>): ReadonlyMap<string, DirectoryProvider> {
  // The city name alone is the key. Building covers all towns, so it is done once per city and not
  // on each request.
  const directory = byHomeTown().get(address.city) ?? build(address.city);
  byHomeTown().set(address.city, directory);
  return directory;
}

/** Who in the member's home town bears this name. */
export function knownProvider(member: Pick<Member, 'address'>, name: string): DirectoryProvider {
  // Scans the whole directory and takes the first match. A missing name throws a plain Error, not
  // an HttpError, so callers should pass names the home town is sure to have.
  const found = [...directoryFor(member).values()].find((provider) => provider.name === name);
  if (!found) throw new Error(`${name} is in no town`);
  return found;
}
