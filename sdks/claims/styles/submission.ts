import type { Theme } from '@core/host';

export const submissionStyles = (_theme: Theme) => ({});
