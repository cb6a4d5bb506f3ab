import type { Translate } from '@core/content';

export const booking = (_t: Translate) => ({});
