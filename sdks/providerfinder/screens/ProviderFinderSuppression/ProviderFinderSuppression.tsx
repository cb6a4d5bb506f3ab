import { View } from 'react-native';

import { useOwnBack } from '@core/navigation';
import { ContentRenderer, ScrollView } from '@ui';

import { useProviderFinderSuppression } from './useProviderFinderSuppression';

/** Stands in for the finder where the member's plans have nothing to search in. */
export function ProviderFinderSuppression() {
  const { contentInfo, displayIcon, getIcon, styles } = useProviderFinderSuppression();
  // There is nothing to go back to.
  useOwnBack(true);

  return (
    <ScrollView contentContainerStyle={styles.container}>
      <View style={styles.contentContainer}>
        {displayIcon && getIcon(displayIcon, { style: styles.errorImage })}
        <ContentRenderer content={contentInfo} noScrollView styles={{ h2: styles.heading, text: styles.text }} />
      </View>
    </ScrollView>
  );
}
