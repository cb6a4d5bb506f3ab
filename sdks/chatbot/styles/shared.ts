import { Dimensions, type TextStyle, type ViewStyle } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET, centered } from '@ui';

const TABLET_MIN_SIDE = 600;

/** Measured anew by each sheet, because a foldable device can change its mind. */
export function isTablet(): boolean {
  const { height, width } = Dimensions.get('window');
  return Math.min(height, width) >= TABLET_MIN_SIDE;
}

/** Any larger, and a long word no longer fits a bubble on a small phone. */
export const MAX_TEXT_SCALE = 2;

export const lifted: ViewStyle = { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)' };

export const circle = (size: number): ViewStyle => ({ borderRadius: size / 2, height: size, width: size });

export const touchTarget = { ...centered, height: MIN_TOUCH_TARGET, width: MIN_TOUCH_TARGET } as const;

/** A pressable disc that is white, raised and easy to hit. */
export const roundButton = ({ colorScheme }: Theme, size: number): ViewStyle => ({
  ...circle(size),
  ...centered,
  ...lifted,
  backgroundColor: colorScheme.white,
});

export const rounded = ({ typography }: Theme, variant: 'body' | 'bodySmall'): TextStyle => ({
  ...typography[variant],
  fontFamily: 'Comfortaa-Bold',
  letterSpacing: 0,
});
