/*
 * Builds the wording for a provider’s further details: affiliations with their filter and sort
 * choices, locations, licenses, procedures and page titles. Most labels sit under fixed names, but
 * sort labels and page titles are keyed by enum values, so a caller can go straight from the
 * current sort or page type to its text. The translator is applied anew on each call and nothing
 * is cached. None of the texts contains a marker, so they can be displayed without filling in
 * values.
 */
import type { Translate } from '@core/content';
import { ProviderFinder } from '@core/models';

import { ProviderInformationType as Type } from '../../constants';

/**
 * Read when the module loads, because its members become the keys of sortToLabelMap; the page
 * types are read only when information is called. Both maps list their keys by hand, so a new sort
 * order or page type needs an entry here, or its lookup gives undefined. With
 * AffiliationsSort.Distance, for example, the map returns the "Distance" label. Some headings
 * occur twice, such as "Counties Serviced" in providerMoreDetails.titles and again in
 * screenTitles, and both need the same edit to stay alike. noneFits concerns a filter without
 * matches, while infoNotAvailable and notAvailable stand for absent information.
 */
const { AffiliationsSort } = ProviderFinder;

/** The second tab, and the pages that it leads to. */
export const information = (t: Translate) => ({
  licenseNumbers: {
    licenseDescription: t(
      'A license number names the state that lets this provider practice.',
      'Un número de licencia indica el estado que autoriza a este proveedor a ejercer.',
    ),
  },
  procedureDetails: {
    description: t('Description', 'Descripción'),
    included: t('What Is Included', 'Qué incluye'),
    infoNotAvailable: t('Information is not available.', 'La información no está disponible.'),
    services: t('Services', 'Servicios'),
  },
  providerAffiliations: {
    filter: t('Filter', 'Filtrar'),
    noneFits: t('No affiliation fits your filter.', 'Ninguna afiliación coincide con su filtro.'),
    sort: t('Sort', 'Ordenar'),
  },
  providerAffiliationsFilter: {
    allSpecialties: t('All Specialties', 'Todas las especialidades'),
    allTypes: t('All Provider Types', 'Todos los tipos de proveedor'),
    apply: t('Apply', 'Aplicar'),
    providerTypeHeader: t('Provider Type', 'Tipo de proveedor'),
    specialityTypeHeader: t('Specialty', 'Especialidad'),
    title: t('Filter Affiliations', 'Filtrar afiliaciones'),
  },
  providerAffiliationsSort: {
    apply: t('Apply', 'Aplicar'),
    sortToLabelMap: {
      [AffiliationsSort.AtoZ]: t('Name: A to Z', 'Nombre: de la A a la Z'),
      [AffiliationsSort.Distance]: t('Distance', 'Distancia'),
      [AffiliationsSort.ZtoA]: t('Name: Z to A', 'Nombre: de la Z a la A'),
    },
    sortTypeHeader: t('Sort By', 'Ordenar por'),
    title: t('Sort Affiliations', 'Ordenar afiliaciones'),
  },
  providerLocations: {
    directions: t('Get Directions', 'Cómo llegar'),
    showOnMap: t('Show on Map', 'Mostrar en el mapa'),
    title: t('Locations', 'Ubicaciones'),
  },
  providerMoreDetails: {
    accessible: t('Accessible with a wheelchair', 'Accesible en silla de ruedas'),
    anyGender: t('All patients', 'Todos los pacientes'),
    men: t('Men', 'Hombres'),
    notAvailable: t('Not Available', 'No disponible'),
    titles: {
      acceptingMedicaid: t('Accepts Medicaid', 'Acepta Medicaid'),
      accessibility: t('Accessibility', 'Accesibilidad'),
      accreditationStatus: t('Accreditation', 'Acreditación'),
      agePreference: t('Patient Ages', 'Edad de los pacientes'),
      areaOfExpertise: t('Areas of Expertise', 'Áreas de especialización'),
      countiesServiced: t('Counties Serviced', 'Condados atendidos'),
      culturalCompetenceTraining: t('Cultural Competence Training', 'Capacitación en competencia cultural'),
      doingBusinessAs: t('Doing Business As', 'Nombre comercial'),
      genderPreference: t('Patients Seen', 'Pacientes que atiende'),
      languagesAtPractice: t('Languages at the Practice', 'Idiomas en el consultorio'),
      licenseTypes: t('License Type', 'Tipo de licencia'),
      nationalProviderIdentifier: t('National Provider Identifier (NPI)', 'Identificador de proveedor nacional (NPI)'),
      specialtiesAndInsurance: t('Specialties and Insurance', 'Especialidades y seguro'),
      stateLicense: t('State License', 'Licencia estatal'),
      statesServiced: t('States Serviced', 'Estados atendidos'),
      storeNumber: t('Store Number', 'Número de tienda'),
      typeOfPharmacy: t('Type of Pharmacy', 'Tipo de farmacia'),
      website: t('Website', 'Sitio web'),
    },
    viewAll: t('View All', 'Ver todo'),
    viewPlans: t('View Accepted Plans', 'Ver planes aceptados'),
    visitWebsite: t('Visit Website', 'Visitar sitio web'),
    women: t('Women', 'Mujeres'),
  },
  screenTitles: {
    [Type.AFFILIATIONS]: t('Affiliations', 'Afiliaciones'),
    [Type.COUNTIES_SERVICED]: t('Counties Serviced', 'Condados atendidos'),
    [Type.INSURANCE_PLANS]: t('Accepted Plans', 'Planes aceptados'),
    [Type.LICENSE_NUMBERS]: t('License Numbers', 'Números de licencia'),
    [Type.PHARMACY_FEATURES]: t('Pharmacy Features', 'Características de la farmacia'),
    [Type.PROCEDURE]: t('Procedure', 'Procedimiento'),
    [Type.PROVIDER_REVIEWS]: t('Ratings', 'Calificaciones'),
    [Type.RATE_PROVIDER]: t('Add a Review', 'Agregar una opinión'),
    [Type.RECOGNITIONS]: t('Recognitions', 'Reconocimientos'),
    [Type.SERVICES]: t('Services', 'Servicios'),
    [Type.SPECIALTY]: t('Specialty', 'Especialidad'),
    [Type.STATES_SERVICED]: t('States Serviced', 'Estados atendidos'),
  },
});
