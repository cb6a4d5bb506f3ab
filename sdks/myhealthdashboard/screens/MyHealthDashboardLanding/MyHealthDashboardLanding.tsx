/*
 * Stacks the dashboard's modules in one scroll view: plans, tracking, news and questionnaires. The
 * questionnaires get an inline error boundary right here, and their ids are the keys of the
 * configuration, so a new entry there reaches the module without a change to this screen.
 */
import { ScrollView } from '@ui';

import { HealthNewsModule } from '../../components/news/HealthNewsModule';
import { ActionPlansModule } from '../../components/plans/ActionPlansModule';
import { QuestionnairesModule } from '../../components/questionnaires/QuestionnairesModule';
import { ActivityTrackingModule } from '../../components/tracking/ActivityTrackingModule';
import { questionnairesConfig } from '../../constants';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';

/** Each module has a boundary of its own, so that one that fails leaves the others standing. */
export function MyHealthDashboardLanding() {
  // The height expected for the questionnaires grows with the theme's scale: 265 at 1, 530 at 2.
  const { theme } = useMyHealthDashboardContextOnly();
  return (
    <ScrollView testID="healthDashboard.landing">
      <ActionPlansModule />
      <ActivityTrackingModule />
      <HealthNewsModule />
      <theme.errorBoundary.inline expectedHeight={265 * theme.scale}>
        <QuestionnairesModule questionnaireIds={Object.keys(questionnairesConfig)} />
      </theme.errorBoundary.inline>
    </ScrollView>
  );
}
