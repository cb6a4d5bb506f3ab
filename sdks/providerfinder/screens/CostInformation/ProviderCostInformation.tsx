/*
 * Shows costs handed over in the route's parameters and fetches nothing itself, unlike the screen
 * where a service can be chosen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { ScrollView, Text } from '@ui';

import { MemberCostRows, TreatmentCostRows } from '../../components/ProviderCosts/CostRows';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

/** What a whole treatment costs, as the search has found it. */
export function ProviderCostInformation() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.PROVIDER_COST_INFORMATION>>();
  const { content, styles } = useProviderFinderContext('providerCostInformation');
  const { eycCostInfo, officeVisitCostInfo } = params;
  // Each block depends on its own parameter, so visit costs and treatment costs can appear
  // together, singly or not at all.
  return (
    <ScrollView>
      <Text style={styles.description}>{content.description}</Text>
      {officeVisitCostInfo && <MemberCostRows costInfo={officeVisitCostInfo} />}
      {eycCostInfo && <TreatmentCostRows eycCostInfo={eycCostInfo} />}
    </ScrollView>
  );
}
