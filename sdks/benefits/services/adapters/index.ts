/*
 * Gathers the adapters of this folder into one object, so that a caller needs a single import and
 * a single context to reach them all. Each adapter extends the same base idea of turning a wire
 * body into the app's own types, and a few, such as the essential extras insert, also shape the
 * request. The work itself stays in the imported classes; this code only constructs them.
 */
import type { AdapterContext } from '../BenefitsServiceContext';
import { CommercialCostShareAdapter } from './CommercialCostShareAdapter';
import { CommercialCoveragePeriodAdapter } from './CommercialCoveragePeriodAdapter';
import { CommercialNssBenefitAdapter } from './CommercialNssBenefitAdapter';
import { CommercialPlanProgressAdapter } from './CommercialPlanProgressAdapter';
import {
  CommercialFindCoveredServiceAdapter,
  CommercialGroupRetireeSolutionsBenefitDetailsAdapter,
  CommercialNLPBenefitSummaryAdapter,
} from './coveredServices';
import {
  CommercialAnnualNoticeOfChangeDocumentsAdapter,
  CommercialDownloadPdfDocumentsAdapter,
  CommercialPlanDocumentsAdapter,
} from './documents';
import { CommercialEligibilityAdapter, CommercialPcpDetailsAdapter } from './eligibility';
import { CommercialEssentialExtraBenefitsAdapter, CommercialInsertEssentialExtrasAdapter } from './essentialExtras';
import { CommercialOnboardingBenefitSummaryAdapter, CommercialOnboardingWelcomeVideoUrlAdapter } from './onboarding';
import { CommercialPharmacyBenefitSummaryAdapter, CommercialPharmacyDrugFormularyAdapter } from './pharmacy';
import {
  CommercialBenefitSummaryAdapter,
  CommercialCarveOutVendorAdapter,
  CommercialExcludedBenefitsAdapter,
  CommercialPlanBenefitDetailsAdapter,
} from './summary';
import { CommercialVisionBenefitAdapter, CommercialVisionServiceAdapter } from './vision';

/**
 * Every call builds a new set of adapters, and all of them receive the same context object.
 * Several read content or state from it while transforming, so the context must hold these by the
 * time a response arrives. The return type is inferred from this literal, which makes the keys a
 * contract: renaming or removing one changes the type callers see. Keys mostly follow the class
 * names without the prefix, but groupRetireeSolutionsBenefitsAdapter stands for the class ending
 * in BenefitDetailsAdapter.
 */
export const getDefaultAdapters = (context: AdapterContext) => ({
  annualNoticeOfChangeDocumentsAdapter: new CommercialAnnualNoticeOfChangeDocumentsAdapter(context),
  benefitSummaryAdapter: new CommercialBenefitSummaryAdapter(context),
  carveOutVendorAdapter: new CommercialCarveOutVendorAdapter(context),
  costShareAdapter: new CommercialCostShareAdapter(context),
  coveragePeriodAdapter: new CommercialCoveragePeriodAdapter(context),
  downloadPdfDocumentsAdapter: new CommercialDownloadPdfDocumentsAdapter(context),
  eligibilityAdapter: new CommercialEligibilityAdapter(context),
  essentialExtraBenefitsAdapter: new CommercialEssentialExtraBenefitsAdapter(context),
  excludedBenefitsAdapter: new CommercialExcludedBenefitsAdapter(context),
  findCoveredServiceAdapter: new CommercialFindCoveredServiceAdapter(context),
  groupRetireeSolutionsBenefitsAdapter: new CommercialGroupRetireeSolutionsBenefitDetailsAdapter(context),
  insertEssentialExtrasAdapter: new CommercialInsertEssentialExtrasAdapter(context),
  nlpBenefitSummaryAdapter: new CommercialNLPBenefitSummaryAdapter(context),
  nssBenefitAdapter: new CommercialNssBenefitAdapter(context),
  onboardingBenefitSummaryAdapter: new CommercialOnboardingBenefitSummaryAdapter(context),
  onboardingWelcomeVideoUrlAdapter: new CommercialOnboardingWelcomeVideoUrlAdapter(context),
  pcpDetailsAdapter: new CommercialPcpDetailsAdapter(context),
  pharmacyBenefitSummaryAdapter: new CommercialPharmacyBenefitSummaryAdapter(context),
  pharmacyDrugFormularyAdapter: new CommercialPharmacyDrugFormularyAdapter(context),
  planBenefitDetailsAdapter: new CommercialPlanBenefitDetailsAdapter(context),
  planDocumentsAdapter: new CommercialPlanDocumentsAdapter(context),
  planProgressAdapter: new CommercialPlanProgressAdapter(context),
  visionBenefitAdapter: new CommercialVisionBenefitAdapter(context),
  visionServiceAdapter: new CommercialVisionServiceAdapter(context),
});
