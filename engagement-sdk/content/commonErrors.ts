/*
 * Holds the general message for content that could not be retrieved, in English and Spanish,
 * nested under errors and apiErrors.
 */
import { inBothLanguages } from '@core/content';

export const commonErrors = inBothLanguages((t) => ({
  errors: {
    apiErrors: {
      uknGet: t(
        'We’re sorry, but we encountered an error while retrieving your content. Please try again or contact us for support.',
        'Lo sentimos, pero encontramos un error al recuperar su contenido. Vuelva a intentarlo o póngase en contacto con nosotros para recibir asistencia.',
      ),
    },
  },
}));
