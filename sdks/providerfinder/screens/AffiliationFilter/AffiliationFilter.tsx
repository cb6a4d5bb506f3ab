/*
 * Lets the member pick one medical group or hospital, or any, to narrow the provider search. The
 * route's `filterType` decides which kind is listed and under which key the choice is stored. The
 * search text and the chosen id are local drafts, and the shared filter changes only when the
 * apply button is pressed, after which the screen goes back.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { matchesSearch } from '@core/format';
import { Icon, ProviderFinder } from '@core/models';
import { Button, InputScroll, Radio, SearchInput, Text } from '@ui';

import { FilterAffiliationType } from '../../constants';
import { useAffiliationFilters } from '../../hooks/useAffiliationFilters';
import { useSearchFilterToggle } from '../../hooks/useSearchFilterToggle';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

const { HOSPITAL, MEDICAL_GROUP } = ProviderFinder.ProviderTypeCode;

/** The groups or hospitals that a provider may belong to. */
export function AffiliationFilter() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.AFFILIATION_FILTER>>();
  const { content, getIconNode, navigation, state, styles } = useProviderFinderContext('affiliationFilter');
  const { filterType } = params;
  const isHospital = filterType === FilterAffiliationType.Hospital;
  const affiliations = useAffiliationFilters(params, isHospital ? HOSPITAL : MEDICAL_GROUP);
  const { onAffiliationFilterUpdate } = useSearchFilterToggle();
  // Starts from the affiliation already applied under this filter type. Without one it starts on
  // the value that the "any" item carries, so that item shows as selected.
  const [chosenId, setChosenId] = useState(state.otherSearchFilters?.[filterType]?.id ?? '');
  const [query, setQuery] = useState('');
  // The search narrows only what is shown. `chosenId` is left alone, so a choice stays made while
  // the text hides it.
  const found = affiliations.filter(({ providerName }) => matchesSearch(providerName, query));

  function onApplyPress() {
    // Looks in the full list and not in `found`, so a choice that the current search hides is
    // still applied.
    const choice = affiliations.find(({ id }) => id === chosenId);
    // For "any" no affiliation matches, and `undefined` is passed on in place of an id and name.
    onAffiliationFilterUpdate(filterType, choice && { id: choice.id, name: choice.providerName });
    navigation.goBack();
  }

  return (
    <InputScroll>
      <SearchInput
        accessoryEnd={query ? getIconNode(Icon.CANCEL) : null}
        accessoryEndAccessibilityLabel={content.clear}
        onAccessoryEndPress={() => setQuery('')}
        onChangeText={setQuery}
        placeholder={content.searchTitle}
        value={query}
      />
      {found.length === 0 && (
        <Text aria-live="polite" role="status" style={styles.noMatch}>
          {content.noMatch}
        </Text>
      )}
      <Radio
        accessibilityLabel={content.titles[isHospital ? 'hospital' : 'group']}
        items={[
          { label: content.any, value: '' },
          ...found.map(({ id, providerName }) => ({ label: providerName, value: id })),
        ]}
        onValueChange={setChosenId}
        value={chosenId}
      />
      <Button onPress={onApplyPress} styles={styles.applyButton} testID="applyButton" title={content.apply} />
    </InputScroll>
  );
}
