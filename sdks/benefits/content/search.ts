/*
 * Supplies the wording for searching benefits: the category tiles, the results list with its
 * filters, and the detail view of a single benefit. The three sections follow that path from
 * browsing to results to details, and they share no values, so a label that appears in two of them
 * is translated in each. Results come in two kinds, benefits and procedures, with their own titles
 * and descriptions. Choosing a procedure leads out of this search to Find Care, which is why a
 * confirmation popup has its own text here. Counts and search terms are left as named markers for
 * the caller to fill.
 */
import type { Translate } from '@core/content';

/**
 * Category labels contain a line break placed by hand for each language, so a new translation
 * needs its own. Fill markers by name, not position: with benefitsCount 4 and searchKeyword
 * "x-ray", English puts the 4 first and Spanish puts it last. The not-found text uses
 * benefitSearch instead of searchKeyword. The popup message quotes its own button, so change it
 * together with the continue label. In the details, unknown prior authorization reads "May be
 * required", which keeps it distinct from "Not required". Each tooltipDescription key repeats the
 * key of the label it explains, so rename both together.
 */
export const search = (t: Translate) => ({
  benefitNlpCategory: {
    emergencyCare: t('Emergency\nCare', 'Cuidados de\nemergencia'),
    mentalHealth: t('Mental\nHealth', 'Salud\nmental'),
    officeVisits: t('Office\nVisits', 'Visitas al\nconsultorio'),
    preventiveServices: t('Preventive\nServices', 'Servicios\npreventivos'),
    therapyServices: t('Therapy\nServices', 'Servicios de\nterapia'),
    title: t('Browse by Category', 'Buscar por categoría'),
    urgentCare: t('Urgent\nCare', 'Atención de\nurgencia'),
  },
  benefitNlpSearch: {
    cancel: t('Cancel', 'Cancelar'),
    clearAll: t('Clear All', 'Borrar todo'),
    noFilteredResults: t('No results match these filters.', 'Ningún resultado coincide con estos filtros.'),
    notCovered: t('Not Covered', 'Sin cobertura'),
    procedureResultDescriptionContent: t(
      'These are services and treatments related to your search.',
      'Son servicios y tratamientos relacionados con su búsqueda.',
    ),
    procedureResultDescriptionTitle: t('Procedure Results', 'Resultados de procedimientos'),
    procedureTitle: t('Procedures', 'Procedimientos'),
    refineBenefits: {
      providerNetwork: t('Provider Network', 'Red de proveedores'),
      serviceLocation: t('Service Location', 'Lugar del servicio'),
    },
    reroRaroConfirmationPopup: {
      continue: t('Continue', 'Continuar'),
      message: t(
        'Choose “Continue” to see in-network doctors, other professionals and costs. Your current search won’t be kept. To search again, choose “My Plans” in the main navigation and then “Medical Benefits”.',
        'Elija “Continuar” para ver médicos de la red, otros profesionales y costos. Su búsqueda actual no se guardará. Para volver a buscar, elija “Mis planes” en la navegación principal y luego “Beneficios médicos”.',
      ),
      returnToBenefits: t('Return to Benefits Search', 'Volver a la búsqueda de beneficios'),
      title: t('Continue to Find Care', 'Continuar a Buscar atención'),
    },
    searchPlaceholder: t('Enter benefit name', 'Nombre del beneficio'),
    searchResultAlertErrorMessage: t(
      'Please give us time to fix it. Then, try again.',
      'Denos tiempo para solucionarlo. Luego, vuelva a intentarlo.',
    ),
    searchResultBenefitCoverage: t('Benefits Coverage', 'Cobertura de beneficios'),
    searchResultDescriptionContent: t(
      'These are listed below and include, based on your plan, deductible, coinsurance and copayment details as well as if prior authorization is required.',
      'Aparecen a continuación e incluyen, según su plan, los detalles del deducible, el coseguro y el copago, y si se requiere autorización previa.',
    ),
    searchResultDescriptionTitle: t('Benefit Results', 'Resultados de beneficios'),
    searchResultFilter: t('Filter (${filterCount})', 'Filtrar (${filterCount})'),
    searchResultFilterButton: t('View ${resultsCount} Results', 'Ver resultados (${resultsCount})'),
    searchResultFilterDrawerTitle: t('Filter By', 'Filtrar por'),
    searchResultHeader: t('Service', 'Servicio'),
    searchResultKeywordSearchError: t('Some Error Occured', 'Ocurrió un error'),
    searchResultNoDetailsFound: t('No Benefits Details Found', 'No se encontraron detalles del beneficio'),
    searchResultNotFound: t(
      'We couldn’t find results for "${benefitSearch}"',
      'No encontramos resultados para "${benefitSearch}"',
    ),
    searchResultNotFoundContent: t(
      'Please re-enter the benefit name or search for another benefit.',
      'Vuelva a escribir el nombre del beneficio o busque otro.',
    ),
    searchResultsFound: t(
      '${benefitsCount} results for "${searchKeyword}"',
      'Resultados para "${searchKeyword}": ${benefitsCount}',
    ),
    showCareandCostOptions: t(
      'Show Care & Cost options for procedures related to ${searchKeyword}',
      'Mostrar opciones de atención y costos de procedimientos relacionados con ${searchKeyword}',
    ),
    showLess: t('Show Less', 'Mostrar menos'),
    showMore: t('Show More', 'Mostrar más'),
    treatmentListHeader: t(
      'When you select a procedure, you will be taken to our Find Care experience.',
      'Al seleccionar un procedimiento, irá a Buscar atención.',
    ),
    treatmentListHeaderDesc: t(
      'Select a procedure to find care options, including in-network doctors and other healthcare professionals and costs.',
      'Seleccione un procedimiento para ver opciones de atención, como médicos y otros profesionales de la red, y sus costos.',
    ),
    viewProcedures: t('View Procedures', 'Ver procedimientos'),
    viewTreatmentDescription: t(
      'Your search includes two types of results:',
      'Su búsqueda incluye dos tipos de resultados:',
    ),
  },
  benefitNlpSearchDetails: {
    benefitsIncluded: t(
      'These benefits count toward the same limit:',
      'Estos beneficios cuentan para el mismo límite:',
    ),
    category: t('Category', 'Categoría'),
    costSharesTitle: t('What You Pay', 'Lo que usted paga'),
    deductibleApplies: t('Deductible applies', 'Se aplica el deducible'),
    excludedServicesTitle: t('Excluded Services', 'Servicios excluidos'),
    includedServicesTitle: t('Included Services', 'Servicios incluidos'),
    limitationsTitle: t('Limitations', 'Limitaciones'),
    priorAuthorization: t('Prior authorization', 'Autorización previa'),
    priorAuthorizationValues: {
      notRequired: t('Not required', 'No se requiere'),
      required: t('Required', 'Se requiere'),
      unknown: t('May be required', 'Podría requerirse'),
    },
    remaining: t('Remaining', 'Restante'),
    serviceDeductible: t('Service deductible', 'Deducible del servicio'),
    serviceDetailsTitle: t('Service Details', 'Detalles del servicio'),
    serviceLimitsTitle: t('Service Limits', 'Límites de servicio'),
    serviceLocation: t('Service location', 'Lugar del servicio'),
    serviceType: t('Service type', 'Tipo de servicio'),
    sharedServiceLimit: t('Shared Service Limit', 'Límite de servicio compartido'),
    tooltipDescription: {
      deductibleApplies: t(
        'Whether you pay your deductible before your plan starts paying for this service.',
        'Indica si usted paga su deducible antes de que su plan empiece a pagar este servicio.',
      ),
      priorAuthorization: t(
        'Some services need your plan’s approval before you get them. Your doctor asks for it.',
        'Algunos servicios necesitan la aprobación de su plan antes de recibirlos. Su médico la solicita.',
      ),
      serviceDeductible: t(
        'A separate amount that you pay first for this service, before your plan starts paying.',
        'Un monto aparte que usted paga primero por este servicio, antes de que su plan empiece a pagar.',
      ),
      serviceLocation: t(
        'Where you get the service. What you pay can differ from place to place.',
        'El lugar donde recibe el servicio. Lo que paga puede variar de un lugar a otro.',
      ),
      serviceType: t('The part of your plan that covers this service.', 'La parte de su plan que cubre este servicio.'),
    },
    unavailable: t('Unavailable', 'No disponible'),
    used: t('Used', 'Usado'),
  },
});
