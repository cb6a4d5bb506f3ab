/*
 * Draws one group of choices in the form that suits it: chips for sorting, radio buttons,
 * checkboxes, a dropdown, or a pair of date fields. None of these keeps state: what is selected
 * comes in with the group, and a press hands the item or date to the caller. The display changes
 * once the caller passes in new data. Apart from the dropdown and the dates, each form sits in a
 * section that carries the group's label.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useComponentsTheme } from '../../theme';
import { Chip } from '../Chip/Chip';
import { Checkbox } from '../Choices/Checkbox';
import { Radio } from '../Choices/Radio';
import { DatePickerInput } from '../Dates/DatePickerInput';
import { Dropdown } from '../Dropdown/Dropdown';
import { FilterSection } from './FilterSection';
import type { DatePickerData, FilterGroup, FilterItem, SortFilterContent, SorterGroup } from './types';

interface GroupProps<G, I> {
  group: G;
  isMobile: boolean;
  /**
   * Gets the item as it was before the press; its selected flag is not flipped here.
   */
  onChange: (item: I) => void;
}

/**
 * The chips have the role of checkboxes, not radios, so more than one sorter of a group can be
 * shown as selected. They scroll sideways instead of wrapping.
 */
export function SorterChips({ group, onChange }: Omit<GroupProps<SorterGroup, FilterItem>, 'isMobile'>) {
  return (
    <FilterSection header={group.label}>
      <ScrollView contentContainerStyle={styles.chips} horizontal showsHorizontalScrollIndicator={false}>
        {group.sorters.map((sorter) => (
          <Chip
            accessibilityRole="checkbox"
            icon={sorter.id === 'mostRecent' ? 'menu-up' : undefined}
            key={sorter.id}
            label={sorter.label}
            mode="outlined"
            onPress={() => onChange(sorter)}
            selected={sorter.selected}
            testID={`sortFilter.${group.id}.chip-${sorter.id}`}
          />
        ))}
      </ScrollView>
    </FilterSection>
  );
}

/**
 * The test id is built from the label with its whitespace removed, so "Last week" ends in
 * "radio-Lastweek". A changed or translated label therefore changes the test id, unlike those of
 * the chips and checkboxes, which use the item's id.
 */
export function RadioFilters({ group, isMobile, onChange }: GroupProps<FilterGroup, FilterItem>) {
  const { colors } = useComponentsTheme();
  return (
    <FilterSection header={group.label}>
      <View aria-label={group.label} role="radiogroup" style={styles.choices} testID={`radio-group-${group.id}`}>
        {group.filters.map((filter) => (
          <Radio
            color={isMobile ? colors['Schemes/Primary'] : undefined}
            key={filter.id}
            label={filter.label}
            onPress={() => onChange(filter)}
            status={filter.selected ? 'checked' : 'unchecked'}
            testID={`sortFilter.${group.id}.radio-${filter.label.replace(/\s/g, '')}`}
            value={filter.label}
          />
        ))}
      </View>
    </FilterSection>
  );
}

/**
 * Each press reports a single item, so the caller has to work out the new set of checked ones.
 */
export function CheckboxFilters({ group, onChange }: Omit<GroupProps<FilterGroup, FilterItem>, 'isMobile'>) {
  return (
    <FilterSection header={group.label}>
      <View style={styles.choices}>
        {group.filters.map((filter) => (
          <Checkbox
            key={filter.id}
            label={filter.label}
            onPress={() => onChange(filter)}
            status={filter.selected ? 'checked' : 'unchecked'}
            testID={`sortFilter.${group.id}.checkbox-${filter.id}`}
          />
        ))}
      </View>
    </FilterSection>
  );
}

/**
 * Shows one value at most: where several items of the group are selected, the first in the list
 * wins.
 */
export function SelectFilter({ group, onChange }: Omit<GroupProps<FilterGroup, FilterItem>, 'isMobile'>) {
  return (
    <Dropdown
      items={group.filters.map(({ id, label }) => ({ label, value: id }))}
      label={group.label}
      onChange={(value) => {
        // The dropdown knows just ids and labels, so the full item is looked up again to give the
        // caller its own value back. An id that is not in the group is ignored.
        const filter = group.filters.find(({ id }) => id === value);
        if (filter) onChange(filter);
      }}
      placeholder={group.label}
      testID={`sortFilter.${group.id}`}
      value={group.filters.find(({ selected }) => selected)?.id ?? ''}
    />
  );
}

interface DateFiltersProps {
  content: SortFilterContent;
  data: DatePickerData;
  onChange?: (which: 'end' | 'start', date: Date) => void;
}

/** A range that stays within its bounds, whichever end is moved. */
export function DateFilters({ content, data, onChange }: DateFiltersProps) {
  // Each field is bounded by the other's date. With bounds of 1 and 31 March and a range from 10
  // to 20 March, the start field gets 1 to 20 and the end field 10 to 31, so the two can meet but
  // not cross.
  const { endDateLabel, selectDate, startDateLabel } = content;
  // Both labels are optional in the content; without either one, neither field is drawn.
  if (!startDateLabel || !endDateLabel) return null;
  return (
    <View style={styles.dates}>
      <View style={styles.date}>
        <DatePickerInput
          label={startDateLabel}
          maxDate={data.endDate}
          minDate={data.defaultStartDate}
          onChange={(date) => onChange?.('start', date)}
          selectDateLabel={selectDate}
          value={data.startDate}
        />
      </View>
      <View style={styles.date}>
        <DatePickerInput
          label={endDateLabel}
          maxDate={data.defaultEndDate}
          minDate={data.startDate}
          onChange={(date) => onChange?.('end', date)}
          selectDateLabel={selectDate}
          value={data.endDate}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { gap: 8 },
  choices: { columnGap: 16, flexDirection: 'row', flexWrap: 'wrap' },
  // Two fields side by side, or under each other where they would get too narrow for a date.
  date: { flexBasis: 150, flexGrow: 1 },
  dates: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
