/*
 * Shows the sort options as radio buttons with a button to apply the choice. Selecting an option
 * changes the hook's local state only; the results are reordered by what the apply button sends.
 * The drawer with the page to learn more opens and closes through that same hook.
 */
import { View } from 'react-native';

import { ProviderFinder } from '@core/models';
import { Button, Drawer, ExternalLink, Radio, ScrollView, Text } from '@ui';

import { useSortBy } from './useSortBy';

/** The order of the results. */
export function SortBy() {
  const sort = useSortBy();
  // Renamed with a capital letter because JSX takes a lowercase tag for a built-in element, not
  // for a variable.
  const { content, sortItems, styles, webview: WebPage } = sort;

  // Attached below to the personalized match option alone; the other items are passed on
  // unchanged.
  const personalizedMatch = (
    <View style={styles.personalizedMatchDescriptionContainer}>
      <Text caption>{content.personalizedMatchDescription}</Text>
      <ExternalLink
        label={content.learnMore}
        onPress={sort.onPersonalizedMatchLearnMorePress}
        small
        styles={{ container: styles.learnMoreLinkContainer }}
      />
    </View>
  );

  return (
    <ScrollView>
      <Radio
        accessibilityLabel={content.title}
        items={sortItems.map((item) =>
          item.value === ProviderFinder.SearchSort.PersonalizedMatch
            ? { ...item, alwaysShowChildren: true, children: personalizedMatch }
            : item,
        )}
        onValueChange={sort.setCurrentSort}
        value={sort.currentSort}
      />
      <View style={styles.buttonContainer}>
        <Button inverted onPress={sort.onApplyPress} testID="applyButton" title={content.apply} />
      </View>
      <Drawer
        onRequestClose={sort.onLearnMoreClose}
        scrollViewEnabled={false}
        showFullScreen
        title={content.learnMore}
        visible={sort.showLearnMore}
      >
        <WebPage uri={sort.learnMoreUri} />
      </Drawer>
    </ScrollView>
  );
}
