/*
 * Offers the medical groups as radio items, with "no preference" on top, and applies the choice by
 * a button. An item's value is its position in the list of groups, which the hook uses to find the
 * group again.
 */
import { Button, Radio, ScrollView, Text, useHasLargeText } from '@ui';

import { usePrimeGroupFilter } from './usePrimeGroupFilter';

/**
 * Must stay -1: `findIndex` gives the same value when no group is chosen, so this item is then
 * preselected without any conversion.
 */
const NO_PREFERENCE = -1;

/** The medical groups that the member's plan lets them choose from. */
export function PrimeGroupFilter() {
  const filter = usePrimeGroupFilter();
  const { affiliationFilters, content, getAffiliationPrefix, hasHealthSystem, selectedIndex, styles } = filter;
  // Undefined lifts the limit, so that names in large text are not cut after three lines.
  const numberOfLines = useHasLargeText() ? undefined : 3;
  const groups = affiliationFilters.map(({ providerName }, index) => ({
    accessibilityLabel: providerName,
    label: (
      <Text numberOfLines={numberOfLines} style={styles.titleTextWithoutTransform} testID={providerName}>
        {hasHealthSystem ? getAffiliationPrefix(index) + providerName : providerName}
      </Text>
    ),
    value: index,
  }));
  const none = {
    accessibilityLabel: content.noPreferences,
    label: <Text style={styles.titleText}>{content.noPreferences}</Text>,
    value: NO_PREFERENCE,
  };

  // Without groups the radio is left empty, without even the item for no preference.
  return (
    <ScrollView>
      <Radio
        accessibilityLabel={content.title}
        items={groups.length > 0 ? [none, ...groups] : []}
        onValueChange={filter.setSelectedIndex}
        value={selectedIndex}
      />
      <Button
        onPress={filter.onApplyButtonPress}
        styles={styles.applyButton}
        testID="applyButton"
        title={content.apply}
      />
    </ScrollView>
  );
}
