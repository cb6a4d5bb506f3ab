/*
 * Holds the texts shown after an assessment is completed: the recommendations, the way to all of
 * them, and what to say when they fail to load.
 */
import { inBothLanguages } from '@core/content';

/**
 * A failure to load has its own group with a reload button, apart from noRecommendationsText,
 * which is no error. The accessibility texts say more than the short visible labels, so both
 * change together.
 */
export const postAssessmentSummary = inBothLanguages((t) => ({
  doneButton: t('Done', 'Listo'),
  imageAccessibilityText: t('Assessment Completed Image', 'Imagen de evaluación completada'),
  noRecommendationsText: 'You have already participated in the assessment.',
  recommendationError: {
    errorReloadButton: {
      accessibilityHint: t(
        'On click of reload button it will reload recommendations.',
        'Al hacer clic en el botón de recarga, volverá a cargar las recomendaciones.',
      ),
      text: t('Reload', 'Recargar'),
    },
    errorText: t(
      "Sorry, we couldn't load your recommendations. Please try again later.",
      'Lo sentimos, no pudimos cargar tus recomendaciones. Por favor, inténtelo de nuevo más tarde.',
    ),
  },
  recommendationsTitle: t('Recommendations', 'Recomendaciones'),
  retakeAssessment: 'Retake assessment',
  viewAll: t('View all', 'Ver todo'),
  viewAllAccessibilityText: t('view all available recommendations', 'ver todas las recomendaciones disponibles'),
}));
