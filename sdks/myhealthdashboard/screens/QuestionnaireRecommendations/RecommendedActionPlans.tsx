/*
 * Shows the recommended action plans as tiles and opens the setup of the one that is pressed. The
 * ids come from the questionnaire's answer, while titles and pictures come from the app's own
 * content, so nothing is loaded here.
 */
import { AppUrl } from '@core/models';

import { useMyHealthDashboardContext, useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { RecommendationRow } from './RecommendationRow';
import { RecommendationTile } from './RecommendationTile';
import { useTileTracking } from './useTileTracking';

interface RecommendedActionPlansProps {
  actionPlanIds: string[];
  questionnaireId: string;
}

export function RecommendedActionPlans({ actionPlanIds, questionnaireId }: RecommendedActionPlansProps) {
  const { content, navigationHandler, styles, testId } = useMyHealthDashboardContext('recommendedActionPlans');
  // The plans are shared content, not part of this component's own texts, hence the second hook.
  const { actionPlans } = useMyHealthDashboardContextOnly().content;
  const track = useTileTracking(
    MY_HEALTH_DASHBOARD_TAGS.ACTIONS.QUESTIONNAIRE_COMPLETED_ACTION_PLANS_TILE,
    questionnaireId,
  );

  return (
    <RecommendationRow header={content.header} style={styles.container}>
      {actionPlanIds.flatMap((actionPlanId) => {
        const plan = actionPlans[actionPlanId];
        // A plan the app has no content for is dropped. If that leaves no tile, RecommendationRow
        // hides the header too.
        if (!plan) return [];
        const onPress = () => {
          // Tracked by title before the link is followed.
          track(plan.title);
          navigationHandler.linkTo({ action: AppUrl.ACTION_PLAN_SETUP, params: { actionPlanId } });
        };
        return (
          <RecommendationTile
            key={actionPlanId}
            label={plan.title}
            onPress={onPress}
            picture={plan.images.card}
            testID={testId`${actionPlanId}`}
          />
        );
      })}
    </RecommendationRow>
  );
}
