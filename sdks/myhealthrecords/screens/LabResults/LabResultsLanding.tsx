/*
 * Lays out the lab results screen: two tabs, a drawer that asks before a favorite is added, a
 * banner and the history modal. LabResultsLanding keeps the chosen tab, and LabResultsBody holds
 * the rest. The body passes its actions down through LabResultsContext: adding goes through
 * useAddFavorites and the drawer, removing calls the service at once, and the graph button stores
 * the observation whose history is to open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { showErrorModal } from '@core/events';
import { formatLabel } from '@core/format';
import { useAction, useAnalyticsOnFocus } from '@core/hooks';
import { BannerAlert, Drawer, Tabs, Text } from '@ui';

import { SubcategoryTemplate } from '../../components/SubcategoryTemplate/SubcategoryTemplate';
import { LabResultTab } from '../../contract';
import { getUserId, useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { Observation } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';
import { Favorites } from './favorites/Favorites';
import { HistoricalObservationsGraphNestedModal } from './history/HistoricalObservationsGraphNestedModal';
import { LabResults } from './LabResults';
import { LabResultsContext } from './LabResultsContext';
import { useAddFavorites } from './useAddFavorites';

/**
 * The order of the tabs on screen. The index in this list is also what Tabs starts from, 0 for the
 * lab results and 1 for the favorites, so a tab that can be chosen has to be in it.
 */
const TABS = [LabResultTab.LAB_RESULTS, LabResultTab.FAVORITES];

interface LabResultsBodyProps {
  onTabChange: (tab: LabResultTab) => void;
  tab: LabResultTab;
}

/**
 * The tab comes from the parent, so the choice outlives a remount of this body below the template.
 */
function LabResultsBody({ onTabChange, tab }: LabResultsBodyProps) {
  const { content, myHealthRecordsService, state, styles } = useMyHealthRecordsContextOnly();
  const { addFavorites, banner, tabs } = content.labResults;
  const { addFavoriteBannerAlertRef, drawerDescription, drawerTitle, isDrawerOpen, isLoading, ...add } =
    useAddFavorites();
  // Also says whether the modal is open: undefined means closed, and closing it sets undefined
  // again.
  const [historyOf, setHistoryOf] = useState<Observation>();
  // Unlike adding, this asks nothing first. A failure goes to showErrorModal.
  const remove = useAction(
    (observation: Observation) => myHealthRecordsService.deletePreferences(observation, getUserId(state)),
    showErrorModal,
  );

  // One flag for both kinds of change: while an addition or a removal runs, the hearts below this
  // context are disabled together, so a second change can't start from them.
  const actions = {
    isChangingFavorite: isLoading || remove.loading,
    onAddFavoritePress: add.onAddFavoritePress,
    onHistoricalObservationGraphIconPress: setHistoryOf,
    onRemoveFavoritePress: (observation: Observation) => void remove.run(observation),
  };

  return (
    <>
      <Tabs
        initialTab={TABS.indexOf(tab)}
        inline
        onTabChange={({ value }) => onTabChange(value)}
        styles={styles.labResultsLanding.tabs}
        tabs={TABS.map((value) => ({ label: tabs[value], testID: `myHealthRecords.tab.${value}`, value }))}
      />
      {/* Stays behind the favorites, so that the list is as it was on the way back. */}
      <View style={tab !== LabResultTab.LAB_RESULTS && styles.labResultsLanding.hidden}>
        <LabResultsContext value={actions}>
          <LabResults />
        </LabResultsContext>
      </View>
      {tab === LabResultTab.FAVORITES && <Favorites />}
      <Drawer
        buttons={[
          {
            loading: isLoading,
            onPress: add.onAddButtonPress,
            testID: 'myHealthRecords.addFavorite',
            title: addFavorites.buttonTitle,
          },
          { inverted: true, onPress: add.onCancelPress, title: addFavorites.cancel },
        ]}
        onRequestClose={add.onCancelPress}
        title={drawerTitle}
        visible={isDrawerOpen}
      >
        <Text style={styles.labResultsLanding.description}>{drawerDescription}</Text>
      </Drawer>
      <BannerAlert
        body={formatLabel(banner.addedBody, { name: drawerTitle })}
        ref={addFavoriteBannerAlertRef}
        testID="myHealthRecords.favoriteAdded"
        title={banner.added}
      />
      {historyOf && (
        <HistoricalObservationsGraphNestedModal observation={historyOf} onClosePress={() => setHistoryOf(undefined)} />
      )}
    </>
  );
}

/** The laboratory reports, and in a second tab the favorite results over time. */
export function LabResultsLanding() {
  const [tab, setTab] = useState(LabResultTab.LAB_RESULTS);
  useAnalyticsOnFocus({ tag: MY_HEALTH_RECORDS_TAGS.STATES.VIEW_LAB_RESULTS });
  return (
    <SubcategoryTemplate>
      <LabResultsBody onTabChange={setTab} tab={tab} />
    </SubcategoryTemplate>
  );
}
