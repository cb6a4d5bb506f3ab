import { Accordion, Alert, Button, EmptyState, type Focusable, LiveRegion, Text } from '@microapps/ui';
import { Feature } from '@models/lib/claims';
import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { ActivityIndicator, FlatList, View } from 'react-native';

import { formatLabel } from '@core/format';
import { KeyboardAwareScrollView } from '@platform/keyboard';

import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { ClaimItemSummary } from '../details/ClaimItemSummary';
import { AppliedFilters } from '../filters/AppliedFilters';
import { ClaimsFilter } from '../filters/ClaimsFilter';
import { buildDefaultFilterState } from '../filters/filterState';
import { SearchBar } from '../filters/SearchBar';
import { useClaimsNavigation, useClaimsParams } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ClaimsResource } from './ClaimsResource';
import type { ClaimsSummaryState } from './useClaimsSummary';
import { useEmptyStateMessage } from './useEmptyStateMessage';
import { useScrollToClaim } from './useScrollToClaim';

interface ListSectionProps {
  pageHeader: ReactNode;
  summary: ClaimsSummaryState;
}

function EmptyList({ summary: { filterHook, hasNoClaims } }: Pick<ListSectionProps, 'summary'>) {
  const { content, styles, testId } = useClaimsMicroappContext('claimsSummaryListSection');
  const usual = buildDefaultFilterState();
  const { icon, message, title } = useEmptyStateMessage({
    content,
    defaultEndDate: usual.endDate,
    defaultStartDate: usual.startDate,
    filterState: filterHook.appliedState ?? usual,
    showNoClaimMessage: hasNoClaims,
  });
  return <EmptyState icon={icon} message={message} style={styles.empty} testID={testId`empty`} title={title} />;
}

function ListHeader({ pageHeader, summary }: ListSectionProps) {
  const { content, features, isMobile, styles, testId, theme } = useClaimsMicroappContext('claimsSummaryListSection');
  const { claims, filterHook } = summary;
  const showClaimsFilters = features.has(Feature.SUMMARY_FILTER) && !summary.hasNoClaims;
  const { appliedFilters, filterState, isOpen, removeFilter, resetFilters, togglePanel } = filterHook;
  const filterPanel = (
    <ClaimsFilter {...summary.filterChoices} filterHook={filterHook} onFiltersApply={summary.handleFiltersApply} />
  );
  return (
    <View style={styles.header}>
      {pageHeader}
      <View style={styles.filterArea}>
        <SearchBar
          filterHook={filterHook}
          filterState={filterState}
          isFilterOpen={isOpen}
          onFilterPress={showClaimsFilters ? togglePanel : undefined}
          onSearchSubmit={summary.handleSearchSubmit}
        />
        {showClaimsFilters && isMobile && isOpen && filterPanel}
        {showClaimsFilters && !isMobile && (
          <Accordion
            expanded={isOpen}
            onExpandedChange={togglePanel}
            testID={testId`filters`}
            title={content.filters}
            variant="compact"
          >
            {filterPanel}
          </Accordion>
        )}
      </View>
      <AppliedFilters filters={appliedFilters} onFilterRemove={removeFilter} onFiltersReset={resetFilters} />
      {summary.hasExportFailed && (
        <Alert
          onClose={summary.closeExportError}
          onRetry={summary.onExportButtonPress}
          testID={testId`export-error`}
          type="error"
        >
          {content.exportError}
        </Alert>
      )}
      {summary.alertError && (
        <Alert onRetry={summary.handleAlertRetry} testID={testId`alert`} type="error">
          {content.lookupError}
        </Alert>
      )}
      {claims.length > 0 && (
        <View style={styles.actions}>
          <LiveRegion message={formatLabel(content.resultCount, { count: claims.length })} style={styles.count}>
            <Text variant="titleSmall">{formatLabel(content.resultCount, { count: claims.length })}</Text>
          </LiveRegion>
          <Button
            icon="download"
            label={content.exportButton}
            loading={summary.isExporting}
            onPress={summary.onExportButtonPress}
            size="sm"
            testID={testId`export`}
            variant="text"
          />
        </View>
      )}
      {claims.length === 0 && summary.isLoading && (
        <ActivityIndicator aria-label={content.loading} color={theme.colors['Schemes/Primary']} size="large" />
      )}
      {claims.length === 0 && !summary.isLoading && !summary.alertError && <EmptyList summary={summary} />}
    </View>
  );
}

