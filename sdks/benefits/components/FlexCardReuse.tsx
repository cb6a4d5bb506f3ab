/*
 * Shows a dismissible alert about reusing the flex card when its feature is enabled. The outer
 * component checks the feature and picks the user; the inner one reads the stored dismissal, and
 * keeps a local one as well so that the alert goes away at once.
 */
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { useApi } from '@core/hooks';
import { PageAlert } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';
import { BenefitsFeatures } from '../contract';
import { useServerDate } from '../hooks/useServerDate';
import { getFlexCardDismissFlag, setFlexCardDismissFlag } from '../utils/dismissFlags';

function FlexCardAlert({ userId }: { userId: string }) {
  const { content, logger, unencryptedStorage } = useBenefitsContextOnly();
  const { data: isFlexCardFlag } = useApi(getFlexCardDismissFlag, [unencryptedStorage, userId]);
  const [isDismissed, setDismissed] = useState(false);
  const { month, year } = useServerDate();
  // Either the stored flag or a dismissal made since mounting hides the alert.
  if (isFlexCardFlag || isDismissed) return null;

  function onFlexAlertDismiss() {
    // Set before the write, so the alert closes without waiting for storage. If the write fails,
    // the failure is logged and the alert stays closed while this component is mounted.
    setDismissed(true);
    setFlexCardDismissFlag(unencryptedStorage, userId, true).catch((error: unknown) =>
      logger.warn('Failed to store the flex card dismissal', { error }),
    );
  }

  // Month 1 names the current year, later months the next: month 1 of 2030 gives 2030, month 11 of
  // 2030 gives 2031.
  const { description, title } = content.supplementalBenefits.flexCardReuse;
  return (
    <PageAlert
      body={formatLabel(description, { year: month === 1 ? year : year + 1 })}
      onDismiss={onFlexAlertDismiss}
      title={title}
      type="info"
    />
  );
}

export function FlexCardReuse() {
  const { features, state } = useBenefitsContextOnly();
  const { userId } = state.selectedUser;
  // The key remounts the alert when the selected user changes, so one user's local dismissal
  // doesn't carry over to another.
  return features.isEnabled(BenefitsFeatures.FLEX_CARD_REUSE_MESSAGE) ? (
    <FlexCardAlert key={userId} userId={userId} />
  ) : null;
}
