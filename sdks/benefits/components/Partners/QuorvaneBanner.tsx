/*
 * Shows a card that leads to the contact page, exposed to assistive technology as a link. A press
 * is recorded under the banner's own tag before navigation starts.
 */
import { AppUrl, Icon } from '@core/models';
import { CTACard } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';

export function QuorvaneBanner() {
  const { content, getIconNode, metrics, navigationHandler } = useBenefitsContextOnly();
  const { subTitle, title } = content.benefitSummary.quorvaneBanner;

  function handleQuorvaneLink() {
    metrics.trackAction(BENEFITS_TAGS.ACTIONS.QUORVANE);
    navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  }

  return (
    <CTACard
      icon={getIconNode(Icon.TRUST)}
      onPress={handleQuorvaneLink}
      role="link"
      subtitle={subTitle}
      testID="benefits.quorvaneBanner.contactUs"
      title={title}
    />
  );
}
