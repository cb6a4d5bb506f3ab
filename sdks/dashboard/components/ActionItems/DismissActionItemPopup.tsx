import { Popup } from '@ui';

import { useDismissActionItemPopup } from './useDismissActionItemPopup';

export function DismissActionItemPopup() {
  const { content, errorPopupVisible, isLoading, onDismiss, onRemovePress, visible } = useDismissActionItemPopup();

  if (errorPopupVisible) {
    const { button, message, title } = content.dismissActionItemErrorPopup;
    const buttons = [{ onPress: onDismiss, text: button }];
    return <Popup key="error" buttons={buttons} message={message} onRequestClose={onDismiss} title={title} visible />;
  }

  const { cancel, remove, subtitle, title } = content.dismissActionItemPopup;
  return (
    <Popup
      buttons={[
        {
          disabled: isLoading,
          onPress: onDismiss,
          style: 'cancel',
          testID: 'dashboard.actionItem.cancel',
          text: cancel,
        },
        { loading: isLoading, onPress: onRemovePress, testID: 'dashboard.actionItem.remove', text: remove },
      ]}
      message={subtitle}
      onRequestClose={onDismiss}
      title={title}
      visible={visible}
    />
  );
}
