/*
 * Draws an icon and its label as one button for the header of the unavailable screen. The icon
 * renderer and the styles come from the context, so callers pass only what differs between
 * buttons.
 */
import { View } from 'react-native';

import type { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useColdStateContextOnly } from '../../ColdStateContext';

interface HeaderButtonProps {
  /**
   * Adds the dot at the icon's corner.
   */
  appUpdateAvailable?: boolean;
  icon: Icon;
  label: string;
  onPress: () => void;
  /** Puts the label before the icon. */
  reverse?: boolean;
}

/**
 * The icon has a `View` of its own because the dot is positioned absolutely against it; without
 * that wrapper the dot would move to the corner of the whole button.
 */
export function HeaderButton({ appUpdateAvailable, icon, label, onPress, reverse = false }: HeaderButtonProps) {
  const { getIcon, styles: sheets } = useColdStateContextOnly();
  const styles = sheets.appUnavailable;
  return (
    <Touchable
      aria-label={label}
      onPress={onPress}
      style={[styles.headerButton, reverse && styles.headerButtonReverse]}
    >
      <View>
        {getIcon(icon, { style: styles.headerIcon })}
        {appUpdateAvailable && <View style={styles.headerNotification} />}
      </View>
      <Text caption style={styles.headerButtonText}>
        {label}
      </Text>
    </Touchable>
  );
}
