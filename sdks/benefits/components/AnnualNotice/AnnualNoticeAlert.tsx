/*
 * Draws the enrollment alert and, beside it, the drawer that its link opens. State and conditions
 * live in the hook, and this component only lays them out.
 */
import { formatLabel } from '@core/format';
import { InlineAlert, Link, Text } from '@ui';

import { BenefitsPlanInfoModal } from './BenefitsPlanInfoModal';
import { useAnnualNoticeAlert } from './useAnnualNoticeAlert';

/** Offers next year's plan documents to Medicare members during the annual enrollment period. */
export function AnnualNoticeAlert() {
  const { content, drawer, isShown, onDismiss, onViewDocumentsPress, styles, years } = useAnnualNoticeAlert();
  // Leaves before the drawer too, so dismissing the alert also removes the plan documents modal
  // from the tree.
  if (!isShown) return null;

  return (
    <>
      <InlineAlert accessibleChildren onDismiss={onDismiss} styles={styles.parts.alert} type="info">
        <Text h5>{content.annualEnrollmentPeriodTitle}</Text>
        <Text bodySmall>{formatLabel(content.annualEnrollmentPeriodDescription, years)}</Text>
        <Link small label={content.viewDocuments} onPress={onViewDocumentsPress} />
      </InlineAlert>
      <BenefitsPlanInfoModal {...drawer} years={years} />
    </>
  );
}
