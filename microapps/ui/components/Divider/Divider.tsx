import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type ColorName, useComponentsTheme } from '../../theme';
import { getInsetStyle, type Inset, resolveInsetMode } from './insets';

export interface DividerProps {
  color?: ColorName;
  /** `middle`, or true, leaves room at both ends; any other word at the start only. */
  inset?: Inset;
  insetAmount?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  vertical?: boolean;
}

export function Divider({
  color = 'Schemes/Outline Variant',
  inset,
  insetAmount,
  style,
  testID,
  vertical = false,
}: DividerProps) {
  const { colors, dimensions } = useComponentsTheme();
  const insetStyle = getInsetStyle(
    resolveInsetMode(inset, insetAmount),
    vertical ? 'vertical' : 'horizontal',
    insetAmount ?? dimensions['Spacings/2'],
  );
  return (
    <View
      style={[vertical ? styles.vertical : styles.horizontal, insetStyle, { backgroundColor: colors[color] }, style]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  horizontal: { height: 1 },
  vertical: { alignSelf: 'stretch', width: 1 },
});
