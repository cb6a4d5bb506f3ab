/*
 * Puts the search field above the categories, for members who search and those who browse.
 */
import { InputScroll } from '@ui';

import { HealthNewsExploreCategories } from './HealthNewsExploreCategories';
import { HealthNewsSearchInput } from './HealthNewsSearchInput';

export function HealthNewsSearch() {
  return (
    <InputScroll>
      <HealthNewsSearchInput />
      <HealthNewsExploreCategories />
    </InputScroll>
  );
}
