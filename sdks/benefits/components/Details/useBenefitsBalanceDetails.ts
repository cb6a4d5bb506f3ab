/*
 * Prepares what a balance view needs: texts, the choice of graph, the progress fraction and a
 * tracked press handler. It also reports that the balance was displayed, once there is one with at
 * least one field.
 */
import { useEffect } from 'react';

import { clamp } from '@core/utils';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsFeatures, type NationsBenefitsBalance } from '../../contract';

export interface BenefitsBalanceDetailsProps {
  nationsBenefitsBalanceData?: Partial<NationsBenefitsBalance>;
  tagBalanceDisplayed: string;
  tagInfoSpendingAllowance: string;
}

export function useBenefitsBalanceDetails({
  nationsBenefitsBalanceData: balance = {},
  tagBalanceDisplayed,
  tagInfoSpendingAllowance,
}: BenefitsBalanceDetailsProps) {
  const { content, features, metrics, styles } = useBenefitsContextOnly();
  // A missing balance becomes an empty object, which has no keys and counts as nothing to show.
  const isShowNationsBenefitsBalances = Object.keys(balance).length > 0;
  // The sum is taken before the fallback, so a total of 0 or NaN (a missing amount) becomes 1 and
  // the division below stays defined. With 30 spent and 70 available the total is 100 and progress
  // is 0.7.
  const totalDepositedAmount = Number(balance.amountSpent) + Number(balance.availableBenefitsAmount) || 1;

  // Depends on the boolean and not on the balance object, so a new object with the same outcome
  // doesn't report the display again.
  useEffect(() => {
    if (isShowNationsBenefitsBalances) metrics.trackAction(tagBalanceDisplayed);
  }, [isShowNationsBenefitsBalances, metrics, tagBalanceDisplayed]);

  return {
    content: content.nonStrategicSourceSystemsBenefits.nationsBenefitsBalanceData,
    isCircularGraph: features.isEnabled(BenefitsFeatures.NATIONS_BENEFITS_BALANCES_CIRCULAR_GRAPH),
    isShowNationsBenefitsBalances,
    onSpendingAllowanceInfoLinkPress: () => metrics.trackAction(tagInfoSpendingAllowance),
    parts: styles.parts,
    progress: clamp((balance.availableBenefitsAmount || 0) / totalDepositedAmount, 0, 1),
  };
}
