/*
 * Gives the recommendation rows a function that reports a pressed tile under the row's tag,
 * together with the questionnaire's name.
 */
import { Engagement } from '@core/models';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';

export function useTileTracking(tag: string, questionnaireId: string) {
  const { metrics } = useMyHealthDashboardContextOnly();
  return (tileName: string) =>
    metrics.trackAction(tag, {
      'a.questionnaire': Engagement.questionnaireName[questionnaireId],
      'a.recommendationTileName': tileName,
    });
}
