import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { RewardsView } from '@platform/vendors/rewards';
import { Popup } from '@ui';

import { useIncentivesContext } from '../../IncentivesContext';
import { useProfilePrompt } from './useProfilePrompt';

/** The vendor's view, and the question that comes before it sends the member to another program. */
export function Rewards(props: Omit<ComponentProps<typeof RewardsView>, 'onSsoRequest'>) {
  const { content, styles } = useIncentivesContext();
  const { onCancel, onContinue, onSsoRequest, showProfileModal } = useProfilePrompt();
  const { profileModal } = content;
  return (
    <View style={styles.incentives.container}>
      <RewardsView {...props} onSsoRequest={onSsoRequest} />
      <Popup
        buttons={[
          { onPress: onCancel, style: 'cancel', text: profileModal.cancelButton },
          { onPress: onContinue, text: profileModal.continueButton },
        ]}
        message={profileModal.message}
        onRequestClose={onCancel}
        title={profileModal.title}
        visible={showProfileModal}
      />
    </View>
  );
}
