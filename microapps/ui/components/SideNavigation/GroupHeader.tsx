/*
 * Draws the pressable header of a group, with its name, an optional subtitle and room for content
 * on both sides. It only shows the open state and reports presses; whether the group is open is
 * kept by the caller. Its colours come from `theme` when given, otherwise from the side
 * navigation's tokens.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '@platform/pressable';

import { useComponentsTheme } from '../../theme';
import { Text } from '../Text/Text';

export interface GroupHeaderProps {
  /**
   * Also sets the default background, but has no effect on the colours when `theme` is given.
   */
  expanded?: boolean;
  groupName: string;
  groupSubtitle?: string;
  onPress: () => void;
  /**
   * Both render functions are called on each render, and an absent one leaves no gap.
   */
  renderIcon?: () => ReactNode;
  renderRight?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  /**
   * Replaces the default colours as a whole. A theme without `backgroundColor` leaves the header
   * without one, even when expanded.
   */
  theme?: { backgroundColor?: string; subtitleColor: string; textColor: string };
}

/** Opens and closes a group of the side navigation. */
export function GroupHeader({
  expanded = false,
  groupName,
  groupSubtitle,
  onPress,
  renderIcon,
  renderRight,
  style,
  testId,
  theme,
}: GroupHeaderProps) {
  const { colors, dimensions, tokens } = useComponentsTheme('sideNavigation');
  const look = theme ?? {
    backgroundColor: expanded ? tokens.groupHeaderExpandedBackgroundColor : undefined,
    subtitleColor: tokens.inactiveItemTextColor,
    textColor: colors['Schemes/On Surface'],
  };
  // The spoken name joins both texts, so "Tools" with the subtitle "Beta" is read as "Tools
  // (Beta)". The caller's `style` comes after the sizes and can override them.
  return (
    <Pressable
      aria-expanded={expanded}
      aria-label={groupSubtitle ? `${groupName} (${groupSubtitle})` : groupName}
      onPress={onPress}
      role="button"
      style={[
        styles.header,
        {
          backgroundColor: look.backgroundColor,
          gap: dimensions['Spacings/1'],
          marginHorizontal: dimensions['Paddings/Paddings/Cards/12'],
          minHeight: tokens.groupHeaderMinHeight,
          paddingEnd: dimensions['Spacings/3'],
          paddingStart: dimensions['Spacings/2'],
          paddingVertical: dimensions['Paddings/Paddings/Cards/8'],
        },
        style,
      ]}
      testID={testId}
    >
      {renderIcon?.()}
      <View style={styles.labels}>
        <Text style={{ color: look.textColor }} variant="bodyLarge">
          {groupName}
        </Text>
        {groupSubtitle ? (
          <Text
            style={{ color: look.subtitleColor, marginTop: dimensions['Spacings/half'] }}
            variant="bodySmall"
          >{`(${groupSubtitle})`}</Text>
        ) : null}
      </View>
      {renderRight?.()}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', borderRadius: 12, flexDirection: 'row' },
  labels: { flex: 1 },
});
