/*
 * Narrows groups of affiliated providers by two independent choices. Groups of another type go
 * first, then providers inside the rest, and last the groups this leaves empty. The groups passed
 * in are not changed.
 */
import { ALL_AFFILIATIONS } from '../constants';
import type { AffiliationGroup } from './affiliationGroups';

interface Refinement {
  affiliationsProviderTypeFilter?: string;
  affiliationsSpecialityTypeFilter?: string;
}

/** The groups of one provider type, and in them whoever practices one specialty. */
export function refineAffiliations(
  groups: AffiliationGroup[],
  { affiliationsProviderTypeFilter: type, affiliationsSpecialityTypeFilter: specialty }: Refinement,
): AffiliationGroup[] {
  const matches = (chosen: string | undefined, code: string) =>
    chosen === undefined || chosen === ALL_AFFILIATIONS || chosen === code;
  // The empty code below passes when no specialty is chosen, which keeps providers without
  // taxonomies in the list.
  return groups
    .filter(({ providerTypeCode }) => matches(type, providerTypeCode))
    .map((group) => ({
      ...group,
      affiliations: group.affiliations.filter(
        (provider) =>
          matches(specialty, '') || provider.specialty.taxonomies?.some(({ code }) => matches(specialty, code)),
      ),
    }))
    .filter(({ affiliations }) => affiliations.length > 0);
}
