import { Popup } from '@components';

import { useContent } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

/** Over the content of a challenge that the member has not begun. */
export function StartChallengeModal() {
  const [viewModel, { showChallengeModal }] = useViewModel('healthNewsDetails');
  const { body, primaryButton, secondaryButton, title } = useContent().healthNews.details.challengeModal;
  const close = () => viewModel.setShowChallengeModal(false);
  return (
    <Popup
      body={body}
      buttons={[
        { onPress: close, text: secondaryButton, type: 'secondary' },
        { onPress: close, text: primaryButton, type: 'primary' },
      ]}
      isVisible={showChallengeModal}
      onBackdropPress={close}
      title={title}
    />
  );
}
