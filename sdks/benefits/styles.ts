import type { Theme } from '@core/host';

export const defaultStyles = (_theme: Theme) => ({
  // One line for each sheet.
});

export type BenefitsStyles = ReturnType<typeof defaultStyles>;
