/*
 * Checks the eight colors of the stepper, all required. Six of them are paired with a theme entry;
 * backgroundColor and currentActiveBlue are not.
 */
import { z } from 'zod';

import { field } from './fields';

export const stepper = z.object({
  backgroundColor: field.color,
  completedIconColor: field.color,
  completedLineColor: field.color,
  currentActiveBlue: field.color,
  currentIconColor: field.color,
  currentLineColor: field.color,
  unattendedIconColor: field.color,
  unattendedLineColor: field.color,
});

/**
 * Completed and current steps name the same green, for icon and line alike; only unattended ones
 * differ.
 */
export const stepperEntries = {
  completedIconColor: 'Schemes/Extended Colors/Neon Green',
  completedLineColor: 'Schemes/Extended Colors/Neon Green',
  currentIconColor: 'Schemes/Extended Colors/Neon Green',
  currentLineColor: 'Schemes/Extended Colors/Neon Green',
  unattendedIconColor: 'Schemes/Surface Container High',
  unattendedLineColor: 'Schemes/Surface Container High',
};
