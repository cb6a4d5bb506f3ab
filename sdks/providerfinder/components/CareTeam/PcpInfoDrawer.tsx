/*
 * Shows a drawer that explains the use of a primary care provider, with a list of points and a
 * link to search for one. The parent decides whether it is visible and must clear that when
 * onDismiss is called.
 */
import { View } from 'react-native';

import { ArrowLink, Drawer, List, Text } from '@ui';

import { SearchResultsNavigationType, useSearchResultsNavigation } from '../../hooks/useSearchResultsNavigation';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

/** Says why a primary doctor matters, and leads to a search for one. */
export function PcpInfoDrawer({ onDismiss, showInfo = false }: { onDismiss: () => void; showInfo?: boolean }) {
  const { content, metrics, styles, testId } = useProviderFinderContext('pcpInfoDrawer');
  const { navigateToSearchResults } = useSearchResultsNavigation();
  // Records the press, closes the drawer, then navigates. Closing comes first because the landing
  // stays mounted beneath the results, and an open drawer would remain over them.
  function search() {
    metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.WHY_IMPORTANT_PCP_MODAL_SEARCH_PCP);
    onDismiss();
    navigateToSearchResults(SearchResultsNavigationType.PCP_LOOKUP);
  }

  // Each point's title is its React key, so the titles in the content must differ.
  return (
    <Drawer onRequestClose={onDismiss} testID={testId`drawer`} title={content.title} visible={showInfo}>
      <Text style={styles.descriptionOne}>{content.descriptionOne}</Text>
      <Text>{content.descriptionTwo}</Text>
      <Text h4 role="heading" style={styles.subTitle}>
        {content.subTitle}
      </Text>
      <List>
        {content.importantPoints.map(({ description, title }) => (
          <View key={title} style={styles.listItem}>
            <Text h5>{title}</Text>
            <Text>{description}</Text>
          </View>
        ))}
      </List>
      <ArrowLink
        label={content.searchForPcp}
        onPress={search}
        styles={{ container: styles.searchForPcp }}
        testID={testId`search`}
      />
    </Drawer>
  );
}
