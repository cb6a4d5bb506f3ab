/*
 * Checks the seven colors of the horizontal stepper, all required, and names a theme entry for
 * each.
 */
import { z } from 'zod';

import { field } from './fields';

export const stepperHorizontal = z.object({
  backgroundColor: field.color,
  completedStepLineColor: field.color,
  currentStepLineColor: field.color,
  nodeCompletedBackgroundColor: field.color,
  nodeCurrentBackgroundColor: field.color,
  nodePendingBackgroundColor: field.color,
  unattendedStepLineColor: field.color,
});

/**
 * Completed and current steps have the same line color, Primary; only their nodes differ, green
 * against Primary.
 */
export const stepperHorizontalEntries = {
  backgroundColor: 'Schemes/Surface Container Low',
  completedStepLineColor: 'Schemes/Primary',
  currentStepLineColor: 'Schemes/Primary',
  nodeCompletedBackgroundColor: 'Schemes/Extended Colors/Neon Green',
  nodeCurrentBackgroundColor: 'Schemes/Primary',
  nodePendingBackgroundColor: 'Schemes/Surface Container High',
  unattendedStepLineColor: 'Schemes/Surface Container High',
};
