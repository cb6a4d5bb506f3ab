/*
 * Sets up the health records feature for a host: it builds the SDK context from the configuration,
 * then the services from that context, and provides both to the screens below. The services must
 * come second because they take the context as input. At the start the signed-in member is also
 * the one whose records are shown.
 */
import { type ReactNode, useMemo } from 'react';

import { formatDate } from '@core/format';
import type { MemberContext } from '@core/models';
import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { MyHealthRecordsFeatures } from './contract';
import { getIllustration } from './illustrations';
import {
  MyHealthRecordsContextProvider,
  type MyHealthRecordsSDKConfig,
  type MyHealthRecordsState,
} from './MyHealthRecordsContext';
import { MyHealthRecordsNavigator } from './MyHealthRecordsNavigator';
import { defaultStyles } from './styles';

/**
 * A missing profile is allowed: names and id become '', and `formatDate` is handed undefined as
 * the date of birth.
 */
function getInitialState(memberContext: MemberContext): MyHealthRecordsState {
  const { dateOfBirth, firstName = '', lastName = '', primaryId = '' } = memberContext.profile ?? {};
  return {
    memberContext,
    selectedMember: { dateOfBirth: formatDate(dateOfBirth), firstName, lastName, userId: primaryId },
  };
}

export function MyHealthRecordsSDK({ children, config }: { children?: ReactNode; config: MyHealthRecordsSDKConfig }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: MyHealthRecordsFeatures,
    getIllustration,
    initialState: getInitialState(config.appState.memberContext),
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { myFamilyHealthRecords: myFamilyHealthRecordsService, myHealthRecords: myHealthRecordsService } =
    useSDKServices(sdkContext, config);
  // The value keeps its identity until the context or a service changes, so a mere re-render of
  // this component does not re-render every consumer.
  const value = useMemo(
    () => ({ ...sdkContext, myFamilyHealthRecordsService, myHealthRecordsService }),
    [myFamilyHealthRecordsService, myHealthRecordsService, sdkContext],
  );

  return (
    <MyHealthRecordsContextProvider value={value}>
      {children ?? <MyHealthRecordsNavigator />}
    </MyHealthRecordsContextProvider>
  );
}
