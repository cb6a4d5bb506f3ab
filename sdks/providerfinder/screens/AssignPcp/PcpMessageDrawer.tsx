/*
 * Shows a message in a drawer whose open state belongs to the caller. The close button and the
 * drawer's own close request both go to `onDismiss`, so the drawer stays open until the caller
 * turns `visible` off.
 */
import type { ContentBlock } from '@core/models';
import { ContentRenderer, Drawer } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface PcpMessageDrawerProps {
  message?: readonly ContentBlock[];
  onDismiss: () => void;
  title?: string;
  visible: boolean;
}

export function PcpMessageDrawer({ message, onDismiss, title, visible }: PcpMessageDrawerProps) {
  const { content } = useProviderFinderContext('pcpMessageDrawer');
  return (
    <Drawer
      accessibilityLabel={content.label}
      buttons={[{ onPress: onDismiss, testID: 'Close', title: content.close }]}
      onRequestClose={onDismiss}
      title={title}
      visible={visible}
    >
      {message && <ContentRenderer content={message} noScrollView />}
    </Drawer>
  );
}
