/*
 * Holds the wording of the badges screen in English and Spanish, including its loading, empty and
 * error texts. Each `t` call gives the English text first and the Spanish one second, under a key
 * common to both.
 */
import { inBothLanguages } from '@core/content';

/**
 * `nextLevel` has a named placeholder, unlike the `%s` of the action plans, so `{level}` must stay
 * untranslated in both texts: with "Gold" it reads "Next: Gold" or "Siguiente: Gold".
 */
export const badges = inBothLanguages((t) => ({
  aboutDescription: t(
    'Each badge has levels. You climb them by taking care of your health.',
    'Cada insignia tiene niveles. Los sube cuidando su salud.',
  ),
  aboutTitle: t('How badges work', 'Cómo funcionan las insignias'),
  ajaxPendingText: t('Loading your badges…', 'Cargando sus insignias…'),
  description: t(
    'Every healthy habit brings you closer to the next one.',
    'Cada hábito saludable le acerca a la próxima.',
  ),
  empty: t('You have no badges yet.', 'Todavía no tiene insignias.'),
  errors: {
    apiErrors: {
      uknGet: t(
        'We’re sorry, but we couldn’t load your badges. Please try again.',
        'Lo sentimos, pero no pudimos cargar sus insignias. Vuelva a intentarlo.',
      ),
    },
  },
  nextLevel: t('Next: {level}', 'Siguiente: {level}'),
  title: t('My Badges', 'Mis insignias'),
  viewBadges: t('How badges work', 'Cómo funcionan las insignias'),
}));
