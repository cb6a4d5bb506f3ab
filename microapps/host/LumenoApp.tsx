import type { MicroAppContext } from '@microapps/runtime';
import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MountedMicroAppName } from '@tenants/index';
import { type ComponentType, use, useEffect, useState } from 'react';
import { config } from 'zod';

import type { BusinessContext } from '@app/business';
import { useTavrinContext } from '@app/state';
import { getUIError, type UIErrorTexts } from '@core/errors';

import { getLandingOptions } from './getLandingOptions';
import type { LumenoSession } from './services/endpoints';
import { getLumenoAuthenticateService } from './services/LumenoAuthenticateService';
import { useLumenoMicroApp } from './useLumenoMicroApp';

// A browser would compile each schema of a micro app at its first use, which takes longer than reading with it does.
config({ jitless: true });

type Session = Required<LumenoSession>;

interface LumenoAppProps {
  microAppType: MountedMicroAppName;
  MicroApp: ComponentType<{ context: MicroAppContext }>;
  /** Shown when the member can't be signed on, in place of the usual ones. */
  errorTexts?: UIErrorTexts;
}

function authenticate(businessContext: BusinessContext, errorTexts: UIErrorTexts = {}): Promise<Session> {
  const session = getLumenoAuthenticateService(businessContext)
    .authenticate()
    .catch((error: unknown) => {
      throw getUIError(error, errorTexts);
    });
  // The member may have left before anyone reads it.
  session.catch(() => undefined);
  return session;
}

/** The micro app draws its own header, which is not there before the member is signed on. */
function Header({ microAppType }: Pick<LumenoAppProps, 'microAppType'>) {
  const { businessContext } = useTavrinContext();
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const options = getLandingOptions(businessContext.theme, microAppType);
  return options.header?.({ navigation, options, route: useRoute() });
}

function SignOn({ onDone, session }: { onDone: (session: Session) => void; session: Promise<Session> }) {
  const tokens = use(session);
  useEffect(() => onDone(tokens), [onDone, tokens]);
  return null;
}

function SignedOnApp({ MicroApp, microAppType, session }: LumenoAppProps & { session: Session }) {
  return <MicroApp context={useLumenoMicroApp({ microAppType, session })} />;
}

/** Mounts a micro app for the signed-in member. Each mount and each retry signs on anew. */
export function LumenoApp(props: LumenoAppProps) {
  const { businessContext } = useTavrinContext();
  const [pending, setPending] = useState(() => authenticate(businessContext, props.errorTexts));
  const [session, setSession] = useState<Session>();
  const Boundary = businessContext.theme.errorBoundary.screen;

  function signOnAgain() {
    setSession(undefined);
    setPending(authenticate(businessContext, props.errorTexts));
  }

  return (
    <>
      {session ? null : <Header microAppType={props.microAppType} />}
      <Boundary onReset={signOnAgain}>
        {session ? <SignedOnApp {...props} session={session} /> : <SignOn onDone={setSession} session={pending} />}
      </Boundary>
    </>
  );
}
