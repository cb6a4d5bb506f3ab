import { useClaimsContextOnly } from '../ClaimsContext';
import type { ClaimDraftDetail, DeletedClaimLine } from '../services/types';

/**
 * Puts the removed lines back, marked as removed. Each index counts in the list as it was at that removal, so they are
 * undone last first: only then is every line compared with its own counterpart in the back end's copy.
 */
export function updateClaimDraftWithDeletedLines(held: ClaimDraftDetail[] = [], removals: DeletedClaimLine[] = []) {
  const lines = [...held];
  for (const { deletedClaimLine: line, index } of [...removals].reverse()) {
    const isHeld = line.id !== undefined && lines.some(({ id }) => id === line.id);
    if (!isHeld) lines.splice(index, 0, { ...line, deletedClaimLine: true });
  }
  return lines;
}

export function useDeletedClaimLine() {
  const { setState } = useClaimsContextOnly();
  return {
    /** Moves the held draft's line at `index` to the removed lines. */
    addDeletedClaimLine: (index: number) =>
      setState(({ claimDraft, deletedClaimLines = [] }) => {
        const lines = claimDraft.claimDraftDetails ?? [];
        const deletedClaimLine = lines[index];
        if (!deletedClaimLine) return {};
        return {
          claimDraft: { ...claimDraft, claimDraftDetails: lines.filter((line) => line !== deletedClaimLine) },
          deletedClaimLines: [...deletedClaimLines, { deletedClaimLine, index }],
        };
      }),
  };
}
