/*
 * Draws two runs of checkboxes: the fixed key fields first, then the options of those filter
 * groups that isListed turns down. Whether a box is checked comes from the shared state, and a
 * press goes to useSearchFilterToggle, so nothing is kept here. Fields that the search already
 * asks for are left out; a search with acceptingNewPatients, for instance, shows no box for
 * acceptsNewPatients.
 */
import { View } from 'react-native';

import { FilterCheckBox } from '../../components/FilterCheckBox/FilterCheckBox';
import { useSearchFilterToggle } from '../../hooks/useSearchFilterToggle';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchRequest } from '../../services/types';
import { isListed, type KeyFilterField, keyFilterFields } from '../../utils/filterModel';

/** What the search asks for by itself is no filter of it. */
const isAskedFor = (field: KeyFilterField, { searchCriteria }: SearchRequest) =>
  (field === 'ableToServeAsPcp' && searchCriteria?.ableToServeAsPcp) ||
  (field === 'acceptsNewPatients' && searchCriteria?.acceptingNewPatients);

/** What most members look for first. */
export function KeySearchFilters({ search }: { search: SearchRequest }) {
  const { content, state } = useProviderFinderContext('keySearchFilters');
  // The fixed fields toggle by name, the options by group type and code.
  const { onMoreFilterToggle, onToggleFilterUpdate } = useSearchFilterToggle();
  // Before any filters are loaded the list is empty and only the fixed fields appear.
  const recognitions = (state.searchFilters ?? []).filter((group) => !isListed(group));

  return (
    <View>
      {keyFilterFields
        .filter((field) => !isAskedFor(field, search))
        .map((field) => (
          <FilterCheckBox
            checked={state.searchToggleFilters?.[field] === true}
            key={field}
            label={content[field]}
            onPress={() => onToggleFilterUpdate(field)}
            testID={field}
          />
        ))}
      {recognitions.flatMap(({ options, type }) =>
        options.map(({ applied, code, name }) => (
          <FilterCheckBox
            checked={applied}
            key={code}
            label={name}
            onPress={() => onMoreFilterToggle(type, code)}
            testID={`key-${code}`}
          />
        )),
      )}
    </View>
  );
}
