/*
 * Draws an icon above a title and a subtitle, all three passed in by the caller, while the icon
 * renderer and the styles come from the dashboard context.
 */
import { View } from 'react-native';

import type { Icon } from '@core/models';
import { Text } from '@ui';

import { useDashboardContext } from '../../DashboardContext';

export function EmptyCard({ icon, subtitle, title }: { icon: Icon; subtitle: string; title: string }) {
  const { getIcon, styles } = useDashboardContext('legacyEmptyCard');
  return (
    <View style={styles.container}>
      {getIcon(icon, { style: styles.icon })}
      <Text h5 style={styles.title}>
        {title}
      </Text>
      <Text caption style={styles.subtitle}>
        {subtitle}
      </Text>
    </View>
  );
}
