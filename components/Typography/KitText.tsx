import { StyleSheet, type TextProps, type TextStyle } from 'react-native';

import { NativeText } from '@platform/text';
import { fontFace, useReachableInAlert } from '@ui';

interface KitTextProps extends TextProps {
  /** What the sheet says; `style` lies over it. */
  look?: TextStyle;
}

/** The text element that every component of this kit draws with. */
export function KitText({ look, style, ...props }: KitTextProps) {
  useReachableInAlert(Boolean(props.onPress));
  const drawn = StyleSheet.flatten([look, style]) ?? {};
  return (
    <NativeText
      accessibilityRole={props.onPress ? 'link' : undefined}
      {...props}
      style={{ ...drawn, ...fontFace(drawn) }}
    />
  );
}
