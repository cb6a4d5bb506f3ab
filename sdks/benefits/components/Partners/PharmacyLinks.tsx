/*
 * Offers two entry points to the pharmacy landing page: an illustrated feature link and a plain
 * external link. Both get their press handler from useOpenPharmacy and differ in the tag it
 * records, so the two can be told apart in the metrics.
 */
import { AppUrl, Icon } from '@core/models';
import { ExternalLink, FeatureLink } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';
import { BenefitsIllustrationAsset, getBenefitsIllustrationSource } from '../../illustrations';

/**
 * A hook, since it reads the context. It must be called during render, as both components do
 * inside onPress, and what it returns is the actual press handler.
 */
function useOpenPharmacy(tag: string) {
  const { metrics, navigationHandler } = useBenefitsContextOnly();
  return () => {
    metrics.trackAction(tag);
    navigationHandler.linkTo({ action: AppUrl.PHARMACY_LANDING });
  };
}

export function BenefitsPartnerIntegration() {
  const { content, getIconNode } = useBenefitsContextOnly();
  const { description, linkAction, text } = content.benefitSummary.pharmacyPartnerIntegration;
  return (
    <FeatureLink
      description={description}
      icon={getBenefitsIllustrationSource(BenefitsIllustrationAsset.INTEGRATION_ICON)}
      linkIcon={getIconNode(Icon.EXTERNAL_LINK)}
      linkText={linkAction}
      onPress={useOpenPharmacy(BENEFITS_TAGS.ACTIONS.BENEFITS_PHARMACY_INTEGRATION_LINK)}
      title={text}
    />
  );
}

export function BenefitsHalvexDirect() {
  const { linkLabel } = useBenefitsContextOnly().content.benefitSummary;
  return (
    <ExternalLink
      label={linkLabel}
      onPress={useOpenPharmacy(BENEFITS_TAGS.ACTIONS.BENEFITS_VIEW_PHARMACY_TOOLS_RESOURCES)}
    />
  );
}
