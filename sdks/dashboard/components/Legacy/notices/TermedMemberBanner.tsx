/*
 * Draws the popup and its two buttons, while the hook decides on visibility and handles the
 * presses. A request to close that comes from outside the buttons takes the same path as the
 * cancel button.
 */
import { Popup } from '@ui';

import { useDashboardContextOnly } from '../../../DashboardContext';
import { useTermedMemberBanner } from './useTermedMemberBanner';

/** Points a member whose long-term care plan has ended to the claims. */
export function TermedMemberBanner() {
  const { content } = useDashboardContextOnly();
  const { close, goToClaims, message, title } = content.termedMember;
  const { isVisible, onClaimsPress, onPressClose } = useTermedMemberBanner();

  return (
    <Popup
      buttons={[
        { onPress: onPressClose, style: 'cancel', text: close },
        { onPress: onClaimsPress, text: goToClaims },
      ]}
      message={message}
      onRequestClose={onPressClose}
      title={title}
      visible={isVisible}
    />
  );
}
