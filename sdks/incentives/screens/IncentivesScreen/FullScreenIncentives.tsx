import { View } from 'react-native';

import { Icon } from '@core/models';
import { useFocusOnArrival } from '@core/navigation';
import { useInsets } from '@platform/safeArea';
import { Link } from '@ui';

import { useIncentivesContext } from '../../IncentivesContext';
import { useIncentivesRoute } from '../../utils/areas';
import { IncentivesScreen } from './IncentivesScreen';

/** The rewards view brings its own titles, so its route has no header: only a way back. */
export function FullScreenIncentives() {
  const { content, getIcon, navigation, styles } = useIncentivesContext();
  const { groupId } = useIncentivesRoute();
  const { top } = useInsets();

  return (
    <View style={styles.incentives.container}>
      <View style={[styles.incentives.backBar, { paddingTop: top }]}>
        <Link
          ref={useFocusOnArrival()}
          inverted
          icon={getIcon(Icon.ANGLE_LEFT)}
          label={content.incentiveLanding.back}
          onPress={() => navigation.goBack()}
          testID="incentives.back"
        />
      </View>
      <IncentivesScreen groupId={groupId} />
    </View>
  );
}
