/*
 * Renders a vendor's sign-on card in one of two forms, chosen by isButton. The button form has a
 * plan details heading and a button; the link form has an external link and, for a student plan,
 * the vision message. Both share the same press handler.
 */
import { Button, Card, ExternalLink, Text } from '@ui';

import type { SsoVendor } from './ssoVendors';
import { useBenefitSsoCard } from './useBenefitSsoCard';

export function BenefitSsoCard({ hasStudentPlan, vendor }: { hasStudentPlan?: boolean; vendor: SsoVendor }) {
  // browser belongs to the same hook that opens the vendor's page, so it is rendered with the card
  // in both forms.
  const { browser, buttonText, content, descriptionHeader, isButton, onLinkPress, parts } = useBenefitSsoCard(vendor);

  return (
    <Card flat styles={parts.card}>
      {isButton && (
        <Text h3 role="heading" style={parts.sectionTitle}>
          {content.planDetails}
        </Text>
      )}
      {!isButton && hasStudentPlan && <Text bodySmall>{content.visionMessage}</Text>}
      <Text h5>{descriptionHeader}</Text>
      <Text>{content.description}</Text>
      {isButton ? (
        <Button onPress={onLinkPress} title={buttonText} />
      ) : (
        <ExternalLink label={buttonText} onPress={onLinkPress} />
      )}
      {browser}
    </Card>
  );
}
