/*
 * Draws the dashboard card of one care plan, whose button opens the plan and reports the press.
 * Name and plan come from the parent, while the button and description texts come from the
 * dashboard view model and stay undefined as long as its content is missing.
 */
import { IllustrationCard, IllustrationCardType } from '@components';

import type { CarePlanRecord } from '../../clients/CarePlanApi';
import { EngagementRoutes } from '../../contract';
import { useImages, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { CarePlanAnalytics } from '../tags';

interface CarePlanCardProps {
  carePlanName: string;
  plan: CarePlanRecord;
}

export function CarePlanCard({ carePlanName, plan }: CarePlanCardProps) {
  const [viewModel, { wcsContent }] = useViewModel('carePlanDashboard');
  const texts = wcsContent?.content.careplanDashboardCard;
  const { dashboardView } = useImages().png;

  return (
    <IllustrationCard
      backgroundImage={dashboardView}
      buttonAccessibilityText={texts?.accesibilityLabel}
      buttonText={texts?.navigateBtnText}
      content={texts?.description?.text}
      onPressButton={() => {
        // The plan goes along with the name, because the dashboard gives all its cards the same
        // name and only the plan tells them apart.
        viewModel.handleNavigation(carePlanName, plan);
        viewModel.track(EngagementRoutes.CAREPLAN_GOALS, CarePlanAnalytics.MY_HEALTH_DASHBOARD_VIEW_BUTTON);
      }}
      styleOverrides={useStyles().carePlan.card}
      title={carePlanName}
      type={IllustrationCardType.LARGE_HORIZONTAL}
    />
  );
}
