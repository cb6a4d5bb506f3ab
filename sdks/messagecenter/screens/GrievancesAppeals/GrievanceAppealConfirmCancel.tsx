/*
 * Asks for confirmation before a grievance or appeal is abandoned. The caller owns the visibility
 * and must change it in both callbacks, as the popup keeps no state of its own.
 */
import { Popup } from '@ui';

import { useMessageCenterContext } from '../../MessageCenterContext';

interface ConfirmCancelProps {
  isVisible: boolean;
  onCancelPress: () => void;
  onConfirmPress: () => void;
}

/**
 * Closing the popup without a choice runs onCancelPress, the same as the secondary button, so a
 * dismissal can't discard the answers. Only the primary button confirms.
 */
export function GrievanceAppealConfirmCancel({ isVisible, onCancelPress, onConfirmPress }: ConfirmCancelProps) {
  const { message, primaryButton, secondaryButton, title } =
    useMessageCenterContext('grievancesAppeals').content.cancelModal;
  return (
    <Popup
      buttons={[
        { onPress: onCancelPress, style: 'cancel', text: secondaryButton },
        { onPress: onConfirmPress, text: primaryButton },
      ]}
      message={message}
      onRequestClose={onCancelPress}
      title={title}
      visible={isVisible}
    />
  );
}
