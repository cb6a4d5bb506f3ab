/*
 * Shows the plan details as a card of label and value rows: active date, member id and group
 * number. Medical coverages get their own labels and test ids, while the values come from the same
 * places. Plans with the student dental indicator have a disclaimer above the card.
 */
import { formatLabel } from '@core/format';
import { Benefits, LuxonDateFormat } from '@core/models';
import { Card, DetailRow, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { Section } from '../../components/Section';
import type { BenefitCoverage, CoveragePeriod } from '../../contract';
import { hasPlanIndicator } from '../../utils/coverage/classification';

interface PlanSummaryProps {
  benefitCoverage: BenefitCoverage;
  hcId: string;
  isMedical: boolean;
  planSummary: CoveragePeriod;
}

export function PlanSummary({ benefitCoverage: { effectiveDate }, hcId, isMedical, planSummary }: PlanSummaryProps) {
  const {
    content: { benefitSummary: content },
    styles,
  } = useBenefitsContextOnly();
  // An invalid date would format to an error text, so the value is left undefined instead. The row
  // itself stays in the list.
  const activeDate = effectiveDate.isValid
    ? formatLabel(content.activeDate, { activeDate: effectiveDate.toFormat(LuxonDateFormat.MM_DD_YY) })
    : undefined;
  // The labels serve as React keys and as the end of the test ids, so they must differ from one
  // another, and rewording the content changes the test ids too.
  const rows = [
    { label: content.active, value: activeDate },
    { label: isMedical ? content.medicalIdNumber : content.idNumber, value: hcId },
    { label: isMedical ? content.medicalGroupNumber : content.groupNumber, value: planSummary.group.id },
  ];

  return (
    <Section title={content.planDetails}>
      {hasPlanIndicator(Benefits.PlanIndicator.HAS_STUDENT_PLAN_DENTAL_NON_KY, planSummary) && (
        <Text bodySmall>{content.pediatricCoverageDisclaimer}</Text>
      )}
      <Card flat styles={styles.parts.card}>
        {rows.map((row) => (
          <DetailRow
            key={row.label}
            {...row}
            testID={`${isMedical ? 'medicalPlanSummary' : 'planSummary'}.${row.label}`}
          />
        ))}
      </Card>
    </Section>
  );
}
