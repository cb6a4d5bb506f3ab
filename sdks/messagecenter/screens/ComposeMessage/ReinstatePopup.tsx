/*
 * Shows the policy reinstatement text in a popup. Its button and a close request both call
 * `onPopupClose`, so the caller handles either way out in one place.
 */
import { ContentRenderer, Popup } from '@ui';

import { useMessageCenterContext } from '../../MessageCenterContext';

export function ReinstatePopup({ onPopupClose, visible }: { onPopupClose: () => void; visible: boolean }) {
  const { message, primaryButton, title } = useMessageCenterContext('compose').content.reinstatePolicy;
  return (
    <Popup
      buttons={[{ onPress: onPopupClose, text: primaryButton }]}
      message={<ContentRenderer content={message} noScrollView styles={{ text: { textAlign: 'center' } }} />}
      onRequestClose={onPopupClose}
      title={title}
      visible={visible}
    />
  );
}
