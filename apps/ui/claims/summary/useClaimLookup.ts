import { classifyError } from '@microapps/runtime';
import { useQuery, useQueryClient } from '@tanstack/react-query';

import { getClaimID } from '../claim/claimRecord';
import { claimsRpc } from '../rpc';

/** Asks for a claim that the list does not hold. Without a number it asks for nothing. */
export function useClaimLookup(claimNumber: string | undefined) {
  const { detail } = claimsRpc.useProcedures().claims.v1;
  const client = claimsRpc.useProcedureClient();
  const queryClient = useQueryClient();
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: [...detail.pathKey(), 'lookup', claimNumber],
    enabled: claimNumber !== undefined,
    async queryFn({ signal }) {
      const answer = await client.claims.v1.detail.query({ claimId: claimNumber ?? '' }, { signal });
      // The claim's details then open without another request.
      queryClient.setQueryData(detail.queryKey({ claimId: getClaimID(answer.claim) }), answer);
      return answer.claim;
    },
  });
  return {
    claim: data,
    // The back end has refused a number that it does not know.
    error: error && classifyError(error).type !== 'client' ? error : undefined,
    isLookingUp: isFetching,
    lookUpAgain: () => void refetch(),
  };
}