/** The whole page scrolls as one list, so that only what is in view is drawn. */
export function ClaimsSummaryListSection({ pageHeader, summary }: ListSectionProps) {
  const { analyticsId, content, isMobile, styles, testId } = useClaimsMicroappContext('claimsSummaryListSection');
  const { claims, clearFirstNewItemIndex, displayCount, expandedRowId, firstNewItemIndex, handleClaimToggle } = summary;
  const navigation = useClaimsNavigation<'ClaimsSummary'>();
  const { scrollTo, scrollTrigger } = useClaimsParams<'ClaimsSummary'>() ?? {};
  const list = useRef<FlatList<ClaimSummaryItem>>(null);
  const resourcesTitle = useRef<Focusable>(null);
  const { onScrollToIndexFailed } = useScrollToClaim({ claims, displayCount, expandedRowId, list });

  const followed = useRef('');
  useEffect(() => {
    const request = scrollTo ? `${scrollTo} ${scrollTrigger}` : '';
    if (followed.current === request) return;
    followed.current = request;
    if (scrollTo === 'resources') {
      list.current?.scrollToEnd({ animated: true });
      resourcesTitle.current?.focus();
    } else if (scrollTo === 'claims' && claims.length > 0) {
      list.current?.scrollToIndex({ animated: true, index: 0, viewPosition: 0 });
    }
  }, [claims.length, scrollTo, scrollTrigger]);

  /** Where the screen reader goes on after the button has added rows. */
  const focusFirstNewItem = useCallback(
    (title: Focusable | null) => {
      if (!title) return;
      title.focus();
      clearFirstNewItemIndex();
    },
    [clearFirstNewItemIndex],
  );

  function loadMore() {
    summary.onMoreLoadButtonClick();
    // Or the side navigation would still stand at the section.
    if (scrollTo) navigation.setParams({ scrollTo: undefined });
  }

  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={claims.slice(0, displayCount)}
      keyExtractor={({ rowId }) => rowId}
      keyboardShouldPersistTaps="handled"
      ListFooterComponent={
        <View style={styles.footer}>
          {claims.length > displayCount && (
            <View style={styles.loadMore}>
              <Text color="Schemes/On Surface Variant" style={styles.loadMoreText}>
                {formatLabel(content.shownCount, { count: claims.length, shown: displayCount })}
              </Text>
              <Button
                analytics={analyticsId`load-more-click`}
                expand={isMobile}
                icon="refresh"
                label={content.loadMore}
                onPress={loadMore}
                testID={testId`load-more`}
                variant="outlined"
              />
            </View>
          )}
          <ClaimsResource titleRef={resourcesTitle} />
        </View>
      }
      ListHeaderComponent={<ListHeader pageHeader={pageHeader} summary={summary} />}
      onScrollToIndexFailed={onScrollToIndexFailed}
      ref={list}
      renderItem={({ index, item }) => (
        <View style={styles.row}>
          <ClaimItemSummary
            claim={item}
            expanded={item.rowId === expandedRowId}
            onToggle={() => handleClaimToggle(item.rowId)}
            targetRef={index === firstNewItemIndex ? focusFirstNewItem : undefined}
          />
        </View>
      )}
      // The search field is part of the list.
      renderScrollComponent={(props) => <KeyboardAwareScrollView {...props} />}
      testID={testId`list`}
    />
  );
}
