/*
 * Provides two drawers that explain the ID card with the same sample picture. One helps to find
 * the member ID, and the other introduces the card scan and offers to start or cancel it. Neither
 * keeps state: the parent holds the visibility and has to change it when a callback arrives.
 */
import { Drawer, Text } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { AuthIllustrationAsset } from '../../illustrations';

function SampleCard() {
  const { getIllustration, styles } = useAuthContextOnly();
  return getIllustration(AuthIllustrationAsset.EXAMPLE_IDCARD, { style: styles.validateMemberInfo.sampleCard });
}

/**
 * Has no buttons, so the drawer's own request to close is the one callback it needs.
 */
export function MemberIdInformationDrawer({
  drawerVisible,
  onTooltipClose,
}: {
  drawerVisible: boolean;
  onTooltipClose: () => void;
}) {
  const labels = useAuthContextOnly().content.validateMemberInfo.memberIdDrawer;
  return (
    <Drawer onRequestClose={onTooltipClose} title={labels.memberIdHeading} visible={drawerVisible}>
      <Text body testID="auth.validateMemberInfo.drawerSubTitle">
        {labels.memberIdTitle}
      </Text>
      <SampleCard />
    </Drawer>
  );
}

interface ScanDrawerProps {
  /**
   * Called by the cancel button and by the drawer's request to close alike.
   */
  onScanLinkClose: () => void;
  /**
   * Should move the flow on, as the drawer does not hide itself.
   */
  onYesScanPress: () => void;
  visible: boolean;
}

export function ScanIdCardInformationDrawer({ onScanLinkClose, onYesScanPress, visible }: ScanDrawerProps) {
  const labels = useAuthContextOnly().content.validateMemberInfo.scanIdInformationDrawer;
  return (
    <Drawer
      buttons={[
        { onPress: onYesScanPress, testID: 'auth.scanIdCard.start', title: labels.scanTitle },
        { inverted: true, onPress: onScanLinkClose, title: labels.cancelScanTitle },
      ]}
      onRequestClose={onScanLinkClose}
      title={labels.scanIdHeading}
      visible={visible}
    >
      <Text body>{labels.scanIdTitle}</Text>
      <SampleCard />
    </Drawer>
  );
}
