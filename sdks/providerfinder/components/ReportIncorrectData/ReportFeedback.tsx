/*
 * Shows the outcome of a report once one has been tried, reading the flags that the report form
 * sets in the provider details context. Dismissing it clears only the shown flag.
 */
import { useEffect } from 'react';

import { InlineAlert } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useProviderDetailsContext } from '../ProviderDetails/ProviderDetailsContext';

/** How the member's report of wrong data has ended. */
export function ReportFeedback() {
  const { content } = useProviderFinderContext('reportIncorrectData');
  const {
    isPositiveFeedback,
    providerOverViewScrollRef,
    setShowIncorrectProviderReportingFeedback,
    showIncorrectProviderReportingFeedback: isShown,
  } = useProviderDetailsContext();

  // Only a success scrolls to the top. The effect stands above the early return because hooks must
  // run on every render.
  useEffect(() => {
    if (isShown && isPositiveFeedback) providerOverViewScrollRef.current?.scrollTo({ animated: true, y: 0 });
  }, [isPositiveFeedback, isShown, providerOverViewScrollRef]);

  if (!isShown) return null;
  return (
    <InlineAlert
      onDismiss={() => setShowIncorrectProviderReportingFeedback(false)}
      type={isPositiveFeedback ? 'success' : 'error'}
    >
      {isPositiveFeedback ? content.sent : content.notSent}
    </InlineAlert>
  );
}
