import { View } from 'react-native';

import { formatCurrency, formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { CircleGraph, DetailRow, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { SpentAndRemaining } from '../SpentAndRemaining';
import type { Tracker } from './trackers';

/** The featured tracker is a ring, the others are bars. */
export function TrackerView({ featured, tracker }: { featured?: boolean; tracker: Tracker }) {
  const {
    content: { benefitShareContent, medicalPlanAtGlance, planProgress: content },
    getIcon,
    styles: { parts, planProgress: styles },
  } = useBenefitsContextOnly();
  const { familyLimitReached, isFamily, memberName, networkName, remaining, spent, total } = tracker;
  const labels = medicalPlanAtGlance.progressIndicator;
  const whose = isFamily ? content.family : (memberName ?? content.individual);
  const title = <Text h5>{`${whose} · ${networkName}`}</Text>;

  if (tracker.isZeroDeductible || tracker.isZeroOutOfPocket || tracker.hasUnlimitedLimitAndRemaining) {
    return (
      <View style={parts.stack}>
        {title}
        {tracker.hasUnlimitedLimitAndRemaining ? (
          <>
            <DetailRow label={labels.spent} value={formatCurrency(spent)} />
            <DetailRow label={labels.remaining} value={content.unlimited} />
          </>
        ) : (
          <Text bodySmall>{tracker.isZeroDeductible ? content.noDeductible : content.noOutOfPocket}</Text>
        )}
      </View>
    );
  }

  const progress = familyLimitReached ? 1 : tracker.planPercentage / 100;
  const ofTotal = (
    <Text caption style={[parts.muted, familyLimitReached && styles.strikeText]}>
      {formatLabel(content.ofTotal, { total: formatCurrency(total) })}
    </Text>
  );
  const limitMet = (familyLimitReached || (total > 0 && spent >= total)) && (
    <View style={styles.familyLimitReachedContainer}>
      {getIcon(Icon.OK, { style: styles.tick })}
      <Text bodySmall style={styles.successColor}>
        {familyLimitReached ? benefitShareContent.individualBenefitMetDescription : content.limitMet}
      </Text>
    </View>
  );

  if (!featured) {
    return (
      <View style={parts.stack}>
        <View style={parts.row}>
          {title}
          {ofTotal}
        </View>
        <SpentAndRemaining progress={progress} remaining={remaining} spent={spent} />
        {limitMet}
      </View>
    );
  }

  return (
    <View style={styles.graphRow} testID={`benefits.planProgress.${tracker.benefitCode}`}>
      <CircleGraph progress={progress}>
        <Text caption style={parts.muted}>
          {labels.spent}
        </Text>
        <Text h4>{formatCurrency(spent)}</Text>
        {ofTotal}
      </CircleGraph>
      <View style={styles.graphDetails}>
        <View>
          <Text h5>{whose}</Text>
          <Text bodySmall style={parts.muted}>
            {networkName}
          </Text>
        </View>
        <View accessible>
          <Text h3 style={parts.header}>
            {formatCurrency(remaining)}
          </Text>
          <Text caption style={parts.muted}>
            {labels.remaining}
          </Text>
        </View>
        {limitMet}
      </View>
    </View>
  );
}
