/*
 * Draws a news topic as a card in several looks and opens its detail page when pressed. The
 * exported cards all go through `TopicMediaCard`, which takes picture, title and saved state from
 * the topic; each card adds its type and its own press handler. The handlers differ in what they
 * track, and then hand over to `navigateToCardDetail`. Bookmark presses take another way: they go
 * up through `onIconPress` with the topic, and the cards keep no saved state of their own.
 */
import { MediaCard, MediaCardType } from '@components';
import type { ComponentProps } from 'react';

import { useHasLargeText } from '@ui';

import { EngagementRoutes } from '../../contract';
import { getEngagement, type Engagement } from '../../core/Engagement';
import { useContent, useNavigate, useStyles } from '../../core/hooks';
import { TAVRIN_ANALYTICS } from '../../tags';
import { careManagerOptions, navigateToCardDetail } from '../navigateToCardDetail';
import { NEWS_TAGS } from '../tags';
import type { ContentDetail } from '../types';

type MediaCardProps = ComponentProps<typeof MediaCard>;

/**
 * `isWanted` is the state that the press asks for, not the one the topic has now. Without
 * `onIconPress`, a press on the icon does nothing.
 */
export interface NewsCardProps {
  onIconPress?: (topic: ContentDetail, isWanted: boolean) => void;
  topic: ContentDetail;
}

/**
 * When set, the card hides its bookmark icon, tracks the press as a care manager tile and opens
 * the page with `careManagerOptions`. When absent, none of this happens.
 */
interface TopicCardProps extends NewsCardProps {
  isHealthWise?: boolean;
}

type TopicMediaCardProps = NewsCardProps &
  Pick<MediaCardProps, 'category' | 'hideShadow' | 'iconHidden' | 'onPress' | 'type'>;

/** The look that all cards of an item share. */
export function TopicMediaCard({ onIconPress, topic, ...props }: TopicMediaCardProps) {
  const { save } = useContent().healthNews.healthNews;
  const { card } = useStyles().healthNews;
  // Needs an entry for each type that a card here passes. The large text hook runs while this
  // object is built, whatever the type, which keeps the order of hooks the same at each render.
  // Only the horizontal card changes with large text.
  const sheets = {
    [MediaCardType.HORIZONTAL]: useHasLargeText() ? card.narrow : undefined,
    [MediaCardType.SMALL]: card.small,
    [MediaCardType.VERTICAL]: undefined,
  };
  return (
    <MediaCard
      {...props}
      accessibilityLabel={`${save}: ${topic.title}`}
      image={{ uri: topic.image }}
      onIconPress={(isWanted) => onIconPress?.(topic, isWanted)}
      selected={Boolean(topic.isSaved)}
      showMask={topic.contentType}
      styleOverrides={sheets[props.type]}
      title={topic.title}
    />
  );
}

/**
 * The title goes in through a function because `replace` gives `$` a special meaning in a
 * replacement string: "Save $$ now" would come out as "Save $ now". A topic without a title isn't
 * tracked, but its page still opens.
 */
function onPressTopic(navigate: Engagement['navigate'], topic: ContentDetail, isHealthWise = false): void {
  if (isHealthWise && topic.title)
    getEngagement().track(
      EngagementRoutes.HEALTH_NEWS,
      NEWS_TAGS.CARE_MANAGER_TILE.replace('{title}', () => topic.title),
    );
  navigateToCardDetail(navigate, topic, isHealthWise ? careManagerOptions : undefined);
}

/** The first item of a section of the feed. */
export function NewsFeedTopicHeaderCard({ isHealthWise, ...props }: TopicCardProps) {
  const navigate = useNavigate();
  return (
    <TopicMediaCard
      {...props}
      iconHidden={isHealthWise}
      onPress={() => onPressTopic(navigate, props.topic, isHealthWise)}
      type={MediaCardType.VERTICAL}
    />
  );
}

export function NewsFeedTopicCard({ isHealthWise, ...props }: TopicCardProps) {
  const navigate = useNavigate();
  return (
    <TopicMediaCard
      {...props}
      category={props.topic.category.name}
      iconHidden={isHealthWise}
      onPress={() => onPressTopic(navigate, props.topic, isHealthWise)}
      type={MediaCardType.SMALL}
    />
  );
}

/**
 * Returns the press handler that both dashboard news cards share, so they report the same tag. The
 * hook itself must run during render; tracking and navigation wait for the press.
 */
function useOpenFromDashboard(topic: ContentDetail) {
  const navigate = useNavigate();
  return () => {
    getEngagement().track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, NEWS_TAGS.DASHBOARD_TILE);
    navigateToCardDetail(navigate, topic);
  };
}

/** The first of the dashboard's news. */
export function HealthNewsHeaderCard(props: NewsCardProps) {
  const onPress = useOpenFromDashboard(props.topic);
  return <TopicMediaCard {...props} hideShadow onPress={onPress} type={MediaCardType.VERTICAL} />;
}

export function HealthNewsCard(props: NewsCardProps) {
  const onPress = useOpenFromDashboard(props.topic);
  return <TopicMediaCard {...props} onPress={onPress} type={MediaCardType.SMALL} />;
}

export function WhatsNewCard(props: NewsCardProps) {
  const navigate = useNavigate();
  const { topic } = props;
  // Tracks the title under the dashboard screen, again through a function so that `$` stays as
  // written. An untitled topic is opened without being tracked.
  const onPress = () => {
    const { ACTION, SCREEN } = TAVRIN_ANALYTICS;
    if (topic.title)
      getEngagement().track(
        SCREEN.DASHBOARD,
        ACTION.WHATS_NEW_ARTICLE.replace('{title}', () => topic.title),
      );
    navigateToCardDetail(navigate, topic);
  };
  return <TopicMediaCard {...props} onPress={onPress} type={MediaCardType.SMALL} />;
}

/** An item in a list of one column. */
export function HealthNewsCell(props: NewsCardProps) {
  const navigate = useNavigate();
  return (
    <TopicMediaCard
      {...props}
      category={props.topic.category.name}
      hideShadow
      onPress={() => navigateToCardDetail(navigate, props.topic)}
      type={MediaCardType.HORIZONTAL}
    />
  );
}
