import type { Claim } from '@models/lib/claims';
import { PAGINATION_DEFAULTS } from '@models/lib/common';
import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { claimsRpc } from '../rpc';
import { getToday } from '../today';

/** How far back the list goes unless the member asks for more. */
export const DEFAULT_MONTHS = 24;

export const getDefaultWindow = () => ({ end: getToday(), start: getToday().minus({ months: DEFAULT_MONTHS }) });

/** The member's claims from a date on, the newest first. An earlier date keeps what is shown until its answer comes. */
export function useClaims(startDate = getDefaultWindow().start) {
  const { claims } = claimsRpc.useProcedures();
  const client = claimsRpc.useProcedureClient();
  const earliest = getDefaultWindow().start;
  const start = (startDate < earliest ? startDate : earliest).toISODate() ?? '';
  const end = getToday().toISODate() ?? '';

  return useQuery({
    queryKey: [...claims.v1.summary.pathKey(), { end, start }],
    async queryFn({ signal }) {
      const all: Claim[] = [];
      for (let total = 1; all.length < total;) {
        const page = { end, limit: PAGINATION_DEFAULTS.MAX_LIMIT, offset: all.length, start };
        const { items, meta } = await client.claims.v1.summary.query(page, { signal });
        all.push(...items);
        total = items.length > 0 ? meta.totalItems : 0;
      }
      return all;
    },
    placeholderData: keepPreviousData,
  });
}
