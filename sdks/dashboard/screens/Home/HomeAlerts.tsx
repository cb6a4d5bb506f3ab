import { View } from 'react-native';

import { usePageAlert } from '@ui';

import { useDashboardPart } from '../../DashboardContext';

/** The strips directly under the header. The host queues its own here, such as the notice of a second plan. */
export function HomeAlerts() {
  const { styles } = useDashboardPart('homeScreen');
  const { renderAlerts } = usePageAlert();
  return <View style={styles.pageAlertContainer}>{renderAlerts()}</View>;
}
