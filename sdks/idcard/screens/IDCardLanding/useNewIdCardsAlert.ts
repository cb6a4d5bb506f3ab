/*
 * Decides whether to announce next year's cards, going by the server's date rather than the
 * phone's.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { onMemberChange } from '@core/lifecycle';

import { IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';

const NOVEMBER = 11;

/**
 * Kept outside React so that a dismissal outlives the component; a change of member resets it.
 */
let isDismissed = false;
function setDismissed(value: boolean) {
  isDismissed = value;
}
onMemberChange(() => setDismissed(false));

/** Announces next year's cards in November and December, until the member dismisses it. */
export function useNewIdCardsAlert() {
  const { content, features, state } = useIDCardContext();
  const { month, year } = DateTime.fromISO(state.serverTimestamp);
  // Evaluated once per mount. An unreadable timestamp gives a NaN month, which fails the
  // comparison.
  const [isShown, setShown] = useState(
    () => !isDismissed && features.isEnabled(IDCardFeatures.FUTURE_ID_CARDS_AVAILABLE_ALERT) && month >= NOVEMBER,
  );

  return {
    onIdCardAvailableAlertDismiss() {
      setDismissed(true);
      setShown(false);
    },
    showNewIdCardAvailableAlert: isShown,
    title: formatLabel(content.idCard.futureIdCardsAvailableMessage, { nextYear: year + 1 }),
  };
}
