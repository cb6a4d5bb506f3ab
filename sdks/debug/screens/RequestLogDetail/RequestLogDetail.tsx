import { type RouteProp, useRoute } from '@react-navigation/native';

import { ScrollView } from '@ui';

import type { DebugParamList, Screen } from '../../contract';
import { useDebugContextOnly } from '../../DebugContext';
import { RequestLogRequest, RequestLogResponse, RequestOverview } from './sections';

export function RequestLogDetail() {
  const { logInfo } = useRoute<RouteProp<DebugParamList, Screen.REQUEST_LOG_DETAILS>>().params;
  const styles = useDebugContextOnly().styles.requestLogDetail;
  return (
    <ScrollView styles={{ contentContainer: styles.page }}>
      <RequestOverview logInfo={logInfo} />
      <RequestLogRequest logInfo={logInfo} />
      <RequestLogResponse logInfo={logInfo} />
    </ScrollView>
  );
}
