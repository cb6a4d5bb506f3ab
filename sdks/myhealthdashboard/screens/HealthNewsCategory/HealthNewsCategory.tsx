/*
 * Shows the topics of one news category as a list that grows page by page. The hook supplies the
 * topics loaded so far, and the loader in the footer gets its reader and the callback that adds a
 * page's items to them. The first topic becomes a card in the header, the others become tiles.
 */
import { FlatList, View } from 'react-native';

import { PaginationLoader, Text, useHasLargeText } from '@ui';

import { HealthNewsItemCard } from '../../components/news/HealthNewsItemCard';
import { HealthNewsItemTile } from '../../components/news/HealthNewsItemTile';
import { ScrollToTop, useScrollToTopFlatList } from '../../components/news/ScrollToTop';
import { Screen } from '../../contract';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { HealthNewsTopic } from '../../services/news/types';
import { useHealthNewsCategory } from './useHealthNewsCategory';

/** In another language the list begins anew: items that it has already are not replaced. */
export function HealthNewsCategory() {
  const { language } = useMyHealthDashboardContextOnly();
  // A changed key makes React mount a new `Category`, which drops the topics held in the state of
  // its hook.
  return <Category key={language} />;
}

function Category() {
  const {
    categoryName,
    content,
    loadedResults = [],
    onLoadMorePress,
    onResultsLoad,
    paginationReader,
    styles,
    theme,
  } = useHealthNewsCategory();
  const { flatListRef, onScroll, showMoveToTopIndicator } = useScrollToTopFlatList<HealthNewsTopic>();
  // With large text there is one column, and `columnWrapperStyle` must then be undefined, because
  // FlatList throws when a list of a single column has one.
  const columns = useHasLargeText() ? 1 : 2;
  // Before the first page has arrived the array is empty, so `first` is undefined and the header
  // shows the name alone. Of 10 loaded topics one goes to the card and 9 to the tiles.
  const [first, ...others] = loadedResults;

  return (
    <ScrollToTop scrollViewRef={flatListRef} showMoveToTopIndicator={showMoveToTopIndicator}>
      <FlatList
        // A list cannot change its columns.
        key={columns}
        ref={flatListRef}
        columnWrapperStyle={columns > 1 ? styles.tilesContainer : undefined}
        contentContainerStyle={styles.container}
        data={others}
        keyExtractor={({ id }) => id}
        ListFooterComponent={
          <theme.errorBoundary.inline expectedHeight={352}>
            <PaginationLoader
              buttonProps={{ compact: true, small: true }}
              buttonTitle={content.loadMore}
              onDataLoad={onResultsLoad}
              onLoadMorePress={onLoadMorePress}
              reader={paginationReader}
            />
          </theme.errorBoundary.inline>
        }
        ListHeaderComponent={
          <View style={styles.headerContainer}>
            <Text h1 role="heading" style={styles.header}>
              {categoryName}
            </Text>
            {first && <HealthNewsItemCard analyticsSource={Screen.HEALTH_NEWS_CATEGORY} topic={first} />}
          </View>
        }
        numColumns={columns}
        onScroll={onScroll}
        renderItem={({ item }) => <HealthNewsItemTile analyticsSource={Screen.HEALTH_NEWS_CATEGORY} topic={item} />}
        scrollEventThrottle={100}
      />
    </ScrollToTop>
  );
}
