/*
 * Chooses the sentence that describes a provider's network status, filling in a coverage name and
 * a date where the text has room for them. A dated text goes first, then the out-of-network text,
 * then the plain in-network one.
 */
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
  const texts: Partial<Record<string, string>> = networkStatus;

  return (provider: Pick<Provider, 'inNetwork' | 'networkStatus'>): string => {
    const { coverages, effectiveDate, status } = provider.networkStatus ?? {};
    const date = formatDate(effectiveDate);
    // A status text is used only when there is a date to go with it.
    const datedText = date ? texts[status ?? ''] : undefined;
    const isOutside = !provider.inNetwork || status === NetworkStatusCodes.TP_OUTNETWORK;
    // A dated text wins even when inNetwork is false, so this answer is left for providers outside
    // without one.
    if (!datedText && isOutside) return content.providerCard.outOfNetwork;
    return formatLabel(datedText ?? networkStatus[NetworkStatusCodes.TP_INNETWORK], {
      coverageType: names[coverages?.[0]?.toUpperCase() ?? ''] ?? coverageType.MEDICAL,
      date,
    });
  };
}
