/*
 * Turns one result into a ring with its value, followed by the name, the interpretation, the
 * normal range and a tooltip with more about the test. The texts are worked out first from the
 * observation and the value, then laid out around Ring. What a caller passes as children ends up
 * beside the tooltip.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Text, Tooltip, useHasLargeText } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';
import type { Observation } from '../../../services/types';
import { getDisplayValue, getInterpretation, getSpokenValue, type GraphValue } from './observationTexts';
import { Ring } from './Ring';

/** Longer texts stand under the ring. */
const MAX_LENGTH_IN_RING = 12;

interface ObservationCircleGraphProps {
  /** Stands under the graph. */
  children?: ReactNode;
  observation: Observation;
  /**
   * Separate from the observation because it may also be a range of measured values.
   */
  value: GraphValue;
}

/** A result against its normal range, in a drawing and in words. */
export function ObservationCircleGraph({ children, observation, value }: ObservationCircleGraphProps) {
  const {
    content: { labResults: content },
    styles: { observationCircleGraph: styles },
  } = useMyHealthRecordsContextOnly();
  const { name, notes, range, text, unit } = observation;
  const labels = content.recentLabResultsAccessibilityLabels;
  const hasLargeText = useHasLargeText();

  const displayValue = getDisplayValue(value);
  const interpretation = getInterpretation(observation, value, content.interpretations);
  // Stays undefined without a range, and the line under the graph is then left out.
  const normalRange = range && formatLabel(content.normalRange, { max: range.max, min: range.min });
  // The observation's own text takes precedence over the normal range, and the notes follow after
  // a blank line. With none of them there is no tooltip.
  const about = [text ?? normalRange, notes].filter(Boolean).join('\n\n');

  // "1234 - 5678" has 11 characters and goes inside, "1000.5 - 2000.5" has 15 and goes below.
  // Large text goes below at any length.
  const fitsInRing = !hasLargeText && displayValue.length <= MAX_LENGTH_IN_RING;
  // Built once and placed either in the ring or under it. The test for null keeps a unit from
  // standing beside "N/A", while a value of 0 keeps its unit.
  const reading = (
    <>
      <Text preset={typeof value === 'number' ? 'h3' : 'h5'} style={styles.svgTextValue}>
        {displayValue}
      </Text>
      {unit && value !== null ? (
        <Text caption style={styles.svgTextunit}>
          {unit}
        </Text>
      ) : null}
    </>
  );

  // The inner view is a single image to a screen reader, with value and name in its label.
  // Interpretation and range lie outside it and are read separately.
  return (
    <View style={[styles.contentContainer, hasLargeText && styles.wide]}>
      <View
        accessible
        aria-label={formatLabel(labels.circle, {
          observationName: name,
          value: getSpokenValue(value, unit, labels),
        })}
        role="img"
        style={styles.innerContainer}
      >
        <Ring range={range} value={value}>
          {fitsInRing && reading}
        </Ring>
        {!fitsInRing && reading}
        <Text h5 style={styles.observationNameText}>
          {name}
        </Text>
      </View>
      {interpretation ? (
        <Text
          aria-label={formatLabel(labels.status, { interpretation })}
          caption
          style={styles.interpretationText}
          testID="myHealthRecords.observation.interpretation"
        >
          {interpretation}
        </Text>
      ) : null}
      {normalRange ? (
        <Text caption style={styles.rangeText}>
          {normalRange}
        </Text>
      ) : null}
      <View style={styles.bottomContentContainer}>
        {about ? (
          <Tooltip
            accessibilityLabel={formatLabel(labels.infoIcon, { observationName: name })}
            body={about}
            title={name}
          />
        ) : null}
        {children}
      </View>
    </View>
  );
}
