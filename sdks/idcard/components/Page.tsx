import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ScrollView, usePageAlert } from '@ui';

import { useIDCardContext } from '../IDCardContext';

/** The body of a screen. Its alerts stay in view while the rest scrolls. */
export function Page({ alerts, children }: { alerts?: ReactNode; children: ReactNode }) {
  const styles = useIDCardContext().styles.idCard;
  return (
    <View style={styles.screen}>
      {usePageAlert().renderAlerts()}
      {alerts}
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </View>
  );
}
