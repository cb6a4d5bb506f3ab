/*
 * Puts the recommended and the saved health news under two tabs. Only the selected one is mounted,
 * so a change of tab drops the local state of the other. The saved list can also send the member
 * back to the first tab by itself.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Tabs } from '@ui';

import { useHealthNewsHeaderSearchButton } from '../../components/news/useHealthNewsHeaderSearchButton';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { HealthNewsRecommended } from './HealthNewsRecommended';
import { HealthNewsSaved } from './HealthNewsSaved';

/**
 * The values have to follow the order of the tabs below, because the index from onTabChange is
 * stored as it comes: index 1 is SAVED.
 */
enum NewsTab {
  FOR_YOU,
  SAVED,
}

export function MyHealthNews() {
  const { content, styles, testId } = useMyHealthDashboardContext('myHealthNews');
  const [selectedTab, setSelectedTab] = useState(NewsTab.FOR_YOU);
  const [returns, setReturns] = useState(0);
  useHealthNewsHeaderSearchButton({
    analytics: { tag: MY_HEALTH_DASHBOARD_TAGS.ACTIONS.MY_HEALTH_NEWS_HEADER_SEARCH },
  });
  useAnalyticsOnFocus({ tag: MY_HEALTH_DASHBOARD_TAGS.STATES.MY_HEALTH_NEWS_LANDING });

  return (
    <View style={styles.container}>
      <Tabs
        // The strip keeps its own selection, so the way back from the saved items needs a new one.
        key={returns}
        onTabChange={(_tab, index) => setSelectedTab(index)}
        styles={{ container: styles.tabsContainer }}
        tabs={[
          { label: content.forYouTab, testID: testId('forYouTab') },
          { label: content.savedTab, testID: testId('savedTab') },
        ]}
      />
      {selectedTab === NewsTab.FOR_YOU ? (
        <HealthNewsRecommended />
      ) : (
        <HealthNewsSaved
          onViewArticlesPress={() => {
            // Both updates are needed: this one swaps the content, the next one changes the key of
            // the strip, from 0 to 1 the first time, and so remounts it.
            setSelectedTab(NewsTab.FOR_YOU);
            setReturns(returns + 1);
          }}
        />
      )}
    </View>
  );
}
