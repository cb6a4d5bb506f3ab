import type { ComponentType } from 'react';

import { ActionPlansCarousel } from '../actionPlans/carousel/ActionPlansCarousel';
import { CarePlanDashboard } from '../carePlans/dashboard/CarePlanDashboard';
import { CpccDashboard } from '../consultations/dashboard/CpccDashboard';
import { EngagementFeatures } from '../contract';
import { DeviceSourceCard } from '../devices/cards/DeviceSourceCard';
import { HealthNewsCards } from '../healthNews/cards/HealthNewsCards';
import { FeaturedPrograms } from '../programs/dashboard/FeaturedPrograms';
import { QuestionnaireDashboard } from '../questionnaires/dashboard/QuestionnaireDashboard';
import { YourHealth } from '../rewards/tiles/YourHealth';
import { DentalHealthAssessment } from './DentalHealthAssessment';
import { DentalHealthRiskAssessment } from './DentalHealthRiskAssessmentCard';
import { Interests } from './Interests';
import { ManageMyHealthHeader } from './ManageMyHealthHeader';

/** The cards of the dashboard, from top to bottom. */
const ORDER = [
  'inAppNudge',
  'yourHealth',
  'actionPlans',
  'healthTracking',
  'manageMyHealthHeader',
  'questionnaires',
  'pharmacistConsultations',
  'carePlans',
  'featuredPrograms',
  'dentalRiskAssessment',
  'askADentist',
  'interests',
  'healthNews',
] as const;

interface DashboardCard {
  /** A function, so that the card's code is evaluated when it is first shown. */
  getComponent: () => ComponentType;
  /** The card is there when one of these is on. Without any it is there for everyone. */
  features?: EngagementFeatures[];
}

/** One line for each card. It draws nothing when it has nothing to say. */
const cards: Partial<Record<(typeof ORDER)[number], DashboardCard>> = {
  actionPlans: { getComponent: () => ActionPlansCarousel },
  askADentist: { getComponent: () => DentalHealthAssessment },
  carePlans: { getComponent: () => CarePlanDashboard },
  dentalRiskAssessment: { getComponent: () => DentalHealthRiskAssessment },
  featuredPrograms: { getComponent: () => FeaturedPrograms },
  healthNews: { getComponent: () => HealthNewsCards },
  interests: { getComponent: () => Interests },
  healthTracking: { features: [EngagementFeatures.DEVICE_SOURCE], getComponent: () => DeviceSourceCard },
  manageMyHealthHeader: { getComponent: () => ManageMyHealthHeader },
  yourHealth: {
    features: [
      EngagementFeatures.BADGES,
      EngagementFeatures.CHALLENGES,
      EngagementFeatures.MONETARY_REWARDS,
      EngagementFeatures.MYREWARDS,
      EngagementFeatures.NON_MONETARY_REWARDS,
      EngagementFeatures.STOREFRONT,
    ],
    getComponent: () => YourHealth,
  },
  questionnaires: { getComponent: () => QuestionnaireDashboard },
  pharmacistConsultations: { getComponent: () => CpccDashboard },
};

export const dashboardCards = ORDER.flatMap((name) => {
  const card = cards[name];
  return card ? [{ name, ...card }] : [];
});
