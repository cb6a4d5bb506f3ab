/*
 * Builds the financial summary page: the plan, the total billed, a bar for each part of it, two
 * folding breakdowns and a button for the billing terms. One query supplies the plan and all the
 * amounts. The key lists decide which amounts appear in which section and in what order, and
 * toItems turns each key into an amount with its label. The page is wrapped in withClaimsLayout,
 * which also receives the fallback with its retry.
 */
import { Button, CardComponent, formatDate, ScrollSurface, Text } from '@microapps/ui';
import { type ClaimFinancialSummary, ClaimType, type PlanFinancialSummary } from '@models/lib/claims';
import { useSuspenseQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';

import { getCodeName } from '../claim/claimRecord';
import { withClaimsLayout } from '../layout/ClaimsLayout';
import { BillingTermsDialog } from '../money/BillingTermsDialog';
import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsNavigation } from '../navigation';
import { claimsRpc } from '../rpc';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { FinancialBreakdownAccordion } from './FinancialBreakdownAccordion';
import { FinancialSummaryErrorFallback } from './FinancialSummaryErrorFallback';
import { FinancialSummaryProgressBar } from './FinancialSummaryProgressBar';

/** Who paid for what was billed. */
const PAID = ['totalDiscount', 'coveredInPlan', 'patientResponsibility'] as const;
/**
 * The order here is the order on the page. A key must exist both in the amounts and in
 * content.amounts, or the call to toItems does not compile.
 */
const SHARE = ['deductible', 'coinsurance', 'copay', 'notCoveredInPlan'] as const;
/**
 * totalDiscount is in PAID as well, so it appears twice on the page: as a bar and as a plain
 * amount in this breakdown.
 */
const SAVINGS = ['allowedInPlan', 'totalDiscount'] as const;

/**
 * Leaves out what the plan does not have: an empty group name, an empty list of types and an
 * incomplete period each drop their own line. Several types are joined into one text.
 */
function Plan({ effectivePeriod, groupName, name, type = [] }: PlanFinancialSummary['planSummary']) {
  const { content, styles, testId } = useClaimsMicroappContext('financialSummary');
  // The empty object lets a plan without a period be taken apart like the others. Both dates are
  // then undefined, and the period is shown only when both are there.
  const { end, start } = effectivePeriod ?? {};
  return (
    <CardComponent mode="outlined" padding="Spacings/2" style={styles.card} testID={testId`plan`}>
      <Text heading={3} variant="labelLarge">
        {content.planTitle}
      </Text>
      <Text emphasis testID={testId`planName`} variant="titleMedium">
        {name}
      </Text>
      {groupName ? <Text>{groupName}</Text> : null}
      {type.length > 0 && (
        <Text testID={testId`planTypes`}>{type.map((code) => getCodeName(code, content.planTypes)).join(' · ')}</Text>
      )}
      {start && end ? (
        <Text color="Schemes/On Surface Variant" variant="bodySmall">
          {formatLabel(content.period, {
            end: formatDate(end, 'SHORT_WITH_LEADING_ZEROS'),
            start: formatDate(start, 'SHORT_WITH_LEADING_ZEROS'),
          })}
        </Text>
      ) : null}
    </CardComponent>
  );
}

/** On a phone the terms are a screen of their own. */
function BillingTermsButton() {
  const { analyticsId, content, isMobile, styles, testId } = useClaimsMicroappContext('financialSummary');
  const navigation = useClaimsNavigation();
  // Set to true only when not on a phone. On a phone the dialog is still rendered, but it stays
  // hidden and the press navigates instead.
  const [isOpen, setIsOpen] = useState(false);
  // The screen and the dialog both get this value, so the terms are asked for the same claim type
  // on either path.
  const claimTypeCode = ClaimType.Medical;
  return (
    <View style={styles.callToAction}>
      <Button
        analytics={analyticsId`view-billing-terms-click`}
        expand={isMobile}
        label={content.viewBillingTerms}
        onPress={() =>
          isMobile
            ? navigation.navigate('BillingTerms', { claimTypeCode, source: 'financialSummary' })
            : setIsOpen(true)
        }
        testID={testId`view-billing-terms`}
        variant="outlined"
      />
      <BillingTermsDialog
        analyticsId={analyticsId}
        claimTypeCode={claimTypeCode}
        onDismiss={() => setIsOpen(false)}
        visible={isOpen}
      />
    </View>
  );
}

/** What the plan year has cost so far, and who paid for it. */
export const FinancialSummary = withClaimsLayout(
  function FinancialSummary() {
    const { content, isMobile, styles, testId } = useClaimsMicroappContext('financialSummary');
    const formatCurrencySafe = useFormatCurrencySafe();
    // Suspends while the first answer is loading and throws if it fails, so the lines below can
    // use data without checking for it.
    const { data } = useSuspenseQuery(claimsRpc.useProcedures().claims.v1.financialPlanSummary.queryOptions());
    const amounts = data.financialSummary;
    // Passed to each bar beside its own amount, so that all the bars have the same whole to relate
    // to.
    const total = amounts.totalBilledByProvider;
    // For SAVINGS this gives two items, allowedInPlan and then totalDiscount. The id is kept
    // because it serves further down as React key and as part of the test id. An amount that the
    // answer lacks stays undefined, which the accordion shows as not available.
    const toItems = (keys: readonly (keyof ClaimFinancialSummary & keyof typeof content.amounts)[]) =>
      keys.map((id) => ({ amount: amounts[id], id, label: content.amounts[id] }));

    // The two breakdowns are made from one short array and use their titles as React keys, so
    // shareTitle and savingsTitle must differ in each language.
    return (
      <ScrollSurface contentContainerStyle={styles.content} tabIndex={0} testID={testId`container`}>
        <View style={styles.header}>
          {!isMobile && (
            <Text heading={2} testID={testId`title`} variant="headlineSmall">
              {content.title}
            </Text>
          )}
          <Text color="Schemes/On Surface Variant">{content.subtitle}</Text>
        </View>
        <Plan {...data.planSummary} />
        <View style={styles.progress} testID={testId`progress`}>
          <View style={styles.card}>
            <View style={styles.row}>
              <Text heading={3} variant="titleMedium">
                {content.totalBilled}
              </Text>
              <Text emphasis testID={testId`totalBilled`} variant="titleMedium">
                {formatCurrencySafe(total)}
              </Text>
            </View>
            <Text color="Schemes/On Surface Variant" variant="bodySmall">
              {content.billedCaption}
            </Text>
          </View>
          {toItems(PAID).map(({ amount, id, label }) => (
            <FinancialSummaryProgressBar amount={amount} key={id} label={label} testID={testId`${id}`} total={total} />
          ))}
        </View>
        {[
          { items: toItems(SHARE), title: content.shareTitle },
          { items: toItems(SAVINGS), title: content.savingsTitle },
        ].map((section) => (
          <FinancialBreakdownAccordion key={section.title} notAvailableLabel={content.notAvailable} {...section} />
        ))}
        <BillingTermsButton />
      </ScrollSurface>
    );
  },
  { errorFallback: (error, retry) => <FinancialSummaryErrorFallback error={error} retry={retry} /> },
);
