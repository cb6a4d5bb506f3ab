import { Drawer, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { Screen } from '../../contract';

interface DrawerProps {
  analyticTag: string;
  drawerVisible: boolean;
  setIsDrawerVisible: (isVisible: boolean) => void;
}

export function ClaimsSubmissionCenterDrawer({ analyticTag, drawerVisible, setIsDrawerVisible }: DrawerProps) {
  const { content, metrics, navigation } = useClaimsContext('claimsSubmissionCenterDrawer');
  const close = () => setIsDrawerVisible(false);

  function leave() {
    metrics.trackAction(analyticTag);
    close();
    navigation.popTo(Screen.ONLINE_CLAIM_SUBMISSION_LANDING);
  }

  const buttons = [
    { onPress: close, title: content.continue },
    { inverted: true, onPress: leave, title: content.cancel },
  ];
  return (
    <Drawer buttons={buttons} onRequestClose={close} title={content.title} visible={drawerVisible}>
      <Text testID="claimsSubmissionCenterDrawer">{content.description}</Text>
    </Drawer>
  );
}
