import { MIN_TOUCH_TARGET } from '@ui';

export const centered = { alignItems: 'center', justifyContent: 'center' } as const;

export const square = (size: number) => ({ height: size, width: size });

export const circle = (size: number) => ({ ...square(size), borderRadius: size / 2 });

/** A full touch target around a small drawing, taking up no more room in the layout than the drawing does. */
export const touchTargetAround = (size: number) => ({
  ...centered,
  ...square(MIN_TOUCH_TARGET),
  margin: (size - MIN_TOUCH_TARGET) / 2,
});

export const shadowDownRight = (shadowOpacity: number) => ({
  elevation: 3,
  shadowColor: 'black',
  shadowOffset: { height: 3, width: 3 },
  shadowOpacity,
  shadowRadius: 6,
});

export const softShadow = (shadowColor: string, shadowOpacity: number, height: number) => ({
  shadowColor,
  shadowOffset: { height, width: 0 },
  shadowOpacity,
  shadowRadius: 6,
});
