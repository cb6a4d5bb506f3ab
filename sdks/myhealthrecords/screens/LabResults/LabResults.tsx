import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { Accordion } from '@ui';

import { RecordList } from '../../components/RecordList';
import { LabResultTab, type MyHealthRecordsParamList, Screen } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { LabReport } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS, trackOnExpandPress } from '../../tags';
import { LabResultsHeaderContent } from './LabResultsHeaderContent';
import { LabResultsSwiper } from './LabResultsSwiper';

function LabResultsItem({ diagnosticReport }: { diagnosticReport: LabReport }) {
  const {
    content: { labResults: content },
    metrics,
    styles: { labResults: styles },
  } = useMyHealthRecordsContextOnly();
  const { params } = useRoute<RouteProp<MyHealthRecordsParamList, Screen.LAB_RESULTS_LANDING>>();
  const { id, name, observations = [] } = diagnosticReport;

  return (
    <View style={styles.labResultsListItemContainer} testID="myHealthRecords.labReport">
      <LabResultsHeaderContent diagnosticReport={diagnosticReport} />
      {observations.length > 0 && (
        <Accordion
          accessibilityLabel={`${name} ${content.details}`}
          expanded={Boolean(id) && params?.diagnosticReport === id}
          label={content.details}
          onVisibilityToggle={(expanded) => trackOnExpandPress(expanded, metrics, Screen.LAB_RESULTS_LANDING)}
          singleLine
        >
          <LabResultsSwiper observations={observations} />
        </Accordion>
      )}
      <View style={styles.labResultsListItemDivider} />
    </View>
  );
}

export function LabResults() {
  const { metrics, myHealthRecordsService } = useMyHealthRecordsContextOnly();
  const retryTag = MY_HEALTH_RECORDS_TAGS.ACTIONS.LAB_RESULTS_TAB_ERROR_TRY_AGAIN_LINK[LabResultTab.LAB_RESULTS];
  return (
    <View testID="myHealthRecords.labResults">
      <RecordList
        getPage={myHealthRecordsService.getDiagnosticReportsForMember}
        keyOf={({ id }) => id}
        onErrorReset={() => metrics.trackAction(retryTag)}
        renderItem={(diagnosticReport) => <LabResultsItem diagnosticReport={diagnosticReport} />}
        screen={Screen.LAB_RESULTS_LANDING}
      />
    </View>
  );
}
