/*
 * Loads the diagnostic reports and past visits and shows a card for what it finds. RecentRecords
 * starts both requests and handles failed visits itself, with an alert to try again. WidgetSection
 * reads the reports inside an error boundary, so their failure doesn't take the alert down with
 * it.
 */
import { View } from 'react-native';

import { readOr, useAsyncResource } from '@core/sdk';
import { InlineAlert, Link, Text } from '@ui';

import { getUserId, useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { PastVisit } from '../../services/types';
import { RecentLabResultsCard } from '../LabResults/RecentLabResultsCard';
import { RecentVisitsCard } from './RecentVisitsCard';

function WidgetSection({ recentVisits }: { recentVisits: PastVisit[] }) {
  const { myHealthRecordsService, state, styles } = useMyHealthRecordsContextOnly();
  // Same resource and user as in RecentRecords, which asks for it first; the arguments must stay
  // alike for the two to share one request.
  const [readReports] = useAsyncResource(myHealthRecordsService.getDiagnosticReportsForMember, getUserId(state));
  // Takes the first item as the latest, so it relies on the order the service returns.
  const [latestReport] = readReports().items;
  // Nothing is drawn when both are missing. With visits but no report, the lab card is still
  // rendered and receives undefined.
  if (!latestReport && recentVisits.length === 0) return null;

  return (
    <View style={styles.myHealthRecordsLanding.widgetSection}>
      <RecentLabResultsCard diagnosticReport={latestReport} />
      {recentVisits.length > 0 && <RecentVisitsCard recentVisits={recentVisits} />}
    </View>
  );
}

/** The newest lab results and the past visits. Either can fail without the other. */
export function RecentRecords() {
  const { content, myHealthRecordsService, state, theme } = useMyHealthRecordsContextOnly();
  const userId = getUserId(state);
  // Asked for here, so that the two load side by side.
  useAsyncResource(myHealthRecordsService.getDiagnosticReportsForMember, userId);
  const [readVisits, updateVisits] = useAsyncResource(myHealthRecordsService.getPastVisits, userId);
  // Undefined stands for failure, and an empty list for a member without visits. Since [] is
  // truthy, the alert stays away in the second case; a fallback of [] would hide the failure.
  const recentVisits = readOr(readVisits, undefined);

  return (
    <>
      <theme.errorBoundary.inline>
        <WidgetSection recentVisits={recentVisits ?? []} />
      </theme.errorBoundary.inline>
      {!recentVisits && (
        <InlineAlert accessibleChildren type="error">
          <Text>{content.landing.recentVisits.failed}</Text>
          <Link label={content.landing.recentVisits.tryAgain} onPress={() => updateVisits(userId)} />
        </InlineAlert>
      )}
    </>
  );
}
