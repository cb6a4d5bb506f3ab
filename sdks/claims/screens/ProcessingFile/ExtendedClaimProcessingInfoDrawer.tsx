/*
 * Shows a drawer about extended claim processing, from which the member can leave for the claims
 * or return to the screen beneath. The owner decides whether it is visible.
 */
import { Drawer } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { useClaimsContext } from '../../ClaimsContext';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';

interface DrawerProps {
  isExtendedProcessingDrawerVisible: boolean;
  onRequestClose: () => void;
}

export function ExtendedClaimProcessingInfoDrawer({ isExtendedProcessingDrawerVisible, onRequestClose }: DrawerProps) {
  const { content } = useClaimsContext('extendedClaimProcessingInfo');
  const { toClaims } = useSubmissionNavigation();
  // The dismiss button and the drawer's own close request share one callback. The owner has to
  // clear the visible flag there, as the drawer holds no state.
  const buttons = [
    { onPress: toClaims, title: content.backButton },
    { inverted: true, onPress: onRequestClose, title: content.dismissButton },
  ];
  return (
    <Drawer
      buttons={buttons}
      onRequestClose={onRequestClose}
      title={content.title}
      visible={isExtendedProcessingDrawerVisible}
    >
      <MarkdownRenderer content={content.description} renderOptions={{ bodyPreset: 'bodySmall' }} />
    </Drawer>
  );
}
