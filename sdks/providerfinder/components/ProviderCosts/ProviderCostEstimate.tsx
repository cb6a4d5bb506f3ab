/*
 * Shows a picker of the provider's procedures and the treatment costs of the selected one. The
 * selection and the request come from useProviderCostEstimate. The low and high costs already
 * arrive with the procedure, while the remaining amounts are fetched by an inner component inside
 * an error boundary, which leaves the picker usable if that fails.
 */
import { View } from 'react-native';

import { argumentsKey } from '@core/cache';
import { useAsyncResource } from '@core/sdk';
import { ArrowLink, InlineAlert, Select, Text } from '@ui';

import { ProviderInformationType } from '../../constants';
import type { ProviderDetailsParams } from '../../navigation/routes';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { CostEstimationRequest, ProcedureCosts } from '../../services/types';
import { NoInfo } from '../NoInfo/NoInfo';
import { TreatmentCostRows } from './CostRows';
import { useProviderCostEstimate } from './useProviderCostEstimate';

/**
 * costInfo comes from the procedure list and costInfoRequest asks for the rest, so both must
 * belong to the same procedure.
 */
interface ProviderProcedureCostInfoProps {
  costInfo: ProcedureCosts;
  costInfoRequest: CostEstimationRequest;
}

function ProviderProcedureCostInfo({ costInfo, costInfoRequest }: ProviderProcedureCostInfoProps) {
  const { getProviderCostEstimation } = useProviderFinderContextOnly().providerFinderService;
  const [readEstimation] = useAsyncResource(getProviderCostEstimation, costInfoRequest);
  // The first estimate is used. An empty list gives undefined, and the rows then show just the
  // ranges from costInfo.
  return <TreatmentCostRows costInfo={costInfo} eycCostInfo={readEstimation().providerEycCostInfos[0]} />;
}

/** What the provider's procedures cost, one at a time. */
export function ProviderCostEstimate(props: ProviderDetailsParams) {
  const estimate = useProviderCostEstimate(props);
  const { content, pickerProcedures, procedure, styles, theme } = estimate;
  // An empty procedure list ends here, so everything below can rely on a procedure.
  if (!procedure) return <NoInfo infoType={ProviderInformationType.PROCEDURE} />;
  // Its string form is the boundary's key: selecting another procedure remounts the boundary and
  // clears an earlier error.
  const request = estimate.getCostInfoRequest(procedure);

  // The picker's value is the code of the procedure on display, not the stored selection, so it
  // also matches when the first procedure is shown as a fallback.
  return (
    <View style={styles.container}>
      {estimate.showEstimatedBillAlert && (
        <InlineAlert>
          <Text bodySmall>{content.estimatedBillAlert}</Text>
        </InlineAlert>
      )}
      <Text h5 role="heading">
        {content.selectProcedure}
      </Text>
      <Select
        items={pickerProcedures}
        onValueChange={estimate.setSelectorProcedureCode}
        pickerTitle={content.selectProcedure}
        placeholder={null}
        testID="selectProcedure"
        value={procedure.code}
      />
      <ArrowLink
        label={content.aboutProcedure}
        onPress={estimate.onAboutProcedurePress}
        styles={styles.aboutProcedureLink}
        testID="aboutProcedure"
      />
      <View style={styles.separator} />
      <theme.errorBoundary.screen key={argumentsKey([request])}>
        <ProviderProcedureCostInfo costInfo={procedure.costInfo} costInfoRequest={request} />
      </theme.errorBoundary.screen>
    </View>
  );
}
