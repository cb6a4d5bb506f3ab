import type { ReactElement } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';

import type { IconComponent, IconProps } from '@core/models';

const MAX_FONT_SCALE = 1.5;

/** Numbers grow with the member's text size. Anything else, such as a percentage, is left to the style. */
function scaled(size: unknown): number | undefined {
  return typeof size === 'number' ? size * Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE) : undefined;
}

export function drawIcon(Drawing: IconComponent, props: IconProps = {}): ReactElement<IconProps> {
  const style = StyleSheet.flatten(props.style);
  const height = scaled(props.height || style?.height);
  const width = scaled(props.width || style?.width);
  const size = { ...(height !== undefined && { height }), ...(width !== undefined && { width }) };
  return <Drawing fill="currentColor" {...props} {...size} style={[props.style, size]} />;
}
