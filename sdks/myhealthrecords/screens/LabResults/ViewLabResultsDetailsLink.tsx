/*
 * Renders the link to the lab results screen. It reads the member's reports itself, so the places
 * that use it need not pass a report along.
 */
import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Link } from '@ui';

import { Screen } from '../../contract';
import { getUserId, useMyHealthRecordsContext } from '../../MyHealthRecordsContext';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

interface ViewLabResultsDetailsLinkProps {
  /** Of the result beside it, where several have such a link. */
  name?: string;
}

/** Opens the lab results with the newest report unfolded. */
export function ViewLabResultsDetailsLink({ name }: ViewLabResultsDetailsLinkProps) {
  const { content, getIconNode, metrics, myHealthRecordsService, navigation, state } = useMyHealthRecordsContext();
  const [readReports] = useAsyncResource(myHealthRecordsService.getDiagnosticReportsForMember, getUserId(state));
  // The first item is taken as the newest, so this relies on the order of the list. With no
  // reports the id is undefined, and the screen is still opened.
  const diagnosticReport = readReports().items[0]?.id;

  const onPress = () => {
    metrics.trackAction(MY_HEALTH_RECORDS_TAGS.ACTIONS.MOST_RECENT_LAB_VIEW_DETAILS_LINK);
    navigation.navigate(Screen.LAB_RESULTS_LANDING, { diagnosticReport });
  };

  // A name is appended after a colon, so that links with the same visible text sound different to
  // a screen reader.
  const label = content.labResults.recentLabResultsAccessibilityLabels.detailsTextLink;
  return (
    <Link
      accessibilityLabel={name ? `${label}: ${name}` : label}
      icon={getIconNode(Icon.LOGIN)}
      iconEnd
      label={content.shared.labResults.viewDetailsTextLink}
      onPress={onPress}
      small
      testID="myHealthRecords.viewDetails"
    />
  );
}
