import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { MessageCenterFeatures } from './contract';
import {
  MessageCenterContextProvider,
  type MessageCenterSDKConfig,
  type MessageCenterState,
} from './MessageCenterContext';

export function MessageCenterSDK({ config, children }: { config: MessageCenterSDKConfig; children?: ReactNode }) {
  const initialState: MessageCenterState = { ...config.appState, grievancesAppealsRequest: {}, unreadCount: 0 };
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: MessageCenterFeatures,
    initialState,
    syncState: config.appState,
  });
  const { chatHoursService, messageCenter: messageCenterService } = useSDKServices(sdkContext, config);
  const value = useMemo(
    () => ({ ...sdkContext, chatHoursService, messageCenterService, profileService: sdkContext.profileService() }),
    [sdkContext, chatHoursService, messageCenterService],
  );

  return <MessageCenterContextProvider value={value}>{children}</MessageCenterContextProvider>;
}
