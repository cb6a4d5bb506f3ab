/*
 * Lays out the top of a piece of content: the picture or video handed in as children, a row of
 * controls under it, then category, title and subtitle. It keeps no state, so everything follows
 * from the item and from whether an action plan led here. Coming from a plan swaps the floating
 * buttons for the rewards tooltip.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Engagement } from '@core/models';
import { ScrollViewContentNoPadding, Text } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsArticle, HealthNewsContentParams, HealthNewsRecipe } from '../../services/news/types';
import { ChallengeRewardsTooltip } from '../plans/ChallengeRewardsTooltip';
import { HealthNewsFloatingButtons } from './HealthNewsFloatingButtons';

interface HealthNewsHeaderProps {
  /** The picture or the video. */
  children: ReactNode;
  fromActionPlan?: HealthNewsContentParams['fromActionPlan'];
  item: HealthNewsArticle | HealthNewsRecipe;
}

/** The top of an article, a recipe or a video. */
export function HealthNewsHeader({ children, fromActionPlan, item }: HealthNewsHeaderProps) {
  const { content, styles } = useMyHealthDashboardContext('healthNewsHeader');
  const { categoryId, contentProvider, subtitle, title } = item;
  // One reason is enough to hide the buttons: a plan led here, Healthwise wrote the item, or its
  // category is on the list. The check for undefined lets an item without a category keep its
  // buttons.
  const hideActions =
    Boolean(fromActionPlan) ||
    contentProvider === Engagement.HealthNewsAuthor.HEALTHWISE ||
    (categoryId !== undefined && Engagement.hideActionsForCategoryId.includes(categoryId));
  // Falsy without a category, for the care manager and for an id that has no name, and then no
  // category line is drawn.
  const category =
    categoryId && categoryId !== Engagement.TopicPseudoCategory.CARE_MANAGER && content.categoryName[categoryId];

  return (
    <View style={styles.container}>
      <ScrollViewContentNoPadding noExtraPadding top>
        {children}
        <View style={styles.buttonsContainer}>
          <View style={styles.challengeRewardTooltipContainer}>{fromActionPlan && <ChallengeRewardsTooltip />}</View>
          {!hideActions && <HealthNewsFloatingButtons analyticsSource={Screen.HEALTH_NEWS_CONTENT} item={item} />}
        </View>
      </ScrollViewContentNoPadding>
      <View style={styles.headerContainer}>
        {category ? (
          <Text h6 style={styles.categoryHeader}>
            {category}
          </Text>
        ) : null}
        <Text h2 role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle ? (
          <Text h5 style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
      </View>
    </View>
  );
}
