/*
 * Decides whether the annual notice alert is shown and holds the state of the alert and its
 * drawer. The alert needs three things together: today lies in the enrollment period, the contract
 * on screen is eligible, and the member has not dismissed it. It reads the plan from the benefit
 * summary context, so it must run under that provider as well as the benefits one.
 */
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { useApi } from '@core/hooks';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { useServerDate } from '../../hooks/useServerDate';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';
import { isAnnualNoticeOfChangeEligibleContract } from '../../utils/coverage/classification';

export function useAnnualNoticeAlert() {
  const {
    benefitsService,
    content: { annualNoticeOfChangeDocuments: content },
    styles,
  } = useBenefitsContextOnly();
  const {
    benefitCoverage: { coverageKey },
    coverageCode,
    planSummary: { contractUid },
  } = useBenefitSummaryContext();
  const { data: eligibilities } = useApi(benefitsService.getEligibilities, []);
  // Kept in component state only, so a dismissal lasts until the component unmounts.
  const [isDismissed, setDismissed] = useState(false);
  const [isDrawerVisible, setDrawerVisible] = useState(false);

  const now = useServerDate();
  const today = now.toISODate() ?? '';
  // With a date in 2030 this gives currentYear 2030 and nextYear 2031, which fill the placeholders
  // in the period's dates and in the texts.
  const years = { currentYear: now.year, nextYear: now.year + 1 };
  // Compares strings, not dates. This follows calendar order as long as the content yields the
  // same year-month-day form as toISODate. Both the first and the last day count as inside the
  // period.
  const isEnrollmentPeriod =
    formatLabel(content.annualEnrollmentPeriodStartDate, years) <= today &&
    today <= formatLabel(content.annualEnrollmentPeriodEndDate, years);
  // While the eligibilities are still loading, or when no entry has this contract's id, contract
  // is undefined and the alert stays hidden.
  const contract = eligibilities?.find((entry) => entry.contractUid === contractUid);
  const isEligible = contract !== undefined && isAnnualNoticeOfChangeEligibleContract(contract, coverageCode);

  return {
    content,
    drawer: {
      contractUid,
      coverageKey,
      onPlanInfoModalDismiss: () => setDrawerVisible(false),
      visible: isDrawerVisible,
    },
    isShown: isEnrollmentPeriod && isEligible && !isDismissed,
    onDismiss: () => setDismissed(true),
    onViewDocumentsPress: () => setDrawerVisible(true),
    styles,
    years,
  };
}
