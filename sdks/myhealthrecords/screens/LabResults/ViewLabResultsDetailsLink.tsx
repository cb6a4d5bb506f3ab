import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Link } from '@ui';

import { Screen } from '../../contract';
import { getUserId, useMyHealthRecordsContext } from '../../MyHealthRecordsContext';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

/** Opens the lab results with the newest report unfolded. */
export function ViewLabResultsDetailsLink() {
  const { content, getIconNode, metrics, myHealthRecordsService, navigation, state } = useMyHealthRecordsContext();
  const [readReports] = useAsyncResource(myHealthRecordsService.getDiagnosticReportsForMember, getUserId(state));
  const diagnosticReport = readReports().items[0]?.id;

  const onPress = () => {
    metrics.trackAction(MY_HEALTH_RECORDS_TAGS.ACTIONS.MOST_RECENT_LAB_VIEW_DETAILS_LINK);
    navigation.navigate(Screen.LAB_RESULTS_LANDING, { diagnosticReport });
  };

  return (
    <Link
      accessibilityLabel={content.labResults.recentLabResultsAccessibilityLabels.detailsTextLink}
      icon={getIconNode(Icon.LOGIN)}
      iconEnd
      label={content.shared.labResults.viewDetailsTextLink}
      onPress={onPress}
      small
      testID="myHealthRecords.viewDetails"
    />
  );
}
