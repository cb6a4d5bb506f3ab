import { View } from 'react-native';

import { capitalize } from '@core/format';
import { Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { PhoneHours } from '../../services/programs/wire';

/** The back end names the days in English: "Monday-Friday". */
export const translateDays = (days: string, names: Partial<Record<string, string>>, to: string) =>
  days
    .split('-')
    .map((day) => names[day.trim()] ?? day)
    .join(to);

export function Hours({ hours }: { hours: PhoneHours[] }) {
  const { content, styles } = useMyHealthDashboardContext('programDetail');
  return hours.map(({ closes, days, opens, timezone = '' }) => (
    <View accessible key={`${days}${opens}`} style={styles.hoursContainer}>
      <Text style={styles.hoursLabel}>{capitalize(translateDays(days, content.days, content.to))}</Text>
      <Text style={styles.hoursValue}>{opens && closes ? `${opens} – ${closes} ${timezone}`.trim() : ''}</Text>
    </View>
  ));
}
