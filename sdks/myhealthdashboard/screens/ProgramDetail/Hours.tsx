/*
 * Draws contact hours as rows of days and times, with the day names translated. A name that is
 * missing from the translations stays as it came, and an entry without days is labelled as the
 * whole week.
 */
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
  // Equal times mean open all day, and a missing one leaves the text blank. From 8 AM to 8 PM
  // without a time zone gives "8 AM – 8 PM", with the trailing space trimmed.
  const getTimes = ({ closes, opens, timezone = '' }: PhoneHours) => {
    if (!opens || !closes) return '';
    return opens === closes ? content.allDay : `${opens} – ${closes} ${timezone}`.trim();
  };
  return hours.map((line) => (
    <View accessible key={`${line.days}${line.opens}`} style={styles.hoursContainer}>
      <Text style={styles.hoursLabel}>
        {capitalize(translateDays(line.days || 'Monday-Sunday', content.days, content.to))}
      </Text>
      <Text style={styles.hoursValue}>{getTimes(line)}</Text>
    </View>
  ));
}
