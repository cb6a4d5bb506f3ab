/*
 * Sets up the state, content, styles and services of the message center from the host's
 * configuration and provides them to everything below. The context is built first because the
 * services are created from it, and both are then merged into one value.
 */
import { type ReactNode, useMemo } from 'react';

import { LongForm } from '@core/forms';
import { useSDKContext, useSDKServices } from '@core/sdk';

import { UpdateStatusWrapper } from './components/UpdateStatusWrapper';
import { defaultContent } from './content';
import { MessageCenterFeatures } from './contract';
import { getIllustration } from './illustrations';
import {
  MessageCenterContextProvider,
  type MessageCenterSDKConfig,
  type MessageCenterState,
} from './MessageCenterContext';
import { MessageCenterNavigator } from './MessageCenterNavigator';
import { defaultStyles } from './styles';

export function MessageCenterSDK({ config, children }: { config: MessageCenterSDKConfig; children?: ReactNode }) {
  const initialState: MessageCenterState = {
    ...config.appState,
    answeredSuggestions: [],
    grievance: new LongForm(),
    grievancesAppealsRequest: {},
    unreadCount: 0,
    unsentDrafts: {},
  };
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: MessageCenterFeatures,
    getIllustration,
    initialState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { chatHoursService, messageCenter: messageCenterService } = useSDKServices(sdkContext, config);
  // A new object would make every consumer of the context render again, so the value changes only
  // when one of its parts does.
  const value = useMemo(
    () => ({ ...sdkContext, chatHoursService, messageCenterService }),
    [sdkContext, chatHoursService, messageCenterService],
  );

  // Children take the place of the navigator, but stay inside both the provider and the status
  // wrapper.
  return (
    <MessageCenterContextProvider value={value}>
      <UpdateStatusWrapper>{children ?? <MessageCenterNavigator />}</UpdateStatusWrapper>
    </MessageCenterContextProvider>
  );
}
