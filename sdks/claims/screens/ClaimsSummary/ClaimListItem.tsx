/*
 * Renders a claim as one pressable row with status, provider, patient, date and number, plus the
 * amount to pay when there is one. It is used by the landing's latest claims and by the summary
 * list, and a press opens the details.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { formatCurrency, formatDate, formatLabel, getFullName } from '@core/format';
import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { getAmountToPay, getProviderName } from '../../components/claimFacts';
import { ClaimStatus } from '../../components/ClaimStatus';
import { type Claim, Screen } from '../../contract';
import { getListItemLabel } from './getListItemLabel';

/**
 * memo skips rendering while the parent passes the same claim object, so a claim changed in place
 * would not show. A change in the claims context can still render the row again.
 */
export const ClaimListItem = memo(function ClaimListItem({ claim }: { claim: Claim }) {
  const { content, getIcon, navigation, styles: sheets } = useClaimsContext();
  const { patientViewOnly, providerNotAvailable } = content.refineClaimsPage;
  const styles = sheets.claimsSummary;
  // Undefined hides the amount, but zero does not: it is shown as a formatted price.
  const amount = getAmountToPay(claim);

  // The label replaces the separate texts for a screen reader, so a fact added to the row has to
  // go into getListItemLabel too. An empty provider name falls back to the text for a missing one.
  // Empty parts are dropped before joining, so no separator is left dangling.
  return (
    <Touchable
      aria-label={getListItemLabel(claim, content)}
      onPress={() => navigation.navigate(Screen.CLAIM_DETAILS, { claimNumber: claim.claimId })}
      role="link"
      style={styles.listItemContainer}
      testID="claims.summary.claim"
    >
      <View style={styles.factsAndAmount}>
        <View style={styles.facts}>
          <ClaimStatus claim={claim} />
          <Text h4>{getProviderName(claim, patientViewOnly) || providerNotAvailable}</Text>
          <Text bodySmall style={styles.onDateText}>
            {[getFullName(claim.patient), formatDate(claim.startDate)].filter(Boolean).join(' · ')}
          </Text>
          <Text bodySmall style={styles.onDateText}>
            {formatLabel(content.claimsSummaryPage.claimNumber, { claimId: claim.claimId })}
          </Text>
        </View>
        {amount !== undefined && (
          <View style={styles.whatYouPayContainer}>
            <Text bodySmall style={styles.onDateText}>
              {content.claimsSummaryPage.youPayLabel}
            </Text>
            <Text h3 style={styles.primaryText}>
              {formatCurrency(amount)}
            </Text>
          </View>
        )}
      </View>
      {getIcon(Icon.ANGLE_RIGHT, { fill: styles.icon.color, style: styles.icon })}
    </Touchable>
  );
});
