/*
 * Shows the popup that `params` describes. The primary button is present in either case; a
 * secondary one appears only if it has a text, and then comes first, in the cancel style.
 */
import type { PopupParams } from '@core/models';
import { Popup } from '@ui';

export function ErrorPopup({ params }: { params: PopupParams }) {
  const { body, isVisible, onClosePress, onPrimaryPress, onSecondaryPress, primaryButton, secondaryButton, title } =
    params;
  const primary = { onPress: onPrimaryPress, text: primaryButton };

  return (
    <Popup
      buttons={
        secondaryButton ? [{ onPress: onSecondaryPress, style: 'cancel', text: secondaryButton }, primary] : [primary]
      }
      message={body}
      onRequestClose={onClosePress}
      testID="auth.errorPopup"
      title={title}
      visible={isVisible}
    />
  );
}
