/*
 * Shows a dismissible notice with expandable details and an external link. The feature setting
 * decides whether it starts visible, and dismissing it changes local state alone, so a fresh mount
 * starts from the feature setting again.
 */
import { useState } from 'react';

import { openOutside } from '@core/device';
import { ExternalLink, InlineAlert, ShowMore, Text } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';
import { BENEFITS_TAGS, BenefitsFeatures } from '../contract';

export function NationsBenefitsBanner() {
  const {
    content: { benefitSummary, nationsBenefitsBanner: content },
    features,
    metrics,
    styles,
  } = useBenefitsContextOnly();
  // The feature is read as the initial state, so a change to it while the banner is mounted has no
  // effect.
  const [showNationsBenefitsBanner, setShowNationsBenefitsBanner] = useState(
    features.isEnabled(BenefitsFeatures.NATIONS_BENEFITS_DISCLAIMER),
  );
  if (!showNationsBenefitsBanner) return null;

  // Records the press, then opens the address, which comes from the benefit summary content and
  // not from the banner's own texts.
  function onNationsBenefitsLinkPress() {
    metrics.trackAction(BENEFITS_TAGS.ACTIONS.NATIONS_BENEFITS_LINK);
    openOutside(benefitSummary.nationsBenefitsLink);
  }

  return (
    <InlineAlert
      accessibleChildren
      styles={styles.parts.alert}
      onDismiss={() => setShowNationsBenefitsBanner(false)}
      type="info"
    >
      <Text h5>{content.title}</Text>
      <Text bodySmall>{content.message}</Text>
      <ShowMore labels={content}>
        <Text bodySmall>{content.showMoreMessage}</Text>
        <ExternalLink small label={content.linkText} onPress={onNationsBenefitsLinkPress} />
      </ShowMore>
    </InlineAlert>
  );
}
