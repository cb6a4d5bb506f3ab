/*
 * Wraps a screen's content in a scroll view and pins the alerts to it. Alerts raised through
 * usePageAlert come first, followed by those the screen passes in itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ScrollView, usePageAlert } from '@ui';

import { useIDCardContext } from '../IDCardContext';

/** The body of a screen, with its alerts. */
export function Page({ alerts, children }: { alerts?: ReactNode; children: ReactNode }) {
  const styles = useIDCardContext().styles.idCard;
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} pinned={[usePageAlert().renderAlerts(), alerts]}>
        {children}
      </ScrollView>
    </View>
  );
}
