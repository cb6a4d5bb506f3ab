/*
 * Draws one row of the account list: vendor, type, dates and, for an account that is not closed,
 * the available balance. The texts are gathered once in a data object, which feeds both the
 * visible row and its accessibility label, so the two stay in step. Selection comes from the
 * parent and changes only colours and aria-current here.
 */
import { Icon, Text, useAnalyticsTracking, useComponentsTheme } from '@microapps/ui';
import type { SpendingAccount } from '@models/lib/spending-accounts';
import { StyleSheet, View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Pressable } from '@platform/pressable';

import { formatAccountDate, getAccountId, isClosed, showsStartOnly } from '../account/accountRecord';
import { useAccountTypeDisplay } from '../account/accountTypeDisplay';
import { getAnalyticsProperties } from '../account/getAnalyticsProperties';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { fillBraces } from '../utils/fillBraces';
import { getAccountNavItemAccessibilityLabel } from './getAccountNavItemAccessibilityLabel';

interface AccountNavItemProps {
  account: SpendingAccount;
  /**
   * Decided by the list, which leaves it false on narrow windows.
   */
  isSelected: boolean;
  /**
   * Passed through handleAnalytics below, so a press is tied to the tracking set up for this row.
   */
  onPress: () => void;
}

/** An account in the list, with what it holds unless it is over. */
export function AccountNavItem({ account, isSelected, onPress }: AccountNavItemProps) {
  const { content, isDesktop, testId } = useSpendingAccountsContext('accountSelection');
  const { tokens } = useComponentsTheme('accountsNavItem');
  const typeDisplay = useAccountTypeDisplay(account.type);
  // dataSet has to reach the Pressable along with the wrapped handler, as both come from the same
  // tracking setup.
  const { dataSet, handleAnalytics } = useAnalyticsTracking({
    analytics: testId`account`,
    analyticsProperties: getAnalyticsProperties(account, typeDisplay),
  });

  // Undefined means that no balance is to be shown, either because the account is closed or
  // because none is known. A balance of 0 is not undefined, so it is still formatted and
  // announced.
  const balance = isClosed(account) ? undefined : account.balance?.availableBalance;
  // An empty amount hides the balance block, and a missing vendorName or dateRange hides its own
  // line. The raw date text is kept here; the fromDate wording is added only where the row is
  // drawn.
  const data = {
    amount: balance === undefined ? '' : formatCurrency(balance),
    dateRange: formatAccountDate(account),
    type: typeDisplay.displayName,
    vendorName: account.supportingInfo?.carveoutContent?.vendorDisplay,
  };
  // The vendor, date and balance label take this colour in both states. The type and the amount
  // take it only when selected and otherwise use the surface colour.
  const color = isSelected ? tokens.selectedTextColor : tokens.textColor;
  return (
    <Pressable
      {...{ dataSet }}
      aria-current={isSelected ? 'page' : undefined}
      aria-label={getAccountNavItemAccessibilityLabel({
        account: data,
        content,
        isDesktop,
        shouldShowBalance: balance !== undefined,
      })}
      onPress={handleAnalytics(onPress)}
      role="button"
      style={({ pressed }) => [
        styles.row,
        { borderBottomColor: tokens.borderBottomColor },
        isSelected && { backgroundColor: tokens.selectedBackgroundColor },
        pressed && styles.pressed,
      ]}
      testID={testId`account-${getAccountId(account) ?? ''}`}
    >
      <View style={styles.texts}>
        {data.vendorName ? (
          <Text style={{ color }} variant={tokens.vendorNameVariant}>
            {data.vendorName}
          </Text>
        ) : null}
        <Text
          color={isSelected ? undefined : 'Schemes/On Surface'}
          style={isSelected && { color }}
          variant={tokens.accountTypeVariant}
        >
          {data.type}
        </Text>
        {data.dateRange ? (
          <Text style={{ color }} variant={tokens.dateRangeVariant}>
            {showsStartOnly(account) ? fillBraces(content.fromDate, { date: data.dateRange }) : data.dateRange}
          </Text>
        ) : null}
        {data.amount ? (
          <View style={styles.balance}>
            <Text style={{ color }} variant={tokens.balanceLabelVariant}>
              {content.availableBalance}
            </Text>
            <Text
              color={isSelected ? undefined : 'Schemes/On Surface'}
              style={isSelected && { color }}
              variant={tokens.balanceAmountVariant}
            >
              {data.amount}
            </Text>
          </View>
        ) : null}
      </View>
      <Icon color={isSelected ? tokens.selectedIconColor : tokens.iconColor} name="chevron-right" />
    </Pressable>
  );
}

/**
 * texts takes the width left over by the icon, which keeps the chevron at the far edge. balance
 * may wrap, so a long amount moves below its label.
 */
const styles = StyleSheet.create({
  balance: { alignItems: 'baseline', columnGap: 8, flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 },
  pressed: { opacity: 0.7 },
  row: { alignItems: 'center', borderBottomWidth: 1, flexDirection: 'row', gap: 8, padding: 16 },
  texts: { flex: 1, gap: 2 },
});
