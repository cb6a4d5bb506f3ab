import type { HealthSystemSearch } from '@sdks/careteam/contract';
import { NavigationLink, Text, useHasLargeText } from '@ui';

import { SearchResultsNavigationType, useSearchResultsNavigation } from '../../hooks/useSearchResultsNavigation';
import { useProviderFinderContext } from '../../ProviderFinderContext';

/** Searches for one kind of provider of a health system. */
export function HealthSystemProvider({ description, mainHeader, providerTypeSearch, subHeader }: HealthSystemSearch) {
  const { styles } = useProviderFinderContext('healthSystemProvider');
  const { navigateToSearchResults } = useSearchResultsNavigation();
  const hasLargeText = useHasLargeText();
  const search = () =>
    navigateToSearchResults(SearchResultsNavigationType.HEALTH_SYSTEM, { providerTypeCodes: [providerTypeSearch] });

  return (
    <>
      {mainHeader ? (
        <Text
          ellipsizeMode="tail"
          h3
          numberOfLines={hasLargeText ? undefined : 1}
          role="heading"
          style={styles.mainCardHeaderText}
          testID="mainHeader"
        >
          {mainHeader}
        </Text>
      ) : null}
      <NavigationLink
        label={subHeader}
        onPress={search}
        styles={styles.navigationLink}
        subtitle={description}
        testID="subHeader"
      />
    </>
  );
}
