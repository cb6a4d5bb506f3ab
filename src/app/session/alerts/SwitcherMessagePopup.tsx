import { Popup } from '@ui';

import { useSwitcherMessagePopup } from './useSwitcherMessagePopup';

export function SwitcherMessagePopup() {
  const { content, onAccessNewPlanButtonPress, onDismissSwitcherMessagePopupPress, switcherMessagePopupVisible } =
    useSwitcherMessagePopup();
  return (
    <Popup
      buttons={[
        {
          onPress: onDismissSwitcherMessagePopupPress,
          style: 'cancel',
          testID: 'switcherMessage.stayHere',
          text: content.closeButton,
        },
        {
          onPress: onAccessNewPlanButtonPress,
          testID: 'switcherMessage.accessNewPlan',
          text: content.accessNewPlanButton,
        },
      ]}
      message={content.message}
      onRequestClose={onDismissSwitcherMessagePopupPress}
      title={content.title}
      visible={switcherMessagePopupVisible}
    />
  );
}
