import { Benefits } from '@core/models';
import { InlineAlert, Text } from '@ui';

import type { PlanProgressData } from '../../contract';
import { UnavailableAlert } from '../UnavailableAlert';
import { BenefitProgressCard } from './BenefitProgressCard';
import { usePlanProgress } from './usePlanProgress';

interface PlanProgressSummaryProps {
  coverageCode: Benefits.CoverageTypeCode;
  hasMedicarePlanIndicator: boolean;
  onRetry: () => void;
  planProgressData: PlanProgressData | Error;
  standAloneSurnelDentalSystem: boolean;
}

export function PlanProgressSummary({
  coverageCode,
  hasMedicarePlanIndicator,
  onRetry,
  planProgressData,
  standAloneSurnelDentalSystem,
}: PlanProgressSummaryProps) {
  const { cards, content, hasFailed, onNetworkAlertDismiss, showNetworkAlert, styles } =
    usePlanProgress(planProgressData);
  const { serviceLimitDisclaimer, surnelDisclaimer } = content.findCoveredServices.benefitDetails;

  const alert =
    hasMedicarePlanIndicator && !hasFailed ? (
      <InlineAlert type="info">
        <Text bodySmall testID="benefits.planProgress.errorMessage">
          {content.benefitSummary.noDeductibleOrOutOfPocketError}
        </Text>
      </InlineAlert>
    ) : (
      <UnavailableAlert
        message={content.benefitSummary.planProgressError}
        onRetry={hasFailed ? onRetry : undefined}
        testID="benefits.planProgress"
      />
    );

  return (
    <>
      {coverageCode === Benefits.CoverageTypeCode.PHARMACY && <Text bodySmall>{serviceLimitDisclaimer}</Text>}
      {standAloneSurnelDentalSystem && <Text bodySmall>{surnelDisclaimer}</Text>}
      {cards.length === 0
        ? alert
        : cards.map((card) => <BenefitProgressCard key={card.benefit.benefitCode.code} {...card} />)}
      {showNetworkAlert && (
        <InlineAlert onDismiss={onNetworkAlertDismiss} styles={styles.parts.alert} type="info">
          <Text h5>{content.planProgress.networkAlertHeading}</Text>
          <Text bodySmall>{content.planProgress.networkAlertDescription}</Text>
        </InlineAlert>
      )}
    </>
  );
}
