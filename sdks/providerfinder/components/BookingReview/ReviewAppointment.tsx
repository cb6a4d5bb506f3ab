/*
 * Lists the label and value pairs from useReviewAppointment in the order given.
 */
import { ScrollView } from '@ui';

import { ReadOnlyField } from './ReadOnlyField';
import { useReviewAppointment } from './useReviewAppointment';

export function ReviewAppointment() {
  // Labels serve as React keys, so no two may be equal.
  const { fields, styles } = useReviewAppointment();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {fields.map(([label, value]) => (
        <ReadOnlyField key={label} label={label} value={value} />
      ))}
    </ScrollView>
  );
}
