/*
 * Lists the deposit figures of the selected account, a button for the terms behind them, and a
 * timeline. The rows and steps are derived from the account and content, the row labels then
 * select the terms, and the sections left empty are omitted. The terms dialog is driven by local
 * state.
 */
import { Button, Stepper, Text } from '@microapps/ui';
import { useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAccountAnalytics, useSelectedAccount } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { AccountDetailTermsDialog, useAccountDetailTermsData } from './AccountDetailTermsDialog';
import { getAccountTimeline } from './accountTimeline';
import { formatDeposit, getDepositRows } from './depositRows';

/** The figures and dates of the selected account. Nothing, where none are known. */
export function AccountDetails({ style }: { style?: StyleProp<ViewStyle> }) {
  const { content, isMobile, styles, testId } = useSpendingAccountsContext('accountDetails');
  const { selectedAccount } = useSelectedAccount();
  const analyticsProperties = useAccountAnalytics();
  const [showsTerms, setShowsTerms] = useState(false);

  // Memoized so that the rows, steps and labels are rebuilt only for another account or other
  // content. Without an account both lists are empty, which leads to the null below.
  const { rows, steps, termLabels } = useMemo(() => {
    // The labels are made from these same rows, so the dialog explains only fields that are
    // listed.
    const deposits = selectedAccount ? getDepositRows(selectedAccount, content) : [];
    return {
      rows: deposits,
      steps: selectedAccount ? getAccountTimeline(selectedAccount, content) : [],
      termLabels: Object.fromEntries(deposits.map(({ fieldKey, label }) => [fieldKey, label])),
    };
  }, [content, selectedAccount]);
  // Read here just to decide whether the button appears. The dialog gets the same termLabels and
  // works out the same list, so the button does not open an empty dialog.
  const { terms } = useAccountDetailTermsData({ termLabels });

  // Has to follow the hooks, which React requires in the same order on each render. One list is
  // enough to go on: 3 rows and 0 steps give 3, so the figures appear without a timeline.
  if (rows.length + steps.length === 0) return null;
  return (
    <View style={[styles.container, style]} testID={testId`container`}>
      {rows.length > 0 && (
        <View>
          {rows.map((row) => (
            <View key={row.fieldKey} style={styles.depositItem} testID={testId`depositItem-${row.fieldKey}`}>
              <Text testID={testId`depositItemTitle-${row.fieldKey}`} variant={isMobile ? 'bodyMedium' : 'bodyLarge'}>
                {row.label}
              </Text>
              <Text emphasis={isMobile} testID={testId`depositItemAmount-${row.fieldKey}`}>
                {formatDeposit(row)}
              </Text>
            </View>
          ))}
        </View>
      )}
      {terms.length > 0 && (
        <View style={styles.terms}>
          <Button
            analyticsProperties={analyticsProperties}
            icon="information-outline"
            label={content.termsButton}
            noPadding
            onPress={() => setShowsTerms(true)}
            testID={testId`termsButton`}
            variant="text"
          />
        </View>
      )}
      {steps.length > 0 && (
        <View style={styles.timeline}>
          <Text heading={4} variant="titleMedium">
            {content.timelineTitle}
          </Text>
          <Stepper items={steps} orientation={isMobile ? 'vertical' : 'horizontal'} testID={testId`timeline`} />
        </View>
      )}
      <AccountDetailTermsDialog
        onDismiss={() => setShowsTerms(false)}
        termLabels={termLabels}
        testID={testId`terms`}
        visible={showsTerms}
      />
    </View>
  );
}
