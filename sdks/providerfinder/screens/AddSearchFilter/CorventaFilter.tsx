/*
 * Shows the Corventa filter as one accordion per category, with a checkbox for each option inside.
 * Whether a box is checked comes from the applied filters in the shared state, and a press goes to
 * the shared toggle hook, so the component keeps no selection of its own. Opening and closing an
 * accordion is only tracked.
 */
import { View } from 'react-native';

import { Accordion } from '@ui';

import { FilterCheckBox } from '../../components/FilterCheckBox/FilterCheckBox';
import { useSearchFilterToggle } from '../../hooks/useSearchFilterToggle';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchFilterGroup } from '../../state';
import { PROVIDER_FINDER_TAGS } from '../../tags';

const { ACTIONS } = PROVIDER_FINDER_TAGS;

function useCorventaFilter() {
  const { metrics, state, styles } = useProviderFinderContext('corventaFilter');
  const { onCorventaFilterUpdate, trackFilterSelection } = useSearchFilterToggle();
  // Matches on the code alone. Without a list of applied filters, no box is checked.
  const isChecked = (code: string) => state.appliedCorventaFilters?.some((applied) => applied.code === code) ?? false;

  return {
    isChecked,
    onOptionPress(category: string, { code, name }: { code: string; name: string }) {
      // A press on a box that is already checked is not a new selection, so it is left out of the
      // tracking.
      if (!isChecked(code)) trackFilterSelection(category, name);
      // The category goes into the name, so 'Heart' and 'Gold' are stored as 'Heart - Gold'.
      onCorventaFilterUpdate({ code, name: `${category} - ${name}` });
    },
    onVisibilityToggle: (isOpen: boolean) =>
      metrics.trackAction(
        isOpen ? ACTIONS.SEARCH_RESULTS_FILTER_EXPAND_CORVENTA : ACTIONS.SEARCH_RESULTS_FILTER_COLLAPSE_CORVENTA,
      ),
    styles,
  };
}

/** A recognition programme, by category. */
export function CorventaFilter({ selectedFilter }: { selectedFilter?: SearchFilterGroup }) {
  const { isChecked, onOptionPress, onVisibilityToggle, styles } = useCorventaFilter();
  // This return has to stay below the hook call, since React needs the same hooks in the same
  // order on each render.
  if (!selectedFilter) return null;

  return (
    <View style={styles.container}>
      {selectedFilter.options.map((category) => (
        <Accordion
          fullWidth
          key={category.code}
          label={category.name}
          onVisibilityToggle={onVisibilityToggle}
          styles={styles.accordion}
        >
          {category.options?.map((option) => (
            <FilterCheckBox
              checked={isChecked(option.code)}
              key={option.code}
              label={option.name}
              onPress={() => onOptionPress(category.name, option)}
              testID={option.code}
            />
          ))}
        </Accordion>
      ))}
    </View>
  );
}
