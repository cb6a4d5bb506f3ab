/*
 * Sets up the health pass for a host: it derives the first state from the member context, creates
 * the service from the configuration, and provides both to the screens below.
 */
import { type ReactNode, useMemo } from 'react';

import { formatDate } from '@core/format';
import type { MemberContext } from '@core/models';
import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { HealthPassFeatures } from './contract';
import { HealthPassContextProvider, type HealthPassSDKConfig, type HealthPassState } from './HealthPassContext';
import { HealthPassNavigator } from './HealthPassNavigator';
import { defaultStyles } from './styles';

/**
 * A missing profile gives empty names and an empty userId rather than an error. needsRefresh
 * starts as true because no pass has been loaded yet.
 */
function getInitialState(memberContext: MemberContext): HealthPassState {
  const { dateOfBirth, firstName = '', lastName = '', primaryId = '' } = memberContext.profile ?? {};
  return {
    hasLoadFailed: false,
    isHealthPassVisible: true,
    memberContext,
    needsRefresh: true,
    selectedMember: { dateOfBirth: formatDate(dateOfBirth), firstName, lastName, userId: primaryId },
  };
}

export function HealthPassSDK({ children, config }: { children?: ReactNode; config: HealthPassSDKConfig }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: HealthPassFeatures,
    initialState: getInitialState(config.appState.memberContext),
    styles: defaultStyles,
    syncState: config.appState,
  });
  // The service is made from the context, so this has to follow useSDKContext.
  const { healthPass: healthPassService } = useSDKServices(sdkContext, config);
  // Keeps the same object until one of its parts changes; a new one on each render would re-render
  // every consumer.
  const value = useMemo(() => ({ ...sdkContext, healthPassService }), [sdkContext, healthPassService]);

  // Children take the place of the navigator, which lets a host show its own screens inside the
  // same context.
  return <HealthPassContextProvider value={value}>{children ?? <HealthPassNavigator />}</HealthPassContextProvider>;
}
