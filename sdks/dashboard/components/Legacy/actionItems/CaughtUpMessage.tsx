/*
 * Tells the member that no action items are open, in a row that can be pressed as a whole, with
 * texts and press handler from useCaughtUpMessage.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';
import { useCaughtUpMessage } from './useCaughtUpMessage';

export function CaughtUpMessage() {
  const { getIcon, styles } = useDashboardContext('caughtUpMessage');
  // The arrow depends on hasEngagement alone, yet a press can also lead to the programs page when
  // that flag is false.
  const { hasEngagement, onPress, subtitle, title } = useCaughtUpMessage();
  return (
    <Touchable onPress={onPress} style={styles.container} testID="dashboard.actionItems.caughtUpMessageContainer">
      {getIcon(Icon.CHECKED, { style: styles.icon })}
      <View style={styles.texts}>
        <Text h5>{title}</Text>
        <Text bodySmall style={styles.subtitle}>
          {subtitle}
        </Text>
      </View>
      {hasEngagement && getIcon(Icon.ANGLE_RIGHT, { style: styles.arrow })}
    </Touchable>
  );
}
