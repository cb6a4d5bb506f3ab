import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text } from '@ui';

import { usePreventiveCareGuideContext } from '../PreventiveCareGuideContext';

export function ServiceCycle() {
  const { content, getIcon, styles } = usePreventiveCareGuideContext();
  const { timeIcon, timeRow, timeText } = styles.markAsDoneDrawer;
  return (
    <View style={timeRow}>
      {getIcon(Icon.PAST, { style: timeIcon })}
      <Text caption style={timeText}>
        {content.preventiveCareGuideCard.serviceCycle}
      </Text>
    </View>
  );
}
