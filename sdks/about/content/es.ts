/*
 * The Spanish wording of the About screens. Its AboutContent annotation makes the compiler refuse
 * a missing or an extra key, but an untranslated text would pass, since the values are plain
 * strings.
 */
import type { AboutContent } from './en';

export const es: AboutContent = {
  aboutLanding: {
    header: 'Acerca de la aplicación',
    menuScreens: {
      aboutUs: 'Quiénes somos',
      accessibility: 'Accesibilidad',
      fileGrievanceOrAppeal: 'Presentar una queja o apelación',
      legal: 'Información legal',
      nondiscrimination: 'No discriminación',
      privacy: 'Privacidad',
      wasteFraudAbuse: 'Despilfarro, fraude y abuso',
    },
  },
  faqLanding: {
    header: 'Preguntas frecuentes',
    menuScreens: { tavrinFaq: 'Preguntas sobre Tavrin Health', videoFaq: 'Preguntas sobre las videoconsultas' },
  },
  privacyPolicy: { title: 'Privacidad' },
};
