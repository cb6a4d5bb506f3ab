import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';

const sizes = { xs: 24, sm: 32, md: 40, lg: 56, xl: 72 };

export interface AvatarProps extends Omit<ViewProps, 'style'> {
  /** Wins over `label`. */
  icon?: string;
  label?: string;
  size?: keyof typeof sizes | number;
  style?: StyleProp<ViewStyle>;
  tokens?: TokenOverrides<'avatar'>;
}

/** An icon or initials in a disc. */
export function Avatar({ icon, label, size = 'sm', style, tokens: overrides, ...props }: AvatarProps) {
  const { tokens } = useComponentsTheme('avatar', overrides);
  const diameter = typeof size === 'number' ? size : sizes[size];
  if (!icon && !label) return null;
  return (
    <View
      {...props}
      style={[
        styles.disc,
        { backgroundColor: tokens.fillColor, borderRadius: diameter / 2, height: diameter, width: diameter },
        style,
      ]}
    >
      {icon ? (
        <Icon color={tokens.color} name={icon} size={diameter * 0.6} />
      ) : (
        <Text allowFontScaling={false} style={{ color: tokens.color, fontSize: diameter * 0.4 }} variant="labelLarge">
          {label}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', flexShrink: 0, justifyContent: 'center' } });
