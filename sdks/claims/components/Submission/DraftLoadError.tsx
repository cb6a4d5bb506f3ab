/*
 * Shows a page alert with a retry link, which the user can also dismiss.
 */
import { useState } from 'react';

import { ArrowLink, PageAlert, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';

export function DraftLoadError({ onRetry }: { onRetry: () => void }) {
  const { content } = useClaimsContext('onlineClaimsSubmissionClaimType');
  // Dismissal is kept only in this mounted instance: once closed, the alert stays hidden until the
  // component is mounted anew.
  const [isVisible, setIsVisible] = useState(true);
  if (!isVisible) return null;

  const { body, retry, title } = content.apiError;
  const details = (
    <>
      <Text bodySmall>{body}</Text>
      <ArrowLink label={retry} onPress={onRetry} testID="inlineError.retry" />
    </>
  );
  return (
    <PageAlert accessibleChildren body={details} onDismiss={() => setIsVisible(false)} title={title} type="error" />
  );
}
