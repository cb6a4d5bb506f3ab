/*
 * Shows a short text or number in a pill whose size is chosen by boolean flags. Whatever remains
 * after the named props is passed on whole as the layer parameters, and the resolved sheet
 * supplies the container, the text style and the text preset.
 */
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { notificationBadgeVariants } from './notificationBadgeStyles';

/**
 * The flags are derived from the variant list, so a name added there becomes a prop here too.
 */
export interface NotificationBadgeProps extends Partial<Record<(typeof notificationBadgeVariants)[number], boolean>> {
  accessibilityLabel?: string;
  label: string | number;
  styles?: StyleOverrides<'notificationBadge'>;
  testID?: string;
}

export function NotificationBadge({
  accessibilityLabel,
  label,
  styles: overrides,
  testID,
  ...size
}: NotificationBadgeProps) {
  const styles = applyLayers(useStyles('notificationBadge', overrides), {
    params: size,
    variants: notificationBadgeVariants,
  });

  return (
    <View style={styles.container} testID={testID}>
      <Text aria-label={accessibilityLabel} preset={styles.textPreset} styles={styles.text}>
        {label}
      </Text>
    </View>
  );
}
