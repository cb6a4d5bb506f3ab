import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Icon } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { ClaimDetailsRecord } from '../../contract';
import { useTruePatientResponsibility } from './useTruePatientResponsibility';

export function TruePatientResponsibility({ claimDetails }: { claimDetails: ClaimDetailsRecord }) {
  const { content, getIconNode, styles } = useClaimsContextOnly();
  const { apiFailureOccurred, isLoading, onViewPricePress, responsibilityCost, showPriceLink } =
    useTruePatientResponsibility(claimDetails);
  const texts = content.claimDetails;
  if (!showPriceLink) return null;

  return (
    <>
      <View aria-live="polite" style={styles.claimDetailRow.container}>
        <Text style={styles.claimDetailRow.label}>{texts.lastPricePaid}</Text>
        {responsibilityCost === undefined ? (
          <Link
            icon={getIconNode(Icon.EYE)}
            iconEnd
            label={texts.viewPrice}
            loading={isLoading}
            onPress={() => void onViewPricePress()}
            role="button"
            testID="claims.details.costBreakDown.linkToViewPrice"
          />
        ) : (
          <Text h5 style={styles.claimDetails.price} testID="claims.details.costBreakDown.truePatientResponsibility">
            {formatCurrency(responsibilityCost)}
          </Text>
        )}
      </View>
      {apiFailureOccurred && (
        <InlineAlert type="error">
          <Text bodySmall testID="claims.details.costBreakDown.viewPriceError">
            {texts.viewPriceError}
          </Text>
        </InlineAlert>
      )}
    </>
  );
}
