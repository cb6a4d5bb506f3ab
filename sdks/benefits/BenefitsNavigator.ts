import { createFeatureStack } from '@core/navigation';

import { type BenefitsContextValue, useBenefitsContextOnly } from './BenefitsContext';
import { BenefitsFeatures, type BenefitsParamList, Screen } from './contract';
import { BenefitsLanding } from './screens/BenefitsLanding/BenefitsLanding';
import { BenefitsStatic } from './screens/BenefitsStatic/BenefitsStatic';
import { BenefitSummary } from './screens/BenefitSummary/BenefitSummary';
import { SupplementalBenefits } from './screens/SupplementalBenefits/SupplementalBenefits';
import { BenefitsPrograms, PriorAuthorizationWebview } from './screens/Webviews/Webviews';

export const BenefitsNavigator = createFeatureStack<BenefitsContextValue, BenefitsParamList>(useBenefitsContextOnly, {
  [Screen.BENEFITS_LANDING]: {
    getComponent: ({ features }) =>
      features.isEnabled(BenefitsFeatures.BENEFITS_STATIC) ? BenefitsStatic : BenefitsLanding,
    title: ({ content }) => content.benefitsLanding.title,
  },
  [Screen.BENEFITS_PROGRAMS]: {
    getComponent: () => BenefitsPrograms,
    title: ({ content }) => content.benefitsLanding.programsTitle,
  },
  [Screen.BENEFIT_SUMMARY]: {
    getComponent: () => BenefitSummary,
    title: ({ content }) => content.benefitSummary.title,
  },
  [Screen.PRIOR_AUTHORIZATION]: {
    getComponent: () => PriorAuthorizationWebview,
    title: ({ content }) => content.priorAuthorization.title,
  },
  [Screen.SUPPLEMENTAL_BENEFITS]: {
    getComponent: () => SupplementalBenefits,
    title: ({ content }) => content.benefitsLanding.supplementalBenefits,
  },
  [Screen.SUPPLEMENTAL_HEALTH_BENEFITS]: {
    getComponent: () => BenefitSummary,
    title: ({ content }) => content.benefitsLanding.supplementalBenefits,
  },
});
