/*
 * Shows the programs found, with controls to sort and filter them and a loader for further pages.
 * The hook holds the page, the sort order, the applied filters and the draft being edited; the
 * controls call its handlers, and the new state flows back into the list. The filter drawer is
 * mounted just while the draft is open, and it gets the applied filters separately from the draft.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import {
  FilterChips,
  Link,
  LongList,
  PaginationLoader,
  ScrollView,
  ScrollViewContentNoPadding,
  Selector,
  Text,
  useHasLargeText,
} from '@ui';

import { useCommunityResourcesContextOnly } from '../../CommunityResourcesContext';
import { NoResults } from '../../components/NoResults';
import { SortBy } from '../../contract';
import { ResourcesFilterDrawer } from './ResourcesFilterDrawer';
import { SearchResultItem } from './SearchResultItem';
import { useLocalResourcesSearchResult } from './useLocalResourcesSearchResult';

/**
 * The selector works with positions and the hook with sort values. This list translates both ways,
 * so its order is also the order on screen.
 */
const SORT_ORDERS = [SortBy.RELEVANCE, SortBy.DISTANCE];
const LOAD_MORE = { inverted: true, testID: 'communityResources.paginationLoader.loadMore' };

/** In another language the filters begin anew: they go by their names. */
export function LocalResourcesSearchResult() {
  const { language } = useCommunityResourcesContextOnly();
  // A changed key makes React unmount the old results and mount new ones, which discards the state
  // held inside them.
  return <Results key={language} />;
}

function Results() {
  const {
    content,
    draft,
    errorBoundary,
    filters,
    getIconNode,
    loader,
    onFilterChipsToggle,
    onFiltersChange,
    onSearchAgainPress,
    onSortChange,
    page,
    searchLabel,
    sortBy,
    styles,
    summary,
  } = useLocalResourcesSearchResult();
  const hasLargeText = useHasLargeText();
  // Empty until a page has arrived, and the filter link is disabled for as long as there are no
  // groups to choose from.
  const groups = page?.filterCategoryGroups ?? [];

  // Built once and placed in one of two spots below, so the fixed and the scrolling layout cannot
  // drift apart. A position outside the sort list falls back to the current order. The summary is
  // a polite live region, so screen readers announce a new one without interrupting.
  const controls = (
    <View style={styles.controls}>
      <View style={styles.summary}>
        <Text aria-live="polite" bodySmall style={styles.caption}>
          {summary}
        </Text>
        <Link
          disabled={groups.length === 0}
          icon={getIconNode(Icon.SORTING_OPTIONS)}
          label={content.filter}
          onPress={draft.open}
          role="button"
        />
      </View>
      <Selector
        items={SORT_ORDERS.map((order) => ({ label: content.sortBy[order] }))}
        onIndexChange={(index) => onSortChange(SORT_ORDERS[index] ?? sortBy)}
        selectedIndex={SORT_ORDERS.indexOf(sortBy)}
        styles={{ container: styles.sort }}
        type="radio"
      />
      <FilterChips
        chips={filters.map((label) => ({
          key: label,
          label,
          // Hands over a new list without this label and leaves the current one untouched:
          // removing "B" from "A", "B", "C" passes on "A", "C".
          onRemove: () => onFiltersChange(filters.filter((each) => each !== label)),
        }))}
        content={{ clearAll: content.clearAll, showLess: content.showLess, showMore: content.showMore }}
        onClearAllPress={() => onFiltersChange([])}
        onVisibilityToggle={onFilterChipsToggle}
      />
    </View>
  );

  // The message for no results needs a loaded page with zero programs; while the page is undefined
  // the comparison is false, so it does not flash up during loading. The loader has its own inline
  // boundary, so an error thrown while rendering it leaves the programs already listed in place.
  return (
    <View style={styles.container}>
      {!hasLargeText && controls}
      <ScrollView contentContainerStyle={styles.list}>
        {/* At large text the controls would leave the list no room, so they scroll with it. */}
        {hasLargeText && <ScrollViewContentNoPadding noExtraPadding>{controls}</ScrollViewContentNoPadding>}
        {page?.programs.length === 0 && <NoResults onSearchAgainPress={onSearchAgainPress} searchTerm={searchLabel} />}
        <LongList
          items={page?.programs ?? []}
          keyOf={({ id }) => id}
          renderItem={(program) => <SearchResultItem program={program} />}
        />
        <errorBoundary.inline>
          <PaginationLoader {...loader} buttonProps={LOAD_MORE} buttonTitle={content.loadMore} />
        </errorBoundary.inline>
      </ScrollView>
      {draft.isOpen && (
        <ResourcesFilterDrawer
          draft={draft}
          filterCategoryGroups={groups}
          initialFilters={filters}
          subHeader={summary}
        />
      )}
    </View>
  );
}
