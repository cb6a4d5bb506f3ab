/*
 * Checks the progress bar's two colors and six measures, all required; only the colors are paired
 * with named theme entries.
 */
import { z } from 'zod';

import { field } from './fields';

export const linearProgress = z.object({
  fillColor: field.color,
  gapSize: field.number,
  stopSize: field.number,
  thickBorderRadius: field.number,
  thickHeight: field.number,
  thinBorderRadius: field.number,
  thinHeight: field.number,
  trackColor: field.color,
});

export const linearProgressEntries = { fillColor: 'Schemes/Primary', trackColor: 'Schemes/Primary Container' };
