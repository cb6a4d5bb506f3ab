import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text } from '@ui';

import { useScopedDashboardContext } from '../../DashboardContext';

export function NoActionItemsMessage({ icon, subtitle, title }: { icon: Icon; subtitle: string; title: string }) {
  const { getIcon, styles, theme } = useScopedDashboardContext('noActionItemsMessage');
  const fill = icon === Icon.CHECKED ? theme.colorScheme.dataVis2 : theme.colorScheme.midDarkGray;
  return (
    <View aria-live="polite" style={styles.container}>
      {getIcon(icon, { fill, style: styles.icon })}
      <Text aria-level={2} h2 role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  );
}
