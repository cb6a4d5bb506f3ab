/*
 * Chooses what stands below the header for the coverage in context. Supplemental health coverages
 * get a description and their own list, and nothing else. Others get alerts, the coverage cards,
 * banners and the plan summary, in that order, with some of them depending on the kind of coverage
 * or its vendor.
 */
import { Benefits } from '@core/models';
import { Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { AnnualNoticeAlert } from '../../components/AnnualNotice/AnnualNoticeAlert';
import { NationsBenefitsBanner } from '../../components/NationsBenefitsBanner';
import { PelliverMemberAlert } from '../../components/Partners/PelliverMemberAlert';
import { QuorvaneBanner } from '../../components/Partners/QuorvaneBanner';
import { SupplementalHealthBenefits } from '../../components/SupplementalHealth/SupplementalHealthBenefits';
import { hasVendor } from '../../utils/coverage/classification';
import { useBenefitSummaryContext } from './BenefitSummaryContext';
import { CoverageCards } from './CoverageCards';
import { PlanSummary } from './PlanSummary';
import { useBenefitCoverageSection } from './useBenefitCoverageSection';

/** The cards of one kind of coverage. */
export function CoverageBody() {
  const { content } = useBenefitsContextOnly();
  const coverage = useBenefitSummaryContext();
  const { benefitCoverage, coverageCode, planSummary } = coverage;
  const { hcId, isMedicalBenefitSelected, showMedicalPlanAtGlance } = useBenefitCoverageSection(coverage);

  // The text doubles as the test: a coverage code with an entry in the content counts as
  // supplemental health. Adding or removing such an entry therefore switches the whole layout for
  // that code.
  const supplementalDescription = content.supplementalHealthBenefits.benefitsDescription[coverageCode];
  if (supplementalDescription) {
    return (
      <>
        <Text bodySmall>{supplementalDescription}</Text>
        <SupplementalHealthBenefits benefitCoverage={benefitCoverage} contractUid={planSummary.contractUid} />
      </>
    );
  }

  // The vendor check takes the coverage code along with the coverage, so the banner depends on
  // both.
  return (
    <>
      <AnnualNoticeAlert />
      <PelliverMemberAlert coverageCode={coverageCode} />
      <CoverageCards />
      {isMedicalBenefitSelected && <NationsBenefitsBanner />}
      {hasVendor(coverageCode, Benefits.VendorName.QUORVANE, benefitCoverage) && <QuorvaneBanner />}
      <PlanSummary
        benefitCoverage={benefitCoverage}
        hcId={hcId}
        isMedical={showMedicalPlanAtGlance}
        planSummary={planSummary}
      />
    </>
  );
}
