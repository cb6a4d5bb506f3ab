import { Business } from '@core/models';
import { ChatbotNavigator } from '@sdks/chatbot';
import { ChatbotFeatures, chatbotNavConfig } from '@sdks/chatbot/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

export const chatbotScreen: FeatureScreen = {
  name: ScreenNames.CHATBOT_SDK,
  navConfig: chatbotNavConfig,
  getComponent: () => ChatbotNavigator,
  // Only the commercial line has a bot, and a representative may not speak for the member.
  isAvailable: (flags, memberContext) =>
    flags.has(ChatbotFeatures.CHATBOT) && memberContext?.business !== Business.TOLVA && !memberContext?.emulation,
};
