/*
 * Resolves the state of each step from the whole list and draws the steps as a row or a column.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useLargeText } from '../../utils/useLargeText';
import { StepCard, type StepperOrientation } from './StepCard';
import { resolveSteps, type Step } from './stepStates';

export interface StepperProps {
  /**
   * Titles have to differ within one stepper, since they serve as React keys and as the end of the
   * test ids.
   */
  items: readonly Step[];
  orientation?: StepperOrientation;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** How far something has come. */
export function Stepper({ items, orientation: wanted = 'horizontal', style, testID }: StepperProps) {
  // Large text overrides the orientation that was asked for, because the columns of a row would
  // leave the words too little width.
  const orientation = useLargeText() ? 'vertical' : wanted;
  return (
    <View role="list" style={[orientation === 'horizontal' ? styles.row : styles.column, style]} testID={testID}>
      {resolveSteps(items).map((step) => (
        <StepCard {...step} key={step.title} orientation={orientation} testID={testID && `${testID}-${step.title}`} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'stretch' },
  row: { alignItems: 'flex-start', flexDirection: 'row' },
});
