/*
 * Draws one pressable row with an optional icon, a title and, for a row that opens others, an
 * arrow. It keeps no state: the caller passes in the colours, the open state and whether the row
 * is the current page. Both top entries and the entries below them use it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Pressable } from '@platform/pressable';

import { MIN_TOUCH_TARGET } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';

interface DrawerItemProps {
  active: boolean;
  colors: { backgroundColor?: string; textColor: string };
  /**
   * Undefined means that the row opens nothing, so it has no arrow. False still draws one,
   * pointing down.
   */
  expanded?: boolean;
  icon?: string;
  iconColor: string;
  iconSize: number;
  labelStyle?: TextStyle;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
  title: string;
}

/** One row of the side navigation. `expanded` is for a row that opens others. */
export function DrawerItem({
  active,
  colors,
  expanded,
  icon,
  iconColor,
  iconSize,
  labelStyle,
  onPress,
  style,
  testID,
  title,
}: DrawerItemProps) {
  // The caller's `style` comes last, so it wins over the base look and the pressed opacity. The
  // label takes the free width, which keeps the arrow at the end of the row.
  return (
    <Pressable
      aria-current={active ? 'page' : undefined}
      aria-expanded={expanded}
      aria-label={title}
      onPress={onPress}
      role="link"
      style={({ pressed }) => [
        styles.item,
        { backgroundColor: colors.backgroundColor },
        pressed && styles.pressed,
        style,
      ]}
      testID={testID}
    >
      {icon ? <Icon color={iconColor} name={icon} size={iconSize} /> : null}
      <View style={styles.label}>
        <Text style={[{ color: colors.textColor }, labelStyle]} variant="labelLarge">
          {title}
        </Text>
      </View>
      {expanded !== undefined && <Icon color={iconColor} name={expanded ? 'menu-up' : 'menu-down'} size={iconSize} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    borderRadius: 28,
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 8,
    minHeight: MIN_TOUCH_TARGET + 4,
    paddingHorizontal: 12,
  },
  label: { flex: 1, paddingVertical: 8 },
  pressed: { opacity: 0.75 },
});
