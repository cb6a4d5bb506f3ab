/*
 * Draws an icon for a text field, either as plain decoration or, given `onPress`, as a button with
 * a full touch target.
 */
import { StyleSheet } from 'react-native';

import { Pressable } from '@platform/pressable';

import { MIN_TOUCH_TARGET } from '../../theme';
import { Icon } from '../Icon/Icon';

export interface TextInputIconProps {
  accessibilityLabel?: string;
  color?: string;
  icon: string;
  /** Without it the icon is a decoration. */
  onPress?: () => void;
  testID?: string;
}

export function TextInputIcon({
  accessibilityLabel,
  color = 'Schemes/On Surface Variant',
  icon,
  onPress,
  testID,
}: TextInputIconProps) {
  // Without a handler there is no role and no target, and the test ID moves to the icon itself.
  if (!onPress) return <Icon color={color} name={icon} testID={testID} />;
  return (
    <Pressable aria-label={accessibilityLabel} onPress={onPress} role="button" style={styles.target} testID={testID}>
      <Icon color={color} name={icon} />
    </Pressable>
  );
}

/**
 * The negative margin lets the target reach 10 into the field's end padding of 16, so the glyph
 * doesn't sit too far from the edge.
 */
const styles = StyleSheet.create({
  target: {
    alignItems: 'center',
    height: MIN_TOUCH_TARGET,
    justifyContent: 'center',
    marginEnd: -10,
    width: MIN_TOUCH_TARGET,
  },
});
