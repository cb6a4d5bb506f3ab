import { formatLabelJsx } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';
import { Popup, Text, Touchable } from '@ui';

import { useHealthPassContext } from '../../HealthPassContext';
import { usePermissionModalStorage } from '../../hooks/usePermissionModalStorage';
import { HEALTH_PASS_TAGS } from '../../tags';

type CloseModal = (accepted: boolean) => void;

function usePermissionModal(closeModal: CloseModal) {
  const { logger, metrics, navigationHandler, secureStorage, state } = useHealthPassContext();
  const { permissionsModalKey } = usePermissionModalStorage();
  useAnalyticsOnFocus({ tag: HEALTH_PASS_TAGS.STATES.YOUR_PERMISSION_MODAL });

  return {
    onAgreePress: () => {
      metrics.trackState(HEALTH_PASS_TAGS.STATES.ACCESS_CAMERA_MODAL);
      secureStorage
        .setSecureData(permissionsModalKey, state.selectedMember.userId)
        .catch((error: unknown) => logger.warn('Could not remember the photo agreement', { error }));
      closeModal(true);
    },
    onCancelPress: () => closeModal(false),
    onLinkPress: () => {
      closeModal(false);
      navigationHandler.linkTo({ action: AppUrl.ABOUT_PRIVACY });
    },
  };
}

export function PermissionsModal({ closeModal }: { closeModal: CloseModal }) {
  const {
    content: { permissionsModal: content },
    styles: { permissionsModal: styles },
  } = useHealthPassContext();
  const { onAgreePress, onCancelPress, onLinkPress } = usePermissionModal(closeModal);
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
