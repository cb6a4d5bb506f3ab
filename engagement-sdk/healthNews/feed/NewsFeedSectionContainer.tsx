import { BodyLink, H3 } from '@components';
import { View } from 'react-native';

import { EngagementRoutes } from '../../contract';
import { useNavigate, useStyles } from '../../core/hooks';
import { CardRow } from '../cards/CardRow';
import { NewsFeedTopicCard, NewsFeedTopicHeaderCard, type NewsCardProps } from '../cards/cards';
import { toPairs } from '../cards/toPairs';
import type { ContentDetail } from '../types';

interface NewsFeedSectionContainerProps extends Pick<NewsCardProps, 'onIconPress'> {
  /** The section is of one author, and not of a category. */
  author?: string;
  categoryId: string;
  header: string;
  isHealthWise?: boolean;
  linkText: string;
  topics: ContentDetail[];
}

/** A large card, two small ones, and the way to all items of their kind. */
export function NewsFeedSectionContainer(props: NewsFeedSectionContainerProps) {
  const { author, categoryId, header, isHealthWise, linkText, onIconPress, topics } = props;
  const navigate = useNavigate();
  const styles = useStyles().healthNews.feed;
  const [first, ...others] = topics.slice(0, 3);
  const card = { isHealthWise, onIconPress };
  const showAll = () =>
    navigate(EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE, {
      params: { author, categoryId, categoryName: header, isHealthWise },
    });

  return first ? (
    <View style={styles.section}>
      <H3 styleOverrides={{ h3: styles.header }}>{header}</H3>
      <NewsFeedTopicHeaderCard {...card} topic={first} />
      {toPairs(others).map(([left, right]) => (
        <CardRow
          key={left.topicId}
          left={<NewsFeedTopicCard {...card} topic={left} />}
          right={right && <NewsFeedTopicCard {...card} topic={right} />}
        />
      ))}
      <BodyLink onPress={showAll} style={styles.moreLink}>
        {linkText}
      </BodyLink>
    </View>
  ) : null;
}
