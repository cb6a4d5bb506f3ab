/*
 * Shows how the year's charges are split, as bars for the shares and an accordion for the parts of
 * the member's own share. The totals come from one request, and until they arrive with a total
 * above zero nothing is rendered. The same keys pick the amount, the label and the test ID of a
 * row, so a new key needs a text in the content too.
 */
import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { useApi, useRefocusEffect } from '@core/hooks';
import { Accordion, Card, ProgressBar, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { DEDUCTIONS, MEMBER_PARTS } from '../../components/amountKeys';
import type { FinancialSummaryKey } from '../../contract';

/**
 * The deductions come first and what is left to the member last, each as a bar measured against
 * the total charge.
 */
const SHARES = [...DEDUCTIONS, 'memberResponsibilityAmount'] as const;

interface LineItemProps {
  billingAmount: number;
  billingType: FinancialSummaryKey;
  labelPreset?: 'body' | 'h5';
}

/**
 * Usable alone or inside SummaryItem, which asks for the larger label. The accessible container
 * makes a screen reader speak label and amount as one.
 */
function LineItem({ billingAmount, billingType, labelPreset = 'body' }: LineItemProps) {
  const { content, styles } = useClaimsContext('financialSummary');
  const id = `claims.financialSummary.${billingType}`;
  return (
    <View accessible style={styles.lineItemContainer}>
      <Text preset={labelPreset} style={styles.lineItemLabel} testID={`${id}.lineItemLabel`}>
        {content[billingType]}
      </Text>
      <Text h5 testID={`${id}.lineItemAmount`}>
        {formatCurrency(billingAmount)}
      </Text>
    </View>
  );
}

function SummaryItem({
  amount,
  billingType,
  total,
}: {
  amount: number;
  billingType: FinancialSummaryKey;
  total: number;
}) {
  const { styles } = useClaimsContext('financialSummary');
  // The bar takes a fraction: 50 of 200 gives 0.25. A total of zero would make the division NaN or
  // infinite, so it gives an empty bar.
  return (
    <View style={styles.summaryItemContainer}>
      <LineItem billingAmount={amount} billingType={billingType} labelPreset="h5" />
      <ProgressBar progress={total === 0 ? 0 : amount / total} size="small" />
    </View>
  );
}

/** Who paid what of this year's bills. It is an extra, so the landing neither waits for it nor fails with it. */
export function ClaimsFinancialSummary() {
  const { claimsService, content, styles } = useClaimsContext('financialSummary');
  const { data: totals, error, updater } = useApi(claimsService.getClaimsFinancialSummary, []);
  // A tab stays mounted, so nothing else would ask again.
  useRefocusEffect(() => {
    // Asks again on return to the screen if the last request failed; totals that did load are not
    // fetched anew.
    if (error) void updater();
  });
  const total = totals?.totalChargeAmount;
  // Covers both a total that is not there yet and a total of zero. Below this line the total is a
  // number other than zero, and a share missing from the totals counts as 0.
  if (!total) return null;

  return (
    <View testID="claims.financialSummary">
      <Text h2 role="heading">
        {content.title}
      </Text>
      <Card styles={{ container: styles.contentContainer }}>
        <LineItem billingAmount={total} billingType="totalChargeAmount" />
        <View style={styles.contentDivider} />
        {SHARES.map((key) => (
          <SummaryItem key={key} amount={totals[key] ?? 0} billingType={key} total={total} />
        ))}
        <Accordion label={content.breakdown} singleLine styles={styles.summaryAccordion}>
          {MEMBER_PARTS.map((key) => (
            <LineItem key={key} billingAmount={totals[key] ?? 0} billingType={key} />
          ))}
        </Accordion>
      </Card>
    </View>
  );
}
