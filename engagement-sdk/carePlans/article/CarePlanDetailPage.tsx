import { getStringProp } from '@core/utils';
import { ScrollView } from '@ui';

import { useNavigationParams, useStyles } from '../../core/hooks';
import { TopicLandingPage } from '../../healthNews/topic/TopicLandingPage';
import { HEALTHWISE } from '../../healthNews/types';
import { CarePlanArticle } from './CarePlanArticle';
import { useArticle } from './useArticle';

const ALL_ARTICLES = { params: { categoryId: HEALTHWISE } };

function Article({ topicId }: { topicId: string }) {
  const { rootContainer } = useStyles().carePlan.carePlanGoalDetails;
  useArticle(topicId);

  return (
    <ScrollView styles={{ contentContainer: rootContainer }}>
      <CarePlanArticle />
    </ScrollView>
  );
}

/** An article that the member's care manager has chosen. */
export function CarePlanDetailPage(props: Parameters<typeof useNavigationParams>[0]) {
  const topicId = getStringProp(useNavigationParams(props), 'topicId');
  // A bare link names none.
  return topicId ? <Article topicId={topicId} /> : <TopicLandingPage route={ALL_ARTICLES} />;
}
