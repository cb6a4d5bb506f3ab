/*
 * Supplies the wording shown around a member's plan cards: the yearly notice of plan changes,
 * excluded services, coverage selection and the value-based provider text. Besides text it holds
 * two date templates that bound the enrollment period message. Labels for excluded coverage are
 * keyed by code and pass through codeMap, while the rest are plain nested strings. Several strings
 * carry named markers that have to be filled with years, a coverage name or a link before they are
 * displayed.
 */
import type { Translate } from '@core/content';

import { codeMap } from './codeMap';

/**
 * The markers are literal text because the strings use ordinary quotes, not backticks. With
 * currentYear 2030 the period runs from 2030-09-12 to 2030-12-07, and nextYear should then be 2031
 * so that the notice compares 2030 with 2031. The dates skip t because they are data to be parsed,
 * so keep the year-month-day form with two-digit months and days. A marker may move within a
 * sentence but not change its name: coverageTypeName comes first in the English
 * medicalCoverageTypeName and last in the Spanish. The $0 amounts are plain text, since no brace
 * follows the dollar sign.
 */
export const planCards = (t: Translate) => ({
  annualNoticeOfChangeDocuments: {
    annualEnrollmentPeriodDescription: t(
      'Please review your ${nextYear} plan information, which is now available. No action is required – your membership will automatically renew in December of this year.',
      'Revise la información de su plan para ${nextYear}, que ya está disponible. No se requiere ninguna acción: su membresía se renovará automáticamente en diciembre de este año.',
    ),
    annualEnrollmentPeriodEndDate: '${currentYear}-12-07',
    annualEnrollmentPeriodStartDate: '${currentYear}-09-12',
    annualEnrollmentPeriodTitle: t('New Plan Documents Available', 'Nuevos documentos del plan disponibles'),
    annualNoticeOfChangeElectronicDelivery: t(
      'Want to know about your upcoming ${nextYear} plan benefits? ${annualNoticeOfChangeElectronicDeliveryLink}',
      '¿Quieres saber sobre los próximos beneficios de tu plan para ${nextYear}? ${annualNoticeOfChangeElectronicDeliveryLink}',
    ),
    annualNoticeOfChangeElectronicDeliveryLabel: t(
      'Sign up for electronic delivery of your plan documents.',
      'Regístrate para recibir de manera electrónica los documentos de tu plan.',
    ),
    downloadSuccessMessage: t('Download Successful', 'Descarga exitosa'),
    planInfoDrawer: {
      buttonTitle: t('Contact Us', 'Contáctenos'),
      description: t(
        'We’ve made your plan information easier to find. Your ${nextYear} Annual Notice of Changes compares your ${currentYear} benefits with your ${nextYear} benefits.\n\nContact us if you have questions. Your membership renews automatically in December.\n\nChoose a document to view:',
        'Ahora es más fácil encontrar la información de su plan. Su Aviso Anual de Cambios de ${nextYear} compara sus beneficios de ${currentYear} con los de ${nextYear}.\n\nContáctenos si tiene preguntas. Su membresía se renueva automáticamente en diciembre.\n\nElija un documento para ver:',
      ),
      title: t('${nextYear} Plan Information', 'Información del plan ${nextYear}'),
    },
    viewDocuments: t('View Documents', 'Ver documentos'),
  },
  error: {
    message: t(
      "Sorry, looks like something isn't working. Please give us some time to fix it. Then, try again",
      'Lo sentimos, parece que hay un problema. Le pedimos algo de tiempo para solucionarlo. Luego, vuelva a intentarlo',
    ),
  },
  excludedCoverageCodes: codeMap({
    COSMETIC: t('Cosmetic Surgery', 'Cirugía estética'),
    EXPERIMENTAL: t('Experimental Treatments', 'Tratamientos experimentales'),
    LONG_TERM_CARE: t('Long-Term Care', 'Cuidado a largo plazo'),
    PRIVATE_DUTY_NURSING: t('Private-Duty Nursing', 'Enfermería privada'),
  }),
  excludedServices: {
    servicesNotIncluded: t('Services Not Included In Your Plan', 'Servicios no incluidos en tu plan'),
    servicesNotIncludedPlanDocumentText: t(
      "For a list of services not included in your plan, please refer to your plan's documents.",
      'Para obtener una lista de los servicios no incluidos en su plan, consulte los documentos de su plan.',
    ),
  },
  medicalCoverageSelection: {
    coverageSelectionTitle: t(
      'What your plan covers, and how much of it you have used.',
      'Lo que cubre su plan y cuánto ha usado.',
    ),
    medicalCoverageTypeName: t('${coverageTypeName} Benefits', 'Tipo de cobertura: ${coverageTypeName}'),
  },
  valueBasedProvider: {
    coveredServices: t(
      'You will not have to pay a Copayment, Deductible or Coinsurance for visits, x-rays and lab services when selecting a Value Based Provider or visiting a Value Based Provider Urgent Care Clinic.',
      'No pagará copago, deducible ni coseguro por visitas, radiografías y servicios de laboratorio si elige un proveedor basado en el valor o acude a una de sus clínicas de atención de urgencia.',
    ),
    findOutCoveredServices: t(
      'To find out which services offered $0 cost shares, review your Plan Documents.',
      'Para saber qué servicios tienen un costo compartido de $0, revise los documentos de su plan.',
    ),
    reviewPlanDocs: t(
      'If you would like to learn what services are offered at $0 cost share with a Value Based Provider, review your Plan Documents.',
      'Si quiere saber qué servicios tienen un costo compartido de $0 con un proveedor basado en el valor, revise los documentos de su plan.',
    ),
    searchReroRaroLink: t('Search Find Care', 'Ir a Buscar atención'),
    subHeaderOne: t(
      'If your Primary Care Physician is a Value Based Provider, your share of the cost could be $0 for many services.',
      'Si su médico de atención primaria es un proveedor basado en el valor, su parte del costo podría ser de $0 en muchos servicios.',
    ),
    subHeaderTwo: t(
      'To find out if your doctor is a Value Based Provider, search Find Care and look under Recognitions.',
      'Para saber si su médico lo es, búsquelo en Buscar atención y consulte sus reconocimientos.',
    ),
    title: t('Eligible Value Based Provider', 'Proveedor elegible basado en el valor'),
    viewPlanDocLink: t('View Your Plan Documents', 'Ver los documentos de su plan'),
  },
});
