/*
 * Gives a micro app a provider and typed hooks for one table of procedures. The provider builds
 * one RPC client from the integration configuration, the micro app context and the getter of the
 * access token. It shares that client twice: typed for the binding's own hooks, and untyped as the
 * service client, which the runtime's logger provider calls by path. The typed hooks work only
 * below the RpcProvider of the same binding.
 */
import { MicroAppName } from '@models/lib/common';
import type { ProcedureTable, RouterOf } from '@models/lib/procedures';
import { useQueryClient } from '@tanstack/react-query';
import { getUntypedClient } from '@trpc/client';
import { createTRPCContext } from '@trpc/tanstack-react-query';
import { type ReactNode, useEffect, useMemo } from 'react';

import { useAccessToken, useAuthStore } from '../auth/MicroappAuthSync';
import { useMicroappIntegrationConfig } from '../config/MicroappIntegrationConfig';
import { createRequiredContext } from '../context/createRequiredContext';
import { useMicroAppContext } from '../context/useMicroAppContext';
import { createRpcClient, type RpcClientOptions } from './createRpcClient';
import type { ProcedureMocks } from './mockAnswer';

/** Each micro app's router, which is also the name of its service in the configuration. */
const ROUTERS = {
  [MicroAppName.AUTHENTICATION]: 'authentication',
  [MicroAppName.CLAIMS]: 'claims',
  [MicroAppName.IDCARD]: 'idcard',
  [MicroAppName.SPENDING_ACCOUNTS]: 'spendingAccounts',
} as const;

/** Calls a procedure that every micro app's service has, whatever its table. */
interface ServiceClient {
  router: string;
  query: (path: string, input: object) => Promise<unknown>;
  mutate: (path: string, input: object) => Promise<unknown>;
}

/**
 * All bindings share this context, unlike the typed ones, so useServiceClient gives the client of
 * the nearest RpcProvider, whichever table it has.
 */
const [ServiceClientContext, useServiceClient] = createRequiredContext<ServiceClient>('RpcProvider');
export { useServiceClient };

function useRpcOptions(): RpcClientOptions {
  const { isReadOnly, language } = useMicroAppContext();
  const { client, endpoints, name, tenant, version } = useMicroappIntegrationConfig();
  return useMemo(() => {
    // For the claims micro app this leads to endpoints.claims and endpoints.claimsApiVersion, so
    // the names in ROUTERS have to match the configuration's keys.
    const service = ROUTERS[name];
    return {
      apiDomain: endpoints.apiDomain,
      client,
      endpoint: endpoints[service] ?? '',
      isReadOnly,
      language,
      microappName: name,
      microappVersion: version,
      tenant,
      version: endpoints[`${service}ApiVersion`],
    };
  }, [client, endpoints, isReadOnly, language, name, tenant, version]);
}

interface RpcBindingOptions<T extends ProcedureTable> {
  /** Serves a micro app before login. */
  isPublic?: boolean;
  getMocks?: () => Promise<ProcedureMocks<T>>;
}

/**
 * A micro app's way to its procedures:
 *
 *     export const claimsRpc = createRpcBinding(claimsProcedures);
 *     const { data } = useQuery(claimsRpc.useProcedures().claims.v1.detail.queryOptions({ claimId }));
 */
export function createRpcBinding<T extends ProcedureTable>(
  procedures: T,
  { getMocks, isPublic }: RpcBindingOptions<T> = {},
) {
  // Each call of createRpcBinding makes new contexts and component types, so it belongs at module
  // level. Called during a render, it would remount everything below the provider.
  const { TRPCProvider, useTRPC, useTRPCClient } = createTRPCContext<RouterOf<T>>();

  function Binding({ children, getAccessToken }: Pick<RpcClientOptions, 'getAccessToken'> & { children: ReactNode }) {
    const { defaultStaleTime, environment, name } = useMicroappIntegrationConfig();
    const queryClient = useQueryClient();
    const options = useRpcOptions();
    const router = ROUTERS[name];

    // The procedures, getMocks and isPublic are fixed for a binding and need no place among the
    // dependencies. In the mock environment a missing getMocks becomes an empty table, since
    // undefined would let calls go out to the back end.
    const client = useMemo(
      () =>
        createRpcClient({
          ...options,
          getAccessToken,
          getMocks: environment === 'mock' ? async () => (await getMocks?.()) ?? {} : undefined,
          isPublic,
          procedures,
        }),
      [environment, getAccessToken, options],
    );
    // Works through the same client, so its headers and answer checks hold here too. A path has to
    // be in the table, since data without a schema is refused.
    const serviceClient = useMemo(() => {
      const untyped = getUntypedClient(client);
      return {
        router,
        query: (path: string, input: object) => untyped.query(path, input),
        mutate: (path: string, input: object) => untyped.mutation(path, input),
      };
    }, [client, router]);

    useEffect(() => {
      // Query keys begin with the procedure's path in parts, such as ['claims', 'v1', 'detail'],
      // so this shorter key matches all queries of the router.
      if (defaultStaleTime) queryClient.setQueryDefaults([[router]], { staleTime: defaultStaleTime });
    }, [defaultStaleTime, queryClient, router]);

    return (
      <ServiceClientContext value={serviceClient}>
        <TRPCProvider queryClient={queryClient} trpcClient={client}>
          {children}
        </TRPCProvider>
      </ServiceClientContext>
    );
  }

  function SecureRpcProvider({ children }: { children: ReactNode }) {
    const { getAccessToken } = useAuthStore();
    // Without a token the children are not rendered, so none of their calls starts too early.
    // Binding gets the function and not the token, because the client asks for one at each call.
    return useAccessToken() && <Binding getAccessToken={getAccessToken}>{children}</Binding>;
  }

  return {
    RpcProvider: isPublic ? Binding : SecureRpcProvider,
    /** The query and mutation options of each procedure, for the hooks of react-query. */
    useProcedures: useTRPC,
    /** For a call outside of the cache. */
    useProcedureClient: useTRPCClient,
  };
}
