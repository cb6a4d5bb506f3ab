/*
 * Shows two amounts of the plan year, billed and paid, with a button to the FinancialSummary
 * screen. A private hook runs the financialPlanSummary query and turns its answer into ready
 * display strings, and the component only lays them out. While the query runs or once it has
 * failed, the hook gives undefined and the card renders nothing, so the landing around it shows
 * neither a spinner nor an error for it.
 */
import { Avatar, Button, CardComponent, Text } from '@microapps/ui';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { View } from 'react-native';

import { consoleLog } from '@core/utils';

import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { claimsRpc } from '../rpc';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

function useFinancialSummaryCard() {
  const { content } = useClaimsMicroappContext('financialSummaryCard');
  const formatCurrencySafe = useFormatCurrencySafe();
  const { data, error } = useQuery(claimsRpc.useProcedures().claims.v1.financialPlanSummary.queryOptions());
  // Logging sits in an effect keyed on the error, so a re-render with the same error does not log
  // it again.
  useEffect(() => {
    if (error) consoleLog.error('Failed to load financial summary:', error);
  }, [error]);

  // An error wins over data: if a later refetch fails while an earlier answer is still cached, the
  // card disappears rather than show the older amounts.
  if (!data || error) return undefined;
  const { financialSummary, planSummary } = data;
  return {
    buttonLabel: content.button,
    header: planSummary.groupName,
    planName: planSummary.name,
    totalBilled: formatCurrencySafe(financialSummary.totalBilledByProvider),
    youPaid: formatCurrencySafe(financialSummary.patientResponsibility),
  };
}

/** What the plan year has cost, on the landing. Without an answer there is none. */
export function FinancialSummaryCard() {
  const { analyticsId, content, styles, testId } = useClaimsMicroappContext('financialSummaryCard');
  const cardData = useFinancialSummaryCard();
  if (!cardData) return null;

  // The id serves twice, as the key of the label in content and as the label's test id, so
  // renaming one means renaming the other. The value has a test id of its own.
  const row = (id: 'totalBilled' | 'whatYouPaid', valueId: string, value: string) => (
    <View style={styles.row}>
      <Text testID={testId`${id}`}>{content[id]}</Text>
      <Text emphasis testID={testId`${valueId}`}>
        {value}
      </Text>
    </View>
  );
  return (
    <CardComponent mode="outlined" padding="Spacings/2" style={styles.card} testID={testId`card`}>
      <View style={styles.heading}>
        <Avatar icon="file-document-outline" size={40} />
        <View style={styles.names}>
          {cardData.header ? (
            <Text emphasis testID={testId`header`} variant="titleSmall">
              {cardData.header}
            </Text>
          ) : null}
          <Text emphasis testID={testId`planName`} variant="titleMedium">
            {cardData.planName}
          </Text>
        </View>
      </View>
      {row('totalBilled', 'totalBilledValue', cardData.totalBilled)}
      {row('whatYouPaid', 'youPaidValue', cardData.youPaid)}
      <Button
        analytics={analyticsId`financial-summary-card-click`}
        icon="arrow-top-right"
        label={cardData.buttonLabel}
        noPadding
        screen="FinancialSummary"
        testID={testId`financial-summary-card-button`}
        variant="text"
      />
    </CardComponent>
  );
}
