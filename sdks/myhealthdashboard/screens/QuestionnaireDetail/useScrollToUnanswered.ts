/*
 * Scrolls to the first unanswered question, on request or by itself when the questionnaire is in
 * progress. The item may not be laid out yet, so the scroll is repeated until its layout is known
 * or the tries run out. One abort controller is shared by all runs: a new run, stopScrolling and
 * unmounting each end the one before.
 */
import { useCallback, useEffect, useRef } from 'react';

import { Engagement } from '@core/models';
import { delay } from '@core/utils';

import type { FlatItem } from '../../utils/questionnaireItems';
import type { ItemPlaces } from './QuestionnaireContext';

const RESUME_DELAY = 1000;
const LAYOUT_DELAY = 100;
/** An item that has not been drawn by then never will be. */
const MAX_TRIES = 30;

/** Brings the first open question into view, by itself when the member goes on with a questionnaire. */
export function useScrollToUnanswered(
  getFirstUnanswered: () => FlatItem | undefined,
  itemLayouts: ItemPlaces['itemLayouts'],
  onScrollToItem: (linkId: string) => void,
  completionStatus: Engagement.QuestionnaireCompletionStatus,
) {
  const latest = useRef({ getFirstUnanswered, onScrollToItem });
  useEffect(() => {
    // Refreshed after every render, so that scrollToFirstUnanswered can stay the same function and
    // the effect below does not start again with each new callback.
    latest.current = { getFirstUnanswered, onScrollToItem };
  });
  const running = useRef<AbortController>(undefined);

  const scrollToFirstUnanswered = useCallback(
    async ({ initialRenderDelay = 0 }: { initialRenderDelay?: number } = {}) => {
      running.current?.abort();
      const { signal } = (running.current = new AbortController());
      await new Promise(requestAnimationFrame);
      const item = latest.current.getFirstUnanswered();
      if (!item) return;
      await delay(initialRenderDelay, signal);
      for (let tries = 0; tries < MAX_TRIES && !signal.aborted; tries++) {
        // Scrolling comes before the check because the callback may first have to open another
        // page and drop the old layout. The loop then tries again, for about 30 × 100 ms = 3
        // seconds at most.
        latest.current.onScrollToItem(item.linkId);
        if (itemLayouts.has(item.linkId)) return;
        await delay(LAYOUT_DELAY, signal);
      }
    },
    [itemLayouts],
  );

  const stopScrolling = useCallback(() => running.current?.abort(), []);
  useEffect(() => {
    if (completionStatus === Engagement.QuestionnaireCompletionStatus.INPROGRESS) {
      void scrollToFirstUnanswered({ initialRenderDelay: RESUME_DELAY });
    }
    return stopScrolling;
  }, [completionStatus, scrollToFirstUnanswered, stopScrolling]);

  return { scrollToFirstUnanswered, stopScrolling };
}
