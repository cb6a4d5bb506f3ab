/*
 * Renders an icon and a sentence for one kind of missing information. The infoType picks the
 * wording put into the sentence and also forms the test ID, so a new kind needs its own entry in
 * content.infoType.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Text } from '@ui';

import type { ProviderInformationType } from '../../constants';
import { useProviderFinderContext } from '../../ProviderFinderContext';

/** Says that nothing is known of some kind of information. */
export function NoInfo({ infoType }: { infoType: ProviderInformationType }) {
  const { content, getIcon, styles, testId } = useProviderFinderContext('noInfo');
  return (
    <View style={styles.container} testID={testId(infoType)}>
      {getIcon(Icon.SAD_CLOUD, { style: styles.sadCloudIcon })}
      <Text bodySmall style={styles.text}>
        {formatLabel(content.noInformationText, { infoType: content.infoType[infoType] })}
      </Text>
    </View>
  );
}
