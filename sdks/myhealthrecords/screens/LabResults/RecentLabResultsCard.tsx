/*
 * Shows the title of the section with the newest report below it, or a text when there is none.
 * LatestReport picks one of two layouts: a plain card with heading and link for a report without
 * results, or a card whose swiper can be folded away by the button under it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Card, ExpandButton, Text } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { LabReport } from '../../services/types';
import { LabResultsHeaderContent } from './LabResultsHeaderContent';
import { LabResultsSwiper } from './LabResultsSwiper';
import { ViewLabResultsDetailsLink } from './ViewLabResultsDetailsLink';

function LatestReport({ diagnosticReport }: { diagnosticReport: LabReport }) {
  const {
    content: {
      labResults: { recentLabResults: content },
    },
    styles: { recentLabResultsCard: styles },
  } = useMyHealthRecordsContextOnly();
  // Starts unfolded. Folding unmounts the swiper, so state held inside it is lost and it begins
  // anew when unfolded.
  const [isExpanded, setExpanded] = useState(true);
  // A report may come without the list, which then counts as empty.
  const { observations = [] } = diagnosticReport;
  // The swiper brings a link for each result. With no results there would be no way to the
  // details, so here the link stands on the card itself.
  if (observations.length === 0)
    return (
      <Card>
        <LabResultsHeaderContent diagnosticReport={diagnosticReport} />
        <ViewLabResultsDetailsLink />
      </Card>
    );

  return (
    <View>
      <Card styles={styles.card}>
        <LabResultsHeaderContent diagnosticReport={diagnosticReport} />
        {isExpanded && <LabResultsSwiper observations={observations} showViewDetailsLink />}
      </Card>
      <View style={styles.expandButtonContainer}>
        <ExpandButton
          accessibilityLabel={isExpanded ? content.collapse : content.expand}
          isExpanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
          testID="myHealthRecords.landing.recentLabResults.expand"
        />
      </View>
    </View>
  );
}

/** The newest report. Past visits can stand here without any. */
export function RecentLabResultsCard({ diagnosticReport }: { diagnosticReport?: LabReport }) {
  const {
    content: {
      labResults: { recentLabResults: content },
    },
    styles: { recentLabResultsCard: styles },
  } = useMyHealthRecordsContextOnly();
  return (
    <View>
      <Text h3 role="heading" style={styles.title}>
        {content.title}
      </Text>
      {diagnosticReport ? <LatestReport diagnosticReport={diagnosticReport} /> : <Text>{content.noResults}</Text>}
    </View>
  );
}
