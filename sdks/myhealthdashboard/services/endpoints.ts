import { newsEndpoints } from './news/endpoints';

export const myHealthDashboardEndpoints = {
  // One line for each part.
  ...newsEndpoints,
};
