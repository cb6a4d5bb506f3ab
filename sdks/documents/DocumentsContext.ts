import type { SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { DocumentsFeatures, DocumentsParamList, DocumentsService } from './contract';

export interface DocumentsSDKConfig extends SDKConfig {
  appState: { memberContext: MemberContext };
  services: ServiceFactories<{ documents: DocumentsService }, BaseServiceContext>;
}

export interface DocumentsContextValue extends SDKContext<object, object, DocumentsFeatures> {
  documentsService: DocumentsService;
}

export const { Context: DocumentsContext, Provider: DocumentsContextProvider } = createSDKContext<
  DocumentsContextValue,
  DocumentsParamList
>('Documents');
