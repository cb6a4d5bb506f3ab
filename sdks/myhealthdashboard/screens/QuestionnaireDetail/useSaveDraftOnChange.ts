import { useEffect } from 'react';
import type { UseFormSubscribe } from 'react-hook-form';

import { retry } from '@core/utils';

import type { FormValues } from '../../utils/questionnaireForm';

const PAUSE = 1000;

interface SaveDraftOnChangeOptions {
  enabled: boolean;
  onSaveDraft: () => Promise<unknown>;
  subscribe: UseFormSubscribe<FormValues>;
  /** True from the first change until a save has taken in the last one. */
  unsavedChangesRef: { current: boolean };
}

const WATCHED = { dirtyFields: true, errors: true, touchedFields: true, values: true } as const;

const isEmpty = (fields: object | undefined) => Object.keys(fields ?? {}).length === 0;

/** Saves a draft a second after the last change, and tries until that works. */
export function useSaveDraftOnChange({ enabled, onSaveDraft, subscribe, unsavedChangesRef }: SaveDraftOnChangeOptions) {
  useEffect(() => {
    if (!enabled) return undefined;
    let cancel = new AbortController();
    let inFlight: Promise<unknown> | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const stop = () => {
      clearTimeout(timer);
      cancel.abort();
    };

    async function save(signal: AbortSignal) {
      // The save before it may fail: this one takes in its answers too.
      await inFlight?.catch(() => undefined);
      if (signal.aborted) return;
      const attempt = retry({ delay: PAUSE, maxAttempts: Number.MAX_SAFE_INTEGER, signal }, onSaveDraft);
      inFlight = attempt;
      try {
        await attempt;
        if (!signal.aborted) unsavedChangesRef.current = false;
      } catch {
        // Saving only ends like this when a newer change has taken over, or the screen is gone.
      } finally {
        if (inFlight === attempt) inFlight = undefined;
      }
    }

    function debouncedSaveDraft() {
      stop();
      cancel = new AbortController();
      const { signal } = cancel;
      timer = setTimeout(() => void save(signal), PAUSE);
    }

    const unsubscribe = subscribe({
      callback({ dirtyFields, isSubmitSuccessful, isSubmitting, isValidating, touchedFields }) {
        if (isSubmitSuccessful) stop();
        else if (!isSubmitting && !isValidating && !(isEmpty(dirtyFields) && isEmpty(touchedFields))) {
          unsavedChangesRef.current = true;
          debouncedSaveDraft();
        }
      },
      formState: WATCHED,
    });
    return () => {
      stop();
      unsubscribe();
    };
  }, [enabled, onSaveDraft, subscribe, unsavedChangesRef]);
}
