/*
 * Puts the whole EOB screen of one claim type together. The loaded EOBs pass through the applied
 * filters and then through the chosen tab, and the result feeds the count, the cards on mobile and
 * the table on a wide window alike. The same filter hook serves the search field, the filter bar
 * and the mobile dialog, so they all work on one state. Downloads are handled here too, and their
 * accessibility dialog sits beside the list.
 */
import { Dialog, LiveRegion, ScrollSurface, Text } from '@microapps/ui';
import { ClaimType } from '@models/lib/claims';
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';

import { EobAccessibilityDialog } from '../eob/EobAccessibilityDialog';
import { groupEobsByIdentifier, isMonthlyEob } from '../eob/eobRecords';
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
  // The list follows the applied state alone, so opening the dialog does not filter anything anew.
  const { appliedState } = filters;
  const filtered = useMemo(() => applyEobFilters(eobData, appliedState), [appliedState, eobData]);
  const [tab, setTab] = useState<EobTab>('TRANSACTIONAL');

  // Tabs need both kinds of EOB. Three monthly EOBs give a set of one value and no tabs; adding
  // one transactional EOB gives two values and the tabs appear. The unfiltered data is counted, so
  // a filter that leaves one kind does not take the tabs away.
  const hasTabs = useMemo(() => hasMonthlyEob && new Set(eobData.map(isMonthlyEob)).size > 1, [eobData, hasMonthlyEob]);
  // Without tabs the chosen tab must be ignored. It starts as 'TRANSACTIONAL' and would otherwise
  // hide each EOB of a list that has only monthly ones.
  const shown = useMemo(
    () => (hasTabs ? filtered.filter((eob) => isMonthlyEob(eob) === (tab === 'MONTHLY_EOB')) : filtered),
    [filtered, hasTabs, tab],
  );
  // The choices come from all loaded EOBs rather than the filtered ones, so picking one member
  // does not remove the others from the filter.
  const choices = useEobSummaryListHeader(eobData);
  return {
    filterProps: { ...choices, eobType, filters },
    hasTabs,
    setTab,
    shown,
  };
}

function ListHeader({ eobType, list }: { eobType: ClaimType; list: ReturnType<typeof useEobSummaryList> }) {
  const { content, styles, testId } = useClaimsMicroappContext('eobSummaryListHeader');
  const { filterProps, hasTabs, setTab, shown } = list;
  const { appliedState, onModalOpen, onSearch } = filterProps.filters;
  // Counts identifiers, not records, in line with the grouping of the table: two records with the
  // same identifier are one EOB here.
  const total = groupEobsByIdentifier(shown).length;
  const count = total === 1 ? content.oneEob : formatLabel(content.eobCount, { count: total });
  return (
    <View style={styles.container}>
      <EobSummaryHeader eobType={eobType} />
      <GoDigitalOffer />
      {hasTabs && <EobTabs eobType={eobType} onTabPress={setTab} />}
      <View style={styles.search}>
        <View style={styles.field}>
          <EobSearchClaim onSearch={onSearch} value={appliedState.searchQuery} />
        </View>
        <EobFilters {...filterProps} onFilterButtonPress={onModalOpen} />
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
  const { filterProps, shown } = list;
  const { appliedState, isModalVisible, onFiltersApply, onModalClose, resetFilters } = filterProps.filters;
  const searchQueryPresent = appliedState.searchQuery !== '';
  // Passed on as an element, not as a component made in this render. A new component type on each
  // render would mount the search field again and lose its focus and draft.
  const header = <ListHeader eobType={eobType} list={list} />;
  const eobs = { downloadingEobId, eobData: shown, onEobDownload: handleEobDownload };

  return (
    <View style={styles.container}>
      {isMobile ? (
        <EobSummaryCard
          {...eobs}
          eobType={eobType}
          listHeaderComponent={header}
          searchQueryPresent={searchQueryPresent}
        />
      ) : (
        <ScrollSurface contentContainerStyle={styles.desktopScroll} tabIndex={0}>
          {header}
          {shown.length > 0 ? <EobSummaryTable {...eobs} /> : <EobEmptyState searchQueryPresent={searchQueryPresent} />}
        </ScrollSurface>
      )}
      <Dialog
        actions={[
          { label: content.resetAllFilters, onPress: resetFilters },
          { label: content.applyAllFilters, onPress: onFiltersApply },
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
  // Medical stands in both when the route has no parameters and when they lack a type.
  const { eobType = ClaimType.Medical } = useClaimsParams<'ClaimsEobSummary'>() ?? {};
  // The key mounts the screen anew when the type changes, so local state such as the chosen tab
  // does not carry over from one type to the next.
  return <EobsOfType eobType={eobType} key={eobType} />;
});
