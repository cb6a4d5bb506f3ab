/*
 * Mounts the health records SDK in two forms that share one inner component: bare, or with the
 * family navigator as its child. The config is built from the signed-in context, and the service
 * behind it depends on the line of business. Each form passes its own message for the case that
 * nobody is signed in.
 */
import { type ReactNode, useMemo } from 'react';

import {
  CommercialMyHealthRecordsService,
  MyFamilyHealthRecordsNavigator,
  MyFamilyHealthRecordsService,
  MyHealthRecordsSDK,
  type MyHealthRecordsSDKConfig,
  TolvaMyHealthRecordsService,
} from '@sdks/myhealthrecords';

import { InAppBrowserWrapper } from '../../browser';
import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

function getMyHealthRecordsSDKConfig({ forLine }: BusinessContext): Pick<MyHealthRecordsSDKConfig, 'services'> {
  // Picks a class, not an instance: the factories below create the service once the SDK hands them
  // its context. Only myHealthRecords differs by line; the family service has one class for both.
  const Service = forLine({ COMMERCIAL: CommercialMyHealthRecordsService, TOLVA: TolvaMyHealthRecordsService });
  return {
    services: {
      myFamilyHealthRecords: (context) => new MyFamilyHealthRecordsService(context),
      myHealthRecords: (context) => new Service(context),
    },
  };
}

function HealthRecords({ children, missingMember }: { children?: ReactNode; missingMember: string }) {
  const appContext = useSignedInContext(missingMember);
  // Later keys win, so services, appState and webview replace defaults of the same name.
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'myHealthRecords'),
      ...getMyHealthRecordsSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
      webview: InAppBrowserWrapper,
    }),
    [appContext],
  );
  return <MyHealthRecordsSDK config={config}>{children}</MyHealthRecordsSDK>;
}

export const MyHealthRecordsWrapper = () => (
  <HealthRecords missingMember="MyHealthRecords SDK requires logged in user" />
);

export const MyFamilyHealthRecordsWrapper = () => (
  <HealthRecords missingMember="MyFamilyHealthRecords SDK requires logged in user">
    <MyFamilyHealthRecordsNavigator />
  </HealthRecords>
);
