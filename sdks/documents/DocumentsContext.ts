import type { InAppBrowser, SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';
import type { BenefitsService } from '@sdks/benefits/contract';
import type { ProfileService } from '@sdks/profile/contract';

import type { DocumentsContent } from './content';
import type { DocumentsFeatures, DocumentsParamList, DocumentsService } from './contract';
import type { DocumentsStyles } from './styles';

interface DocumentsState {
  memberContext: MemberContext;
}

/** What the host hands over and the screens use as it is. */
interface FromHost {
  benefitsService: BenefitsService;
  profileService: ProfileService;
  webview: InAppBrowser;
}

export interface DocumentsSDKConfig extends SDKConfig, FromHost {
  appState: DocumentsState;
  services: ServiceFactories<{ documents: DocumentsService }, BaseServiceContext>;
}

export interface DocumentsContextValue
  extends SDKContext<DocumentsContent, DocumentsStyles, DocumentsFeatures, DocumentsState>, FromHost {
  documentsService: DocumentsService;
}

export const {
  Context: DocumentsContext,
  Provider: DocumentsContextProvider,
  useContext: useDocumentsContext,
  useContextOnly: useDocumentsContextOnly,
} = createSDKContext<DocumentsContextValue, DocumentsParamList>('Documents');
