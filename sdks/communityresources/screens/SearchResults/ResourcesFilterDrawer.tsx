import { useState } from 'react';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Accordion, CheckBox, Drawer, Field, Text } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS as TAGS, type FilterCategoryGroup } from '../../contract';

interface ResourcesFilterDrawerProps {
  filterCategoryGroups: FilterCategoryGroup[];
  initialFilters: string[];
  onDrawerClose: () => void;
  onSubmitPress: (filters: string[]) => void;
  subHeader: string;
}

/** It is open for as long as it is mounted, so closing it drops what was not applied. */
export function ResourcesFilterDrawer(props: ResourcesFilterDrawerProps) {
  const { filterCategoryGroups, initialFilters, onDrawerClose, onSubmitPress, subHeader } = props;
  const { content, metrics, styles } = useCommunityResourcesContext('filterResources');
  const [pending, setPending] = useState(initialFilters);
  useAnalyticsOnFocus({ tag: TAGS.STATES.FILTER_RESOURCES_MODAL });

  const toggleFilter = (label: string) =>
    setPending(pending.includes(label) ? pending.filter((each) => each !== label) : [...pending, label]);

  function onSubmitFilters() {
    metrics.trackAction(TAGS.ACTIONS.FILTER_RESOURCES_MODAL_APPLY_FILTER_ICON);
    onSubmitPress(pending);
  }

  function onClearAllPress() {
    metrics.trackAction(TAGS.ACTIONS.FILTER_RESOURCES_MODAL_CLEAR_ALL_BUTTON);
    setPending([]);
  }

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
      scrollViewProps={{ stickyHeaderIndices: [0] }}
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
              <CheckBox checked={pending.includes(label)} onPress={() => toggleFilter(label)} />
            </Field>
          ))}
        </Accordion>
      ))}
    </Drawer>
  );
}
