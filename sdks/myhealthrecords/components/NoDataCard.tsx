/*
 * Tells the member that there are no records to show and to check back later, in a centered card
 * whose texts and styles come from the shared context.
 */
import { Card, NoResultsFound, Text } from '@ui';

import { useMyHealthRecordsContextOnly } from '../MyHealthRecordsContext';

export function NoDataCard() {
  const {
    content: {
      shared: { noDataCard: content },
    },
    styles: { noDataCard: styles },
  } = useMyHealthRecordsContextOnly();
  return (
    <Card center testID="myHealthRecords.noData">
      <NoResultsFound style={styles.illustration} />
      <Text h3 role="heading" style={styles.noDataText}>
        {content.noData}
      </Text>
      <Text style={styles.checkLaterText}>{content.checkBack}</Text>
    </Card>
  );
}
