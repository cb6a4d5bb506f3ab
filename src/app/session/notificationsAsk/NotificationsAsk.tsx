/*
 * Draws the pre-ask popup from what useNotificationsAsk returns and holds no state of its own.
 * With continueOnly there is one button, which agrees; otherwise the decline button comes before
 * the agree button. Closing the popup without a button runs onDismiss, which counts as an ask but
 * sends nothing to the back end.
 */
import { ModalPriority, Popup, type PopupButton } from '@ui';

import { useNotificationsAsk } from './useNotificationsAsk';

/** Asks in the app's own words first, because the system shows its permission prompt only once. */
export function NotificationsAsk() {
  const { content, continueOnly, onAgree, onDecline, onDismiss, showAskPopup } = useNotificationsAsk();
  const decline: PopupButton = {
    onPress: onDecline,
    style: 'cancel',
    testID: 'pushNotifications.notificationsAskPopup.buttonDecline',
    text: content.noButton,
  };

  return (
    <Popup
      buttons={
        continueOnly
          ? [{ onPress: onAgree, text: content.continueButton }]
          : [decline, { onPress: onAgree, text: content.yesButton }]
      }
      message={content.body}
      onRequestClose={onDismiss}
      priority={ModalPriority.LOW}
      testID="pushNotifications.notificationsAskPopup.popup"
      title={content.title}
      visible={showAskPopup}
    />
  );
}
