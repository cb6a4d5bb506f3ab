import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Benefits } from '@core/models';
import { Accordion, Card, InlineAlert, Text, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitProgress, PlanProgressData } from '../../contract';
import { trackOnExpandPress } from '../../hooks/trackOnExpandPress';
import { getUserName } from '../../utils/coverage/members';
import { UnavailableAlert } from '../UnavailableAlert';
import { getTrackers, type Tracker } from './trackers';
import { TrackerView } from './TrackerView';

function BenefitProgressCard({
  benefit,
  trackers: [featured, ...others],
}: {
  benefit: BenefitProgress;
  trackers: Tracker[];
}) {
  const {
    content,
    metrics,
    state,
    styles: { parts },
  } = useBenefitsContextOnly();
  const { description, name } = benefit.benefitCode;
  const includes = benefit.costShareIncludes?.join(', ');
  const { moreDetails, negativeDeductible } = content.planProgress;

  return (
    <Card styles={parts.card}>
      <View style={parts.row}>
        <Text h4 accessibilityRole="header" style={[parts.header, parts.grow]}>
          {name}
        </Text>
        {description ? <Tooltip body={description} title={name} /> : null}
      </View>
      {featured && <TrackerView featured tracker={featured} />}
      {benefit.benefitBoundaryConditions.negativeDeductible && <Text bodySmall>{negativeDeductible}</Text>}
      {includes ? (
        <Text caption style={parts.muted}>
          {formatLabel(content.benefitSummary.includes, { includes })}
        </Text>
      ) : null}
      {others.length > 0 && (
        <Accordion
          singleLine
          accessibilityLabel={`${moreDetails}: ${getUserName(state.selectedUser)} ${name}`}
          label={moreDetails}
          onVisibilityToggle={(expanded) => trackOnExpandPress(expanded, metrics, name)}
        >
          <View style={parts.section}>
            {others.map((tracker, index) => (
              <TrackerView key={index} tracker={tracker} />
            ))}
          </View>
        </Accordion>
      )}
    </Card>
  );
}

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
  const { content, state, styles } = useBenefitsContextOnly();
  const [isNetworkAlertDismissed, setNetworkAlertDismissed] = useState(false);
  const { serviceLimitDisclaimer, surnelDisclaimer } = content.findCoveredServices.benefitDetails;

  const hasFailed = planProgressData instanceof Error;
  const cards = hasFailed
    ? []
    : planProgressData.planProgress.benefits
        .map((benefit) => ({
          benefit,
          trackers: getTrackers(benefit, planProgressData.members ?? [], state.selectedUser),
        }))
        .filter(({ trackers }) => trackers.length > 0);
  const hasOutOfNetwork = cards.some(({ trackers }) => trackers.some(({ isOutOfNetwork }) => isOutOfNetwork));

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
      {hasOutOfNetwork && !isNetworkAlertDismissed && (
        <InlineAlert onDismiss={() => setNetworkAlertDismissed(true)} styles={styles.parts.alert} type="info">
          <Text h5>{content.planProgress.networkAlertHeading}</Text>
          <Text bodySmall>{content.planProgress.networkAlertDescription}</Text>
        </InlineAlert>
      )}
    </>
  );
}
