/*
 * Shows the recommended health news as one list, with a heading and a link to the interests drawer
 * above the category summaries. The sections and their readers come from useHealthNewsRecommended.
 * An invisible loader in the list header reads the general categories and reports back to the
 * hook, which then adds their sections to the list. The loader and the rows sit in error
 * boundaries of their own, so a reader that fails takes down just its own part. A save in the
 * drawer also goes back to the hook.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, View } from 'react-native';

import { Icon } from '@core/models';
import { Link, Text } from '@ui';

import { HealthNewsCategorySummary } from '../../components/news/HealthNewsCategorySummary';
import { ScrollToTop, useScrollToTopFlatList } from '../../components/news/ScrollToTop';
import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { UpdateInterestsDrawer } from './UpdateInterestsDrawer';
import { type Section, useHealthNewsRecommended } from './useHealthNewsRecommended';

/**
 * Draws nothing. It exists so that the reader is called inside a boundary of its own: while the
 * reader suspends or throws, this component does not mount and its effect does not run, so onLoad
 * follows a successful read.
 */
function CategoriesLoader({ categoriesReader, onLoad }: { categoriesReader: () => unknown; onLoad: () => void }) {
  const categories = categoriesReader();
  const report = useEffectEvent(onLoad);
  // Runs again for a new categories result, but not for a new onLoad function, which the hook
  // makes on each render. useEffectEvent keeps onLoad out of the dependencies and still calls the
  // latest one.
  useEffect(() => report(), [categories]);
  return null;
}

export function HealthNewsRecommended() {
  const { content, getIconNode, styles, testId, theme } = useMyHealthDashboardContext('healthNewsRecommended');
  const { categoriesReader, onCategoriesLoad, onInterestsSaved, sections } = useHealthNewsRecommended();
  const { flatListRef, onScroll, showMoveToTopIndicator } = useScrollToTopFlatList<Section>();
  const [updateInterestsVisible, setUpdateInterestsVisible] = useState(false);
  const Boundary = theme.errorBoundary.inline;

  return (
    <View style={styles.container}>
      <ScrollToTop scrollViewRef={flatListRef} showMoveToTopIndicator={showMoveToTopIndicator}>
        <FlatList
          ref={flatListRef}
          contentContainerStyle={styles.contentContainer}
          data={sections}
          initialNumToRender={1}
          ListHeaderComponent={
            <>
              <Text h1 role="heading" style={styles.recommendedHeader} testID={testId('recommendedHeader')}>
                {content.recommendedHeader}
              </Text>
              <Text style={styles.recommendedSubtitle}>{content.recommendedSubtitle}</Text>
              <Link
                icon={getIconNode(Icon.LOGIN)}
                iconEnd
                label={content.updateInterests}
                onPress={() => setUpdateInterestsVisible(true)}
                styles={styles.updateInterestsLink}
                testID={testId('updateInterestsButton')}
              />
              <Boundary expectedHeight={0}>
                <CategoriesLoader categoriesReader={categoriesReader} onLoad={onCategoriesLoad} />
              </Boundary>
            </>
          }
          onScroll={onScroll}
          renderItem={({ item }) => (
            <Boundary expectedHeight={240}>
              <HealthNewsCategorySummary
                analyticsSource={Screen.HEALTH_NEWS_LANDING}
                categoryReader={item.categoryReader}
              />
            </Boundary>
          )}
          scrollEventThrottle={100}
        />
      </ScrollToTop>
      <UpdateInterestsDrawer
        onRequestClose={() => setUpdateInterestsVisible(false)}
        onSaved={onInterestsSaved}
        visible={updateInterestsVisible}
      />
    </View>
  );
}
