import { getStringProp } from '@core/utils';
import { ScrollView } from '@ui';

import { useNavigationParams, useStyles } from '../../core/hooks';
import { CarePlanArticle } from './CarePlanArticle';
import { useArticle } from './useArticle';

/** An article that the member's care manager has chosen. */
export function CarePlanDetailPage(props: Parameters<typeof useNavigationParams>[0]) {
  const topicId = getStringProp(useNavigationParams(props), 'topicId') ?? '';
  const { rootContainer } = useStyles().carePlan.carePlanGoalDetails;
  useArticle(topicId);

  return (
    <ScrollView styles={{ contentContainer: rootContainer }}>
      <CarePlanArticle />
    </ScrollView>
  );
}
