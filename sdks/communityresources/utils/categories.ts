/*
 * Finds the icon and the texts for a category or a search. Lookups go by the upper-case name that
 * the category adapters produce, and each has a fallback.
 */
import { capitalize } from '@core/format';
import { Icon } from '@core/models';

import type { CommunityResourcesContent } from '../content';
import type { CommunityResourcesParamList, Screen } from '../contract';

type Texts = CommunityResourcesContent['findCommunityResources'];

/**
 * `Partial` makes a lookup possibly undefined, so the compiler insists on the fallback below.
 */
const icons: Partial<Record<string, Icon>> = {
  CARE: Icon.FAMILY,
  EDUCATION: Icon.IDEA,
  EMERGENCY: Icon.AMBULANCE,
  FOOD: Icon.VEGAN_FOOD,
  GOODS: Icon.LOYALTY,
  HEALTH: Icon.HEART_WITH_PULSE,
  HOUSING: Icon.HOME,
  LEGAL: Icon.HONESTY,
  MONEY: Icon.WALLET,
  TRANSIT: Icon.IN_TRANSIT,
  WORK: Icon.JOB,
};

export const getCategoryIcon = (name: string): Icon => icons[name] ?? Icon.HANDSHAKE_HEART;

/**
 * A category without a text in the content shows its raw name.
 */
export const getCategoryLabel = (name: string, content: Texts): string => content.categories[name] ?? name;

/** What the member searched for, in their own words. */
export function getSearchLabel(
  { categoryName = '', searchTerm }: CommunityResourcesParamList[Screen.SEARCH_RESULTS],
  content: Texts,
): string {
  // A search term wins over the category, and an empty one counts as none.
  return searchTerm ? capitalize(searchTerm) : getCategoryLabel(categoryName, content);
}
