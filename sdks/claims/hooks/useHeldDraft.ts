import { useClaimsContextOnly } from '../ClaimsContext';
import type { ClaimDraft, ExtractDataFlags } from '../services/types';

/** Changes members of the draft as it is held at that moment, so that an answer that arrives late undoes nothing. */
export function useHeldDraft() {
  const { setState } = useClaimsContextOnly();
  const update = (change: (draft: ClaimDraft) => ClaimDraft) =>
    setState(({ claimDraft }) => ({ claimDraft: { ...claimDraft, ...change(claimDraft) } }));

  return {
    setFlags: (flags: ExtractDataFlags) =>
      update(({ extractDataFlags }) => ({ extractDataFlags: { ...extractDataFlags, ...flags } })),
    update,
  };
}
