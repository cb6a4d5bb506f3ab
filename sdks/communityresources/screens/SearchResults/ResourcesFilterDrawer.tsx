/*
 * Lets the user tick filters in a drawer before applying them. The ticks live in the draft that
 * the parent passes in, and the hook reads and changes that draft, while the filters applied
 * earlier just decide which groups begin open. Submitting goes through the hook, and dismissing
 * the drawer closes the draft.
 */
import { View } from 'react-native';

import { Accordion, CheckBox, Drawer, Field, Text, useHasLargeText } from '@ui';

import type { FilterCategoryGroup } from '../../contract';
import { type FiltersDraft, useResourcesFilterDrawer } from './useResourcesFilterDrawer';

interface ResourcesFilterDrawerProps {
  /**
   * Owned by the parent, which also uses it to decide whether this drawer is mounted.
   */
  draft: FiltersDraft;
  filterCategoryGroups: FilterCategoryGroup[];
  /** Those applied before: their groups start open. */
  initialFilters: string[];
  subHeader: string;
}

export function ResourcesFilterDrawer({
  draft,
  filterCategoryGroups,
  initialFilters,
  subHeader,
}: ResourcesFilterDrawerProps) {
  const { content, isFilterEnabled, onClearAllPress, onSubmitFilters, styles, toggleFilter } =
    useResourcesFilterDrawer(draft);
  // At large text a pinned intro would cover much of the list, so nothing is made sticky then;
  // otherwise index 0 pins the first item of the scroll view.
  const hasLargeText = useHasLargeText();

  const buttons = [
    {
      onPress: onSubmitFilters,
      testID: 'communityResources.filterResources.submitButton',
      title: content.submitFiltersAccessibilityLabel,
    },
    { inverted: true, onPress: onClearAllPress, title: content.clearAll },
  ];

  // Always visible while mounted, so the parent shows and hides it by mounting. The first group is
  // open even with no filter applied, and others open if they hold an applied one. Filters are
  // known by label alone, so the same label in two groups would be ticked in both.
  return (
    <Drawer
      buttons={buttons}
      onRequestClose={draft.close}
      scrollViewProps={{ stickyHeaderIndices: hasLargeText ? [] : [0] }}
      title={content.header}
      visible
    >
      <View style={styles.intro}>
        <Text bodySmall>{subHeader}</Text>
        <Text h5>{content.personalFilters}</Text>
      </View>
      {filterCategoryGroups.map(({ filterCategories, name }, index) => (
        <Accordion
          key={name}
          expanded={index === 0 || filterCategories.some((label) => initialFilters.includes(label))}
          label={name}
        >
          {filterCategories.map((label) => (
            <Field key={label} label={label} type="checkboxGroup">
              <CheckBox checked={isFilterEnabled(label)} onPress={() => toggleFilter(label)} />
            </Field>
          ))}
        </Accordion>
      ))}
    </Drawer>
  );
}
