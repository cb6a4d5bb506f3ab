import { system } from '../system';
import { openSystemScreen } from '../windows/systemScreen';
import { appleHealth } from './appleHealth';
import { healthConnect } from './healthConnect';
import type { HealthStore } from './types';

export { type HealthDataType, healthDataTypes } from './types';

// Each system has only its own module, so the other one must not even be loaded.
export const healthStore: HealthStore = {
  isAvailable: () => (system.isIOS ? appleHealth : healthConnect).isAvailable(),
  getAccess: () => (system.isIOS ? appleHealth : healthConnect).getAccess(),
  requestAccess: () => openSystemScreen(() => (system.isIOS ? appleHealth : healthConnect).requestAccess()),
  openSettings: () => (system.isIOS ? appleHealth : healthConnect).openSettings(),
};
