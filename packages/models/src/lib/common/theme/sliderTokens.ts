/*
 * Checks a slider's colors and measures, with one pair of heights per size. Its nine colors are
 * each paired with a theme entry, while the measures have none.
 */
import { z } from 'zod';

import { field } from './fields';

/**
 * Shared by the six sizes, so a field added here becomes required in all of them.
 */
const size = z.object({ handleHeight: field.number, trackHeight: field.number });

export const slider = z.object({
  activeTrackColor: field.color,
  disabledActiveTrackColor: field.color,
  disabledHandleColor: field.color,
  disabledInactiveTrackColor: field.color,
  handleColor: field.color,
  inactiveTrackColor: field.color,
  sizes: z.object({ xxSmall: size, xSmall: size, small: size, medium: size, large: size, xLarge: size }),
  stopColor: field.color,
  stopSize: field.number,
  trackBorderRadius: field.number,
  valueIndicatorBackgroundColor: field.color,
  valueIndicatorTextColor: field.color,
});

/**
 * The handle and the active track share an entry in both states: Primary when enabled, On Surface
 * when disabled.
 */
export const sliderEntries = {
  activeTrackColor: 'Schemes/Primary',
  disabledActiveTrackColor: 'Schemes/On Surface',
  disabledHandleColor: 'Schemes/On Surface',
  disabledInactiveTrackColor: 'Schemes/Surface Variant',
  handleColor: 'Schemes/Primary',
  inactiveTrackColor: 'Schemes/Primary Container',
  stopColor: 'Schemes/On Surface Variant',
  valueIndicatorBackgroundColor: 'Schemes/Inverse Surface',
  valueIndicatorTextColor: 'Schemes/Inverse On Surface',
};
