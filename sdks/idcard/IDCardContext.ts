import type { KeyValueStorage, SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { ProfileService } from '@sdks/profile/contract';

import type { IDCardContent } from './content';
import type { IDCardFeatures, IDCardParamList } from './contract';
import type { getIdCardIllustration } from './illustrations';
import type { IDCardService } from './services/IDCardService';
import type { CardSelection, IDCard, IDCardServiceContext } from './services/types';
import type { IDCardStyles } from './styles';

interface HostState {
  isTablet: boolean;
  loggedIn: boolean;
  memberContext: MemberContext;
  /** ISO 8601. */
  serverTimestamp: string;
}

export interface IDCardState extends HostState, CardSelection {
  /** The member's own address, offered first when a card is e-mailed. */
  email: string;
  isIdCardUnavailableModalVisible: boolean;
  isLoading: boolean;
  loadError?: unknown;
  primaryId: string;
  shareIdCardSuccessAlertDetails?: { title: string };
}

interface FromHost {
  /** Only while signed in. */
  profileService?: ProfileService;
  /** Of a saved card, in a store that the SDK doesn't know. */
  removeOtherCopy: (cardId: string, memberId: string) => Promise<void>;
  storage: KeyValueStorage;
}

export interface IDCardSDKConfig extends SDKConfig, FromHost {
  appState: HostState;
  services: ServiceFactories<{ idCard: IDCardService }, IDCardServiceContext>;
}

export interface IDCardContextValue
  extends SDKContext<IDCardContent, IDCardStyles, IDCardFeatures, IDCardState>, FromHost {
  getActiveIDCard: () => IDCard | undefined;
  getIllustration: typeof getIdCardIllustration;
  idCardService: IDCardService;
  /** From the back end, or from the device while signed out. */
  loadIdCards: () => void;
}

export const {
  Provider: IDCardContextProvider,
  useContext: useIDCardContext,
  useContextOnly: useIDCardContextOnly,
} = createSDKContext<IDCardContextValue, IDCardParamList>('IDCard');
