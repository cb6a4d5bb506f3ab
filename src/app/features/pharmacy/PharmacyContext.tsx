/*
 * Wraps its children in the pharmacy SDK, configured from the signed-in member's context. The line
 * of business decides which service class the SDK's factory creates.
 */
import { type ReactNode, useMemo } from 'react';

import { CommercialPharmacyService, PharmacySDK, type PharmacySDKConfig, TolvaPharmacyService } from '@sdks/pharmacy';

import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

function getPharmacySDKConfig({ forLine }: BusinessContext): Pick<PharmacySDKConfig, 'services'> {
  const Service = forLine({ COMMERCIAL: CommercialPharmacyService, TOLVA: TolvaPharmacyService });
  return { services: { pharmacy: (context) => new Service(context) } };
}

export function PharmacyContext({ children }: { children?: ReactNode }) {
  const appContext = useSignedInContext('Pharmacy SDK requires logged in member');
  // The memo keeps one config object until appContext changes; without it, each render would hand
  // the SDK new service factories.
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'pharmacy'),
      ...getPharmacySDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
    }),
    [appContext],
  );
  return <PharmacySDK config={config}>{children}</PharmacySDK>;
}
