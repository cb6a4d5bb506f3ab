import { createRequiredContext, isPublicContext, useMicroAppContext, useServiceClient } from '@microapps/runtime';
import { type RemoteConfiguration, RemoteConfigurationSchema } from '@models/lib/procedures';
import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useMemo } from 'react';

interface RemoteConfigState {
  configuration: RemoteConfiguration;
  /** Whether the screens may be drawn. */
  isReady: boolean;
  isPending: boolean;
  handleRetry: () => void;
}

const [RemoteConfigContext, useRemoteConfigState] = createRequiredContext<RemoteConfigState>('MicroappRemoteConfig');
export { useRemoteConfigState };

/** The flags and texts of the micro app's back end. */
export const useMicroappRemoteConfig = (): RemoteConfiguration => useRemoteConfigState().configuration;

/** Until its back end answers, a micro app has its own texts and no flags. */
const NOTHING_REMOTE: RemoteConfiguration = { content: {}, features: [] };

/** Once the answer is here it is asked for again only after a change of language. If that fails, it stays as it is. */
export function MicroappRemoteConfigProvider({ children }: { children: ReactNode }) {
  const isPublic = isPublicContext(useMicroAppContext());
  const { query, router } = useServiceClient();
  const { data, isPending, refetch } = useQuery({
    queryKey: [[router, 'v1', 'microappConfiguration']],
    queryFn: async () => RemoteConfigurationSchema.parse(await query(`${router}.v1.microappConfiguration`, {})),
    refetchOnReconnect: false,
    staleTime: Infinity,
  });

  const state = useMemo(
    () => ({
      configuration: data ?? NOTHING_REMOTE,
      handleRetry: () => void refetch(),
      isPending,
      // What is saved on the phone can be shown without any back end.
      isReady: data !== undefined || isPublic,
    }),
    [data, isPending, isPublic, refetch],
  );
  return <RemoteConfigContext value={state}>{children}</RemoteConfigContext>;
}
