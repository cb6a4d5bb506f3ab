/*
 * Shows the dismissible notice about next year's cards; useNewIdCardsAlert decides when and
 * remembers the dismissal.
 */
import { PageAlert } from '@ui';

import { useNewIdCardsAlert } from './useNewIdCardsAlert';

export function NewIdCardsAlert() {
  const { onIdCardAvailableAlertDismiss, showNewIdCardAvailableAlert, title } = useNewIdCardsAlert();
  return (
    showNewIdCardAvailableAlert && <PageAlert onDismiss={onIdCardAvailableAlertDismiss} title={title} type="info" />
  );
}
