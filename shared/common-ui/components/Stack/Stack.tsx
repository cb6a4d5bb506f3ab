/*
 * Lays children out in one View with a gap between them. Row is a Stack with its direction turned
 * by a style, so both share the default gap of 10. The caller's `style` comes last in each and
 * wins over the other props.
 */
import type { Ref } from 'react';
import { type HostInstance, View, type ViewProps, type ViewStyle } from 'react-native';

import { scaledIfWhole } from '../../theming/metrics';

interface StackProps extends ViewProps {
  align?: ViewStyle['alignItems'];
  gap?: number;
  justify?: ViewStyle['justifyContent'];
  ref?: Ref<HostInstance>;
}

/** Its children below each other. */
export function Stack({ align, gap = 10, justify, style, ...props }: StackProps) {
  return <View {...props} style={[{ alignItems: align, gap: scaledIfWhole(gap), justifyContent: justify }, style]} />;
}

interface RowProps extends StackProps {
  wrap?: boolean;
}

/** Its children side by side. */
export function Row({ align = 'center', style, wrap, ...props }: RowProps) {
  return (
    <Stack {...props} align={align} style={[{ flexDirection: 'row', flexWrap: wrap ? 'wrap' : undefined }, style]} />
  );
}
