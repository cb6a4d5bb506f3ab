/*
 * Offers the last price paid behind a link and puts the price in the link's place once it is
 * there. The hook useTruePatientResponsibility supplies the cost, the loading and error flags and
 * the press handler, while this component takes care of the swap and the focus. A cost of 0 counts
 * as a price, since the check is against undefined.
 */
import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Icon } from '@core/models';
import { InlineAlert, Link, Text, useFocusAfterRemoval } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { ClaimDetailsRecord } from '../../contract';
import { useTruePatientResponsibility } from './useTruePatientResponsibility';

export function TruePatientResponsibility({ claimDetails }: { claimDetails: ClaimDetailsRecord }) {
  const { content, getIconNode, styles } = useClaimsContextOnly();
  const { apiFailureOccurred, isLoading, onViewPricePress, responsibilityCost, showPriceLink } =
    useTruePatientResponsibility(claimDetails);
  const texts = content.claimDetails;
  // The price takes the place of the link, and with it the focus.
  const { emptyRef: priceRef } = useFocusAfterRemoval(responsibilityCost === undefined ? 1 : 0);
  // Has to stay below the hooks, as React needs them to run in the same order on each render.
  if (!showPriceLink) return null;

  // The label stands outside the price text, so aria-label repeats it for whoever lands on the
  // price by focus. If a request fails before any cost is known, the error appears with the link
  // still in place, and the member can press it again.
  return (
    <>
      <View style={styles.claimDetailRow.container}>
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
          <Text
            ref={priceRef}
            aria-label={`${texts.lastPricePaid}: ${formatCurrency(responsibilityCost)}`}
            h5
            role="group"
            style={styles.claimDetails.price}
            testID="claims.details.costBreakDown.truePatientResponsibility"
          >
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
