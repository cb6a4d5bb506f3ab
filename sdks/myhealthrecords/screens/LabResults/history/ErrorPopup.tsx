/*
 * Shows the shared error texts of the content in a popup whose single button and close request
 * both call onDismiss; the caller decides visibility.
 */
import { Popup } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';

export function ErrorPopup({ onDismiss, visible }: { onDismiss: () => void; visible: boolean }) {
  const { button, message, title } = useMyHealthRecordsContextOnly().content.error;
  return (
    <Popup
      buttons={[{ onPress: onDismiss, text: button }]}
      message={message}
      onRequestClose={onDismiss}
      title={title}
      visible={visible}
    />
  );
}
