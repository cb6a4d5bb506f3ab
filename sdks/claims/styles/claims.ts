import type { Theme } from '@core/host';

export const claimsStyles = (_theme: Theme) => ({});
