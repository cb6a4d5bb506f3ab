/*
 * Turns a flat list of affiliated providers into one group for each provider type code. The types
 * found on the providers decide which groups exist, and the providers are then matched to them
 * through their type codes. Groups, and the taxonomies inside them, come out sorted by name.
 */
import type { AffiliatedProvider } from '../services/types';
import type { Taxonomy } from '../services/wire';

export interface AffiliationGroup {
  affiliations: AffiliatedProvider[];
  providerType: string;
  providerTypeCode: string;
  taxonomies: Taxonomy[];
}

function oneOfEach<T extends { code: string; name: string }>(entries: T[]): T[] {
  // A Map keeps the last entry set for a key, so the list is reversed to let the first one win: of
  // A "Clinic" and a later A "Clinics", "Clinic" stays.
  const byCode = new Map([...entries].reverse().map((entry) => [entry.code, entry]));
  return [...byCode.values()].sort((a, b) => a.name.localeCompare(b.name));
}

/** Sorts affiliated providers by type. One with several types is in each of their groups. */
export const groupAffiliations = (providers: AffiliatedProvider[]): AffiliationGroup[] =>
  oneOfEach(providers.flatMap(({ providerTypes }) => providerTypes)).map(({ code, name }) => {
    const affiliations = providers.filter(({ typeCodes }) => typeCodes.includes(code));
    const taxonomies = affiliations.flatMap(({ specialty }) => specialty.taxonomies ?? []);
    return {
      affiliations,
      providerType: name,
      providerTypeCode: code,
      taxonomies: oneOfEach(taxonomies.filter(({ typeCodes }) => typeCodes?.includes(code))),
    };
  });
