/*
 * Decides whether the app shows a coverage's benefits itself or sends the member to whoever holds
 * them. The checks run from partner carve-out through partner integration and courtesy links to
 * single sign-on vendors, and the first that applies wins. Only when none does are the app's own
 * cards drawn, which differ by coverage code. Coverage comes from the summary context, so the
 * cards take no props.
 */
import { Benefits } from '@core/models';
import { InlineBoundary, Text } from '@ui';

import { useBenefitsContext, useBenefitsContextOnly } from '../../BenefitsContext';
import { DentalCourtesyLink } from '../../components/Courtesy/DentalCourtesyLink';
import { VisionCourtesyLink } from '../../components/Courtesy/VisionCourtesyLink';
import { ImageCard } from '../../components/ImageCard';
import { BenefitSsoCard } from '../../components/Partners/BenefitSsoCard';
import { CarveOutSso } from '../../components/Partners/CarveOutSso';
import { EmployeeAssistanceProgram } from '../../components/Partners/EmployeeAssistanceProgram';
import { OstrelHealthBanner } from '../../components/Partners/OstrelHealthBanner';
import { BenefitsHalvexDirect, BenefitsPartnerIntegration } from '../../components/Partners/PharmacyLinks';
import { findSsoVendor } from '../../components/Partners/ssoVendors';
import { BenefitsDualEligibilityMessage } from '../../components/Resources/BenefitsDualEligibilityMessage';
import { showBenefitToolsData } from '../../components/Resources/resourceRules';
import { VisionBenefitSummary } from '../../components/Vision/VisionBenefitSummary';
import { Screen } from '../../contract';
import { hasPlanIndicator, partnerCarveoutCheck, partnerIntegrationCheck } from '../../utils/coverage/classification';
import { isShownElsewhere } from '../../utils/coverage/courtesy';
import { useBenefitSummaryContext } from './BenefitSummaryContext';
import { PlanUsage } from './PlanUsage';

const { DENTAL, EMPLOYEE_ASSISTANCE_PROGRAM, MEDICAL, PHARMACY, VISION } = Benefits.CoverageTypeCode;

function CoveredServicesCard() {
  const { content, navigation } = useBenefitsContext();
  const {
    benefitCoverage: { coverageKey },
    coverageCode,
  } = useBenefitSummaryContext();
  const { subText, title } = content.findCoveredServices;
  // The card passes on both code and key, so that the next screen opens for the same coverage.
  return (
    <ImageCard
      headerText={title}
      onCardPress={() => navigation.navigate(Screen.FIND_COVERED_SERVICES, { coverageCode, coverageKey })}
      subText={subText}
    />
  );
}

/** The benefits of a coverage that the app shows itself. */
function OwnCards() {
  const { content, state } = useBenefitsContextOnly();
  const { benefitCoverage, coverageCode, coverageType } = useBenefitSummaryContext();

  // One coverage key can come with several codes, so the code picks the cards. A code without a
  // case gets a text that points to the plan documents.
  switch (coverageCode) {
    case DENTAL:
      return (
        <>
          <PlanUsage />
          <CoveredServicesCard />
        </>
      );
    case MEDICAL:
      return (
        <>
          {benefitCoverage.isOstrelMember && <OstrelHealthBanner />}
          <BenefitsDualEligibilityMessage />
          <PlanUsage />
          <CoveredServicesCard />
        </>
      );
    case PHARMACY:
      // The direct pharmacy link appears only when the coverage type has no benefit tools data to
      // show.
      return (
        <>
          <PlanUsage />
          {!showBenefitToolsData(coverageType) && <BenefitsHalvexDirect />}
        </>
      );
    case VISION:
      // The user id as key mounts the vision summary anew for another member, so neither its state
      // nor a caught failure carries over.
      return (
        <InlineBoundary key={state.selectedUser.userId}>
          <VisionBenefitSummary coverageKey={benefitCoverage.coverageKey} coverageType={coverageType} />
        </InlineBoundary>
      );
    case EMPLOYEE_ASSISTANCE_PROGRAM:
      return <EmployeeAssistanceProgram coverageType={coverageType} planName={benefitCoverage.planName} />;
    default:
      return <Text bodySmall>{content.benefitSummary.seePlanDocuments}</Text>;
  }
}

/** A coverage's benefits, or the way to the partner or vendor that holds them. */
export function CoverageCards() {
  const { features } = useBenefitsContextOnly();
  const coverage = useBenefitSummaryContext();
  const { benefitCoverage, coverageCode, coverageType, planSummary } = coverage;

  // The order matters: a coverage that meets several conditions gets the first one's card alone.
  // The check takes a list of coverages, hence the array around a single one.
  if (partnerCarveoutCheck(features, coverageCode, [benefitCoverage])) {
    return (
      <InlineBoundary>
        <CarveOutSso coverageCode={coverageCode} />
      </InlineBoundary>
    );
  }
  if (partnerIntegrationCheck(coverageCode, [benefitCoverage])) return <BenefitsPartnerIntegration />;
  // What is left after the DENTAL test gets the vision link, so a further code accepted by
  // isShownElsewhere would need a branch of its own.
  if (isShownElsewhere(coverage))
    return coverageCode === DENTAL ? (
      <DentalCourtesyLink coverage={coverage} />
    ) : (
      <VisionCourtesyLink coverage={coverage} />
    );

  const vendor = findSsoVendor(coverageType);
  // No vendor is the normal way to the app's own cards.
  if (!vendor) return <OwnCards />;
  const isStudentPlan = hasPlanIndicator(Benefits.PlanIndicator.HAS_STUDENT_PLAN_DENTAL_NON_KY, planSummary);
  // The student flag needs both the plan indicator and VISION. A DENTAL coverage whose plan has
  // the indicator still passes false.
  return <BenefitSsoCard hasStudentPlan={isStudentPlan && coverageCode === VISION} vendor={vendor} />;
}
