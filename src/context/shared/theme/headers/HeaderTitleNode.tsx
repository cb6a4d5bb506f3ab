import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useFocusOnArrival } from '@core/navigation';
import { Text, type TextProps } from '@ui';

interface HeaderTitleNodeProps extends TextProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** The screen's title, on which a screen reader lands. */
export function HeaderTitleNode({ containerStyle, ...props }: HeaderTitleNodeProps) {
  const hasTitle = Boolean(props.children);
  const container = useFocusOnArrival(hasTitle);

  return (
    <View accessible ref={container} role={hasTitle ? 'heading' : undefined} style={containerStyle}>
      <Text
        accessibilityRole="none"
        maxFontSizeMultiplier={1.6}
        numberOfLines={4}
        testID="app.screen.title"
        {...props}
      />
    </View>
  );
}
