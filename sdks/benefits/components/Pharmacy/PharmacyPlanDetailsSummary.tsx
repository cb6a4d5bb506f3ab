/*
 * Shows the pharmacy tiers as accordions, each with mail copays, retail copays and the formulary
 * link. The data arrives as a list, an Error or undefined: an Error gives an alert with a retry,
 * and an empty or absent list gives nothing. Fetching is left to the parent, which passes onRetry.
 */
import { View } from 'react-native';

import { Accordion, InlineBoundary, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type PharmacyTier } from '../../contract';
import { useSelectedUserName } from '../../hooks/useSelectedUserName';
import { Section } from '../Section';
import { UnavailableAlert } from '../UnavailableAlert';
import { BenefitsDrugFormulary } from './BenefitsDrugFormulary';
import { PharmacyCopayDetails } from './PharmacyCopayDetails';

interface PharmacyPlanDetailsSummaryProps {
  /**
   * A failed load is passed in as an Error value and not thrown, so this section can show the
   * failure in its own place.
   */
  benefitSummaryData?: PharmacyTier[] | Error;
  contractUid?: string;
  onRetry: () => void;
}

/**
 * The default applies to undefined alone. A tier's description serves as key, label and part of
 * the accessibility label, so it should be unique among the tiers.
 */
export function PharmacyPlanDetailsSummary({
  benefitSummaryData: tiers = [],
  contractUid,
  onRetry,
}: PharmacyPlanDetailsSummaryProps) {
  const { content, metrics, styles } = useBenefitsContextOnly();
  const selectedUserName = useSelectedUserName();
  const { copayDisclaimerContent, copayTier, mailCopayContent, retailCopayContent, title } =
    content.pharmacyPlanSummary.pharmacyPlanDetails;

  // Must come before the length check and the map below, which are valid for a list but not for an
  // Error.
  if (tiers instanceof Error) {
    return (
      <Section title={title}>
        <UnavailableAlert
          message={content.benefitSummary.tryAgain}
          onRetry={onRetry}
          testID="benefits.pharmacy"
          type="error"
        />
      </Section>
    );
  }
  if (tiers.length === 0) return null;

  // Only opening an accordion is tracked, not closing it. The formulary link has its own boundary
  // within each tier because its hook reads an async resource, apart from the copays already at
  // hand.
  return (
    <Section title={title}>
      <View>
        {tiers.map(({ description, mailCopay, retailCopay }) => (
          <Accordion
            key={description}
            accessibilityLabel={`${selectedUserName} ${description}`}
            label={description}
            onVisibilityToggle={(expanded) =>
              expanded && metrics.trackAction(BENEFITS_TAGS.ACTIONS.EXPAND_PHARMACY_COPAY)
            }
            styles={styles.parts.accordion}
          >
            <Text bodySmall>{copayTier}</Text>
            <PharmacyCopayDetails
              copayDetails={mailCopay}
              copayInformation={mailCopayContent}
              disclaimer={copayDisclaimerContent}
            />
            <PharmacyCopayDetails
              copayDetails={retailCopay}
              copayInformation={retailCopayContent}
              disclaimer={copayDisclaimerContent}
            />
            <InlineBoundary>
              <BenefitsDrugFormulary contractUid={contractUid} />
            </InlineBoundary>
          </Accordion>
        ))}
      </View>
    </Section>
  );
}
