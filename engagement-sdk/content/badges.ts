import { inBothLanguages } from '@core/content';

export const badges = inBothLanguages((t) => ({
  ajaxPendingText: t('Loading your badges…', 'Cargando sus insignias…'),
  errors: {
    apiErrors: {
      uknGet: t(
        'We’re sorry, but we couldn’t load your badges. Please try again.',
        'Lo sentimos, pero no pudimos cargar sus insignias. Vuelva a intentarlo.',
      ),
    },
  },
}));
