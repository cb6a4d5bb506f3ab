/*
 * Draws the name of the shown period between two arrows. It keeps no state: the caller supplies
 * the label and the handlers, and a missing handler marks the end of the range.
 */
import { View } from 'react-native';

import { ChevronLeftIcon, ChevronRightIcon } from '../../icons/drawings';
import { useComponentContext } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

interface GraphDateSelectorProps {
  label: string;
  /** An arrow without a handler is disabled. */
  onNextPress?: () => void;
  onPreviousPress?: () => void;
  styles?: StyleOverrides<'graph'>;
}

/**
 * The caller's overrides are for the whole `graph` sheet, of which this uses the date selector
 * parts. The live region lets Android read out the new label after a step.
 */
export function GraphDateSelector({ label, onNextPress, onPreviousPress, styles: overrides }: GraphDateSelectorProps) {
  const { content, styles } = useComponentContext('graph', overrides);

  // A plain function, not a component, because a component defined here would be a new type on
  // each render and mount its arrow again. The missing handler both disables and dims the arrow.
  const renderArrow = (Arrow: typeof ChevronLeftIcon, name: string, onPress?: () => void) => (
    <Touchable aria-label={name} disabled={!onPress} onPress={onPress} style={styles.dateSelectorButton}>
      <Arrow style={[styles.dateSelectorIcon, !onPress && styles.dateSelectorIconDisabled]} />
    </Touchable>
  );

  return (
    <View style={styles.dateSelectorContainer}>
      {renderArrow(ChevronLeftIcon, content.previousAccessibilityLabel, onPreviousPress)}
      <Text aria-live="polite" body styles={styles.dateSelectorText}>
        {label}
      </Text>
      {renderArrow(ChevronRightIcon, content.nextAccessibilityLabel, onNextPress)}
    </View>
  );
}
