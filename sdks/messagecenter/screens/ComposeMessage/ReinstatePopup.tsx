import { ContentRenderer, Popup } from '@ui';

import { useScopedMessageCenterContext } from '../../MessageCenterContext';

export function ReinstatePopup({ onPopupClose, visible }: { onPopupClose: () => void; visible: boolean }) {
  const { message, primaryButton, title } = useScopedMessageCenterContext('compose').content.reinstatePolicy;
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
