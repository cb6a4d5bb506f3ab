/*
 * Draws one or two cards side by side for the topic page and handles their taps. `isHealthWise`
 * marks the care manager's list and changes three things: the save icon is hidden, taps are
 * tracked, and items open with the care manager's options. Saving happens at once, whereas
 * unsaving is handed to the parent, which asks first.
 */
import { MediaCardType } from '@components';

import { EngagementRoutes } from '../../contract';
import { getEngagement, type Engagement } from '../../core/Engagement';
import { useNavigate } from '../../core/hooks';
import { CardRow } from '../cards/CardRow';
import { TopicMediaCard } from '../cards/cards';
import { careManagerOptions, navigateToCardDetail } from '../navigateToCardDetail';
import { NEWS_TAGS } from '../tags';
import type { ContentDetail } from '../types';
import { useHealthNewsCache } from '../useHealthNewsCache';

interface TopicContentProps {
  headerText: string;
  isHealthWise: boolean;
  /** Asks before the item leaves the saved ones. */
  setUnsaveTopic: (topic: ContentDetail) => void;
}

function onPressTopic(
  headerTitle: string,
  navigate: Engagement['navigate'],
  topic: ContentDetail,
  { isHealthWise }: { isHealthWise: boolean },
): void {
  if (isHealthWise && topic.title) {
    // The replacements are functions because `replace` gives '$&' and the like a meaning in plain
    // strings, and a title may contain them. 'Advice' and 'Naps' give 'My Health News - Advice
    // Screen - Naps Tile'.
    const tag = NEWS_TAGS.TOPIC_TILE.replace('{headerTitle}', () => headerTitle);
    getEngagement().track(
      EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE,
      tag.replace('{topicTitle}', () => topic.title),
    );
  }
  // An item without a title isn't tracked but still opens. Passing undefined lets the default of
  // empty options apply.
  navigateToCardDetail(navigate, topic, isHealthWise ? careManagerOptions : undefined);
}

function TopicContentCard(props: TopicContentProps & { topic: ContentDetail }) {
  const { headerText, isHealthWise, setUnsaveTopic, topic } = props;
  const navigate = useNavigate();
  const { save } = useHealthNewsCache();
  return (
    <TopicMediaCard
      category={topic.category.name}
      iconHidden={isHealthWise}
      onIconPress={(pressed, isWanted) => (isWanted ? void save(pressed, true) : setUnsaveTopic(pressed))}
      onPress={() => onPressTopic(headerText, navigate, topic, { isHealthWise })}
      topic={topic}
      type={MediaCardType.SMALL}
    />
  );
}

export function TopicContentRow(props: TopicContentProps & { left: ContentDetail; right?: ContentDetail }) {
  // `card` keeps what both cards share. `right` is missing when a row has a single item, and that
  // side is then left undefined.
  const { left, right, ...card } = props;
  return (
    <CardRow
      left={<TopicContentCard {...card} topic={left} />}
      right={right && <TopicContentCard {...card} topic={right} />}
    />
  );
}
