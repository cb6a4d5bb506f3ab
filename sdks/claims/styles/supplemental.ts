import type { Theme } from '@core/host';

export const supplementalStyles = (_theme: Theme) => ({});
