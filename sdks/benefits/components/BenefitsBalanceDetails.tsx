/*
 * Shows a member's spending balance as a card with a graph or bar and the amounts beneath it. The
 * same progress fraction feeds both drawings, and a feature flag picks between them. Analytics
 * tags come in as props, so each place that uses the card can report under its own names.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Card, CircleGraph, DetailRow, ProgressBar, Text, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';
import { BenefitsFeatures, type NationsBenefitsBalance } from '../contract';

interface BenefitsBalanceDetailsProps {
  nationsBenefitsBalanceData?: Partial<NationsBenefitsBalance>;
  tagBalanceDisplayed: string;
  tagInfoSpendingAllowance: string;
}

/**
 * Returns undefined for a missing or NaN amount, so no formatted NaN reaches the screen. Zero is a
 * real amount and is still formatted.
 */
const money = (amount?: number) => (amount === undefined || Number.isNaN(amount) ? undefined : formatCurrency(amount));

export function BenefitsBalanceDetails({
  nationsBenefitsBalanceData: balance,
  tagBalanceDisplayed,
  tagInfoSpendingAllowance,
}: BenefitsBalanceDetailsProps) {
  const {
    content: { nonStrategicSourceSystemsBenefits },
    features,
    metrics,
    styles: { parts },
  } = useBenefitsContextOnly();
  const content = nonStrategicSourceSystemsBenefits.nationsBenefitsBalanceData;
  // The balance is partial, so an object without keys counts as no balance, just like undefined.
  const isShown = balance !== undefined && Object.keys(balance).length > 0;

  // Stands before the early return because hooks must run in the same order on each render. It
  // reports when the card becomes shown, and a later change of the amounts alone does not report
  // again.
  useEffect(() => {
    if (isShown) metrics.trackAction(tagBalanceDisplayed);
  }, [isShown, metrics, tagBalanceDisplayed]);
  // Also narrows the type, so balance can be destructured below without a fallback.
  if (!isShown) return null;

  const { amountSpent, availableBenefitsAmount, depositAmount, depositDate } = balance;
  // The || applies to the whole sum. A sum of 0, or NaN from a missing amount, becomes 1, which
  // keeps the division below from yielding NaN.
  const totalDepositedAmount = Number(amountSpent) + Number(availableBenefitsAmount) || 1;
  // The share still available: 30 spent and 70 available give 70 / 100 = 0.7. The clamp holds it
  // between 0 and 1, so 120 spent and -20 available give 0 rather than -0.2.
  const progress = Math.min(1, Math.max(0, (availableBenefitsAmount || 0) / totalDepositedAmount));

  return (
    <Card flat styles={parts.card}>
      <Tooltip
        body={content.info}
        onToggle={(opened) => opened && metrics.trackAction(tagInfoSpendingAllowance)}
        title={content.title}
      >
        <Text h4 style={parts.header}>
          {content.title}
        </Text>
      </Tooltip>
      {features.isEnabled(BenefitsFeatures.NATIONS_BENEFITS_BALANCES_CIRCULAR_GRAPH) ? (
        <View style={parts.centered}>
          <View>
            <CircleGraph progress={progress}>
              <Text h4>{money(availableBenefitsAmount)}</Text>
              <Text caption style={parts.muted}>
                {content.benefitsAvailable}
              </Text>
            </CircleGraph>
          </View>
        </View>
      ) : (
        <>
          <DetailRow prominent label={content.benefitsAvailable} value={money(availableBenefitsAmount)} />
          <ProgressBar progress={progress} size="small" />
        </>
      )}
      <DetailRow label={content.amountSpent} value={money(amountSpent)} />
      <DetailRow label={content.depositAmount} value={money(depositAmount)} />
      <DetailRow label={content.depositDate} value={depositDate} />
    </Card>
  );
}
