/*
 * Shows the figures of an account as a donut graph or a single value, next to links to the
 * vendor's site. calculateDisplayData decides the mode, and both components here follow it. An
 * account without figures is reduced to the partner line, and a closed one has that line in place
 * of the links.
 */
import { Button, CardComponent, Divider, DonutGraph, Legend, Text } from '@microapps/ui';
import type { SpendingAccount } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { isClosed } from '../account/accountRecord';
import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useVendorSite } from '../account/useSpendingAccountSSO';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { calculateDisplayData } from './calculateDisplayData';
import { TrustedPartnerLine } from './TrustedPartnerLine';

/**
 * Fixed, so the texts inside the graph turn off font scaling to stay within it.
 */
const GRAPH_SIZE = 140;

function Figures({ account }: { account: SpendingAccount }) {
  const { content, styles } = useSpendingAccountsContext('accountSummary');
  const data = calculateDisplayData(account, content);
  // AccountSummary has already ruled this mode out; the check also narrows the type for the
  // branches below.
  if (data.mode === 'none') return null;
  // Modes other than "graph" carry a singleValue, and only "graph" carries graphData.
  if (data.mode !== 'graph') {
    const { amount, label } = data.singleValue;
    return (
      <View style={styles.summaryColumn}>
        <Text color="Schemes/On Surface Variant">{label}</Text>
        <Text variant="headlineMedium">{amount}</Text>
      </View>
    );
  }
  const { graphLabel, graphValue, legendLabels, progress } = data.graphData;
  return (
    <View style={styles.graphContainer}>
      <DonutGraph progress={progress} size={GRAPH_SIZE}>
        <Text allowFontScaling={false} variant="titleMediumEmphasis">
          {graphValue}
        </Text>
        <Text allowFontScaling={false} color="Schemes/On Surface Variant" variant="bodySmall">
          {graphLabel}
        </Text>
      </DonutGraph>
      <Legend labels={legendLabels} style={styles.legend} />
    </View>
  );
}

/** What is left against what was spent, and the ways on to the vendor's site. */
export function AccountSummary({ account }: { account: SpendingAccount }) {
  const { content, isMobile, styles, testId } = useSpendingAccountsContext('accountSummary');
  // The destination of the transactions link comes from the section of the transaction actions,
  // while its label belongs to this card.
  const transactions = useSpendingAccountsContext('transactionActions').content;
  const analyticsProperties = useAccountAnalytics();
  const { openVendorSite, ssoEnabled } = useVendorSite();
  // Uses the same account and content section as Figures, so both arrive at the same mode.
  const hasFigures = calculateDisplayData(account, content).mode !== 'none';

  // Returns before the card is built, so no empty frame or divider is left around missing figures.
  if (!hasFigures) return <TrustedPartnerLine />;
  // The label of the first link is also its destination. The variant does double duty below: it
  // styles the button and selects its test id, so changing "filled" would also change that id. The
  // labels serve as React keys and must differ.
  const links = [
    { destination: content.manageAccountButton, label: content.manageAccountButton, variant: 'filled' },
    {
      destination: transactions.ssoDestination.transactions,
      label: content.viewTransactionsButton,
      variant: 'outlined',
    },
  ] as const;
  return (
    <CardComponent mode="outlined" style={styles.content} testID={testId`content`}>
      <Figures account={account} />
      {ssoEnabled && !isMobile && <Divider style={styles.divider} vertical />}
      {isClosed(account) ? (
        <View style={styles.pastAccountCardWrapper}>
          <TrustedPartnerLine />
        </View>
      ) : (
        ssoEnabled && (
          <View style={styles.buttonsContainer}>
            {links.map(({ destination, label, variant }) => (
              <Button
                analyticsProperties={analyticsProperties}
                expand={isMobile}
                icon="arrow-top-right"
                key={label}
                label={label}
                onPress={() => openVendorSite(destination)}
                role="link"
                testID={testId`${variant === 'filled' ? 'manageAccountButton' : 'viewTransactionsButton'}`}
                variant={variant}
              />
            ))}
          </View>
        )
      )}
    </CardComponent>
  );
}
