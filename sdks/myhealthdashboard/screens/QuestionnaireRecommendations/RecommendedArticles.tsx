/*
 * Shows the recommended health news, taken from two sources. General articles arrive as ids and
 * are loaded through the content service, while dental articles arrive complete and only need
 * filtering. Both end up in one list, general ones first, and a press is tracked before the
 * article opens.
 */
import { Engagement } from '@core/models';
import { useAsyncResourceWhen } from '@core/sdk';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { RecommendedTopicDTO } from '../../services/questionnaires/wire';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { RecommendationRow } from './RecommendationRow';
import { RecommendationTile } from './RecommendationTile';
import { useTileTracking } from './useTileTracking';

interface RecommendedArticlesProps {
  articleIds: string[];
  dentalArticles: RecommendedTopicDTO[];
  questionnaireId: string;
}

/**
 * Author and content type must both be on the lists. A missing author becomes an empty string so
 * that it can be looked up like the others.
 */
const isDental = ({ author = '', contentType }: RecommendedTopicDTO) =>
  Engagement.dentalHealthNewsAuthors.includes(author) && Engagement.dentalHealthNewsContentTypes.includes(contentType);

export function RecommendedArticles({ articleIds, dentalArticles, questionnaireId }: RecommendedArticlesProps) {
  const { content, engagementContentService, navigation, styles, testId } =
    useMyHealthDashboardContext('recommendedArticles');
  // The request depends on there being ids. Without them the row holds the dental articles alone.
  const [readArticles] = useAsyncResourceWhen(articleIds.length > 0, engagementContentService.getArticles, {
    articleIds,
  });
  const track = useTileTracking(
    MY_HEALTH_DASHBOARD_TAGS.ACTIONS.QUESTIONNAIRE_COMPLETED_HEALTH_NEWS_TILE,
    questionnaireId,
  );
  const articles = [...(readArticles()?.articles ?? []), ...dentalArticles.filter(isDental)];

  // A string image is an address and must be wrapped as a source object, while any other value is
  // passed on as it is.
  return (
    <RecommendationRow header={content.header} style={styles.container}>
      {articles.map(({ author, contentType = 'article', id, image, title }) => (
        <RecommendationTile
          image={typeof image === 'string' ? { uri: image } : image}
          key={id}
          label={title}
          onPress={() => {
            track(title);
            // The content screen needs this flag besides the id, because getArticle adds an author
            // parameter for such articles. An item without a content type opens as 'article'.
            const healthwise = author === Engagement.HealthNewsAuthor.HEALTHWISE;
            navigation.navigate(Screen.HEALTH_NEWS_CONTENT, { healthwise, id, type: contentType });
          }}
          testID={testId`${id}`}
        />
      ))}
    </RecommendationRow>
  );
}
