/*
 * Switches the landing page between current and future cards. The tab and the selection live in
 * the shared card data, so a switch resets the chips and both lists of ticks together, and no tick
 * from the old tab is carried over.
 */
import { HealthIdentificationCardStatus as Status } from '@models/lib/idcard';

import { filterPatientsByStatus, getAllNonTransientCardIdsFromPatients, getMemberId } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { useIdCardComponentContext } from '../useIdCardComponentContext';

/**
 * Must keep the order of `tabs` below, because the active tab is handed back as an index into this
 * list: Active is 0 and FutureActive is 1.
 */
const STATUSES = [Status.Active, Status.FutureActive] as const;

/** The cards of today and those of cover that is yet to start. A change selects all that the tab holds. */
export function useIdCardTabs() {
  const { content, testId } = useIdCardComponentContext('idCardList');
  const { activeTab, idCardData, ...data } = useIdCardDataContext();

  function selectTab(status: Status) {
    // Filters by the new status, as `activeTab` still holds the old one during this call.
    const patients = filterPatientsByStatus(idCardData.patient, status);
    data.setActiveTab(status);
    data.setSelectedCheckboxIds(patients.map(getMemberId));
    data.setSelectedChipPatientIds('all');
    data.setSelectedCardIds(getAllNonTransientCardIdsFromPatients(patients));
  }
  return {
    activeTab: STATUSES.indexOf(activeTab),
    shouldShowTabs: STATUSES.every((status) => filterPatientsByStatus(idCardData.patient, status).length > 0),
    tabs: [
      { label: content.active, onTabSelect: () => selectTab(Status.Active), testID: testId`tab-active` },
      { label: content.future, onTabSelect: () => selectTab(Status.FutureActive), testID: testId`tab-future` },
    ],
    tabsLabel: content.tabsLabel,
  };
}
