import { View } from 'react-native';

import { CheckBox, Field } from '@ui';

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
  const { content, state, styles } = useProviderFinderContext('keySearchFilters');
  const { onMoreFilterToggle, onToggleFilterUpdate } = useSearchFilterToggle();
  const recognitions = (state.searchFilters ?? []).filter((group) => !isListed(group));

  return (
    <View>
      {keyFilterFields
        .filter((field) => !isAskedFor(field, search))
        .map((field) => (
          <View key={field} style={styles.divider}>
            <Field label={content[field]} styles={styles.field} type="checkbox">
              <CheckBox
                checked={state.searchToggleFilters?.[field] === true}
                onPress={() => onToggleFilterUpdate(field)}
                testID={field}
              />
            </Field>
          </View>
        ))}
      {recognitions.flatMap(({ options, type }) =>
        options.map(({ applied, code, name }) => (
          <View key={code} style={styles.divider}>
            <Field label={name} styles={styles.field} type="checkbox">
              <CheckBox checked={applied} onPress={() => onMoreFilterToggle(type, code)} testID={`key-${code}`} />
            </Field>
          </View>
        )),
      )}
    </View>
  );
}
