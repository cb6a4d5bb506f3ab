/*
 * Draws the cost screen from the state of useCostInformation, which owns the requests and the
 * choice of service. Costs arrive there from the route first and are replaced when another service
 * is chosen.
 */
import { View } from 'react-native';

import { Field, InlineAlert, LoadingIndicator, Radio, ScrollView, Text } from '@ui';

import { MemberCostRows, TreatmentCostRows } from '../../components/ProviderCosts/CostRows';
import { useCostInformation } from './useCostInformation';

/** What a visit or a procedure costs at one provider's office. */
export function CostInformation() {
  const costs = useCostInformation();
  const { content, costInfo, eycCostInfo, isLoadingCost, serviceNames, styles, testId } = costs;

  // The choice of service appears from two services on, since a single one leaves nothing to
  // choose. Earlier costs stay mounted during loading and after an error, so the member keeps
  // seeing the last known figures.
  return (
    <ScrollView>
      <Text style={styles.description}>
        {costs.isOfficeVisit ? content.visitDescription : content.procedureDescription}
      </Text>
      {serviceNames.length > 1 && (
        <Field label={content.service}>
          <Radio
            items={serviceNames.map((name) => ({ label: name, value: name }))}
            onValueChange={costs.onServiceNameChange}
            value={costs.selectedProcedureServiceName}
          />
        </Field>
      )}
      {costs.showErrorMessage && (
        <InlineAlert networkRelated={false} type="error">
          {content.failed}
        </InlineAlert>
      )}
      <View aria-busy={isLoadingCost} style={isLoadingCost && styles.loading} testID={testId`costs`}>
        {costInfo && <MemberCostRows costInfo={costInfo} />}
        {eycCostInfo && <TreatmentCostRows eycCostInfo={eycCostInfo} />}
      </View>
      {isLoadingCost && <LoadingIndicator style={styles.indicator} />}
    </ScrollView>
  );
}
