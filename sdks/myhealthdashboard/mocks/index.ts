import { formsMocks } from './forms';
import { newsMocks } from './news';
import { planMocks } from './plans';

export const myHealthDashboardMocks = {
  // One line for each part.
  ...newsMocks,
  ...planMocks,
  ...formsMocks,
};
