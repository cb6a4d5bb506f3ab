import { ScrollView } from '@ui';

import { HealthNewsExploreCategories } from './HealthNewsExploreCategories';
import { HealthNewsSearchInput } from './HealthNewsSearchInput';

export function HealthNewsSearch() {
  return (
    <ScrollView>
      <HealthNewsSearchInput />
      <HealthNewsExploreCategories />
    </ScrollView>
  );
}
