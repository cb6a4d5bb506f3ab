/*
 * Builds the About feature's wording and its legal pages in both languages. Each builder gets a
 * `t` that takes the English text and then the Spanish, and describes the content once for both.
 * The legal pages are merged from one function per topic into a single object keyed by section, so
 * where two topics used the same key, the later one would win.
 */
import { inBothLanguages } from '@core/content';

import type { LegalContent } from '../contract';
import { accessibilitySections } from './legal/accessibility';
import { noticeSections } from './legal/notices';
import { privacySections } from './legal/privacy';
import { questionSections } from './legal/questions';
import { termsSections } from './legal/terms';

/**
 * Each pair of texts stands in one call, so neither language can lack a key that the other has.
 */
export const defaultContent = inBothLanguages((t) => ({
  aboutLanding: {
    header: t('About the App', 'Acerca de la aplicación'),
    menuScreens: {
      aboutUs: t('About Us', 'Quiénes somos'),
      accessibility: t('Accessibility', 'Accesibilidad'),
      fileGrievanceOrAppeal: t('File a Grievance or Appeal', 'Presentar una queja o apelación'),
      legal: t('Legal', 'Información legal'),
      nondiscrimination: t('Nondiscrimination', 'No discriminación'),
      privacy: t('Privacy', 'Privacidad'),
      wasteFraudAbuse: t('Waste, Fraud, and Abuse', 'Despilfarro, fraude y abuso'),
    },
  },
  faqLanding: {
    header: t('Frequent Questions', 'Preguntas frecuentes'),
    menuScreens: {
      tavrinFaq: t('Tavrin Health FAQs', 'Preguntas sobre Tavrin Health'),
      videoFaq: t('Video Chat FAQs', 'Preguntas sobre las videoconsultas'),
    },
  },
  privacyPolicy: { title: t('Privacy', 'Privacidad') },
}));

/**
 * Taken from the English result, which has the same shape as the Spanish because one builder makes
 * both.
 */
export type AboutContent = typeof defaultContent.EN;

/** Sample wording. An operator must replace it with texts that its own counsel has approved. */
export const legalContent = inBothLanguages((t): LegalContent => ({
  ...accessibilitySections(t),
  ...noticeSections(t),
  ...privacySections(t),
  ...questionSections(t),
  ...termsSections(t),
}));
