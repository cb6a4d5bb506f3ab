import { useState } from 'react';

import { formatLabel } from '@core/format';
import { useApi } from '@core/hooks';
import { InlineAlert, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { useServerDate } from '../../hooks/useServerDate';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';
import { isAnnualNoticeOfChangeEligibleContract } from '../../utils/coverage/classification';
import { BenefitsPlanInfoModal } from './BenefitsPlanInfoModal';

/** Offers next year's plan documents to Medicare members during the annual enrollment period. */
export function AnnualNoticeAlert() {
  const {
    benefitsService,
    content: { annualNoticeOfChangeDocuments: content },
    styles,
  } = useBenefitsContextOnly();
  const {
    benefitCoverage,
    coverageCode,
    planSummary: { contractUid },
  } = useBenefitSummaryContext();
  const { data: eligibilities } = useApi(benefitsService.getEligibilities, []);
  const [isDismissed, setDismissed] = useState(false);
  const [isDrawerVisible, setDrawerVisible] = useState(false);

  const now = useServerDate();
  const today = now.toISODate() ?? '';
  const years = { currentYear: now.year, nextYear: now.year + 1 };
  const isEnrollmentPeriod =
    formatLabel(content.annualEnrollmentPeriodStartDate, years) <= today &&
    today <= formatLabel(content.annualEnrollmentPeriodEndDate, years);
  const contract = eligibilities?.find((entry) => entry.contractUid === contractUid);
  if (
    isDismissed ||
    !isEnrollmentPeriod ||
    !contract ||
    !isAnnualNoticeOfChangeEligibleContract(contract, coverageCode)
  )
    return null;

  return (
    <>
      <InlineAlert accessibleChildren onDismiss={() => setDismissed(true)} styles={styles.parts.alert} type="info">
        <Text h5>{content.annualEnrollmentPeriodTitle}</Text>
        <Text bodySmall>{formatLabel(content.annualEnrollmentPeriodDescription, years)}</Text>
        <Link small label={content.viewDocuments} onPress={() => setDrawerVisible(true)} />
      </InlineAlert>
      <BenefitsPlanInfoModal
        contractUid={contractUid}
        coverageKey={benefitCoverage.coverageKey}
        onPlanInfoModalDismiss={() => setDrawerVisible(false)}
        visible={isDrawerVisible}
        years={years}
      />
    </>
  );
}
