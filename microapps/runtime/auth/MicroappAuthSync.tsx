import { authenticationProcedures } from '@models/lib/procedures';
import { type ReactNode, useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { onMemberChange } from '@core/lifecycle';

import { useMicroappIntegrationConfig } from '../config/MicroappIntegrationConfig';
import { createRequiredContext } from '../context/createRequiredContext';
import { useMicroAppContext } from '../context/useMicroAppContext';
import { createRpcClient } from '../rpc/createRpcClient';
import { type AuthStore, createAuthStore } from './createAuthStore';

const [AuthStoreContext, useAuthStore] = createRequiredContext<AuthStore>('MicroappAuthSync');
export { useAuthStore };

/** Absent once the member has signed out. */
export const useAccessToken = () => useStore(useAuthStore().tokens, ({ accessToken }) => accessToken);

function toError(thrown: unknown): Error {
  return thrown instanceof Error ? thrown : new Error('unknown initialization error', { cause: thrown });
}

/** Takes the host's tokens over, once for each mount, and keeps them fresh until the member leaves. */
export function MicroappAuthSync({ children }: { children: ReactNode }) {
  const { data, language, signOnAgain } = useMicroAppContext();
  const { client, endpoints, name, tenant, version } = useMicroappIntegrationConfig();
  const [start, setStart] = useState<{ error?: Error }>();

  const [{ authStore, signIn }] = useState(() => {
    const store = createAuthStore();
    const { authentication } = createRpcClient({
      apiDomain: endpoints.apiDomain,
      client,
      endpoint: endpoints.authentication,
      isPublic: true,
      language,
      microappName: name,
      microappVersion: version,
      procedures: authenticationProcedures,
      tenant,
      version: endpoints.authenticationApiVersion,
    });
    return {
      authStore: store,
      signIn() {
        store.login(data);
        return store.initializeRefreshApi((refreshToken) =>
          authentication.v1.refreshSession.mutate({ refreshToken }).catch((error: unknown) => {
            if (signOnAgain) return signOnAgain();
            throw error;
          }),
        );
      },
    };
  });

  useEffect(() => {
    signIn().then(
      () => setStart({}),
      (thrown: unknown) => setStart({ error: toError(thrown) }),
    );
    const stopWatching = onMemberChange(() => authStore.logout());
    return () => {
      stopWatching();
      authStore.logout();
    };
  }, [authStore, signIn]);

  if (!start) return null;
  if (start.error) throw start.error;
  return <AuthStoreContext value={authStore}>{children}</AuthStoreContext>;
}
