/*
 * Shows a progress bar with the spent and remaining amounts below it. The caller supplies the
 * progress separately; it is not worked out from the amounts, so the caller must keep the three
 * values consistent.
 */
import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { clamp } from '@core/utils';
import { ProgressBar, Text } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';

interface SpentAndRemainingProps {
  /** From 0 to 1; more shows a full bar. */
  progress: number;
  remaining?: number;
  spent?: number;
}

/**
 * An omitted amount is shown as zero currency rather than left blank.
 */
export function SpentAndRemaining({ progress, remaining = 0, spent = 0 }: SpentAndRemainingProps) {
  const {
    content,
    styles: { parts, spentAndRemaining: styles },
    theme,
  } = useBenefitsContextOnly();
  const labels = content.medicalPlanAtGlance.progressIndicator;
  // Out-of-range values are limited for display: a progress of 1.3 draws as 1, and a remaining
  // amount of -20 shows as 0. The spent amount is formatted as given.
  return (
    <View style={parts.stack}>
      <ProgressBar
        color={theme.colorScheme.success}
        progress={clamp(progress, 0, 1)}
        size="small"
        testID="progressBar"
      />
      <View style={parts.row}>
        <View accessible>
          <Text h5>{formatCurrency(spent)}</Text>
          <Text caption2 style={styles.payDescription}>
            {labels.spent}
          </Text>
        </View>
        <View accessible style={styles.remaining}>
          <Text h5>{formatCurrency(Math.max(0, remaining))}</Text>
          <Text caption2 style={styles.payDescription}>
            {labels.remaining}
          </Text>
        </View>
      </View>
    </View>
  );
}
