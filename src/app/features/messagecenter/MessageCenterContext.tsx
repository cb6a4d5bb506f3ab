/*
 * Puts the message center SDK around its children for a signed-in member. It has to sit inside the
 * pharmacy and profile contexts, whose services it passes on. The business line decides the
 * message service and the chat hours adapter, and the app config supplies the upload limits.
 */
import { type ReactNode, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import {
  ChatHoursService,
  CommercialChatHoursAdapter,
  CommercialMessageCenterService,
  MessageCenterSDK,
  type MessageCenterSDKConfig,
  TolvaChatHoursAdapter,
  TolvaMessageCenterService,
} from '@sdks/messagecenter';
import { PharmacyContext } from '@sdks/pharmacy';
import { ProfileContext } from '@sdks/profile';

import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

function getMessageCenterSDKConfig({ forLine }: BusinessContext): Pick<MessageCenterSDKConfig, 'services'> {
  const Service = forLine({ COMMERCIAL: CommercialMessageCenterService, TOLVA: TolvaMessageCenterService });
  // The two lines differ in the adapter alone; the chat hours service around it is shared.
  const ChatHoursAdapter = forLine({ COMMERCIAL: CommercialChatHoursAdapter, TOLVA: TolvaChatHoursAdapter });
  return {
    services: {
      // Each call of the factory makes a new adapter, so services do not share one.
      chatHoursService: (context) => new ChatHoursService(context, new ChatHoursAdapter()),
      messageCenter: (context) => new Service(context),
    },
  };
}

export function MessageCenterContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Message Center SDK requires logged in member');
  const { pharmacyService } = useRequiredContext(PharmacyContext, 'Message Center SDK requires pharmacyContext');
  const { profileService } = useRequiredContext(ProfileContext, 'Message Center SDK requires profileContext');

  // Rebuilt when the app context or either borrowed service changes; otherwise the SDK keeps the
  // same config.
  const config = useMemo(() => {
    const { appState, businessContext } = appContext;
    // One limit is for a single file and the other for all files of an upload together.
    const { singleFileLimit, totalFilesLimit } = businessContext.getAppConfig().attachmentUploadSize;
    return {
      ...defaultSDKConfig(appContext, 'messageCenter'),
      ...getMessageCenterSDKConfig(businessContext),
      appState: { memberContext: appState.memberContext },
      pharmacyService,
      profileService,
      singleFileUploadSizeLimit: singleFileLimit,
      totalUploadSizeLimit: totalFilesLimit,
    };
  }, [appContext, pharmacyService, profileService]);

  return <MessageCenterSDK config={config}>{children}</MessageCenterSDK>;
}
