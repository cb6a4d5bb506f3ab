/*
 * Draws the options of a single filter as profile checkboxes, a Corventa accordion, a radio group
 * or plain checkboxes. The hook reads the filter from the route and the state, and returns the
 * flags and lists that decide which of these appears. Presses go straight back to the hook's
 * handlers, so no selection is held here.
 */
import { Radio, ScrollView, Text } from '@ui';

import { FilterCheckBox } from '../../components/FilterCheckBox/FilterCheckBox';
import { RecognitionDescription } from '../../components/ProviderRecognitions/RecognitionDescription';
import { CorventaFilter } from './CorventaFilter';
import { useAddSearchFilter } from './useAddSearchFilter';

/** The options of one filter. */
export function AddSearchFilter() {
  const filter = useAddSearchFilter();
  const { content, selectedFilter, styles } = filter;

  // The blocks stand side by side without an else. The first draws nothing unless the filter is a
  // profile group, as `profileFilters` is empty otherwise, and the last needs `isRegularFilter`,
  // which is false as soon as one of the other kinds applies. A filter missing from the state
  // leaves the last block empty too, through the optional chaining.
  return (
    <ScrollView>
      {filter.profileFilters.map(({ description, key, title, value }) => (
        <FilterCheckBox checked={value} key={key} label={title} onPress={() => filter.onFilterToggle(key)} testID={key}>
          {description ? <Text caption2>{description}</Text> : null}
        </FilterCheckBox>
      ))}
      {filter.isCorventa && <CorventaFilter selectedFilter={selectedFilter} />}
      {filter.isRadioButtonFilter && (
        <>
          {filter.isCareAndCostOptions && (
            <>
              <Text h4 role="heading" style={styles.careAndCostTitle}>
                {content.careAndCostOptions.title}
              </Text>
              <Text style={styles.description}>{content.careAndCostOptions.description}</Text>
            </>
          )}
          <Radio
            accessibilityLabel={selectedFilter?.title}
            items={filter.radioFilterItems}
            onValueChange={filter.onRadioValueChange}
            value={filter.selectedRadioValue}
          />
        </>
      )}
      {filter.isRegularFilter &&
        selectedFilter?.options.map(({ applied, code, description, name }) => (
          <FilterCheckBox
            checked={applied}
            key={code}
            label={name}
            onPress={() => filter.onMoreFilterToggle(selectedFilter.type, code)}
            testID={code}
          >
            {description ? <RecognitionDescription caption description={description} recognitionCode={code} /> : null}
          </FilterCheckBox>
        ))}
    </ScrollView>
  );
}
