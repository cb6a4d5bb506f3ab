/*
 * Supplies the texts for finding programs: the landing screen, the categories, the results, the
 * empty result and the filters. Each text is given in English and then in Spanish through the
 * translate function, and the content index merges the whole with the detail texts. The top-level
 * keys are the names by which screens ask the context for their part, so renaming one means
 * changing the hook call that uses it.
 */
import type { Translate } from '@core/content';

import { SortBy } from '../contract';

/** By the category's name. One that is missing here is shown by that name. */
const categories = (t: Translate): Partial<Record<string, string>> => ({
  CARE: t('Care', 'Cuidados'),
  EDUCATION: t('Education', 'Educación'),
  EMERGENCY: t('Emergency', 'Emergencias'),
  FOOD: t('Food', 'Alimentos'),
  GOODS: t('Goods', 'Artículos'),
  HEALTH: t('Health', 'Salud'),
  HOUSING: t('Housing', 'Vivienda'),
  LEGAL: t('Legal', 'Ayuda legal'),
  MONEY: t('Money', 'Dinero'),
  TRANSIT: t('Transit', 'Transporte'),
  WORK: t('Work', 'Trabajo'),
});

/**
 * Placeholders such as ${zipCode} are plain text here and are filled in when the label is shown,
 * so both languages need the same names. A single program has its own text because the noun
 * changes: one gives "1 program near 46204", three give "3 programs near 46204". The landing
 * screen has three separate errors: invalidZipCode for input that fails validation,
 * zipCodeNotFound for a failed lookup and positionNotFound for a failed position. The sort labels
 * are keyed by the SortBy values themselves, so a label is found directly from the chosen order.
 */
export const searchTexts = (t: Translate) => ({
  communityResourcesLanding: {
    title: t('Community Resources', 'Recursos comunitarios'),
    heading: t('Find help near you', 'Encuentre ayuda cerca de usted'),
    subTitle: t(
      'Free and low-cost programs for food, housing, transportation and more.',
      'Programas gratuitos o de bajo costo de alimentos, vivienda, transporte y más.',
    ),
    zipCode: t('ZIP code', 'Código postal'),
    invalidZipCode: t('Enter a 5-digit ZIP code.', 'Ingrese un código postal de 5 dígitos.'),
    zipCodeNotFound: t(
      "We couldn't find that ZIP code. Check it and try again.",
      'No pudimos encontrar ese código postal. Revíselo e inténtelo de nuevo.',
    ),
    positionNotFound: t(
      "We couldn't get your location. Enter a ZIP code instead.",
      'No pudimos obtener su ubicación. Ingrese un código postal.',
    ),
    search: t('Find programs', 'Buscar programas'),
    useMyLocation: t('Use my location', 'Usar mi ubicación'),
  },
  findCommunityResources: {
    title: t('Find Resources', 'Buscar recursos'),
    placeholder: t('What do you need help with?', '¿Qué necesita?'),
    browse: t('Browse by category', 'Explorar por categoría'),
    categories: categories(t),
    emptyTitle: t('There are no categories for this area', 'No hay categorías para esta zona'),
    emptyBody: t(
      'Type what you need above, or try a nearby ZIP code.',
      'Escriba arriba lo que necesita o pruebe con un código postal cercano.',
    ),
    errorTitle: t("We couldn't load the categories", 'No pudimos cargar las categorías'),
    errorMessage: t('Check your connection and try again.', 'Revise su conexión e inténtelo de nuevo.'),
    retry: t('Try again', 'Intentar de nuevo'),
    searchAll: t('Search all programs', 'Buscar en todos los programas'),
    viewAll: t('View all', 'Ver todo'),
  },
  noResults: {
    noResultsLabel: t('No results for “${searchTerm}”', 'No hay resultados para “${searchTerm}”'),
    trySearching: t('Try a different word, or browse by category.', 'Pruebe con otra palabra o explore por categoría.'),
    searchAgain: t('Search again', 'Buscar de nuevo'),
  },
  localResourcesSearchResult: {
    oneProgram: t('1 program near ${zipCode}', '1 programa cerca de ${zipCode}'),
    programs: t('${count} programs near ${zipCode}', '${count} programas cerca de ${zipCode}'),
    miles: t('miles', 'millas'),
    showMore: t('${count} more', '${count} más'),
    showLess: t('Show less', 'Mostrar menos'),
    clearAll: t('Clear all', 'Borrar todo'),
    filter: t('Filter', 'Filtrar'),
    loadMore: t('Show more programs', 'Mostrar más programas'),
    sortBy: { [SortBy.DISTANCE]: t('Closest', 'Más cercanos'), [SortBy.RELEVANCE]: t('Best match', 'Más relevantes') },
  },
  filterResources: {
    header: t('Filter programs', 'Filtrar programas'),
    personalFilters: t('Choose what applies to you', 'Elija lo que corresponda a su caso'),
    submitFiltersAccessibilityLabel: t('Apply filters', 'Aplicar filtros'),
    clearAll: t('Clear all', 'Borrar todo'),
  },
});
