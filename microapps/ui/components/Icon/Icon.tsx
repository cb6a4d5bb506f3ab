import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { I18nManager, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { type ColorName, type Theme, useComponentsTheme, useSurfaceColorContext } from '../../theme';
import { findIcon } from './registry';

export interface IconProps {
  /** The name of a theme color, or a color. Without it, the icon reads on the surface that it stands on. */
  color?: ColorName | (string & {});
  /** One of the kit's icons, or of the icon font. */
  name: string;
  size?: number;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

const isGlyph = (name: string): name is keyof typeof MaterialCommunityIcons.glyphMap =>
  Object.hasOwn(MaterialCommunityIcons.glyphMap, name);
const isColorName = (name: string, colors: Theme['colors']): name is ColorName => Object.hasOwn(colors, name);

/** Whether there is an icon of this name. */
export function isValidIconName(name: string): boolean {
  const icon = findIcon(name);
  return typeof icon !== 'string' || isGlyph(icon);
}

export function Icon({ color, name, size = 24, style, testID = 'lumeno-icon' }: IconProps) {
  const { colors } = useComponentsTheme();
  const surface = useSurfaceColorContext();
  const colorName = color ?? surface?.textColor ?? 'Schemes/On Surface';
  const drawnColor = isColorName(colorName, colors) ? colors[colorName] : colorName;
  const source = findIcon(name);

  if (typeof source !== 'string') {
    return (
      <View aria-hidden style={[I18nManager.getConstants().isRTL && styles.mirrored, style]} testID={testID}>
        {source({ color: drawnColor, size })}
      </View>
    );
  }
  return isGlyph(source) ? (
    <MaterialCommunityIcons
      aria-hidden
      color={drawnColor}
      name={source}
      role="none"
      selectable={false}
      size={size}
      style={[{ lineHeight: size }, style]}
      testID={testID}
    />
  ) : null;
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
