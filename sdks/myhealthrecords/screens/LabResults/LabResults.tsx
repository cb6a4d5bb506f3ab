import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { formatDate } from '@core/format';

import { RecordDetails } from '../../components/RecordDetails';
import { RecordList } from '../../components/RecordList';
import { LabResultTab, type MyHealthRecordsParamList, Screen } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { LabReport } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';
import { LabResultsHeaderContent } from './LabResultsHeaderContent';
import { LabResultsSwiper } from './LabResultsSwiper';

function LabResultsItem({ diagnosticReport }: { diagnosticReport: LabReport }) {
  const {
    content: { labResults: content },
    styles: { labResults: styles },
  } = useMyHealthRecordsContextOnly();
  const { params } = useRoute<RouteProp<MyHealthRecordsParamList, Screen.LAB_RESULTS_LANDING>>();
  const { id, name, observations = [], observedOn } = diagnosticReport;

  return (
    <View style={styles.labResultsListItemContainer} testID="myHealthRecords.labReport">
      <LabResultsHeaderContent diagnosticReport={diagnosticReport} />
      {observations.length > 0 && (
        <RecordDetails
          date={formatDate(observedOn)}
          expanded={Boolean(id) && params?.diagnosticReport === id}
          label={content.details}
          name={name}
          screen={Screen.LAB_RESULTS_LANDING}
        >
          <LabResultsSwiper name={name} observations={observations} />
        </RecordDetails>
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
