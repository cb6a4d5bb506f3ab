/*
 * Draws a round chevron button for folding and unfolding something. It holds no state: the parent
 * passes `isExpanded` and changes it in `onPress`, and the chevron and the spoken state both
 * follow from that prop.
 */
import { StyleSheet, View } from 'react-native';

import type { Theme } from '@core/host';

import { useThemeStyles } from '../../hooks/useThemeStyles';
import { ChevronDownIcon, ChevronUpIcon } from '../../icons/drawings';
import { useContent } from '../../theming/ComponentsContext';
import { centered, MIN_TOUCH_TARGET, round, square } from '../../theming/metrics';
import { Touchable } from '../Touchable/Touchable';

interface ExpandButtonProps {
  /**
   * Falls back to the kit's own label when it is undefined.
   */
  accessibilityLabel?: string;
  isExpanded: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * The pressable container has the minimum touch size, while the visible circle inside it is sized
 * separately by `round(25)`. Changing the circle therefore leaves the touch area as it is.
 */
const expandButtonStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    expandButton: { ...square(16), color: colorScheme.primary },
    expandButtonContainer: { ...centered, alignSelf: 'center', height: MIN_TOUCH_TARGET, width: MIN_TOUCH_TARGET },
    expandableBackground: {
      ...round(25),
      ...centered,
      backgroundColor: colorScheme.white,
      boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
    },
  });

export function ExpandButton({
  accessibilityLabel,
  isExpanded,
  onPress,
  testID = 'commonUI.expand',
}: ExpandButtonProps) {
  const styles = useThemeStyles(expandButtonStyles);
  const content = useContent('expandButton');
  // The chevron points to what a press will do: up to fold, down to unfold.
  const Arrow = isExpanded ? ChevronUpIcon : ChevronDownIcon;
  return (
    <Touchable
      aria-expanded={isExpanded}
      aria-label={accessibilityLabel ?? content.accessibilityLabel}
      onPress={onPress}
      style={styles.expandButtonContainer}
      testID={testID}
    >
      <View style={styles.expandableBackground}>
        <Arrow style={styles.expandButton} />
      </View>
    </Touchable>
  );
}
