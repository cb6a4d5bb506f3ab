/*
 * Handles a press on a benefit tool: it records the action, then opens a partner page, an outside
 * link or a screen of the app.
 */
import { handleLinkNavigation } from '@core/device';
import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitTool } from '../../content/tools';
import { BenefitsURLConfig } from '../../contract';
import { usePartnerPage } from '../../hooks/usePartnerPage';
import { formatLink } from './formatLink';

const { ASK_A_DENTIST, DENTAL_HEALTH_ASSESSMENT } = Benefits.DentalTools;

export function useBenefitTools() {
  const { content, getIconNode, metrics, navigationHandler, styles } = useBenefitsContextOnly();
  const { browser, openPage } = usePartnerPage();

  function onBenefitToolLinkPress({ dentalTool, link, linkAction, linkType, text }: BenefitTool) {
    // Comes first because the branches below return early. Tools without link text are recorded
    // under their title.
    metrics.trackAction(formatLink(linkAction ?? text));
    // Checked before the link type, so the assessment opens its configured page whatever link the
    // content gives it.
    if (dentalTool === DENTAL_HEALTH_ASSESSMENT) return openPage(BenefitsURLConfig.DENTAL_ASSESSMENT);
    // A tool without a link type also counts as external.
    if (linkType !== Benefits.LinkType.INTERNAL) return handleLinkNavigation(link);
    // Ask a Dentist is the one target that gets parameters, the dental categories from the
    // content.
    navigationHandler.linkTo({
      action: link,
      params: dentalTool === ASK_A_DENTIST ? content.dentalCategories : undefined,
    });
  }

  return { browser, getIconNode, onBenefitToolLinkPress, styles: styles.benefitTools };
}
