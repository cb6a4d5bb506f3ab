/*
 * Draws a round frame with a centred inner box for its children. A named size picks a layer of the
 * sheet, while a numeric one builds its own layer first; the boolean variants then go on top, and
 * a given colour is applied last.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers, applyStyles } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { scaledIfWhole } from '../../theming/metrics';

export interface CircleProps {
  accessibilityLabel?: string;
  children?: ReactNode;
  color?: string;
  dark?: boolean;
  /** Grows into a pill around its content. */
  expandHorizontal?: boolean;
  innerSize?: number;
  inverted?: boolean;
  size?: 'small' | 'medium' | 'large' | number;
  styles?: StyleOverrides<'circle'>;
  testID?: string;
}

const box = (edge: number) => ({ width: edge, height: edge });

/**
 * The inner box grows more slowly than the circle: an edge of 32 gives a radius of 16 and an inner
 * edge of 32 ** 0.6 = 8.
 */
const sizeLayer = (edge: number) => ({ container: { ...box(edge), borderRadius: edge / 2 }, inner: box(edge ** 0.6) });

export function Circle({
  accessibilityLabel,
  children,
  color,
  dark,
  expandHorizontal,
  innerSize,
  inverted,
  size = 'medium',
  styles: overrides,
  testID,
}: CircleProps) {
  const sheet = useStyles('circle', overrides);
  // 'medium' has no layer, so it is the bare sheet. A number sets neither small nor large, and
  // expandHorizontal still goes over it to release the fixed edges.
  const styles = applyLayers(typeof size === 'number' ? applyStyles(sheet, sizeLayer(scaledIfWhole(size))) : sheet, {
    params: { small: size === 'small', large: size === 'large', expandHorizontal, dark, inverted },
    variants: ['small', 'large', 'expandHorizontal', 'dark', 'inverted'],
  });

  return (
    <View
      {...(accessibilityLabel ? { accessible: true, 'aria-label': accessibilityLabel, role: 'img' } : undefined)}
      style={[styles.container, color ? { backgroundColor: color, borderColor: color } : undefined]}
      testID={testID}
    >
      <View style={[styles.inner, innerSize === undefined ? undefined : box(scaledIfWhole(innerSize))]}>
        {children}
      </View>
    </View>
  );
}
