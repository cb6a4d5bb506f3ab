import type { Theme } from '@core/host';

export const eobStyles = (_theme: Theme) => ({});
