/*
 * Lays out the statements screen: optional tabs on top, then a list by month with its search and
 * filter bar. `useEobsSummary` owns the tab and the refined list; a tab press goes back to it
 * through `onPressTab` and returns as other `items`. The bar and the list work on the same `list`
 * object, so what the bar refines is what the list shows.
 */
import { View } from 'react-native';

import { Tabs } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsRefineBar } from '../../components/List/ClaimsRefineBar';
import { MonthList } from '../../components/List/MonthList';
import { CLAIMS_TAGS } from '../../contract';
import { EobDetails } from './EobDetails';
import { EobManagePaperless } from './EobManagePaperless';
import { EobTabsType, getEobDate, useEobsSummary } from './useEobsSummary';

function EobTabs({ onPressTab }: { onPressTab: (tabType: EobTabsType) => void }) {
  const { content, metrics, styles } = useClaimsContextOnly();
  const tabs = [
    { label: content.eobsSummaryScreen.eobStatement, onTabSelect: () => onPressTab(EobTabsType.TRANSACTIONAL) },
    {
      label: content.eobsSummaryScreen.monthlyEob,
      // Only this tab is tracked, and the action is sent before the tab changes.
      onTabSelect() {
        metrics.trackAction(CLAIMS_TAGS.ACTIONS.EOB_CENTER_MONTHLY_EOB_TAB);
        onPressTab(EobTabsType.MONTHLY);
      },
    },
  ];
  return (
    <View style={styles.eobsSummary.tabsContainer}>
      <Tabs inline tabs={tabs} />
    </View>
  );
}

/**
 * An empty result has two readings: with a search text it is reported as an unmatched claim
 * number, without one as having no statements. `isMonthly` is passed on to each row because it
 * decides whether the PDF link opens a drawer or downloads.
 */
export function EobsSummary() {
  const { content, hasTabs, isMedical, isMonthly, list, onPressTab, styles, tags } = useEobsSummary();
  return (
    <View style={styles.container}>
      {hasTabs && <EobTabs onPressTab={onPressTab} />}
      <MonthList
        controls={
          <ClaimsRefineBar
            list={list}
            tags={tags}
            testIDs={{
              filter: 'claims.eobsSummary.filter.filterButton',
              search: 'eobs.eobsSummary.filter.searchClaimNumber',
            }}
            title={content.eobsFilterCriteria.title}
          />
        }
        emptyText={list.searchText ? content.invalidClaimNumber : content.emptyEobs}
        getDate={getEobDate}
        getKey={({ uid }) => uid}
        header={isMedical ? <EobManagePaperless /> : undefined}
        items={list.items}
        renderItem={(eob) => <EobDetails eob={eob} isMonthly={isMonthly} />}
        testID="claims.eobsSummary"
      />
    </View>
  );
}
