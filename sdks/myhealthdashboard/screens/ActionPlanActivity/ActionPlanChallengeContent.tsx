/*
 * Draws each day of a challenge with its picture, text and links. The links are made from three
 * optional lists joined into one, and a press goes to the handler that the surrounding activity
 * frame provides through the context.
 */
import { use } from 'react';
import { Image, View } from 'react-native';

import { Icon } from '@core/models';
import { Link, ScrollViewContentNoPadding, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { ChallengeDay, ChallengeDetails, ChallengeItem } from '../../services/plans/types';
import { ActivityContext } from './ActivityContext';

/**
 * Puts articles first, then videos, then recipes, and treats a missing list as empty. A day with
 * one recipe and two articles gives article, article, recipe. The ids serve as keys for the joined
 * list, so they must differ across the three kinds within a day.
 */
const itemsOf = ({ articles = [], recipe = [], videos = [] }: ChallengeDay): ChallengeItem[] => [
  ...articles.map((item) => ({ type: 'article' as const, ...item })),
  ...videos.map((item) => ({ type: 'video' as const, ...item })),
  ...recipe.map((item) => ({ type: 'recipe' as const, ...item })),
];

/** The days of a challenge. */
export function ActionPlanChallengeContent({ challenge }: { challenge: ChallengeDetails }) {
  const { getIconNode, styles } = useMyHealthDashboardContext('actionPlanChallengeContent');
  const activityContext = use(ActivityContext);
  // The links cannot work without the frame's handler, so rendering outside
  // `ActionPlanActivityCommon` fails at once and not on the first press.
  if (!activityContext) throw new Error('ActivityContext is not available');

  return (
    <View style={styles.container}>
      {challenge.days.map((day) => (
        <View key={day.id} style={styles.dayContainer}>
          {day.image ? (
            <ScrollViewContentNoPadding noExtraPadding>
              <Image aria-hidden source={{ uri: day.image }} style={styles.dayImage} />
            </ScrollViewContentNoPadding>
          ) : null}
          <Text h4 role="heading" style={styles.dayHeader}>
            {day.title}
          </Text>
          <Text>{day.text}</Text>
          {itemsOf(day).map((item) => (
            <Link
              icon={getIconNode(Icon.CIRCLED_RIGHT)}
              iconEnd
              key={item.id}
              label={item.title}
              onPress={() => activityContext.onActivityPress(item)}
              styles={{ container: styles.activityLink }}
            />
          ))}
        </View>
      ))}
    </View>
  );
}
