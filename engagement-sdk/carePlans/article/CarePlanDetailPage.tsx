import { useEffect } from 'react';

import { getStringProp } from '@core/utils';
import { ScrollView } from '@ui';

import { useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { CarePlanArticle } from './CarePlanArticle';

/** An article that the member's care manager has chosen. */
export function CarePlanDetailPage(props: Parameters<typeof useNavigationParams>[0]) {
  const topicId = getStringProp(useNavigationParams(props), 'topicId') ?? '';
  const [viewModel] = useViewModel('carePlanDetailsViewModel');
  const { rootContainer } = useStyles().carePlan.carePlanGoalDetails;

  useEffect(() => void viewModel.getcarePlanArticleDetails(topicId), [topicId, viewModel]);

  return (
    <ScrollView styles={{ contentContainer: rootContainer }}>
      <CarePlanArticle />
    </ScrollView>
  );
}
