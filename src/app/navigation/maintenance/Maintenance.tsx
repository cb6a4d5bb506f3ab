import { StyleSheet, View } from 'react-native';

import type { Theme } from '@core/host';
import { Icon } from '@core/models';
import { useSpokenTitle } from '@core/navigation';
import { Button, ScrollView, Text } from '@ui';

import { useMaintenance } from './useMaintenance';

export function Maintenance() {
  const { businessContext, content, onContactUsPress } = useMaintenance();
  const { getIcon, theme } = businessContext;
  const styles = maintenanceStyles(theme);
  useSpokenTitle(content.maintenance.label);

  return (
    <ScrollView testID="app.maintenance">
      <View style={styles.container}>
        {getIcon(Icon.COMPUTER_SUPPORT, { fill: theme.colorScheme.midDarkGray, style: styles.icon })}
        <Text h4 role="heading" style={styles.label}>
          {content.maintenance.label}
        </Text>
        <Text bodySmall style={styles.body}>
          {content.maintenance.body}
        </Text>
        {onContactUsPress && <Button small onPress={onContactUsPress} title={content.maintenance.contactUs} />}
      </View>
    </ScrollView>
  );
}

const maintenanceStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', paddingHorizontal: layout.paddingHorizontal, paddingTop: 160 * scale },
    icon: { height: 50 * scale, width: 50 * scale },
    label: { marginBottom: 8 * scale, marginTop: 18 * scale, textAlign: 'center' },
    body: { color: colorScheme.darkerGray, marginBottom: 24 * scale, maxWidth: 335 * scale, textAlign: 'center' },
  });
