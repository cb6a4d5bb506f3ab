import { MessageCenterNavigator } from '@sdks/messagecenter';
import { MessageCenterFeatures, messageCenterNavConfig } from '@sdks/messagecenter/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

// The shared context is already around it, so the row mounts only the navigator.
export const messageCenterScreen: FeatureScreen = {
  name: ScreenNames.MESSAGE_CENTER_SDK,
  navConfig: messageCenterNavConfig,
  getComponent: () => MessageCenterNavigator,
  isAvailable: (enabledFeatures) => enabledFeatures.has(MessageCenterFeatures.MESSAGE_CENTER),
};
