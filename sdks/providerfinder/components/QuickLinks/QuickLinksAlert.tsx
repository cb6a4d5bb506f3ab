/*
 * Shows a notice until the member closes it. The flag lives in the shared provider finder state,
 * so once closed it stays closed when this component is mounted again, for as long as that state
 * keeps the value.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

export function QuickLinksAlert() {
  const { content, getIcon, setState, state, styles } = useProviderFinderContext('quickLinksAlert');
  if (!state.showQuickLinksAlert) return null;

  return (
    <View style={styles.alert}>
      <Text h5 role="heading" style={styles.description}>
        {content.description}
      </Text>
      <Touchable
        aria-label={content.close}
        onPress={() => setState({ showQuickLinksAlert: false })}
        style={styles.closeButton}
        testID="closeAlert"
      >
        {getIcon(Icon.DELETE, { style: styles.closeIcon })}
      </Touchable>
    </View>
  );
}
