import type { Translate } from '@core/content';

export const eob = (_t: Translate) => ({});
