import type { LongForm } from '@core/forms';
import type { SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext, MessageCenter } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { PharmacyService } from '@sdks/pharmacy/contract';
import type { ProfileService } from '@sdks/profile/contract';

import type { DraftFile } from './components/Attachments/validateFiles';
import type { MessageCenterContent } from './content';
import type { GrievancesAppealsRequest, InboxBanner, MessageCenterFeatures, MessageCenterParamList } from './contract';
import type { getIllustration } from './illustrations';
import type { ChatHoursService } from './services/ChatHoursService';
import type { MessageCenterService, MessageCenterServiceContext } from './services/MessageCenterService';
import type { MessageCenterStyles } from './styles';

export interface UnsentDraft {
  body: string;
  files: DraftFile[];
}

export interface MessageCenterState {
  /** The messages whose suggestion the member has answered. */
  answeredSuggestions: string[];
  /** The grievance or appeal that is being filled in. */
  grievance: LongForm;
  /** What its finished steps say. */
  grievancesAppealsRequest: GrievancesAppealsRequest;
  /** Set once a request is sent, until the inbox has confirmed it. */
  grievancesAppealsSuccessType?: MessageCenter.GrievancesAppealsType;
  /** How a message ended whose screen the member had left by then, until the inbox has told them. */
  lateOutcome?: InboxBanner;
  memberContext: MemberContext;
  /** Of the inbox. */
  unreadCount?: number;
  /** What could not be sent once the member had left it. The next one begins with it. */
  unsentGrievance?: Pick<MessageCenterState, 'grievance' | 'grievancesAppealsRequest'>;
  /** What could not be sent once its writer had left, by where it was written. */
  unsentDrafts: Partial<Record<string, UnsentDraft>>;
}

/** What the host hands over and the screens use as it is. The limits are in bytes. */
interface FromHost {
  pharmacyService: PharmacyService;
  profileService: ProfileService;
  singleFileUploadSizeLimit: number;
  totalUploadSizeLimit: number;
}

export interface MessageCenterSDKConfig extends SDKConfig, FromHost {
  appState: Pick<MessageCenterState, 'memberContext'>;
  services: ServiceFactories<
    { chatHoursService: ChatHoursService; messageCenter: MessageCenterService },
    MessageCenterServiceContext
  >;
}

export interface MessageCenterContextValue
  extends SDKContext<MessageCenterContent, MessageCenterStyles, MessageCenterFeatures, MessageCenterState>, FromHost {
  chatHoursService: ChatHoursService;
  getIllustration: typeof getIllustration;
  messageCenterService: MessageCenterService;
}

export const {
  Provider: MessageCenterContextProvider,
  useContext: useMessageCenterContext,
  useContextOnly: useMessageCenterContextOnly,
} = createSDKContext<MessageCenterContextValue, MessageCenterParamList>('MessageCenter');
