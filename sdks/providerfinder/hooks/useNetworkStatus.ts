import { formatDate, formatLabel } from '@core/format';
import { ProviderFinder } from '@core/models';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { Provider } from '../services/types';

const { NetworkStatusCodes } = ProviderFinder;

/** Says how a provider stands to the network of the member's plan. */
export function useNetworkStatus() {
  const { content } = useProviderFinderContextOnly();
  const { coverageType, networkStatus } = content.providerGeneralInfo;
  const names: Partial<Record<string, string>> = coverageType;

  return (provider: Pick<Provider, 'inNetwork' | 'networkStatus'>): string => {
    const { coverages, effectiveDate, status } = provider.networkStatus ?? {};
    const code = status ?? (provider.inNetwork ? NetworkStatusCodes.TP_INNETWORK : NetworkStatusCodes.TP_OUTNETWORK);
    if (code === NetworkStatusCodes.TP_OUTNETWORK) return content.providerCard.outOfNetwork;
    return formatLabel(networkStatus[code], {
      coverageType: names[coverages?.[0]?.toUpperCase() ?? ''] ?? coverageType.MEDICAL,
      date: formatDate(effectiveDate),
    });
  };
}
