/*
 * Heads the claim page with status, claim type, provider and, if given, the amount the member
 * pays. The caller decides about the amount: without whatYouPay the box is left out.
 */
import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Claims } from '@core/models';
import { Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { getProviderName } from '../../components/claimFacts';
import { ClaimStatus } from '../../components/ClaimStatus';
import type { Claim } from '../../contract';

export function ClaimHeader({ claim, whatYouPay }: { claim: Claim; whatYouPay?: number }) {
  const { content, styles: sheets } = useClaimsContextOnly();
  const { patientViewOnly, providerNotAvailable } = content.refineClaimsPage;
  // A code that the map doesn't hold gives undefined, and the type badge is then left out.
  const claimType = Claims.typeCodeMap[claim.class.code];
  const styles = sheets.claimHeader;

  // The amount is compared with undefined and not tested for truth, so a claim that costs the
  // member 0 still shows its box. The provider's name falls back by ||, so an empty name also
  // becomes providerNotAvailable.
  return (
    <View style={styles.container}>
      <View style={styles.row}>
        <ClaimStatus claim={claim} />
        {claimType && (
          <View style={styles.claimTypeContainer}>
            <Text bold style={styles.claimTypeText}>
              {content.claimsLandingPage.typeOfClaim[claimType]}
            </Text>
          </View>
        )}
      </View>
      <Text h3 role="heading">
        {getProviderName(claim, patientViewOnly) || providerNotAvailable}
      </Text>
      {whatYouPay !== undefined && (
        <View accessible style={[styles.row, styles.amountContainer]}>
          <Text h5>{content.claimDetails.whatYouPay}</Text>
          <Text dataNormal style={styles.amount} testID="claims.details.whatYouPay">
            {formatCurrency(whatYouPay)}
          </Text>
        </View>
      )}
    </View>
  );
}
