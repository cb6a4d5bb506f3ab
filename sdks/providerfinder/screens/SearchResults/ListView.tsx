import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon, ProviderFinder } from '@core/models';
import { Link, Text } from '@ui';

import { Alerts } from '../../components/Alerts/Alerts';
import { DisclaimerLink } from '../../components/Disclaimers/DisclaimerLink';
import { FootNotes } from '../../components/FootNotes/FootNotes';
import { FreeTextSearchNotice } from '../../components/FreeTextSearch/FreeTextSearchNotice';
import { SearchResultAlerts } from '../../components/SearchResultAlerts/SearchResultAlerts';
import { UtilityButton } from '../../components/UtilityButton/UtilityButton';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchResult } from '../../services/types';
import { getProcedureCode } from '../../utils/procedureCode';
import type { ResultsSearch } from '../../utils/resultsSearch';
import { getWantedTypes } from '../../utils/searchRequests';
import { Pagination } from './Pagination';
import { ResultCards } from './ResultCards';
import type { SearchResultsContent } from './useSearchResultsContent';

interface ListViewProps {
  isLoadingPage: boolean;
  onPageChange: (pageNumber: number) => void;
  result: SearchResult;
  results: SearchResultsContent;
  search: ResultsSearch;
}

/** Everyone whom the search found, a page at a time. */
export function ListView({ isLoadingPage, onPageChange, result, results, search }: ListViewProps) {
  const { content, isCompareMode, state, styles, testId } = results;
  const listStyles = useProviderFinderContext('listView').styles;
  const [showFootNote, setShowFootNote] = useState(false);
  const { increasedRadius, pageNumber, pageSize, providers, rules, totalRecords } = result;
  const providerTypeCodes = getWantedTypes(search);
  const procedureCode = getProcedureCode(search);
  const first = (pageNumber - 1) * pageSize + 1;
  const filterCount = state.appliedFiltersCount;

  return (
    <View style={listStyles.listViewContainer}>
      <View style={styles.controls}>
        <UtilityButton
          icon={Icon.SORTING_OPTIONS}
          label={filterCount > 0 ? formatLabel(content.filtersApplied, { count: filterCount }) : content.filters}
          onPress={results.onFilterPress}
          testID={testId`filters`}
        />
        <UtilityButton
          icon={Icon.SORTING_ARROWS}
          label={content.sort}
          onPress={results.onSortPress}
          testID={testId`sort`}
        />
        {results.canCompare && !isCompareMode && totalRecords > 1 && (
          <UtilityButton
            icon={Icon.OVERVIEW_PAGES_3}
            label={content.compare}
            onPress={results.onComparePress}
            testID={testId`compare`}
          />
        )}
      </View>
      <FreeTextSearchNotice query={search.query ?? ''} />
      <Alerts
        procedureCode={procedureCode}
        providers={providers}
        providerTypeCodes={providerTypeCodes}
        taxonomies={search.searchCriteria?.taxonomyCodes}
      />
      <SearchResultAlerts increasedRadius={increasedRadius} rules={rules} totalRecords={totalRecords} />
      {totalRecords > 0 && (
        <Text aria-live="polite" bodySmall role="status" style={listStyles.showingResultsText} testID={testId`count`}>
          {formatLabel(content.showing, { first, last: first + providers.length - 1, total: totalRecords })}
        </Text>
      )}
      <ResultCards procedureCode={procedureCode} providers={providers} results={results} />
      <Pagination
        isLoading={isLoadingPage}
        onPageChange={onPageChange}
        pageCount={Math.ceil(totalRecords / pageSize)}
        pageNumber={pageNumber}
      />
      <DisclaimerLink
        resultHasProviderPdtKey={providers.some(({ pdtKey }) => pdtKey !== undefined)}
        rules={rules}
        scenario={search.scenario}
      />
      {providerTypeCodes?.includes(ProviderFinder.ProviderTypeCode.URGENT_CARE) && (
        <Link label={content.footNotes} onPress={() => setShowFootNote(true)} testID={testId`footNotes`} />
      )}
      <FootNotes onRequestClose={() => setShowFootNote(false)} showFootNote={showFootNote} />
    </View>
  );
}
