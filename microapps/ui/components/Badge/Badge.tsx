import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useComponentsTheme } from '../../theme';
import { Text } from '../Text/Text';

const sizes = { large: 24, medium: 20, small: 16 };

export interface BadgeProps {
  children: number | string;
  size?: keyof typeof sizes;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A count. */
export function Badge({ children, size = 'medium', style, testID }: BadgeProps) {
  const { colors } = useComponentsTheme();
  const minSize = sizes[size];
  return (
    <View
      style={[
        styles.badge,
        { backgroundColor: colors['Schemes/Error'], borderRadius: minSize, minHeight: minSize, minWidth: minSize },
        style,
      ]}
      testID={testID}
    >
      <Text color="Schemes/On Error" variant={size === 'small' ? 'labelSmall' : 'labelMedium'}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', alignSelf: 'flex-start', justifyContent: 'center', paddingHorizontal: 5 },
});
