/*
 * Supplies the wording for filtering and sorting search results, grouped by the part of the screen
 * that shows it. All texts are produced when filters is called, so another language needs another
 * call with its own t. Placeholders such as mileStep and filterCount stay in the texts, to be
 * filled once the values are known.
 */
import type { Translate } from '@core/content';
import { ProviderFinder } from '@core/models';

/**
 * Needed at runtime because the sort labels use its members as computed keys.
 */
const { SearchSort } = ProviderFinder;

export function filters(t: Translate) {
  // Four groups below share this one label, so a change here reaches all of them.
  const apply = t('Apply', 'Aplicar');
  // Shared by the affiliation filter and the list of all filters.
  const clear = t('Clear', 'Borrar');
  // The choice pattern skips t because it holds just placeholders and a colon: group “Distance”
  // and option “10” give “Distance: 10”. Both health system labels end in a space so that a name
  // can follow directly; trimming them would glue the two together. Spanish puts filterCount after
  // a colon, “Seleccionados: 1”, which spares the text a singular form. A further sort order needs
  // its own entry in sortToLabelMap, as no return type here demands one.
  return {
    addSearchFilter: {
      careAndCostOptions: {
        description: t(
          'Choose a service to see its cost at each provider in your results.',
          'Elija un servicio para ver su costo con cada proveedor de sus resultados.',
        ),
        title: t('What Kind of Visit?', '¿Qué tipo de visita?'),
      },
      title: t('Filter', 'Filtro'),
    },
    affiliationFilter: {
      any: t('Any', 'Cualquiera'),
      apply,
      clear,
      noMatch: t('Nothing of that name was found nearby.', 'No se encontró nada con ese nombre cerca.'),
      searchTitle: t('Search by name', 'Buscar por nombre'),
      titles: {
        group: t('Physician Group', 'Grupo de médicos'),
        hospital: t('Hospital Affiliation', 'Afiliación hospitalaria'),
      },
    },
    appliedSearchFilters: { choice: '${group}: ${option}' },
    distanceSlider: {
      label: t('Distance', 'Distancia'),
      mileStep: t('Within ${mileStep} Miles', 'A ${mileStep} millas o menos'),
    },
    keySearchFilters: {
      ableToServeAsPcp: t('Can Be My Primary Care Provider', 'Puede ser mi proveedor de atención primaria'),
      acceptsNewPatients: t('Accepts New Patients', 'Acepta nuevos pacientes'),
      onlineScheduling: t('Online Scheduling', 'Citas en línea'),
    },
    moreSearchFilters: {
      moreFilters: t('More Filters', 'Más filtros'),
      selectedFilters: t('${filterCount} selected', 'Seleccionados: ${filterCount}'),
      viewAll: t('View All Filters', 'Ver todos los filtros'),
    },
    primeGroupFilter: {
      apply,
      noPreferences: t('No Preference', 'Sin preferencia'),
      otherSystem: t('Health System: ', 'Sistema de salud: '),
      ownSystem: t('Your Health System: ', 'Su sistema de salud: '),
      title: t('Medical Group', 'Grupo médico'),
    },
    searchFilter: { apply, title: t('Filters', 'Filtros') },
    sortBy: {
      apply,
      learnMore: t('Learn More', 'Más información'),
      personalizedMatchDescription: t(
        'Orders providers by how well they fit your health needs, as far as we know them.',
        'Ordena a los proveedores según se ajusten a sus necesidades de salud, hasta donde las conocemos.',
      ),
      sortToLabelMap: {
        [SearchSort.Distance]: t('Distance', 'Distancia'),
        [SearchSort.PersonalizedMatch]: t('Personalized Match', 'Coincidencia personalizada'),
      },
      title: t('Sort By', 'Ordenar por'),
    },
    viewAllSearchFilters: {
      clear,
      hospitalAffiliation: t('Hospital Affiliation', 'Afiliación hospitalaria'),
      noMatch: t('No filter has that name.', 'Ningún filtro tiene ese nombre.'),
      physicianAssociationAffiliation: t('Physician Group', 'Grupo de médicos'),
      searchFilters: t('Search filters', 'Buscar filtros'),
      title: t('All Filters', 'Todos los filtros'),
      yourHealthSystem: t('Your Health System', 'Su sistema de salud'),
      yourMedicalGroup: t('Your Medical Group', 'Su grupo médico'),
    },
  };
}
