/*
 * Shows a drawer that offers to change the plan or to close. It keeps no state: the parent owns
 * visible and has to clear it in onRequestClose.
 */
import { Drawer, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface MemberNotInPlanDrawerProps {
  onChangePlanPress: () => void;
  onRequestClose: () => void;
  visible: boolean;
}

export function MemberNotInPlanDrawer({ onChangePlanPress, onRequestClose, visible }: MemberNotInPlanDrawerProps) {
  const { content, testId } = useProviderFinderContext('memberNotInPlanDrawer');
  // The close is requested first, so whatever onChangePlanPress opens comes after this drawer was
  // told to go.
  function changePlan() {
    onRequestClose();
    onChangePlanPress();
  }

  return (
    <Drawer
      buttons={[
        { onPress: changePlan, title: content.changePlan },
        { inverted: true, onPress: onRequestClose, title: content.close },
      ]}
      onRequestClose={onRequestClose}
      testID={testId('drawer')}
      title={content.title}
      visible={visible}
    >
      <Text>{content.description}</Text>
    </Drawer>
  );
}
