/*
 * Gathers the style factories of the components and screens into one object, with a key for each
 * part of the feature. The theme goes in once, through `defaultStyles`, and is handed on to the
 * factories that take it. The shape of the result is not written out by hand: `BenefitsStyles` is
 * derived from the function, so the two cannot drift apart. A new set of styles therefore needs an
 * import and a line in the object, and no change to the type.
 */
import type { Theme } from '@core/host';

import { annualNoticeOfChangeDocumentsStyles } from './components/AnnualNotice/annualNoticeStyles';
import { benefitDetailsStyles } from './components/Details/detailStyles';
import { pharmacyCopayDetailsStyles } from './components/Pharmacy/pharmacyStyles';
import {
  costShareCardStyles,
  planAtGlanceStyles,
  progressIndicatorStyles,
} from './components/PlanAtGlance/planAtGlanceStyles';
import { planProgressStyles } from './components/PlanProgress/planProgressStyles';
import { benefitToolsStyles, benefitsEmployerResourcesStyles } from './components/Resources/resourceStyles';
import {
  benefitNlpFilterStyles,
  benefitNlpSummaryHeaderStyles,
  benefitsNlpCategoryStyles,
  benefitsNlpNoResultStyles,
  benefitsNlpSearchBoxStyles,
  benefitsNlpSearchResultStyles,
  benefitsNlpSummaryCardStyles,
} from './components/Search/searchStyles';
import { compactContentStyles, imageCardStyles, partStyles, spentAndRemainingStyles } from './components/styles';
import { visionServiceLimitStyles } from './components/Vision/visionStyles';
import { benefitsLandingStyles } from './screens/BenefitsLanding/benefitsLandingStyles';
import { benefitsStaticStyles } from './screens/BenefitsStatic/benefitsStaticStyles';
import {
  benefitSummaryStyles,
  coverageSelectionStyles,
  planResourcesStyles,
} from './screens/BenefitSummary/benefitSummaryStyles';
import { essentialExtraBenefitsStyles } from './screens/EssentialExtraBenefits/essentialExtraBenefitsStyles';
import { benefitSectionStyles } from './screens/FindCoveredServices/findCoveredServicesStyles';
import { supplementalBenefitsStyles } from './screens/SupplementalBenefits/supplementalBenefitsStyles';
import { benefitsProgramsStyles } from './screens/Webviews/webviewStyles';

/**
 * Each call runs all the factories and returns a new object, so a caller that compares styles by
 * identity should keep the result for as long as the theme stays the same.
 * `benefitsProgramsStyles` and `benefitsStaticStyles` take no argument, so nothing from the theme
 * is passed to them. The keys are what consumers read, and some differ from the factory's name:
 * `viewCostShareCard` comes from `costShareCardStyles`, for example.
 */
export const defaultStyles = (theme: Theme) => ({
  annualNoticeOfChange: annualNoticeOfChangeDocumentsStyles(theme),
  benefitDetails: benefitDetailsStyles(theme),
  benefitNlpFilter: benefitNlpFilterStyles(theme),
  benefitSection: benefitSectionStyles(theme),
  benefitSummary: benefitSummaryStyles(theme),
  benefitTools: benefitToolsStyles(theme),
  benefitsLanding: benefitsLandingStyles(theme),
  benefitsNlpCategory: benefitsNlpCategoryStyles(theme),
  benefitsNlpSearchBox: benefitsNlpSearchBoxStyles(theme),
  benefitsNlpSearchResult: benefitsNlpSearchResultStyles(theme),
  benefitsPrograms: benefitsProgramsStyles(),
  benefitsStatic: benefitsStaticStyles(),
  compactContent: compactContentStyles(theme),
  coverageSelection: coverageSelectionStyles(theme),
  employerResources: benefitsEmployerResourcesStyles(theme),
  essentialExtraBenefits: essentialExtraBenefitsStyles(theme),
  imageCard: imageCardStyles(theme),
  nlpNoResult: benefitsNlpNoResultStyles(theme),
  nlpSummaryCard: benefitsNlpSummaryCardStyles(theme),
  nlpSummaryHeader: benefitNlpSummaryHeaderStyles(theme),
  parts: partStyles(theme),
  pharmacyCopayDetails: pharmacyCopayDetailsStyles(theme),
  planAtGlanceStyles: planAtGlanceStyles(theme),
  planProgress: planProgressStyles(theme),
  planResources: planResourcesStyles(theme),
  progressIndicator: progressIndicatorStyles(theme),
  spentAndRemaining: spentAndRemainingStyles(theme),
  supplementalBenefits: supplementalBenefitsStyles(theme),
  viewCostShareCard: costShareCardStyles(theme),
  visionServiceLimit: visionServiceLimitStyles(theme),
});

/**
 * Follows the return value above, so renaming or removing a key there shows up as a type error
 * wherever typed code still reads the old one.
 */
export type BenefitsStyles = ReturnType<typeof defaultStyles>;
