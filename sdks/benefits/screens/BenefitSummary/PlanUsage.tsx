import { View } from 'react-native';

import { useApi } from '@core/hooks';
import { Benefits, ID } from '@core/models';
import { Accordion, InlineBoundary, LoadingIndicator } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { PharmacyPlanDetailsSummary } from '../../components/Pharmacy/PharmacyPlanDetailsSummary';
import { MedicalPlanAtGlance } from '../../components/PlanAtGlance/MedicalPlanAtGlance';
import { PlanAtGlance } from '../../components/PlanAtGlance/PlanAtGlance';
import { ProgressIndicator } from '../../components/PlanAtGlance/ProgressIndicator';
import { ExcludedServices } from '../../components/PlanDetails/ExcludedServices';
import { PlanDetailsSummary } from '../../components/PlanDetails/PlanDetailsSummary';
import { PlanProgressSummary } from '../../components/PlanProgress/PlanProgressSummary';
import { Section } from '../../components/Section';
import { ValueBasedProvider } from '../../components/ValueBasedProvider';
import { BENEFITS_TAGS, type PlanPhase } from '../../contract';
import { getFamilyType, getStandAloneSurnelDentalSystem } from '../../services/coverageRules';
import { medicarePlanIndicator } from '../../utils/coverage/classification';
import { useBenefitSummaryContext } from './BenefitSummaryContext';
import { useBenefitCoverageSection } from './useBenefitCoverageSection';

const loaded = <T,>(part: T | Error) => (part instanceof Error ? undefined : part);

function AtAGlance({ isValueBasedProvider, phases = [] }: { isValueBasedProvider?: boolean; phases?: PlanPhase[] }) {
  const { content, metrics } = useBenefitsContextOnly();
  const coverage = useBenefitSummaryContext();
  const { coverageKey, isNonStandardSourceSystem } = coverage.benefitCoverage;
  const { planLevelInfoMedicare, showMedicalPlanAtGlance } = useBenefitCoverageSection(coverage);
  const hasPlanLevels = showMedicalPlanAtGlance || planLevelInfoMedicare;
  if (isNonStandardSourceSystem && !hasPlanLevels && phases.length === 0) return null;

  return (
    <Section title={content.planAtGlance.title}>
      {!isNonStandardSourceSystem && (
        <InlineBoundary>
          <PlanAtGlance coverageKey={coverageKey} isValueBasedProvider={isValueBasedProvider} />
        </InlineBoundary>
      )}
      {hasPlanLevels && (
        <InlineBoundary>
          <MedicalPlanAtGlance coverageKey={coverageKey} planLevelInfoMedicare={planLevelInfoMedicare} />
        </InlineBoundary>
      )}
      {!hasPlanLevels && phases.length > 0 && (
        <Accordion
          singleLine
          label={content.planAtGlance.learnMore}
          onVisibilityToggle={(expanded) => expanded && metrics.trackAction(BENEFITS_TAGS.ACTIONS.LEARN_MORE_EXAPANDER)}
        >
          <ProgressIndicator planInformation={phases} />
        </Accordion>
      )}
    </Section>
  );
}

/** Progress and cost shares of a medical, dental or pharmacy coverage. A part that fails leaves the others standing. */
export function PlanUsage() {
  const { benefitsService, content, state, styles } = useBenefitsContextOnly();
  const coverage = useBenefitSummaryContext();
  const { benefitCoverage, coverageCode, coveragePeriods, planSummary } = coverage;
  // A coverage of one person has no figures for a family.
  const memberId =
    state.selectedUser.userId || (getFamilyType(benefitCoverage) ? '' : benefitCoverage.members[0]?.ids[ID.MEMBER_ID]);
  const { data, loading, updater } = useApi(benefitsService.getAllSettledBenefitServices, [
    coverageCode,
    memberId,
    true,
    true,
    planSummary,
    benefitCoverage,
  ]);

  const spinner = (
    <View style={styles.benefitSummary.loading}>
      <LoadingIndicator />
    </View>
  );
  if (!data) return spinner;

  const onRetry = () => void updater();
  const progress = loaded(data.planProgressData);
  const isValueBasedProvider = loaded(data.benefitSummaryData)?.isValueBasedProvider;
  const isNonStandard = Boolean(benefitCoverage.isNonStandardSourceSystem);
  const standAloneSurnelDentalSystem = getStandAloneSurnelDentalSystem(coverageCode, benefitCoverage);

  return (
    <>
      <Section testID="benefits.planProgress" title={content.planProgress.title}>
        {loading ? (
          spinner
        ) : (
          <PlanProgressSummary
            coverageCode={coverageCode}
            hasMedicarePlanIndicator={medicarePlanIndicator(planSummary.contractUid, coveragePeriods)}
            onRetry={onRetry}
            planProgressData={data.planProgressData}
            standAloneSurnelDentalSystem={standAloneSurnelDentalSystem}
          />
        )}
      </Section>
      {coverageCode === Benefits.CoverageTypeCode.MEDICAL && (
        <AtAGlance isValueBasedProvider={isValueBasedProvider} phases={progress?.plans} />
      )}
      {isValueBasedProvider && (
        <ValueBasedProvider
          planDocumentLayoutYCoordinate={coverage.planDocumentLayoutYCoordinate}
          scrollHandler={coverage.scrollHandler}
        />
      )}
      {coverageCode === Benefits.CoverageTypeCode.PHARMACY ? (
        <PharmacyPlanDetailsSummary
          benefitSummaryData={data.pharmacyBenefitSummary}
          contractUid={benefitCoverage.pharmacyContractUid}
          onRetry={onRetry}
        />
      ) : (
        <View>
          {!isNonStandard && (
            <Section title={content.benefitSummary.costSharesTitle}>
              <View>
                <PlanDetailsSummary
                  benefitsData={progress?.planProgress}
                  benefitSummaryData={data.benefitSummaryData}
                  onRetry={onRetry}
                  standAloneSurnelDentalSystem={standAloneSurnelDentalSystem}
                />
              </View>
            </Section>
          )}
          <ExcludedServices
            excludedBenefitsData={loaded(data.excludedData)}
            onRetry={onRetry}
            showPlanDocText={isNonStandard}
          />
        </View>
      )}
    </>
  );
}
