import { useState } from 'react';

import { Icon } from '@core/models';
import { Link, PageAlert, Text } from '@ui';

import { useScopedClaimsContext } from '../../ClaimsContext';

export function DraftLoadError({ onRetry }: { onRetry: () => void }) {
  const { content, getIconNode } = useScopedClaimsContext('onlineClaimsSubmissionClaimType');
  const [isVisible, setIsVisible] = useState(true);
  if (!isVisible) return null;

  const { body, retry, title } = content.apiError;
  const details = (
    <>
      <Text bodySmall>{body}</Text>
      <Link
        icon={getIconNode(Icon.CHEVRON_RIGHT_ROUND)}
        iconEnd
        label={retry}
        onPress={onRetry}
        testID="inlineError.retry"
      />
    </>
  );
  return (
    <PageAlert accessibleChildren body={details} onDismiss={() => setIsVisible(false)} title={title} type="error" />
  );
}
