import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { Icon } from '@core/models';
import { Text } from '@ui';

import { useDashboardContext } from '../../DashboardContext';

interface NoActionItemsMessageProps {
  icon: Icon;
  /** Of the title. */
  ref?: Ref<HostInstance>;
  subtitle: string;
  title: string;
}

export function NoActionItemsMessage({ icon, ref, subtitle, title }: NoActionItemsMessageProps) {
  const { getIcon, styles, theme } = useDashboardContext('noActionItemsMessage');
  const fill = icon === Icon.CHECKED ? theme.colorScheme.dataVis2 : theme.colorScheme.midDarkGray;
  return (
    <View style={styles.container}>
      {getIcon(icon, { fill, style: styles.icon })}
      <Text ref={ref} aria-level={2} h2 role="heading" style={styles.title}>
        {title}
      </Text>
      <Text bodySmall style={styles.subtitle}>
        {subtitle}
      </Text>
    </View>
  );
}
