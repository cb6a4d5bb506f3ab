/*
 * Prepares the data and handlers of the renewals landing screen from the renewals context, and
 * reports the screen to analytics on focus.
 */
import { useState } from 'react';

import { formatDate } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';

import { RenewalsFeatures } from '../../contract';
import { useRenewalsContextOnly } from '../../RenewalsContext';
import { RENEWALS_TAGS } from '../../tags';

const ALERT_DAYS = 30;

export function useRenewalsLanding() {
  const { content, features, getIcon, metrics, state, styles, theme } = useRenewalsContextOnly();
  // Lives in the component, so a dismissal lasts until the screen unmounts.
  const [isDismissed, setIsDismissed] = useState(false);
  useAnalyticsOnFocus({ tag: RENEWALS_TAGS.STATES.RENEWALS_INFORMATION });

  const renewalDate = state.memberContext.profile?.renewalDate;
  // The difference is negative once the date has passed: 12 days ahead gives about 12 and 5 days
  // ago about -5, and both are due.
  const isDue = renewalDate !== undefined && renewalDate.diffNow('days').days <= ALERT_DAYS;

  return {
    circleColor: theme.colorScheme.secondary,
    content,
    date: formatDate(renewalDate),
    getIcon,
    onAlertDismiss() {
      setIsDismissed(true);
      metrics.trackAction(RENEWALS_TAGS.ACTIONS.RENEWALS_ALERT_CLOSE_ICON);
    },
    showsAlert: isDue && !isDismissed && features.isEnabled(RenewalsFeatures.EXPIRATION_BANNER),
    styles: styles.renewalsLanding,
  };
}
