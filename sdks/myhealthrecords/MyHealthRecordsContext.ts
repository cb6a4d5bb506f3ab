/*
 * Defines the context that the health records screens share, and the configuration from which it
 * is filled. The host supplies the member and factories for two services; the context value
 * carries the built services beside the content, styles, features and state. Both the main and the
 * family screens read this one context, each with its own navigation types. Which person's records
 * are meant is held in the state, apart from the signed-in member.
 */
import type { InAppBrowser, SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { useWithNavigation } from '@core/navigation';
import { createSDKContext, type SDKContext } from '@core/sdk';

import type { MyHealthRecordsContent } from './content';
import type { MyFamilyHealthRecordsParamList, MyHealthRecordsFeatures, MyHealthRecordsParamList } from './contract';
import type { getIllustration } from './illustrations';
import type { MyFamilyHealthRecordsService } from './services/MyFamilyHealthRecordsService';
import type { MyHealthRecordsService } from './services/MyHealthRecordsService';
import type { MhrMember, MyHealthRecordsServiceContext } from './services/types';
import type { MyHealthRecordsStyles } from './styles';

/**
 * `memberContext` comes from the host, while `selectedMember` starts as that same member and may
 * later be someone else.
 */
export interface MyHealthRecordsState {
  memberContext: MemberContext;
  /** Whose records every screen shows. */
  selectedMember: MhrMember;
}

interface Services {
  myFamilyHealthRecords: MyFamilyHealthRecordsService;
  myHealthRecords: MyHealthRecordsService;
}

export interface MyHealthRecordsSDKConfig extends SDKConfig {
  appState: { memberContext: MemberContext };
  /**
   * Factories, not instances: the services are built from the SDK context, which does not exist
   * yet when the host writes its configuration.
   */
  services: ServiceFactories<Services, MyHealthRecordsServiceContext>;
  webview: InAppBrowser;
}

export interface MyHealthRecordsContextValue extends SDKContext<
  MyHealthRecordsContent,
  MyHealthRecordsStyles,
  MyHealthRecordsFeatures,
  MyHealthRecordsState
> {
  getIllustration: typeof getIllustration;
  myFamilyHealthRecordsService: MyFamilyHealthRecordsService;
  myHealthRecordsService: MyHealthRecordsService;
  webview: InAppBrowser;
}

/**
 * `useMyHealthRecordsContextOnly` gives the value without navigation, which suits code that needs
 * none or adds its own, such as the stacks.
 */
export const {
  Provider: MyHealthRecordsContextProvider,
  useContext: useMyHealthRecordsContext,
  useContextOnly: useMyHealthRecordsContextOnly,
} = createSDKContext<MyHealthRecordsContextValue, MyHealthRecordsParamList>('MyHealthRecords');

/**
 * Pairs the same context value with navigation typed for the family screens, so no second provider
 * is needed.
 */
export const useMyFamilyHealthRecordsContext = () =>
  useWithNavigation<MyHealthRecordsContextValue, MyFamilyHealthRecordsParamList>(useMyHealthRecordsContextOnly());

/** The id of the person whose records are shown. */
export const getUserId = ({ selectedMember }: MyHealthRecordsState): string => selectedMember.userId;
