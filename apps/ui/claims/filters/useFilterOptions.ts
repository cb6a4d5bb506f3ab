/*
 * Supplies the ids, texts and icons under which statuses, claim types and networks are shown, with
 * the texts taken from the microapp's content. The result is memoised on that content, so the
 * chips that useClaimsFilter builds from it are not built again on each render.
 */
import type { ClaimType, PlanNetwork } from '@models/lib/claims';
import type { Code } from '@models/lib/common';
import { useMemo } from 'react';

import { getCodeName } from '../claim/claimRecord';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export interface OptionConfig {
  id: string;
  text: string;
  accessibilityLabel?: string;
  analyticsId?: string;
  icon?: string;
}

/**
 * The satisfies clause demands an icon for each ClaimType, while the wider declared type allows a
 * lookup by any string. A code that is not listed gives undefined.
 */
export const claimTypeIcons: Partial<Record<string, string>> = {
  CHIROPRACTIC: 'chiropractic',
  DENTAL: 'dental',
  MEDICAL: 'medical',
  PHARMACY: 'pharmacy',
  VISION: 'vision',
} satisfies Record<ClaimType, string>;

/** How the choices of the filters are shown. */
export function useFilterOptions() {
  const { content } = useClaimsMicroappContext('claimsFilter');
  return useMemo(
    () => ({
      getClaimStatusConfig: (status: Code): OptionConfig => ({
        id: status.code,
        text: getCodeName(status, content.statuses),
      }),
      getClaimTypeConfig: (type: Code): OptionConfig => ({
        icon: claimTypeIcons[type.code],
        id: type.code,
        text: getCodeName(type, content.types),
      }),
      getPlanNetworkConfig: (network: PlanNetwork): OptionConfig => ({ id: network, text: content.networks[network] }),
    }),
    [content],
  );
}

export type FilterOptions = ReturnType<typeof useFilterOptions>;
