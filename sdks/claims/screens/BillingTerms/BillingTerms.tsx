/*
 * Explains the billing terms behind a claim's amounts, as a scrolling list of names and
 * descriptions. The route tells the kind of claim and, optionally, which amounts to explain; the
 * wording comes from the content.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { Claims } from '@core/models';
import { ScrollView, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimsDivider } from '../../components/ClaimsDivider';
import type { ClaimsParamList, Screen } from '../../contract';

export function BillingTerms() {
  const { content, styles } = useClaimsContext('billingTerms');
  const { claimTypeCode, financialSummaryKeys } =
    useRoute<RouteProp<ClaimsParamList, Screen.CLAIMS_BILLING_TERMS>>().params;
  const isPharmacy = claimTypeCode === Claims.ClaimTypeCode.PHARMACY;
  // The terms of the claim type come first, then those on what the member pays. Without
  // financialSummaryKeys the fallback to true keeps all terms, while an empty array drops them
  // all, as includes then gives false.
  const terms = [
    ...(isPharmacy ? content.pharmacyBillingTerms : content.medicalBillingTerms),
    ...content.whatYouPayBillingTerms,
  ].filter(({ financialSummaryKey }) => financialSummaryKeys?.includes(financialSummaryKey) ?? true);

  return (
    <ScrollView alwaysBounceVertical={false}>
      {terms.map(({ description, name }, index) => (
        <View key={name} style={styles.termContainer}>
          {index > 0 && <ClaimsDivider />}
          <Text h5 role="heading" testID={`claims.billingterms.name${index}`}>
            {name}
          </Text>
          <Text testID={`claims.billingterms.description${index}`}>{description}</Text>
        </View>
      ))}
    </ScrollView>
  );
}
