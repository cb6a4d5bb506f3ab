import { MessageCenterBackground } from '@sdks/messagecenter';

import { Interstitials } from '../interstitials/Interstitials';
import { HotStateAlerts } from '../session/alerts/HotStateAlerts';
import { NotificationsAsk } from '../session/notificationsAsk/NotificationsAsk';
import { EligibilityResolver } from './benefits/EligibilityResolver';
import { ChatbotBackgroundTask } from './chatbot/ChatbotBackgroundTask';
import { EngagementStart } from './engagement/EngagementStart';
import { HealthDataOwner } from './myhealthdashboard/HealthDataOwner';
import { BiometricReminder } from './profile/biometricLogin';
import type { LoginTasks } from './types';

/**
 * What starts at login and again after a family switch: components that are mounted beside the tabs, inside the
 * shared contexts, and draw nothing but an overlay.
 */
export const loginTasks: LoginTasks = {
  HotStateAlerts: () => HotStateAlerts,
  Interstitials: () => Interstitials,
  NotificationsAsk: () => NotificationsAsk,
  // One line for each feature.
  MessageCenterBackground: () => MessageCenterBackground,
  BiometricReminder: () => BiometricReminder,
  EligibilityResolver: () => EligibilityResolver,
  EngagementStart: () => EngagementStart,
  HealthDataOwner: () => HealthDataOwner,
  ChatbotBackground: () => ChatbotBackgroundTask,
};
