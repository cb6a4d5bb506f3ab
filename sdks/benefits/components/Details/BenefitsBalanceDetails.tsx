/*
 * Draws the balance card for the benefit detail screens. The hook decides visibility, the progress
 * fraction, the graph style and the tracking, while the amounts are taken directly from the props.
 */
import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Card, CircleGraph, DetailRow, ProgressBar, Text, Tooltip } from '@ui';

import { type BenefitsBalanceDetailsProps, useBenefitsBalanceDetails } from './useBenefitsBalanceDetails';

/**
 * A missing or NaN amount gives undefined, leaving the row without a value, whereas 0 is formatted
 * like any other amount.
 */
const money = (amount?: number) => (amount === undefined || Number.isNaN(amount) ? undefined : formatCurrency(amount));

export function BenefitsBalanceDetails(props: BenefitsBalanceDetailsProps) {
  const { content, isCircularGraph, isShowNationsBenefitsBalances, onSpendingAllowanceInfoLinkPress, parts, progress } =
    useBenefitsBalanceDetails(props);
  // Comes after the hook call, so the hook runs on each render even when the card is hidden.
  if (!isShowNationsBenefitsBalances) return null;

  // The fallback to an empty object satisfies the optional prop type, because the hook's flag does
  // not narrow it.
  const { amountSpent, availableBenefitsAmount, depositAmount, depositDate } = props.nationsBenefitsBalanceData ?? {};
  // The tooltip's handler acts only when it opens, so closing it is not tracked. The circular
  // graph and the bar receive the same progress, and the rows under them are the same in both
  // layouts.
  return (
    <Card flat styles={parts.card}>
      <Tooltip
        body={content.info}
        onToggle={(opened) => opened && onSpendingAllowanceInfoLinkPress()}
        title={content.title}
      >
        <Text h4 style={parts.header}>
          {content.title}
        </Text>
      </Tooltip>
      {isCircularGraph ? (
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
