import type { ClaimStatus, ClaimType, PlanNetwork } from '@models/lib/claims';
import { useMemo } from 'react';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export interface OptionConfig {
  id: string;
  text: string;
  accessibilityLabel?: string;
  analyticsId?: string;
  icon?: string;
}

export const claimTypeIcons: Record<ClaimType, string> = {
  CHIROPRACTIC: 'chiropractic',
  DENTAL: 'dental',
  MEDICAL: 'medical',
  PHARMACY: 'pharmacy',
  VISION: 'vision',
};

/** How the choices of the filters are shown. */
export function useFilterOptions() {
  const { content } = useClaimsMicroappContext('claimsFilter');
  return useMemo(
    () => ({
      getClaimStatusConfig: (status: ClaimStatus): OptionConfig => ({ id: status, text: content.statuses[status] }),
      getClaimTypeConfig: (type: ClaimType): OptionConfig => ({
        icon: claimTypeIcons[type],
        id: type,
        text: content.types[type],
      }),
      getPlanNetworkConfig: (network: PlanNetwork): OptionConfig => ({ id: network, text: content.networks[network] }),
    }),
    [content],
  );
}

export type FilterOptions = ReturnType<typeof useFilterOptions>;
