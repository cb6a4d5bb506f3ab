/*
 * Lays out the filter screen: distance, chosen filters, key filters and further groups, with the
 * apply button below. State and handlers come from useSearchFilters and are passed down. The
 * button stands outside the ScrollView, so it does not scroll away, and it is drawn only once
 * filterOption is set.
 */
import { View } from 'react-native';

import { Button, ScrollView, Stack } from '@ui';

import { Screen } from '../../navigation/routes';
import { AppliedSearchFilters } from './AppliedSearchFilters';
import { DistanceSlider } from './DistanceSlider';
import { KeySearchFilters } from './KeySearchFilters';
import { MoreSearchFilters } from './MoreSearchFilters';
import { useSearchFilters } from './useSearchFilters';

/** Narrows the results. Nothing changes before the choices are applied. */
export function SearchFilters() {
  const filters = useSearchFilters();
  const { appliedFilters, content, distanceStep, navigation, search, setDistanceStep, state, styles } = filters;
  // Renamed on the way down to moreFilters and toggleFilters. The key filters get the unfiltered
  // search where there is one, so that a filter applied earlier is not taken for something the
  // search itself asks for.
  const { appliedCount, appliedMoreFilters, appliedToggleFilters } = appliedFilters;

  return (
    <>
      <ScrollView>
        <Stack gap={20}>
          <DistanceSlider distanceStep={distanceStep} setDistanceStep={setDistanceStep} />
          <AppliedSearchFilters
            appliedFilters={{ appliedCount, moreFilters: appliedMoreFilters, toggleFilters: appliedToggleFilters }}
          />
          <KeySearchFilters search={search.unfiltered ?? search} />
          <MoreSearchFilters onViewAllPress={() => navigation.navigate(Screen.VIEW_ALL_FILTERS, search)} />
        </Stack>
      </ScrollView>
      {state.filterOption !== undefined && (
        <View style={styles.buttonContainer}>
          <Button
            onPress={filters.onApplyButtonPress}
            styles={styles.applyButton}
            testID="applyButton"
            title={content.apply}
          />
        </View>
      )}
    </>
  );
}
