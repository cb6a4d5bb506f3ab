/*
 * Joins five groups of provider detail texts into one flat object, where a later duplicate section
 * would win.
 */
import type { Translate } from '@core/content';

import { costs } from './costs';
import { frame } from './frame';
import { information } from './information';
import { overview } from './overview';
import { reviews } from './reviews';

export const details = (t: Translate) => ({
  ...frame(t),
  ...overview(t),
  ...information(t),
  ...costs(t),
  ...reviews(t),
});
