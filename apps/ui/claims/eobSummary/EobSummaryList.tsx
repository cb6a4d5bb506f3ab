import { Dialog, LiveRegion, ScrollSurface, Text } from '@microapps/ui';
import { ClaimType } from '@models/lib/claims';
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';

import { EobAccessibilityDialog } from '../eob/EobAccessibilityDialog';
import { isMonthlyEob } from '../eob/eobRecords';
import { GoDigitalOffer } from '../eob/GoDigitalOffer';
import { useEobData } from '../eob/useEobData';
import { useEobDocuments } from '../eob/useEobDocuments';
import { EobFilters, EobFiltersContent } from '../eobFilters/EobFilters';
import { applyEobFilters } from '../eobFilters/filterEobs';
import { useEobFilters } from '../eobFilters/useEobFilters';
import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useClaimsParams } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { EobSearchClaim } from './EobSearchClaim';
import { EobEmptyState, EobSummaryCard } from './EobSummaryCard';
import { EobSummaryHeader } from './EobSummaryHeader';
import { EobSummaryTable } from './EobSummaryTable';
import { type EobTab, EobTabs } from './EobTabs';
import { useEobSummaryListHeader } from './useEobSummaryListHeader';

function useEobSummaryList(eobType: ClaimType) {
  const { eobData, hasMonthlyEob } = useEobData(eobType);
  const filters = useEobFilters();
  const { filterState, setSearchQuery } = filters;
  const [applied, setApplied] = useState(filterState);
  const filtered = useMemo(() => applyEobFilters(eobData, applied), [applied, eobData]);
  const [searched, setSearched] = useState('');
  const [tab, setTab] = useState<EobTab>('TRANSACTIONAL');

  const hasTabs = useMemo(() => hasMonthlyEob && new Set(eobData.map(isMonthlyEob)).size > 1, [eobData, hasMonthlyEob]);
  const shown = useMemo(
    () => (hasTabs ? filtered.filter((eob) => isMonthlyEob(eob) === (tab === 'MONTHLY_EOB')) : filtered),
    [filtered, hasTabs, tab],
  );
  const header = useEobSummaryListHeader({ eobData, filters, onFiltersApplied: setApplied });
  return {
    filterProps: {
      ...header,
      eobType,
      filters,
      onFiltersReset() {
        setSearched('');
        header.onFiltersReset();
      },
    },
    hasTabs,
    onSearch(searchQuery: string) {
      setSearchQuery(searchQuery);
      setSearched(searchQuery);
      setApplied({ ...filterState, searchQuery });
    },
    searched,
    setTab,
    shown,
  };
}

function ListHeader({ eobType, list }: { eobType: ClaimType; list: ReturnType<typeof useEobSummaryList> }) {
  const { content, styles, testId } = useClaimsMicroappContext('eobSummaryListHeader');
  const { filterProps, hasTabs, onSearch, searched, setTab, shown } = list;
  const count = shown.length === 1 ? content.oneEob : formatLabel(content.eobCount, { count: shown.length });
  return (
    <View style={styles.container}>
      <EobSummaryHeader eobType={eobType} />
      <GoDigitalOffer />
      {hasTabs && <EobTabs eobType={eobType} onTabPress={setTab} />}
      <View style={styles.search}>
        <View style={styles.field}>
          <EobSearchClaim onSearch={onSearch} value={searched} />
        </View>
        <EobFilters {...filterProps} onFilterButtonPress={filterProps.filters.onModalOpen} />
      </View>
      <LiveRegion message={count}>
        <Text testID={testId`count`} variant="titleSmall">
          {count}
        </Text>
      </LiveRegion>
    </View>
  );
}

function EobsOfType({ eobType }: { eobType: ClaimType }) {
  const { isMobile, styles } = useClaimsMicroappContext('eobSummaryList');
  const { content } = useClaimsMicroappContext('eobFilters');
  const { accessibilityDialog, downloadingEobId, handleEobDownload } = useEobDocuments(eobType);
  const list = useEobSummaryList(eobType);
  const { filterProps, searched, shown } = list;
  const { isModalVisible, onModalClose } = filterProps.filters;
  const header = <ListHeader eobType={eobType} list={list} />;
  const eobs = { downloadingEobId, eobData: shown, onEobDownload: handleEobDownload };

  return (
    <View style={styles.container}>
      {isMobile ? (
        <EobSummaryCard {...eobs} eobType={eobType} listHeaderComponent={header} searchQueryPresent={searched !== ''} />
      ) : (
        <ScrollSurface contentContainerStyle={styles.desktopScroll} tabIndex={0}>
          {header}
          {shown.length > 0 ? <EobSummaryTable {...eobs} /> : <EobEmptyState searchQueryPresent={searched !== ''} />}
        </ScrollSurface>
      )}
      <Dialog
        actions={[
          { label: content.resetAllFilters, onPress: filterProps.onFiltersReset },
          { label: content.applyAllFilters, onPress: filterProps.onFiltersApply },
        ]}
        onDismiss={onModalClose}
        visible={isMobile && isModalVisible}
      >
        <EobFiltersContent {...filterProps} />
      </Dialog>
      <EobAccessibilityDialog {...accessibilityDialog} />
    </View>
  );
}

/** The EOBs of one type. */
export const EobSummaryList = withClaimsLayout(function EobSummaryList() {
  const { eobType = ClaimType.Medical } = useClaimsParams<'ClaimsEobSummary'>() ?? {};
  return <EobsOfType eobType={eobType} key={eobType} />;
});
