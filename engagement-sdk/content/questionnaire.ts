import { inBothLanguages } from '@core/content';

import { combineTranslatables } from './translatable';

const clinicalContent = inBothLanguages((t) => ({
  apiError: t(
    'We’re sorry, but we encountered an error. Please try again or contact support.',
    'Lo sentimos, pero encontramos un error. Vuelva a intentarlo o póngase en contacto con el soporte.',
  ),
  buttonReload: t('Reload', 'Recargar'),
  defaultGet: t(
    "Sorry, we couldn't load your questionnaire card. Please try again later.",
    'Lo sentimos, no pudimos cargar su tarjeta de cuestionario. Por favor, inténtelo de nuevo más tarde',
  ),
  header: t('Manage My Health', 'Manejar Mi salud'),
  loading: t('Retrieving the questionnaire info...', 'Obteniendo la información del cuestionario...'),
}));

export const questionnaire = combineTranslatables({ clinicalContent });
