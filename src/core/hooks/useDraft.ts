import { useState } from 'react';

/** A copy of `applied` to work on, as in a drawer. It counts once it is applied; closing drops it. */
export function useDraft<T>(applied: T, onApply: (value: T) => void) {
  const [draft, setDraft] = useState<{ value: T }>();
  const value = draft ? draft.value : applied;

  return {
    apply() {
      setDraft(undefined);
      onApply(value);
    },
    change: (next: T) => setDraft({ value: next }),
    close: () => setDraft(undefined),
    isOpen: draft !== undefined,
    open: () => setDraft({ value: applied }),
    value,
  };
}
