/*
 * Ties the two consultation routes to their components, which are handed out through
 * `getComponent`; the confirmation alone is marked `isEnd`.
 */
import { EngagementRoutes } from '../contract';
import type { ScreenList } from '../core/types';
import { CpccConfirmation } from './confirmation/CpccConfirmation';
import { CpccSchedule } from './schedule/CpccSchedule';

export const consultationScreens: ScreenList = {
  [EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION]: { getComponent: () => CpccConfirmation, isEnd: true },
  [EngagementRoutes.CPCC_SCHEDULE]: { getComponent: () => CpccSchedule },
};
