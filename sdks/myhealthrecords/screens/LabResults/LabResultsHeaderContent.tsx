/*
 * Builds the heading of a report card from one LabReport: the mark for a new report, then the
 * name, then a line with requester and date. The age is worked out again on each render, so the
 * mark can disappear without the report changing.
 */
import { DateTime } from 'luxon';
import { View } from 'react-native';

import { formatDate } from '@core/format';
import { Icon } from '@core/models';
import { renderIcon, Text } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { LabReport } from '../../services/types';

/** Within the last calendar month. */
export const isWithin30Days = (date: DateTime) => date > DateTime.now().minus({ months: 1 });

/** What was tested, by whom and when, with a mark on a new report. */
export function LabResultsHeaderContent({ diagnosticReport }: { diagnosticReport: LabReport }) {
  const {
    content,
    getIcon,
    styles: { recentLabResultsCard: styles },
  } = useMyHealthRecordsContextOnly();
  const { name, observedOn, requester } = diagnosticReport;
  // The last line reads "Name (date)" with a requester and the bare date without one. An empty
  // date drops its brackets too, so that no "()" is left behind the name.
  const date = formatDate(observedOn);

  return (
    <View style={styles.headerContentContainer}>
      {isWithin30Days(observedOn) && (
        <View style={styles.newMark}>
          {renderIcon(getIcon(Icon.INFO), styles.headerContentInfoIcon)}
          <Text bodySmall style={styles.headerIconText}>
            {content.labResults.new}
          </Text>
        </View>
      )}
      <Text h4 role="heading" style={styles.headingTitle}>
        {name}
      </Text>
      <Text bodySmall style={styles.requestor}>
        {requester?.name ? [requester.name, date && `(${date})`].filter(Boolean).join(' ') : date}
      </Text>
    </View>
  );
}
