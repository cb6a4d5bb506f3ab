import { Text } from '@microapps/ui';
import { type ClaimSummaryDetail, Feature } from '@models/lib/claims';
import { useState } from 'react';
import { View } from 'react-native';

import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { CommonDataTable } from '../costs/CommonDataTable';
import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { PlanSavingsSection, SpecialitySection, WhatYouPaySection } from './sections';
import { usePharmacyCostBreakdown } from './usePharmacyCostBreakdown';

/** What the member last paid at the counter is told on request, as far as the pharmacy has reported it. */
function Speciality({ claim: { financialSummary }, pharmacyDetails = [] }: ClaimSummaryDetail) {
  const { content } = useClaimsMicroappContext('pharmacyCostBreakdown');
  const [isAsked, setIsAsked] = useState(false);
  const responsibilityCost = pharmacyDetails[0]?.responsibilityCost;
  const isReported = responsibilityCost !== undefined;
  const formatCurrencySafe = useFormatCurrencySafe();
  // The price takes the place of the button.
  useSpokenText(isAsked && isReported ? `${content.lastPricePaid}: ${formatCurrencySafe(responsibilityCost)}` : '');
  return (
    <SpecialitySection
      alertMessage={isAsked && !isReported ? content.lastPricePaidMissing : undefined}
      displayAdditionalSavings={Boolean(financialSummary.totalDiscount)}
      financialSummary={financialSummary}
      onLastPricePaidButtonPress={() => setIsAsked(true)}
      responsibilityCost={responsibilityCost}
      rxResponsibilityStatusExists={isReported}
      showDeductible={financialSummary.deductible !== undefined}
      showLastPricePaid={isAsked}
      showLastPricePaidButton={!isAsked}
      showWhatYouPayMessage
    />
  );
}

function Prices({ claim: { financialSummary } }: ClaimSummaryDetail) {
  const { content, isMobile, testId } = useClaimsMicroappContext('pharmacyCostBreakdown');
  const { availableColumns, generateWhatYouPayValues, mobileRows } = usePharmacyCostBreakdown(financialSummary);
  return (
    <>
      {isMobile ? (
        <WhatYouPaySection displayAdditionalSavings financialSummary={financialSummary} rowsOverride={mobileRows} />
      ) : (
        <CommonDataTable
          headers={availableColumns.map(([fieldKey, text]) => ({ fieldKey, text }))}
          highlightLastColumnValue
          noOuterContainer
          rows={generateWhatYouPayValues().map((cells) => ({ cells, key: 'values' }))}
          testID={testId`table`}
        />
      )}
      <PlanSavingsSection displayAdditionalInfo={false} financialSummary={financialSummary} />
      <Text color="Schemes/On Surface Variant">{content.whatYouPayMessage}</Text>
    </>
  );
}

/** What a prescription cost, and who paid for it. */
export function PharmacyCostBreakdown({ summaryDetail }: { summaryDetail: ClaimSummaryDetail }) {
  const { content, features, styles, testId } = useClaimsMicroappContext('pharmacyCostBreakdown');
  const isSpeciality =
    features.has(Feature.SPECIALTY_RX_PATIENT_RESPONSIBILITY) &&
    summaryDetail.pharmacyDetails?.some(({ specialty }) => specialty);
  return (
    <View style={styles.container} testID={testId`container`}>
      <Text emphasis heading={4} variant="titleMedium">
        {content.title}
      </Text>
      {isSpeciality ? <Speciality {...summaryDetail} /> : <Prices {...summaryDetail} />}
    </View>
  );
}
