import { Claims } from '@core/models';
import { Drawer, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';

interface MonthlyEobDownloadProps {
  /** The drawer is open while there is one. */
  eob: { accessibilityIndicator?: Claims.EobMonthlyAccessibility } | undefined;
  onClose: () => void;
  onDownload: (accessible: boolean) => Promise<void>;
}

/** Offers the standard version of a monthly EOB and, where there is one, the accessible version. */
export function MonthlyEobDownload({ eob, onClose, onDownload }: MonthlyEobDownloadProps) {
  const content = useClaimsContextOnly().content.monthlyEobDownload;
  const hasMonthlyAccessibility = eob?.accessibilityIndicator === Claims.EobMonthlyAccessibility.ACCESSIBLE;
  const standard = {
    onPress: () => void onDownload(false),
    testID: 'claims.monthlyDownloadDrawer.downloadStandardBtn',
    title: content.openStandard,
  };
  const accessible = {
    inverted: true,
    onPress: () => void onDownload(true),
    testID: 'claims.monthlyDownloadDrawer.downloadAccessibleBtn',
    title: content.openAccessible,
  };

  return (
    <Drawer
      buttons={hasMonthlyAccessibility ? [standard, accessible] : [standard]}
      onRequestClose={onClose}
      testID="claims.monthlyDownloadDrawer"
      title={content.header}
      visible={eob !== undefined}
    >
      <Text testID="claims.monthlyDownloadDrawer.body">{content.body}</Text>
    </Drawer>
  );
}
