/*
 * Draws a coloured badge for the next service status, using the status value to look up both the
 * colour and the wording in the context.
 */
import { View } from 'react-native';

import type { PreventiveCareGuide } from '@core/models';
import { Text } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';

export function ServiceStatusLabel({
  nextServiceStatus,
}: {
  nextServiceStatus?: PreventiveCareGuide.NextServiceStatus;
}) {
  const { content, styles: sheets } = usePreventiveCareGuideContext();
  const styles = sheets.serviceStatusLabel;
  // Without a status the box falls back to style D and the text to content.serviceStatus.D.
  return (
    <View style={[styles.box, styles[nextServiceStatus ?? 'D']]}>
      <Text caption style={styles.labelText}>
        {nextServiceStatus ? content.nextServiceStatus[nextServiceStatus] : content.serviceStatus.D}
      </Text>
    </View>
  );
}
