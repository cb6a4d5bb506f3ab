/*
 * Shows the way from the amount billed to what the member pays: the charge, the deductions, a
 * divider, the member's responsibility and the parts of it. Nothing is added up here; the amounts
 * are shown as they come in. The same breakdown serves the claim's totals and a single service
 * line.
 */
import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Icon } from '@core/models';
import { Link, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { DEDUCTIONS, MEMBER_PARTS } from '../../components/amountKeys';
import { ClaimsDivider } from '../../components/ClaimsDivider';
import type { FinancialSummary, FinancialSummaryKey } from '../../contract';
import { ClaimDetailRow } from './ClaimDetailRow';

interface BillingDetailsProps {
  /**
   * Set for the deductions, whose amounts are given as positive numbers and shown as taken off.
   */
  appendNegativeSign?: boolean;
  billingAmount: number | undefined;
  /**
   * Also the key of the label in content.claimDetails, so a new kind of amount needs a text of the
   * same name.
   */
  billingType: FinancialSummaryKey;
  /**
   * With a handler the label becomes a link with an info icon; without one the row is plain text.
   */
  onPress?: () => void;
}

function BillingDetails({ appendNegativeSign, billingAmount = 0, billingType, onPress }: BillingDetailsProps) {
  const { content, getIconNode, styles } = useClaimsContextOnly();
  const label = content.claimDetails[billingType];
  // The sign is turned before formatting: a deduction of 25 is formatted as -25. A missing amount
  // has become 0 by the default above.
  const amount = formatCurrency(appendNegativeSign ? -billingAmount : billingAmount);
  if (!onPress)
    return (
      <ClaimDetailRow
        label={label}
        labelTestID="claims.details.claimCostBreakDown.billingType"
        value={amount}
        valueTestID="claims.details.claimCostBreakDown.billAmount"
      />
    );

  return (
    <View style={styles.claimDetailRow.container}>
      <Link
        icon={getIconNode(Icon.INFO)}
        iconEnd
        label={label}
        onPress={onPress}
        testID="claims.details.claimCostBreakDown.billingTerms"
      />
      <Text h5 style={styles.claimDetailRow.value} testID="claims.details.claimCostBreakDown.billAmount">
        {amount}
      </Text>
    </View>
  );
}

export interface CostProps {
  /** Of a pending claim only the amount billed is known. */
  isPending: boolean;
  /** Opens the billing terms. */
  onTermPress?: () => void;
}

/**
 * A service line may come without a financial summary. The empty object then stands in, and the
 * charge is formatted as 0.
 */
export function ClaimServiceCostBreakDown({
  amounts = {},
  isPending,
  onTermPress,
}: CostProps & { amounts?: FinancialSummary }) {
  const styles = useClaimsContextOnly().styles.claimDetails;
  // Parts that are 0 or missing are dropped, whereas a deduction of 0 keeps its row. If one part
  // is 20, another 0 and a third undefined, the 20 alone is listed.
  const parts = MEMBER_PARTS.filter((key) => amounts[key]);

  // The charge is the one row that gets onTermPress, so the billing terms open from there.
  return (
    <View style={styles.section} testID="claims.details.costs">
      <BillingDetails billingAmount={amounts.totalChargeAmount} billingType="totalChargeAmount" onPress={onTermPress} />
      {!isPending && (
        <>
          {DEDUCTIONS.map((key) => (
            <BillingDetails key={key} appendNegativeSign billingAmount={amounts[key]} billingType={key} />
          ))}
          <ClaimsDivider />
          <BillingDetails billingAmount={amounts.memberResponsibilityAmount} billingType="memberResponsibilityAmount" />
        </>
      )}
      {parts.length > 0 && (
        <View style={styles.claimsCostBreakDownSubContainer}>
          {parts.map((key) => (
            <BillingDetails key={key} billingAmount={amounts[key]} billingType={key} />
          ))}
        </View>
      )}
    </View>
  );
}
