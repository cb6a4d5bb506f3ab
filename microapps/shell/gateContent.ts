import { inBothLanguages } from '@core/content';

export const gateContent = inBothLanguages((t) => ({
  loading: t('Loading', 'Cargando'),
  errorTitle: t('We couldn’t load this page', 'No pudimos cargar esta página'),
  errorMessage: t(
    'Check your connection and try again. If it keeps happening, come back a little later.',
    'Compruebe su conexión e intente de nuevo. Si sigue ocurriendo, vuelva un poco más tarde.',
  ),
  tryAgain: t('Try again', 'Intentar de nuevo'),
}));
