/*
 * Draws a pressable pill with an icon and a label, styled by its hook from the context and the
 * caller's overrides.
 */
import type { Icon } from '@core/models';
import { Text, Touchable, useHasLargeText } from '@ui';

import { useUtilityButton, type UtilityButtonStyle } from './useUtilityButton';

interface UtilityButtonProps extends UtilityButtonStyle {
  icon: Icon;
  label: string;
  onPress: () => void;
  testID?: string;
}

/** A choice that applies to the whole search, such as its place. */
export function UtilityButton({ icon, label, onPress, style, testID }: UtilityButtonProps) {
  const { getIcon, styles } = useUtilityButton({ style });
  // With large text the line limit is lifted, so an enlarged label is not cut off. Otherwise it
  // ends in an ellipsis after two lines, while `aria-label` still carries all of it.
  const numberOfLines = useHasLargeText() ? undefined : 2;
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.container} testID={testID}>
      {getIcon(icon, { style: styles.icon })}
      <Text bodySmall ellipsizeMode="tail" numberOfLines={numberOfLines} style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}
