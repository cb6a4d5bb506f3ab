/*
 * Shows each filter in force as a chip that can be closed, followed by a button that resets them
 * all. It changes nothing itself: the parent drops the filter and passes a shorter list.
 */
import { Button, Chip } from '@microapps/ui';
import { View } from 'react-native';

import { formatLabel } from '@core/format';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { AppliedFilter } from './appliedFilters';

interface AppliedFiltersProps {
  filters: readonly AppliedFilter[];
  /**
   * Gets the whole filter, since a value alone may not tell which one is meant: the same name can
   * stand for a member and a provider. The chip keys join type and value for the same reason, so a
   * pair must not occur twice.
   */
  onFilterRemove: (filter: AppliedFilter) => void;
  onFiltersReset: () => void;
}

/** The filters of the list, each with a way to drop it. */
export function AppliedFilters({ filters, onFilterRemove, onFiltersReset }: AppliedFiltersProps) {
  const { analyticsId, content, styles, testId } = useClaimsMicroappContext('appliedFilters');
  // Without filters the reset button goes too, as there is nothing to reset.
  if (filters.length === 0) return null;
  return (
    <View style={styles.container}>
      <View style={styles.chips}>
        {filters.map((filter) => (
          <Chip
            closeAccessibilityLabel={formatLabel(content.removeFilter, { filter: filter.label })}
            closeIcon="close"
            key={`${filter.type}-${filter.value}`}
            label={filter.label}
            mode="outlined"
            onClose={() => onFilterRemove(filter)}
            testID={testId`filter-chip-${filter.type}-${filter.value}`}
          />
        ))}
      </View>
      <Button
        analytics={analyticsId`reset-all-filters-click`}
        icon="arrow-u-left-top"
        label={content.resetAllFilters}
        noPadding
        onPress={onFiltersReset}
        testID={testId`reset-all-filters-button`}
        variant="text"
      />
    </View>
  );
}
