import { Alert, Button, Text } from '@microapps/ui';
import type { ClaimFinancialSummary } from '@models/lib/claims';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { type BreakdownRowData, InfoCard } from './BreakdownRow';

interface SectionProps {
  financialSummary: ClaimFinancialSummary;
}

/** What the plan has saved the member. */
export function PlanSavingsSection({
  displayAdditionalInfo,
  financialSummary: { deductible, planSavings, totalBilledByProvider },
}: SectionProps & { displayAdditionalInfo: boolean }) {
  const { content } = useClaimsMicroappContext('planSavingsSection');
  return (
    <>
      {displayAdditionalInfo && (
        <InfoCard rows={[{ amount: totalBilledByProvider, label: content.averageRetailPrice }]} />
      )}
      <InfoCard
        rows={[
          ...(displayAdditionalInfo ? [{ amount: planSavings, label: content.planSavings }] : []),
          { amount: deductible, label: content.appliedToDeductible },
        ]}
      />
    </>
  );
}

interface WhatYouPaySectionProps extends SectionProps {
  columnsHeader?: { left: string; right: string };
  displayAdditionalSavings: boolean;
  rowsOverride?: readonly BreakdownRowData[];
}

export function WhatYouPaySection({
  columnsHeader,
  displayAdditionalSavings,
  financialSummary,
  rowsOverride,
}: WhatYouPaySectionProps) {
  const { content, styles } = useClaimsMicroappContext('whatYouPaySection');
  const rows = rowsOverride ?? [
    { amount: financialSummary.patientResponsibility, label: content.whatYouPay, primary: true, showBorder: true },
    { amount: financialSummary.allowedInPlan, label: content.ourDiscountedPrice },
    { amount: financialSummary.coinsurance, label: content.coinsurance },
    { amount: financialSummary.copay, label: content.copayment },
    { amount: financialSummary.coveredInPlan, label: content.insurancePays },
    ...(displayAdditionalSavings ? [{ amount: financialSummary.totalDiscount, label: content.additionalSavings }] : []),
  ];
  return (
    <View>
      {columnsHeader && (
        <View style={styles.header}>
          <Text variant="labelLarge">{columnsHeader.left}</Text>
          <Text variant="labelLarge">{columnsHeader.right}</Text>
        </View>
      )}
      <InfoCard rows={rows} />
    </View>
  );
}

interface LastPricePaidProps {
  alertMessage?: string;
  onLastPricePaidButtonPress: () => void;
  showLastPricePaidButton: boolean;
}

function SpecialityLastPricePaid({
  alertMessage,
  onLastPricePaidButtonPress,
  showLastPricePaidButton,
}: LastPricePaidProps) {
  const { content, testId } = useClaimsMicroappContext('specialityLastPricePaid');
  return (
    <>
      {alertMessage && (
        <Alert testID={testId`alert`} type="error">
          {alertMessage}
        </Alert>
      )}
      {showLastPricePaidButton && (
        <Button
          icon="eye"
          label={content.viewLastPricePaid}
          onPress={onLastPricePaidButtonPress}
          testID={testId`view-last-price-paid-button`}
          variant="outlined"
        />
      )}
    </>
  );
}

interface SpecialitySectionProps extends SectionProps, LastPricePaidProps {
  displayAdditionalSavings: boolean;
  responsibilityCost?: number;
  /** Whether the pharmacy has reported it. */
  rxResponsibilityStatusExists: boolean;
  showDeductible: boolean;
  showLastPricePaid: boolean;
  showWhatYouPayMessage: boolean;
}

/** A drug of the specialty pharmacy, for which the member's share may still change. */
export function SpecialitySection({
  displayAdditionalSavings,
  financialSummary,
  responsibilityCost,
  rxResponsibilityStatusExists,
  showDeductible,
  showLastPricePaid,
  showWhatYouPayMessage,
  ...lastPricePaid
}: SpecialitySectionProps) {
  const { content } = useClaimsMicroappContext('specialitySection');
  return (
    <>
      <InfoCard
        rows={[
          {
            amount: financialSummary.patientResponsibility,
            label: content.whatYouPay,
            message: showWhatYouPayMessage ? content.whatYouPayMessage : undefined,
            primary: true,
            showBorder: true,
          },
          { amount: financialSummary.allowedInPlan, label: content.ourDiscountedPrice },
          { amount: financialSummary.coveredInPlan, label: content.amountPlanPaid },
          ...(displayAdditionalSavings
            ? [{ amount: financialSummary.totalDiscount, label: content.additionalSavings }]
            : []),
        ]}
      />
      <InfoCard rows={[{ amount: financialSummary.totalBilledByProvider, label: content.averageRetailPrice }]} />
      <InfoCard
        rows={[
          { amount: financialSummary.planSavings, label: content.planSavings },
          ...(showDeductible ? [{ amount: financialSummary.deductible, label: content.appliedToDeductible }] : []),
          ...(showLastPricePaid && rxResponsibilityStatusExists
            ? [{ amount: responsibilityCost, label: content.lastPricePaid }]
            : []),
        ]}
      >
        <SpecialityLastPricePaid {...lastPricePaid} />
      </InfoCard>
    </>
  );
}
