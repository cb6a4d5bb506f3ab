/*
 * Draws a round mark with a label as one pressable checkbox or radio button. The role picks both
 * the mark and the style variant, and the mark is drawn only while selected. A press just calls
 * onPress, so the look changes when the caller passes a new selected value.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CheckIcon } from '../../icons/drawings';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { specialToggleStates, specialToggleVariants } from './specialToggleStyles';

interface SpecialToggleProps {
  /**
   * Passed on as it is, with no fallback to the label, which may be something other than text.
   */
  accessibilityLabel?: string;
  accessibilityRole?: 'checkbox' | 'radio';
  disabled?: boolean;
  label: ReactNode;
  onPress?: () => void;
  selected: boolean;
  styles?: StyleOverrides<'specialToggle'>;
  testID?: string;
  withShadow?: boolean;
}

export function SpecialToggle({
  accessibilityLabel,
  accessibilityRole = 'checkbox',
  disabled,
  label,
  onPress,
  selected,
  styles: overrides,
  testID,
  withShadow,
}: SpecialToggleProps) {
  const radio = accessibilityRole === 'radio';
  // The layers are picked by flags that are true, so unselected is a flag of its own; a false
  // selected could not bring in a style.
  const styles = applyLayers(useStyles('specialToggle', overrides), {
    params: { disabled, radio, selected, unselected: !selected, withShadow },
    states: specialToggleStates,
    variants: specialToggleVariants,
  });
  // A radio's mark is a bare View that gets its whole look from the checkMark style, while a
  // checkbox draws an icon with that same style.
  const Mark = radio ? View : CheckIcon;

  return (
    <Touchable
      aria-checked={selected}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      role={accessibilityRole}
      style={styles.container}
      testID={testID}
    >
      <View style={styles.circle}>{selected && <Mark style={styles.checkMark} />}</View>
      <Text h4 styles={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}
