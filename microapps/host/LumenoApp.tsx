import type { MicroAppContext } from '@microapps/runtime';
import type { MountedMicroAppName } from '@tenants/index';
import { type ComponentType, use, useState } from 'react';

import type { BusinessContext } from '@app/business';
import { useTavrinContext } from '@app/state';

import type { LumenoSession } from './services/endpoints';
import { getLumenoAuthenticateService } from './services/LumenoAuthenticateService';
import { useLumenoMicroApp } from './useLumenoMicroApp';

interface LumenoAppProps {
  microAppType: MountedMicroAppName;
  MicroApp: ComponentType<{ context: MicroAppContext }>;
}

function authenticate(businessContext: BusinessContext) {
  const session = getLumenoAuthenticateService(businessContext).authenticate();
  // The member may have left before anyone reads it.
  session.catch(() => undefined);
  return session;
}

function SignedOnApp({
  MicroApp,
  microAppType,
  session,
}: LumenoAppProps & { session: Promise<Required<LumenoSession>> }) {
  const context = useLumenoMicroApp({ microAppType, session: use(session) });
  return <MicroApp context={context} />;
}

/** Mounts a micro app for the signed-in member. Each mount and each retry signs on anew. */
export function LumenoApp(props: LumenoAppProps) {
  const { businessContext } = useTavrinContext();
  const [session, setSession] = useState(() => authenticate(businessContext));
  const Boundary = businessContext.theme.errorBoundary.screen;
  return (
    <Boundary onReset={() => setSession(authenticate(businessContext))}>
      <SignedOnApp {...props} session={session} />
    </Boundary>
  );
}
