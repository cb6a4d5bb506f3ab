/*
 * Draws the sort orders as radio groups and the filters as radios, selects or checkboxes,
 * depending on the group's type. It holds no state: what is chosen is read from the modifiers'
 * `isSelected` flags, and each choice is reported together with its group. The parent has to pass
 * updated groups for a choice to show.
 */
import { StyleSheet, View } from 'react-native';

import { capitalize } from '@core/format';
import type { Theme } from '@core/host';
import { type FilterGroup, GroupType, type Modifier, type SortGroup } from '@core/utils';

import { useThemeStyles } from '../../hooks/useThemeStyles';
import { CheckBox } from '../CheckBox/CheckBox';
import { Field } from '../Field/Field';
import { Radio } from '../Radio/Radio';
import { Select } from '../Select/Select';
import { Text } from '../Text/Text';

interface SortFilterProps<T> {
  /** The button that closes a select's picker. */
  doneText?: string;
  filterGroups: readonly FilterGroup<T>[];
  /** Parts the filters from the orders. */
  filterTitle: string;
  /** The start of the test ids of the filters' headings. */
  headingTestID?: string;
  /** Without a modifier the member has emptied a select. */
  onFilterChange: (group: FilterGroup<T>, modifier?: Modifier<T>) => void;
  /**
   * Unlike a filter, an order can be swapped but not emptied, so the modifier is required.
   */
  onSorterChange: (group: SortGroup<T>, modifier: Modifier<T>) => void;
  sorterGroups: readonly SortGroup<T>[];
  /** The drawer's. A group of the same name needs no heading of its own. */
  title: string;
}

const sortFilterStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    group: { marginBottom: 20 * scale, rowGap: 6 * scale },
    title: { color: colorScheme.secondary },
    filterTitle: { color: colorScheme.secondary, marginBottom: 20 * scale },
    checkBox: { marginBottom: 0 },
  });

/**
 * The whole modifier is the item's value, so a select hands it back as it is. Capitals are for
 * display alone, and `value.label` keeps its own spelling. The items keep the order of the
 * modifiers, which the index lookup in `radio` relies on.
 */
const itemsOf = <T,>({ modifiers }: SortGroup<T>) =>
  modifiers.map((value) => ({ label: capitalize(value.label), value }));
/**
 * Takes the first selected modifier, or undefined when there is none. That suits radios and
 * selects, which show one choice; the checkboxes read each flag themselves.
 */
const selectedOf = <T,>({ modifiers }: SortGroup<T>) => modifiers.find(({ isSelected }) => isSelected);

/** The body of a refine drawer: the orders, then the filter groups that have choices. */
export function SortFilter<T>({
  doneText,
  filterGroups,
  filterTitle,
  headingTestID,
  onFilterChange,
  onSorterChange,
  sorterGroups,
  title,
}: SortFilterProps<T>) {
  const styles = useThemeStyles(sortFilterStyles);

  // By label, as a modifier changes with the choice, and its row would lose the focus.
  const radio = (group: SortGroup<T>, onChange: (modifier: Modifier<T>) => void) => (
    <Radio
      accessibilityLabel={group.label}
      items={itemsOf(group).map(({ label, value }) => ({ label, value: value.label }))}
      onValueChange={(_label, index) => {
        // The radio knows just labels, so the index leads back to the modifier: pressing the third
        // row gives `modifiers[2]`. Labels within a group must differ, as the radio uses them both
        // as keys and to find the selected row.
        const modifier = group.modifiers[index];
        if (modifier) onChange(modifier);
      }}
      value={selectedOf(group)?.label}
    />
  );

  function choices(group: FilterGroup<T>) {
    if (group.type === GroupType.RADIO) return radio(group, (modifier) => onFilterChange(group, modifier));
    // `onClear` calls the handler without a modifier, which is how the parent tells an emptied
    // select from a new choice.
    if (group.type === GroupType.SELECT) {
      return (
        <Select
          accessibilityLabel={group.label}
          doneText={doneText}
          items={itemsOf(group)}
          onClear={() => onFilterChange(group)}
          onValueChange={(modifier) => onFilterChange(group, modifier)}
          pickerTitle={group.title}
          placeholder={group.title}
          value={selectedOf(group)}
        />
      );
    }
    // Groups of the remaining types may have several boxes ticked. A press reports the same
    // modifier whether it ticks or unticks, so the parent has to work out the new state. Keys by
    // index keep a row mounted when its modifier is replaced.
    return (
      <View aria-label={group.label} role="group">
        {group.modifiers.map((modifier, index) => (
          <Field key={index} label={modifier.label} styles={{ container: styles.checkBox }} type="checkboxGroup">
            <CheckBox checked={modifier.isSelected} onPress={() => onFilterChange(group, modifier)} />
          </Field>
        ))}
      </View>
    );
  }

  // A heading's test id joins the given start and the label: `filters` and `Size` make
  // `filters.Size`.
  return (
    <View>
      {sorterGroups.map((group) => (
        <View key={group.label} style={styles.group}>
          <Text h3 role="heading" style={styles.title}>
            {group.label}
          </Text>
          {radio(group, (modifier) => onSorterChange(group, modifier))}
        </View>
      ))}
      {sorterGroups.length > 0 && (
        <Text h3 role="heading" style={styles.filterTitle}>
          {filterTitle}
        </Text>
      )}
      {filterGroups
        .filter(({ modifiers }) => modifiers.length > 0)
        .map((group) => (
          <View key={group.id} style={styles.group}>
            {group.label !== title && (
              <Text h5 role="heading" testID={headingTestID && `${headingTestID}.${group.label}`}>
                {group.label}
              </Text>
            )}
            {choices(group)}
          </View>
        ))}
    </View>
  );
}
