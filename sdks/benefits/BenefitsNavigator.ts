/*
 * Maps each benefits route to the component it shows and the title in its header. Both are
 * functions of the context value rather than fixed values, so feature flags and host-supplied
 * content can decide them. The stack reads that value through useBenefitsContextOnly, so the
 * navigator has to be rendered inside the benefits provider.
 */
import { createFeatureStack } from '@core/navigation';

import { type BenefitsContextValue, useBenefitsContextOnly } from './BenefitsContext';
import { BenefitsFeatures, type BenefitsParamList, Screen } from './contract';
import { BenefitDetails } from './screens/BenefitDetails/BenefitDetails';
import { BenefitsLanding } from './screens/BenefitsLanding/BenefitsLanding';
import { BenefitsNlpDetails } from './screens/BenefitsNlpDetails/BenefitsNlpDetails';
import { BenefitsStatic } from './screens/BenefitsStatic/BenefitsStatic';
import { BenefitSummary } from './screens/BenefitSummary/BenefitSummary';
import { EssentialExtraBenefits } from './screens/EssentialExtraBenefits/EssentialExtraBenefits';
import { FindCoveredServices } from './screens/FindCoveredServices/FindCoveredServices';
import { NssBenefitDetails } from './screens/NssBenefitDetails/NssBenefitDetails';
import { RetireeBenefitDetails } from './screens/RetireeBenefitDetails/RetireeBenefitDetails';
import { SupplementalBenefits } from './screens/SupplementalBenefits/SupplementalBenefits';
import { BenefitsPrograms, PriorAuthorizationWebview } from './screens/Webviews/Webviews';

/**
 * Shared by the four detail routes, which differ in the component they show but carry the same
 * header text.
 */
const detailsTitle = ({ content }: BenefitsContextValue) => content.benefitNlpSearch.searchResultBenefitCoverage;

export const BenefitsNavigator = createFeatureStack<BenefitsContextValue, BenefitsParamList>(useBenefitsContextOnly, {
  [Screen.BENEFITS_LANDING]: {
    // Returns the component itself, not a rendered element. With the BENEFITS_STATIC feature on,
    // the same route shows the static screen, so code that navigates to the landing route needs no
    // knowledge of the flag.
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
  [Screen.BENEFIT_DETAILS]: { getComponent: () => BenefitDetails, title: detailsTitle },
  [Screen.BENEFIT_SEARCH_DETAILS]: { getComponent: () => BenefitsNlpDetails, title: detailsTitle },
  [Screen.NSS_BENEFIT_DETAILS]: { getComponent: () => NssBenefitDetails, title: detailsTitle },
  [Screen.RETIREE_BENEFIT_DETAILS]: { getComponent: () => RetireeBenefitDetails, title: detailsTitle },
  [Screen.ESSENTIAL_EXTRA_BENEFITS]: {
    getComponent: () => EssentialExtraBenefits,
    // Reuses the landing title, so a change to that content entry alters both headers.
    title: ({ content }) => content.benefitsLanding.title,
  },
  [Screen.FIND_COVERED_SERVICES]: {
    getComponent: () => FindCoveredServices,
    title: ({ content }) => content.findCoveredServices.title,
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
    // The same component also serves BENEFIT_SUMMARY. A change to BenefitSummary therefore affects
    // two routes, and here the header comes from the supplemental benefits text instead of the
    // summary title.
    getComponent: () => BenefitSummary,
    title: ({ content }) => content.benefitsLanding.supplementalBenefits,
  },
});
