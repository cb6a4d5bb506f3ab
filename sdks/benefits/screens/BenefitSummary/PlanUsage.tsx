/*
 * Lays out what usePlanUsage has fetched for the selected member: progress first, then the parts
 * that depend on the coverage code. Medical adds the at-a-glance part, and pharmacy has its own
 * details in place of the cost shares and excluded services. Each part of the data is either a
 * result or an Error. Some children get it raw along with onRetry, others get only what loaded()
 * lets through.
 */
import { View } from 'react-native';

import { Benefits } from '@core/models';
import { LoadingIndicator } from '@ui';

import { PharmacyPlanDetailsSummary } from '../../components/Pharmacy/PharmacyPlanDetailsSummary';
import { ExcludedServices } from '../../components/PlanDetails/ExcludedServices';
import { PlanDetailsSummary } from '../../components/PlanDetails/PlanDetailsSummary';
import { PlanProgressSummary } from '../../components/PlanProgress/PlanProgressSummary';
import { Section } from '../../components/Section';
import { ValueBasedProvider } from '../../components/ValueBasedProvider/ValueBasedProvider';
import { AtAGlance } from './AtAGlance';
import { usePlanUsage } from './usePlanUsage';

/**
 * Turns a failed part into undefined, so that its fields can be read with optional chaining. The
 * comma in the type parameter keeps the parser from taking it for a JSX tag.
 */
const loaded = <T,>(part: T | Error) => (part instanceof Error ? undefined : part);

/** Progress and cost shares of a medical, dental or pharmacy coverage. A part that fails leaves the others standing. */
export function PlanUsage() {
  const {
    benefitCoverage,
    content,
    coverageCode,
    data,
    hasMedicarePlanIndicator,
    loading,
    onRetry,
    standAloneSurnelDentalSystem,
    styles,
  } = usePlanUsage();

  // Shared by two cases: it stands for the whole component while there is no data, and for the
  // progress section alone during a later load.
  const spinner = (
    <View style={styles.loading}>
      <LoadingIndicator />
    </View>
  );
  // Past this point data exists, though its parts may be errors. During a reload the other
  // sections therefore keep showing the data at hand.
  if (!data) return spinner;

  const progress = loaded(data.planProgressData);
  // Undefined when the benefit summary failed, in which case the value based provider part is left
  // out.
  const isValueBasedProvider = loaded(data.benefitSummaryData)?.isValueBasedProvider;
  // An absent flag counts as standard. A non-standard source system loses the cost shares section,
  // and the excluded services are told to show the plan document text.
  const isNonStandard = Boolean(benefitCoverage.isNonStandardSourceSystem);

  return (
    <>
      <Section testID="benefits.planProgress" title={content.planProgress.title}>
        {loading ? (
          spinner
        ) : (
          <PlanProgressSummary
            coverageCode={coverageCode}
            hasMedicarePlanIndicator={hasMedicarePlanIndicator}
            onRetry={onRetry}
            planProgressData={data.planProgressData}
            standAloneSurnelDentalSystem={standAloneSurnelDentalSystem}
          />
        )}
      </Section>
      {coverageCode === Benefits.CoverageTypeCode.MEDICAL && (
        <AtAGlance isValueBasedProvider={isValueBasedProvider} phases={progress?.plans} />
      )}
      {isValueBasedProvider && <ValueBasedProvider />}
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
