import { View } from 'react-native';

import { Accordion, CheckBox, Drawer, Field, Text, useHasLargeText } from '@ui';

import type { FilterCategoryGroup } from '../../contract';
import { type FilterSelectionProps, useResourcesFilterDrawer } from './useResourcesFilterDrawer';

interface ResourcesFilterDrawerProps extends FilterSelectionProps {
  filterCategoryGroups: FilterCategoryGroup[];
  onDrawerClose: () => void;
  subHeader: string;
}

/** It is open for as long as it is mounted, so closing it drops what was not applied. */
export function ResourcesFilterDrawer(props: ResourcesFilterDrawerProps) {
  const { filterCategoryGroups, initialFilters, onDrawerClose, subHeader } = props;
  const { content, isFilterEnabled, onClearAllPress, onSubmitFilters, styles, toggleFilter } =
    useResourcesFilterDrawer(props);
  const hasLargeText = useHasLargeText();

  const buttons = [
    {
      onPress: onSubmitFilters,
      testID: 'communityResources.filterResources.submitButton',
      title: content.submitFiltersAccessibilityLabel,
    },
    { inverted: true, onPress: onClearAllPress, title: content.clearAll },
  ];

  return (
    <Drawer
      buttons={buttons}
      onRequestClose={onDrawerClose}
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
