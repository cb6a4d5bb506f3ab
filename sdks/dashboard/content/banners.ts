/*
 * Holds the English and Spanish texts of the dashboard's banners and alerts, grouped by banner.
 * The benefits group also takes in the plan progress texts and a link.
 */
import type { Translate } from '@core/content';
import { outsideUrl } from '@platform/settings';

import { planProgressTexts } from './legacy';

/**
 * The link sits among the texts because the banner's hook reads both from content.benefits and
 * passes the link on to navigation when it is pressed.
 */
const nationsBenefitsTexts = (t: Translate) => ({
  nationsBenefitsBannerTitle: t('About your extra benefits', 'Acerca de sus beneficios adicionales'),
  nationsBenefitsBannerMessage: t(
    'NationsBenefits manages your allowances and your benefits card.',
    'NationsBenefits administra sus asignaciones y su tarjeta de beneficios.',
  ),
  nationsBenefitsBannerShowMoreMessage: t(
    'NationsBenefits is an independent company. Its website has your latest balances, and its own terms and privacy policy.',
    'NationsBenefits es una empresa independiente. Su sitio web tiene sus saldos más recientes, y sus propios términos y política de privacidad.',
  ),
  nationsBenefitsBannerLinkText: t('Visit their website', 'Visitar el sitio web'),
  nationsBenefitsLink: outsideUrl('https://www.allowance-card.example/members'),
  showLess: t('Show less', 'Mostrar menos'),
  showMore: t('Show more', 'Mostrar más'),
});

/**
 * benefits merges two sets of texts into one flat object. A key present in both would take its
 * value from planProgressTexts, which is spread last, so the names have to stay distinct.
 * switcherMessage names its parts description and accessNewPlanButton where the two alerts use
 * body and link, so a component written for one shape cannot read the other.
 */
export const bannerTexts = (t: Translate) => ({
  benefits: { ...nationsBenefitsTexts(t), ...planProgressTexts(t) },
  brandChangeAlert: {
    title: t('We have a new name', 'Tenemos un nuevo nombre'),
    body: t('Your benefits, doctors and ID card stay the same.', 'Sus beneficios, médicos y tarjeta siguen igual.'),
    link: t('Learn more', 'Más información'),
  },
  medicareOnboardingGuideAlert: {
    title: t('Get the most from your plan', 'Aproveche al máximo su plan'),
    body: t(
      'Our guide shows you around your Medicare benefits in a few minutes.',
      'Nuestra guía le muestra sus beneficios de Medicare en pocos minutos.',
    ),
    link: t('Open the guide', 'Abrir la guía'),
  },
  switcherMessage: {
    title: t('Your new plan is ready', 'Su nuevo plan está listo'),
    description: t(
      'Your Medicaid plan has ended. Log in to your new plan to see its benefits and ID card.',
      'Su plan de Medicaid terminó. Inicie sesión en su nuevo plan para ver sus beneficios y su tarjeta.',
    ),
    accessNewPlanButton: t('Go to my new plan', 'Ir a mi nuevo plan'),
  },
});
