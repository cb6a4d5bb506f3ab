/*
 * Remembers for each member whether the assistant has been explored, in the host's key-value
 * storage.
 */
import { useApi } from '@core/hooks';
import type { KeyValueStorage } from '@core/host';

import { useDashboardContextOnly } from '../../../DashboardContext';

const EXPLORE_GENAI = 'exploreGenAI';

/**
 * The member's id is part of the key, so members who share a phone have separate flags.
 */
const getExploreGenAI = (store: KeyValueStorage, suffix: string) => store.getBool(EXPLORE_GENAI + suffix, false);

const setExploreGenAI = (store: KeyValueStorage, suffix: string, value: boolean) =>
  store.setBool(EXPLORE_GENAI + suffix, value);

/** Whether this member has opened the assistant on this phone. */
export function useExploreGenAI() {
  const { logger, state, storage } = useDashboardContextOnly();
  const suffix = state.memberContext.webGuid ?? '';
  // Reads as not explored until the stored value has loaded.
  const { data: hasExploredGenAI = false, updater } = useApi(getExploreGenAI, [storage, suffix]);
  return {
    hasExploredGenAI,
    // The updater runs only after a successful write. A failed one is logged and the caller is not
    // told.
    markExplored: () =>
      void setExploreGenAI(storage, suffix, true).then(updater, (error) =>
        logger.warn('Failed to store that the assistant was explored', { error }),
      ),
  };
}
