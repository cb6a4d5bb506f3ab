/*
 * Turns a vendor entry into the texts, form and press handler of its card. The vendor's name fills
 * the labels and the tracking tag, while its key selects the partner page to open.
 */
import { formatLabel } from '@core/format';
import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';
import { usePartnerPage } from '../../hooks/usePartnerPage';
import type { SsoVendor } from './ssoVendors';

export function useBenefitSsoCard({ buttonType, key, name }: SsoVendor) {
  const {
    content: { benefitSSOCard: content },
    metrics,
    styles,
  } = useBenefitsContextOnly();
  const { browser, openPage } = usePartnerPage();

  function onLinkPress() {
    metrics.trackAction(formatLabel(BENEFITS_TAGS.ACTIONS.BENEFITS_SSO_LINK, { linkText: name }));
    openPage(key);
  }

  // A vendor without a buttonType yields isButton false, so Melvane View gets the link form and
  // KPX the button form.
  return {
    browser,
    buttonText: formatLabel(content.buttonText, { vendor: name }),
    content,
    descriptionHeader: formatLabel(content.descriptionHeader, { vendor: name }),
    isButton: buttonType === Benefits.ButtonType.BUTTON,
    onLinkPress,
    parts: styles.parts,
  };
}
