import { useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';

import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { ScrollView, type ScrollViewHandle, Tabs, useStep } from '@ui';

import { ScrollToTop } from '../../components/ScrollToTop';
import { useContent, useEngagementSdk, useNavigationParams, useStyles } from '../../core/hooks';
import { TAVRIN_ANALYTICS } from '../../tags';
import { NEWS_TAGS } from '../tags';
import { ForYouPage } from './ForYouPage';
import { HealthNewsSaved } from './HealthNewsSaved';

enum FeedTab {
  FOR_YOU = 'foryou',
  SAVED = 'saved',
}

const TABS = [FeedTab.FOR_YOU, FeedTab.SAVED];

/** The health news for the member, and those that they have saved. */
export function HealthNewsFeedScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const { isHealthWise } = useNavigationParams(props);
  const { forYou, saved } = useContent().healthNews.healthNews;
  const { track } = useEngagementSdk();
  const styles = useStyles().healthNews.feed;
  const scrollView = useRef<ScrollViewHandle>(null);
  const [tab, setTab] = useState(FeedTab.FOR_YOU);
  const [returns, setReturns] = useState(0);
  const tabsRef = useRef<HostInstance>(null);
  const pressGuard = useStep(returns, tabsRef);

  const leaveSaved = () => {
    setTab(FeedTab.FOR_YOU);
    setReturns(returns + 1);
  };

  return (
    <>
      <ScrollView ref={scrollView} stickyHeaderIndices={[0]} styles={{ contentContainer: styles.scrollView }}>
        <FocusTarget ref={tabsRef} style={styles.tabContainer}>
          <Tabs
            // The strip keeps its own selection, so the way back from the saved items needs a new one.
            key={returns}
            onTabChange={(_tab, index) => setTab(TABS[index] ?? FeedTab.FOR_YOU)}
            tabs={[{ label: forYou }, { label: saved }]}
          />
        </FocusTarget>
        {tab === FeedTab.SAVED ? (
          <HealthNewsSaved onDismiss={leaveSaved} />
        ) : (
          <ForYouPage isHealthWise={String(isHealthWise) === 'true'} />
        )}
        <View style={styles.bottomButtonContainer}>
          <ScrollToTop
            onPress={() => track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, NEWS_TAGS.BACK_TO_TOP)}
            scrollViewRef={scrollView}
          />
        </View>
      </ScrollView>
      {pressGuard}
    </>
  );
}
