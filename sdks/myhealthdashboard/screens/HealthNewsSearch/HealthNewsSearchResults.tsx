/*
 * Shows what a search found, page by page, with the search field on top for another one. `Results`
 * takes the topics and callbacks from its hook, and the loader in the footer gets the reader and
 * the callback for loaded items. When a search finds nothing, suggestions and the categories fill
 * the list's place.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList } from 'react-native';

import { formatLabel, pluralize } from '@core/format';
import { Card, List, NoResultsFound, PaginationLoader, Text } from '@ui';

import { HealthNewsListItem } from '../../components/news/HealthNewsListItem';
import { ScrollToTop, useScrollToTopFlatList } from '../../components/news/ScrollToTop';
import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext, useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { HealthNewsTopic } from '../../services/news/types';
import { HealthNewsExploreCategories } from './HealthNewsExploreCategories';
import { HealthNewsSearchInput } from './HealthNewsSearchInput';
import { useHealthNewsSearchResults } from './useHealthNewsSearchResults';

/**
 * This is drawn inside the list, so the search field in the header stays above it. Each suggestion
 * is its own key, so no two may be the same.
 */
function NoResults() {
  const { content, styles } = useMyHealthDashboardContext('healthNewsSearchResults');
  return (
    <>
      <Card styles={{ container: styles.noResultsCard }}>
        <NoResultsFound />
        <Text h5 role="heading" style={styles.suggestionsHeader}>
          {content.suggestionsHeader}
        </Text>
        <List>
          {content.suggestions.map((suggestion) => (
            <Text key={suggestion}>{suggestion}</Text>
          ))}
        </List>
      </Card>
      <HealthNewsExploreCategories />
    </>
  );
}

function Results({ query }: { query: string }) {
  const { content, styles, testId, theme } = useMyHealthDashboardContext('healthNewsSearchResults');
  const { loadedResults, onLoadMorePress, onResultsLoad, paginationReader, totalResults } =
    useHealthNewsSearchResults(query);
  // The same ref goes to the list and to `ScrollToTop`, which needs it to reach the list that it
  // wraps.
  const { flatListRef, onScroll, showMoveToTopIndicator } = useScrollToTopFlatList<HealthNewsTopic>();

  // FlatList shows its empty component for undefined data too, so the check on `loadedResults`
  // keeps the suggestions away until there is a result; an empty array is truthy and lets them
  // through. 'handled' lets a press on a control work while the keyboard is open, instead of only
  // closing it. The count is a polite live region, so a screen reader announces it without cutting
  // off other speech, and it is left out at 0.
  return (
    <ScrollToTop scrollViewRef={flatListRef} showMoveToTopIndicator={showMoveToTopIndicator}>
      <FlatList
        ref={flatListRef}
        contentContainerStyle={styles.contentContainer}
        data={loadedResults}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        ListEmptyComponent={loadedResults && <NoResults />}
        ListFooterComponent={
          <theme.errorBoundary.inline expectedHeight={352}>
            <PaginationLoader
              buttonProps={{}}
              buttonTitle={content.loadMore}
              onDataLoad={onResultsLoad}
              onLoadMorePress={onLoadMorePress}
              reader={paginationReader}
            />
          </theme.errorBoundary.inline>
        }
        ListHeaderComponent={
          <>
            <HealthNewsSearchInput initialQuery={query} />
            {totalResults > 0 && (
              <Text aria-live="polite" h6 role="status" style={styles.resultsCount} testID={testId('resultsCount')}>
                {formatLabel(content.results, {
                  count: totalResults,
                  results: pluralize(totalResults, content.resultsSingular, content.resultsPlural),
                })}
              </Text>
            )}
          </>
        }
        onScroll={onScroll}
        renderItem={({ item }) => <HealthNewsListItem item={item} />}
        scrollEventThrottle={100}
      />
    </ScrollToTop>
  );
}

/** In another language it is another list, which begins empty. */
export function HealthNewsSearchResults() {
  const { query } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.HEALTH_NEWS_SEARCH_RESULTS>>().params;
  const { language } = useMyHealthDashboardContextOnly();
  // Only the language is in the key: a new query reaches `Results` as a changed prop, without a
  // new mount.
  return <Results key={language} query={query} />;
}
