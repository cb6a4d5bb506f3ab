import { newsMocks } from './news';

export const myHealthDashboardMocks = {
  // One line for each part.
  ...newsMocks,
};
