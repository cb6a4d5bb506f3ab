/*
 * Builds a press handler that waits for the full details, describes them as text and passes that
 * to the platform's sharing. If the details cannot be read, the provider from the list is
 * described in their place.
 */
import { waitForAsyncResource } from '@core/sdk';
import { consoleLog } from '@core/utils';
import { shareText } from '@platform/share';

import { useAcceptNewPatient } from '../../hooks/useAcceptNewPatient';
import { useFormatProviderHours } from '../../hooks/useFormatProviderHours';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { ListedProvider } from '../../services/types';
import { describeProvider } from '../../utils/describeProvider';
import { useFetchProviderDetails } from './useFetchProviderDetails';

/** Gives what is known of a provider to another app, as text. */
export function useShareProviderDetails({ provider }: { provider: ListedProvider }) {
  const { providerDetailsReader } = useFetchProviderDetails({ provider });
  const acceptsNewPatient = useAcceptNewPatient();
  const formatHours = useFormatProviderHours();
  const { content } = useProviderFinderContextOnly();

  async function share() {
    // Someone whose details fail can be shared as the list had them.
    const details = await waitForAsyncResource(providerDetailsReader).then(
      (result) => result.provider,
      () => provider,
    );
    const message = describeProvider(details, content, {
      acceptsNewPatients: acceptsNewPatient(details),
      formatHours,
    });
    // The title is taken from the list's provider, so it does not depend on how the details turned
    // out.
    await shareText({ message, title: provider.providerName });
  }

  // Describing and sharing can fail as well; this catch logs that, where it would otherwise be an
  // unhandled rejection.
  return () => void share().catch(consoleLog.warn);
}
