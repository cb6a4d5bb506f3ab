/*
 * Reads the category of new items and passes it to the summary under the id MORE. The reader is
 * wrapped, not called, so the reading happens wherever the summary calls it, beneath the inline
 * error boundary.
 */
import { useCallback } from 'react';
import { View } from 'react-native';

import { Engagement } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { HealthNewsCategorySummary } from './HealthNewsCategorySummary';

const { TopicCategory, TopicPseudoCategory } = Engagement;

/** What is new, for the landing. */
export function HealthNewsModule() {
  const { content, engagementContentService, styles, theme } = useMyHealthDashboardContext('healthNewsModule');
  const [categoryReader] = useAsyncResource(engagementContentService.getHealthNewsCategory, { id: TopicCategory.NEW });
  // Each topic is copied with the new id, which leaves the loaded ones as they were.
  // HealthNewsItemTile then leaves out the category name. The wrapper stays the same function
  // until categoryReader changes.
  const healthNewsReader = useCallback(
    () => ({
      id: TopicPseudoCategory.MORE,
      topics: categoryReader().topics.map((topic) => ({ ...topic, categoryId: TopicPseudoCategory.MORE })),
    }),
    [categoryReader],
  );

  return (
    <View style={styles.container}>
      <theme.errorBoundary.inline expectedHeight={240}>
        <HealthNewsCategorySummary
          analyticsSource={Screen.LANDING}
          categoryReader={healthNewsReader}
          largeTile
          moreLabel={content.more}
        />
      </theme.errorBoundary.inline>
    </View>
  );
}
