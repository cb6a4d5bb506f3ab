/*
 * Wraps its children in the profile SDK, with the service class of the member's line of business.
 * When children is undefined, the SDK shows its own landing.
 */
import { type ReactNode, useMemo } from 'react';

import { CommercialProfileService, ProfileSDK, type ProfileSDKConfig, TolvaProfileService } from '@sdks/profile';

import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

function getProfileSDKConfig({ forLine }: BusinessContext): Pick<ProfileSDKConfig, 'services'> {
  const Service = forLine({ COMMERCIAL: CommercialProfileService, TOLVA: TolvaProfileService });
  return { services: { profile: (context) => new Service(context) } };
}

export function ProfileContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Profile SDK requires logged in member');
  // Depends on appContext alone, from which the defaults, the services and the member are all
  // taken. Until it changes, the SDK keeps the same config object and service factories.
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'profile'),
      ...getProfileSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
    }),
    [appContext],
  );
  return <ProfileSDK config={config}>{children}</ProfileSDK>;
}
