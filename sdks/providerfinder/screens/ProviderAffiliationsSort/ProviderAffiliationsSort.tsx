/*
 * Lets the user choose how a provider's affiliations are sorted. The choice is a draft, started
 * from the route param, and reaches the information screen as a param when applied. The hook holds
 * the draft and the navigation, and the component below it draws the options and the button.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Button, Field, Radio, ScrollView } from '@ui';

import { AFFILIATIONS_SORT_OPTIONS, ProviderInformationType } from '../../constants';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

function useProviderAffiliationsSort() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.PROVIDER_AFFILIATIONS_SORT>>();
  const { content, metrics, navigation, styles, testId } = useProviderFinderContext('providerAffiliationsSort');
  // The param is only the starting value; the route of this screen is not changed by a choice.
  const [currentSort, setCurrentSort] = useState(params.affiliationsSortBy);
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.PROVIDER_DETAILS_AFFILIATIONS_SORT });

  return {
    content,
    currentSort,
    // The action is tracked even if the order was left as it was, since nothing compares it with
    // the param.
    onApplyPress() {
      metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.PROVIDER_DETAILS_AFFILIATIONS_SORT_APPLY);
      // Merged into the params already there, so filters set on the affiliations survive a change
      // of order. `informationType` is sent along to name the section that the order is meant for.
      navigation.popTo(
        Screen.PROVIDER_INFORMATION,
        { affiliationsSortBy: currentSort, informationType: ProviderInformationType.AFFILIATIONS },
        { merge: true },
      );
    },
    setCurrentSort,
    styles,
    testId,
  };
}

/**
 * The order of the options is that of the constant, while their texts are looked up in the content
 * by the same value.
 */
export function ProviderAffiliationsSort() {
  const { content, currentSort, onApplyPress, setCurrentSort, styles, testId } = useProviderAffiliationsSort();
  return (
    <>
      <ScrollView>
        <Field label={content.sortTypeHeader}>
          <Radio
            items={AFFILIATIONS_SORT_OPTIONS.map((value) => ({ label: content.sortToLabelMap[value], value }))}
            onValueChange={setCurrentSort}
            value={currentSort}
          />
        </Field>
      </ScrollView>
      <View style={styles.buttonContainer}>
        <Button inverted onPress={onApplyPress} testID={testId`affiliationsSortApplyButton`} title={content.apply} />
      </View>
    </>
  );
}
