/*
 * Searches drugs by the typed text once typing has paused, and reports failures that the member
 * can dismiss. A search without matches counts as a failure too.
 */
import { useState } from 'react';

import { hasStatus } from '@core/errors';
import { useDebouncedValue } from '@core/hooks';
import { getMbrUid } from '@core/models';

import { useMessageCenterContextOnly } from '../../../MessageCenterContext';
import { useLookup } from './useLookup';

const MIN_LENGTH = 3;
const TYPING_PAUSE = 300;

export function useDrugSearch(text: string) {
  const { pharmacyService, state } = useMessageCenterContextOnly();
  const typed = text.trim();
  const settled = useDebouncedValue(typed, TYPING_PAUSE);
  // While typing goes on, `typed` differs from `settled`, so the name is undefined and earlier
  // suggestions disappear at once.
  const searchedDrugName = typed === settled && typed.length >= MIN_LENGTH ? typed : undefined;
  const { data, error, retry } = useLookup(searchedDrugName, (drugName) =>
    pharmacyService.searchDrugs({ drugName, selectedMbrUid: getMbrUid(state.memberContext) }),
  );
  const [dismissed, setDismissed] = useState<unknown>();

  const isNotFoundError = hasStatus(error, 404) || data?.drugs.length === 0;
  // Dismissal compares by identity, so an empty answer stands for itself, and a new failure shows
  // again.
  const failure = isNotFoundError ? (error ?? data) : error;
  return {
    dismiss: () => setDismissed(failure),
    hasError: failure !== undefined && failure !== dismissed,
    isNotFoundError,
    retry,
    searchedDrugName,
    suggestions: data?.drugs ?? [],
  };
}
