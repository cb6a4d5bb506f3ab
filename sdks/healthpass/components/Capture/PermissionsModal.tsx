/*
 * Asks the member to agree before the camera opens, with a link to the privacy policy inside the
 * message. Every way out runs through usePermissionModal, and closing the popup by a system
 * request counts as cancelling.
 */
import { formatLabelJsx } from '@core/format';
import { Popup, Text, Touchable } from '@ui';

import { useHealthPassContext } from '../../HealthPassContext';
import { type CloseModal, usePermissionModal } from './usePermissionModal';

export function PermissionsModal({ closeModal }: { closeModal: CloseModal }) {
  const {
    content: { permissionsModal: content },
    styles: { permissionsModal: styles },
  } = useHealthPassContext();
  const { onAgreePress, onCancelPress, onLinkPress } = usePermissionModal(closeModal);
  // Put into the sentence by formatLabelJsx. It has no press handler of its own: the whole message
  // is the touch target and carries the spoken label.
  const privacyPolicy = (
    <Text style={styles.link} testID="healthPass.permissionModal.privacyPolicy">
      {content.textLink}
    </Text>
  );

  return (
    <Popup
      buttons={[
        { onPress: onCancelPress, style: 'cancel', text: content.cancel },
        { onPress: onAgreePress, testID: 'healthPass.permissionModal.agree', text: content.primaryButton },
      ]}
      message={
        <Touchable aria-label={content.bodyAccessibilityLabel} onPress={onLinkPress}>
          <Text style={styles.message}>{formatLabelJsx(content.body, { privacyPolicy })}</Text>
        </Touchable>
      }
      onRequestClose={onCancelPress}
      title={content.title}
      visible
    />
  );
}
