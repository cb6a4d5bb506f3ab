/*
 * Lists plan names under a heading for each category, or a notice when there are none.
 */
import { View } from 'react-native';

import { List, ScrollView, Text } from '@ui';

import { ProviderInformationType } from '../../constants';
import type { ProviderPlansRequest } from '../../services/types';
import { NoInfo } from '../NoInfo/NoInfo';
import { useProviderPlans } from './useProviderPlans';

/** The plans that a provider accepts, by category. */
export function ProviderPlans({ providerPlansRequest }: { providerPlansRequest: ProviderPlansRequest }) {
  const { providerPlans, styles } = useProviderPlans({ providerPlansRequest });
  // An empty result is an answer, not a failure, so it gets its own message.
  if (providerPlans.length === 0) return <NoInfo infoType={ProviderInformationType.INSURANCE_PLANS} />;

  // `code` serves as the key and has to be unique among the categories. The test id joins name and
  // position, as in "Dental0".
  return (
    <ScrollView>
      {providerPlans.map(({ insurancePlanCategory: { code, name }, planNames }, index) => (
        <View key={code} style={styles.container} testID={`${name}${index}`}>
          <Text h4 role="heading">
            {name}
          </Text>
          <List>{planNames}</List>
        </View>
      ))}
      <View style={styles.marginBottom} />
    </ScrollView>
  );
}
