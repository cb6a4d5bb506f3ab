/*
 * Draws one tracker: a text block when there is no finite amount to measure against, otherwise a
 * ring if it is featured or a bar if not. The amounts arrive already corrected by getTrackers, so
 * apart from the filled fraction nothing is calculated here. LimitReached closes both the ring and
 * the bar layout and decides for itself whether there is anything to say.
 */
import { View } from 'react-native';

import { formatCurrency, formatLabel } from '@core/format';
import { Benefits, Icon } from '@core/models';
import { CircleGraph, DetailRow, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { SpentAndRemaining } from '../SpentAndRemaining';
import type { Tracker } from './trackers';

/** What the plan pays at most. Whoever reaches one of these has nothing left, where other limits end their costs. */
const PLAN_MAXIMUMS: string[] = [Benefits.BenefitCode.CARRYOVER_MAXIMUM, 'annual maximum', 'orthodontic maximum'];

/** What it means that nothing is left. */
function LimitReached({ tracker }: { tracker: Tracker }) {
  const {
    content: { benefitShareContent, planProgress: content },
    getIcon,
    styles: { planProgress: styles },
  } = useBenefitsContextOnly();
  const { benefitCode, familyLimitReached, spent, total } = tracker;
  // A met family limit counts even while the member's own spending is below theirs. Totals of zero
  // or less are excluded because spent < total would be false at once: 0 of 0 shows nothing, 1500
  // of 1500 shows the message.
  if (!familyLimitReached && (total <= 0 || spent < total)) return null;
  // Has to come before the tick below: an exhausted plan maximum is no success for the member. The
  // code is compared exactly, so a maximum spelled differently would get the tick.
  if (PLAN_MAXIMUMS.includes(benefitCode))
    return <Text bodySmall>{tracker.hasCarryover ? content.usedUpBeforeCarryover : content.usedUp}</Text>;
  return (
    <View style={styles.familyLimitReachedContainer}>
      {getIcon(Icon.OK, { style: styles.tick })}
      <Text bodySmall style={styles.successColor}>
        {familyLimitReached ? benefitShareContent.individualBenefitMetDescription : content.limitMet}
      </Text>
    </View>
  );
}

/** The featured tracker is a ring, the others are bars. */
export function TrackerView({ featured, tracker }: { featured?: boolean; tracker: Tracker }) {
  const {
    content: { medicalPlanAtGlance, planProgress: content },
    styles: { parts, planProgress: styles },
  } = useBenefitsContextOnly();
  const { familyLimitReached, isFamily, memberName, networkName, remaining, spent, total } = tracker;
  const labels = medicalPlanAtGlance.progressIndicator;
  // The member's name is missing when the accumulator's code matches no known member; the general
  // word for an individual then stands in.
  const whose = isFamily ? content.family : (memberName ?? content.individual);
  const title = <Text h5>{`${whose} · ${networkName}`}</Text>;

  // Leaves before the fraction and the total are used, and applies to the featured tracker too. If
  // a tracker is both unlimited and zero, the amounts win over the sentence.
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

  // The percentage becomes a fraction, 40 giving 0.4. Once the family has met its limit the graph
  // is full, even for a member who spent 200 of 1500.
  const progress = familyLimitReached ? 1 : tracker.planPercentage / 100;
  // Struck through when the family limit is met, since the member's own total no longer has to be
  // reached and remaining is already 0.
  const ofTotal = (
    <Text caption style={[parts.muted, familyLimitReached && styles.strikeText]}>
      {formatLabel(content.ofTotal, { total: formatCurrency(total) })}
    </Text>
  );
  if (!featured) {
    return (
      <View style={parts.stack}>
        <View style={parts.row}>
          {title}
          {ofTotal}
        </View>
        <SpentAndRemaining progress={progress} remaining={remaining} spent={spent} />
        <LimitReached tracker={tracker} />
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
        <LimitReached tracker={tracker} />
      </View>
    </View>
  );
}
