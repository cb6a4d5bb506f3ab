import { inBothLanguages } from '@core/content';

/** What several screens say. */
export const common = inBothLanguages((t) => ({
  back: t('Back', 'Atrás'),
  moveToTop: t('Move To Top', 'Volver arriba'),
  search: t('Search', 'Buscar'),
  tryAgain: t('Try Again', 'Intentar de nuevo'),
}));
