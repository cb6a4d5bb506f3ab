import type { Theme } from '@core/host';

export const reimbursementStyles = (_theme: Theme) => ({});
