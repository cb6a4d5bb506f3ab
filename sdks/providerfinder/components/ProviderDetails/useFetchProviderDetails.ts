/*
 * Adds to the providerDetails context a reader for the full details of a listed provider. The
 * request is built from that provider, and useAsyncResource pairs it with the service call.
 */
import { useAsyncResource } from '@core/sdk';

import { useProviderRequests } from '../../hooks/useProviderRequests';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ListedProvider } from '../../services/types';

export function useFetchProviderDetails({ provider }: { provider: ListedProvider }) {
  const context = useProviderFinderContext('providerDetails');
  const { getDetailsRequest } = useProviderRequests();
  const [providerDetailsReader] = useAsyncResource(
    context.providerFinderService.getProviderDetails,
    getDetailsRequest(provider),
  );
  return { ...context, providerDetailsReader };
}
