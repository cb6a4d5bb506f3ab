import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { type HostInstance, type StyleProp, View, type ViewStyle } from 'react-native';

import { accessibility } from '@platform/accessibility';
import { whenUncovered } from '@platform/windows';
import { Text, type TextProps } from '@ui';

interface HeaderTitleNodeProps extends TextProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** The screen's title, on which a screen reader lands whenever the screen comes into view. */
export function HeaderTitleNode({ containerStyle, ...props }: HeaderTitleNodeProps) {
  const container = useRef<HostInstance>(null);
  // A link in a window leads to the screen while that one still closes.
  useFocusEffect(useCallback(() => whenUncovered(() => accessibility.focus(container.current)), []));

  return (
    <View accessible ref={container} role={props.children ? 'heading' : undefined} style={containerStyle}>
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
