import { ActivityIndicator, View, type StyleProp, type ViewStyle } from 'react-native';

import type { LoadingIndicatorColors } from '../../theming/componentsColors';
import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import { square } from '../../theming/metrics';
import { fendraColors } from '../../theming/palette';

const SIZES = { large: square(40), default: square(25), small: square(15) };

export interface LoadingIndicatorProps {
  colors?: Partial<LoadingIndicatorColors>;
  content?: ContentOverrides<'loadingIndicator'>;
  darkBackground?: boolean;
  size?: keyof typeof SIZES;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function LoadingIndicator({
  colors,
  darkBackground,
  size = 'default',
  style,
  testID,
  ...props
}: LoadingIndicatorProps) {
  const { styles, content } = useComponentContext('loadingIndicator', colors && { colors }, props.content);

  return (
    <View
      accessible
      aria-busy
      aria-label={content.loadingAccessibilityLabel}
      role="img"
      style={[styles.container, SIZES[size], style]}
      testID={testID}
    >
      <ActivityIndicator aria-hidden color={darkBackground ? fendraColors.WHITE : styles.colors?.primary} />
    </View>
  );
}
