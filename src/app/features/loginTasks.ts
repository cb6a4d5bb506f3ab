import type { LoginTasks } from './types';

/**
 * What starts at login and again after a family switch: components that are mounted beside the tabs, inside the
 * shared contexts, and draw nothing but an overlay.
 */
export const loginTasks: LoginTasks = {
  // One line for each feature.
};
