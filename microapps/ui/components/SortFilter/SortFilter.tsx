/*
 * Lays out the sorters and filters of a panel, with the buttons to reset and apply them. The
 * groups are first turned into lists of elements by type, and the layout then places those lists
 * according to the device and the window's width. Each change goes straight to the caller along
 * with the group it belongs to; nothing is held back here until the apply button is pressed. The
 * caller therefore decides whether a choice takes effect at once or on apply.
 */
import { useIsMobile } from '@microapps/runtime/device';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ComponentsThemeContext, useMicroappTheme } from '../../theme';
import { ActionButtons } from '../Dialog/ActionButtons';
import { Divider } from '../Divider/Divider';
import { Text } from '../Text/Text';
import { CheckboxFilters, DateFilters, RadioFilters, SelectFilter, SorterChips } from './FilterGroups';
import type { FilterGroup, SorterGroup, SortFilterProps } from './types';

/** Below this, two columns would squeeze the choices beside a side navigation. */
const WIDE_ENOUGH = 1280;

/** Sorting and filtering. What is chosen, and what that means, is the caller's. */
export function SortFilter<G extends FilterGroup, S extends SorterGroup>({
  content,
  datePickerData,
  filterGroups,
  filterGroupsTitle,
  onDateChange,
  onFilterChange,
  onFiltersApply,
  onFiltersReset,
  onSorterChange,
  showActionButtons = true,
  sorterGroups,
  theme: ownTheme,
  titleHeading = 3,
}: SortFilterProps<G, S>) {
  // The theme from here is passed on to everything in the panel unless the caller gives its own,
  // which then replaces it as a whole.
  const { theme } = useMicroappTheme();
  const isMobile = useIsMobile();
  const { width } = useWindowDimensions();
  // Keeps the order in which the caller lists the groups of one type, while the order between the
  // types is set by the layout below.
  const ofType = (type: string) => filterGroups.filter((group) => group.type === type);

  // The callback adds the group, because a sorter alone does not say which group it came from.
  const sorters = sorterGroups.map((group) => (
    <SorterChips group={group} key={group.id} onChange={(sorter) => onSorterChange(group, sorter)} />
  ));
  // The date fields hang under the first radio group. Without a group of that type they are not
  // shown, even when date data is given.
  const radios = ofType('radio').map((group, index) => (
    <View key={group.id} style={styles.group}>
      <RadioFilters group={group} isMobile={isMobile} onChange={(filter) => onFilterChange(group, filter)} />
      {index === 0 && datePickerData && <DateFilters content={content} data={datePickerData} onChange={onDateChange} />}
    </View>
  ));
  const selects = ofType('select').map((group) => (
    <SelectFilter group={group} key={group.id} onChange={(filter) => onFilterChange(group, filter)} />
  ));
  // Placed after all other groups in both layouts.
  const checkboxes = ofType('checkbox').map((group) => (
    <CheckboxFilters group={group} key={group.id} onChange={(filter) => onFilterChange(group, filter)} />
  ));
  // A width of exactly 1280 already counts as wide. This matters off mobile alone, where selects
  // and sorters share a row; on mobile everything is stacked, with the sorters first. If one of
  // the two lists is empty, its half is left out and the other takes the full row.
  const sideBySide = width >= WIDE_ENOUGH;

  return (
    <ComponentsThemeContext value={ownTheme ?? theme}>
      <View style={styles.panel}>
        <Text heading={titleHeading} variant="titleMedium">
          {filterGroupsTitle ?? content.filterTitle}
        </Text>
        {isMobile ? (
          <>
            {sorters}
            {radios}
            {selects}
          </>
        ) : (
          <>
            {radios}
            {(selects.length > 0 || sorters.length > 0) && (
              <View style={sideBySide ? styles.row : styles.group}>
                {selects.length > 0 && <View style={[styles.group, sideBySide && styles.half]}>{selects}</View>}
                {sorters.length > 0 && <View style={[styles.group, sideBySide && styles.half]}>{sorters}</View>}
              </View>
            )}
          </>
        )}
        {checkboxes}
        {!isMobile && <Divider />}
        {showActionButtons && (
          <ActionButtons
            actions={[
              { label: content.resetButtonLabel, onPress: onFiltersReset },
              { label: content.applyButtonLabel, onPress: onFiltersApply },
            ]}
            style={styles.actions}
          />
        )}
      </View>
    </ComponentsThemeContext>
  );
}

const styles = StyleSheet.create({
  actions: { gap: 8 },
  group: { gap: 12 },
  half: { flex: 1 },
  panel: { gap: 20 },
  row: { alignItems: 'flex-start', flexDirection: 'row', gap: 24 },
});
