/*
 * Lays out how the patient's share is built up from a financial summary, as a table with a single
 * row or, on mobile, as a card. useCalculation turns the summary into an ordered list of labels
 * and formatted values, which both layouts draw. The last entry is the result: the table
 * highlights it and the card sets it apart, so its place at the end has to be kept.
 */
import { Text } from '@microapps/ui';
import { type ClaimFinancialSummary, Feature } from '@models/lib/claims';
import { View } from 'react-native';

import type { FormatPrice } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { CommonDataTable } from './CommonDataTable';

interface CalculationProps {
  financialSummary: ClaimFinancialSummary;
  formatPrice: FormatPrice;
}

/**
 * Each name serves both as the key of the label in content and as the field key of the column, so
 * a new entry needs a label of the same name.
 */
type AmountLabel =
  | 'amountNotCovered'
  | 'coinsurance'
  | 'copay'
  | 'csrProgramPaid'
  | 'deductible'
  | 'spendingAccountPaid'
  | 'whatYouPay';

/** How the member's share comes about, in the order in which it is worked out. */
function useCalculation({ financialSummary, formatPrice }: CalculationProps) {
  const { content, features } = useClaimsMicroappContext('claimsHistorySummary');
  const {
    coinsurance,
    copay,
    costSharingReduction,
    deductible,
    notCoveredInPlan,
    patientResponsibility,
    spendingAccountPaid,
  } = financialSummary;
  const toColumn = (fieldKey: AmountLabel, value: string) => ({ fieldKey, text: content[fieldKey], value });
  // Two entries come and go: csrProgramPaid depends on a feature, spendingAccountPaid on the
  // amount being defined, so an amount of 0 still gets its entry. With neither there are five
  // entries, with both there are seven. An unknown patientResponsibility shows the seeInDetail
  // text in place of a price, which keeps the result entry in the list.
  return [
    toColumn('deductible', formatPrice(deductible, 'plus')),
    toColumn('coinsurance', formatPrice(coinsurance, 'plus')),
    toColumn('copay', formatPrice(copay, 'plus')),
    toColumn('amountNotCovered', formatPrice(notCoveredInPlan, 'plus')),
    ...(features.has(Feature.DETAILS_COST_BREAKDOWN_CSR_AMOUNT)
      ? [toColumn('csrProgramPaid', formatPrice(costSharingReduction))]
      : []),
    ...(spendingAccountPaid === undefined
      ? []
      : [toColumn('spendingAccountPaid', formatPrice(spendingAccountPaid, 'minus'))]),
    toColumn(
      'whatYouPay',
      patientResponsibility === undefined ? content.seeInDetail : formatPrice(patientResponsibility),
    ),
  ];
}

/** The calculation on a phone. */
function ClaimsTotalCard(props: CalculationProps) {
  const { content, styles, testId } = useClaimsMicroappContext('claimsTotalCard');
  // The card splits this list by position: all but the last become plain rows, the last becomes
  // the total. An entry added after whatYouPay would therefore be drawn as the total.
  const columns = useCalculation(props);
  return (
    <View style={styles.container} testID={testId`card`}>
      <Text emphasis heading={4} variant="titleMedium">
        {content.title}
      </Text>
      {columns.slice(0, -1).map(({ fieldKey, text, value }) => (
        <View key={fieldKey} style={styles.row}>
          <Text style={styles.label}>{text}</Text>
          <Text>{value}</Text>
        </View>
      ))}
      {columns.slice(-1).map(({ text, value }) => (
        <View key="total" style={styles.total} testID={testId`total`}>
          <Text>{text}</Text>
          <Text emphasis variant="titleLarge">
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

export function WhatYouPayCalculation(props: CalculationProps) {
  const { content, isMobile, testId } = useClaimsMicroappContext('claimsHistorySummary');
  // Worked out before the mobile branch because hooks must run in the same order on each render.
  // The card calls the hook again with the same props and so arrives at the same entries.
  const columns = useCalculation(props);
  if (isMobile) return <ClaimsTotalCard {...props} />;
  return (
    <CommonDataTable
      headers={columns.map(({ fieldKey, text }) => ({ fieldKey, text }))}
      highlightLastColumnValue
      noOuterContainer
      rows={[{ cells: columns.map(({ value }) => value), key: 'calculation' }]}
      testID={testId`calculation`}
      title={content.calculationTitle}
      titleHeading={4}
    />
  );
}
