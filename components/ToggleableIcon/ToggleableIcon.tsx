/*
 * Draws a round icon button whose selection is held by its caller: `selected` picks the entries of
 * the sheet for the container and the icon, and a press does no more than call `onPress`. A
 * missing `selected` looks and reads as not selected.
 */
import { View } from 'react-native';

import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import type { IconNames } from '../Icon/IconNames';
import { spanishNames } from '../Icon/spanishNames';
import { useKitLanguage } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';

interface ToggleableIconProps {
  accessibilityLabel?: string;
  icon: IconNames;
  /** Adds a ring. */
  isReward?: boolean;
  onPress?: () => void;
  selected?: boolean;
  styleOverrides?: Overrides<StyleTree['toggleableIcon']>;
}

const selectSheet = (tree: StyleTree) => tree.toggleableIcon;

export function ToggleableIcon({
  accessibilityLabel,
  icon,
  isReward,
  onPress,
  selected,
  styleOverrides,
}: ToggleableIconProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // The icon's own value serves as its English name, and Spanish looks it up: `THUMB_UP` is read
  // as "pulgar hacia arriba". It is only a fallback for a missing `accessibilityLabel`.
  const name = useKitLanguage() === 'es' ? spanishNames[icon] : icon;
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? name}
      activeOpacity={1}
      // The ring's icon tells something, and is no choice.
      aria-pressed={isReward ? undefined : Boolean(selected)}
      hitSlop={2}
      onPress={onPress}
      style={selected ? styles.containerSelected : styles.containerUnselected}
    >
      {isReward ? <View style={styles.rewardDecorator} /> : null}
      <Icon name={icon} size={21} style={selected ? styles.iconSelected : styles.iconUnselected} />
    </Touchable>
  );
}
