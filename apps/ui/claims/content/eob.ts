import { ClaimType } from '@models/lib/claims';

import type { Translate } from '@core/content';

import type { EobCardTexts, EobCardType } from '../eob/eobCards';

const showMore = (t: Translate) => ({
  showLess: t('Show less', 'Mostrar menos'),
  showLessAccessibilityLabel: t('Show less of the description', 'Mostrar menos de la descripción'),
  showMore: t('Show more', 'Mostrar más'),
  showMoreAccessibilityLabel: t('Show more of the description', 'Mostrar más de la descripción'),
});

function cards(t: Translate): Record<EobCardType, EobCardTexts> {
  const view = (type: string) => ({
    button: t('View EOBs', 'Ver las EOB'),
    buttonAccessibilityLabel: type,
  });
  const viewClaims = t('View claims', 'Ver reclamaciones');
  return {
    EOB_CHIROPRACTIC: {
      ...view(t('View EOBs: Chiropractic', 'Ver las EOB: Quiropráctica')),
      description: t('For your visits to a chiropractor.', 'De sus consultas con un quiropráctico.'),
      icon: 'chiropractic',
      sortOrder: 5,
      title: t('Chiropractic', 'Quiropráctica'),
    },
    EOB_DENTAL: {
      ...view(t('View EOBs: Dental', 'Ver las EOB: Dental')),
      description: t('For your visits to a dentist.', 'De sus consultas con un dentista.'),
      icon: 'dental',
      sortOrder: 2,
      title: t('Dental', 'Dental'),
    },
    EOB_MEDICAL: {
      ...view(t('View EOBs: Medical', 'Ver las EOB: Médica')),
      description: t(
        'For visits to a doctor, hospital stays, tests and equipment.',
        'De consultas médicas, hospitalizaciones, análisis y equipo.',
      ),
      icon: 'medical',
      sortOrder: 1,
      title: t('Medical', 'Médica'),
    },
    EOB_PHARMACY: {
      button: viewClaims,
      buttonAccessibilityLabel: t('View claims: Pharmacy', 'Ver reclamaciones: Farmacia'),
      buttonLabelViewPharmacyEobSummary: t('View statements', 'Ver estados de cuenta'),
      contactLink: t('Contact us', 'Contáctenos'),
      description: t(
        'Your pharmacy claims show what each prescription cost.',
        'Sus reclamaciones de farmacia muestran lo que costó cada receta.',
      ),
      descriptionPharmacy: t(
        'A statement for each month in which you filled a prescription.',
        'Un estado de cuenta por cada mes en que surtió una receta.',
      ),
      icon: 'pharmacy',
      note: t('Is a prescription missing?', '¿Falta una receta?'),
      sortOrder: 4,
      title: t('Pharmacy', 'Farmacia'),
    },
    EOB_VISION: {
      ...view(t('View EOBs: Vision', 'Ver las EOB: De la vista')),
      buttonAccessibilityLabelViewClaims: t('View claims: Vision', 'Ver reclamaciones: De la vista'),
      buttonLabelViewClaims: viewClaims,
      description: t(
        'For eye exams, glasses and contact lenses.',
        'De exámenes de la vista, anteojos y lentes de contacto.',
      ),
      descriptionClaims: t(
        'Your vision claims show what each visit cost. For a printed EOB, call the number on your ID card.',
        'Sus reclamaciones de la vista muestran lo que costó cada consulta. Para una EOB impresa, llame al número de su tarjeta de identificación.',
      ),
      descriptionClaimsNoIdCard: t(
        'Your vision claims show what each visit cost.',
        'Sus reclamaciones de la vista muestran lo que costó cada consulta.',
      ),
      icon: 'vision',
      sortOrder: 3,
      title: t('Vision', 'De la vista'),
    },
  };
}

/** The explanations of benefits, and the pharmacy's statements. */
export const eob = (t: Translate) => ({
  claimDetailsRow: {
    careProvider: t('Care provider', 'Proveedor de atención'),
    claimNumber: t('Claim number', 'Número de reclamación'),
    notAvailable: t('Not available', 'No disponible'),
    serviceEndDate: t('Service end date', 'Fin del servicio'),
    serviceStartDate: t('Service start date', 'Inicio del servicio'),
    whatYouPay: t('What you pay:', 'Lo que usted paga:'),
  },
  dateRangeFilter: {
    dropdownAccessibilityLabel: t('Period of the statements', 'Período de los estados de cuenta'),
    options: {
      last3Months: t('Last 3 months', 'Últimos 3 meses'),
      last6Months: t('Last 6 months', 'Últimos 6 meses'),
      last12Months: t('Last 12 months', 'Últimos 12 meses'),
      last24Months: t('Last 24 months', 'Últimos 24 meses'),
      last36Months: t('Last 36 months', 'Últimos 36 meses'),
    },
    showButton: t('Show', 'Mostrar'),
    showButtonAccessibilityLabel: t(
      'Show the statements of this period',
      'Mostrar los estados de cuenta de este período',
    ),
    title: t('Choose a period', 'Elija un período'),
  },
  eobAccessibilityDialog: {
    accessiblePdfButton: t('Accessible PDF', 'PDF accesible'),
    description: t(
      'The accessible version works with screen readers. The standard version looks like the printed one.',
      'La versión accesible funciona con lectores de pantalla. La versión estándar se ve como la impresa.',
    ),
    standardPdfButton: t('Standard PDF', 'PDF estándar'),
    title: t('Choose a version', 'Elija una versión'),
  },
  eobCard: {},
  eobFilters: {
    allMembers: t('Everyone', 'Todos'),
    allProviders: t('All providers', 'Todos los proveedores'),
    applyAllFilters: t('Apply', 'Aplicar'),
    byClaimType: t('Order', 'Orden'),
    dateRanges: {
      last3Months: t('Last 3 months', 'Últimos 3 meses'),
      last6Months: t('Last 6 months', 'Últimos 6 meses'),
      last12Months: t('Last 12 months', 'Últimos 12 meses'),
      last24Months: t('Last 24 months', 'Últimos 24 meses'),
    },
    endDate: t('To', 'Hasta'),
    filterOptionsButton: t('Filters', 'Filtros'),
    resetAllFilters: t('Reset all', 'Restablecer todo'),
    selectDate: t('Select a date', 'Seleccione una fecha'),
    selectMember: t('Member', 'Miembro'),
    selectProvider: t('Provider', 'Proveedor'),
    serviceDateRange: t('Dates of service', 'Fechas del servicio'),
    sortOptions: {
      MOST_RECENT: t('Most recent first', 'Las más recientes primero'),
      OLDEST: t('Oldest first', 'Las más antiguas primero'),
    },
    startDate: t('From', 'Desde'),
    title: t('Filters', 'Filtros'),
  },
  eobFiltersContent: { filterBy: t('Filter by', 'Filtrar por') },
  eobItemCard: {
    downloadEOB: t('Download EOB', 'Descargar la EOB'),
    downloadEOBCheck: t('Download EOB and check', 'Descargar la EOB y el cheque'),
    forEob: t('for EOB', 'de la EOB'),
    monthlyEob: t('${month} monthly EOB', 'EOB mensual de ${month}'),
  },
  eobLanding: { cards: cards(t) },
  eobLandingFooter: {
    claimsDetailsLink: t('your claims', 'sus reclamaciones'),
    visitClaimsDetails: t(
      'To see what a single visit or prescription cost, go to ${claimsDetailsLink}.',
      'Para ver lo que costó una consulta o receta, vaya a ${claimsDetailsLink}.',
    ),
  },
  eobLandingHeader: {
    closeButton: t('Close', 'Cerrar'),
    subtitle: t(
      'An explanation of benefits (EOB) shows what was billed for your care, what your plan paid and what is left for you. It is not a bill.',
      'Una explicación de beneficios (EOB) muestra lo que se facturó por su atención, lo que pagó su plan y lo que queda para usted. No es una factura.',
    ),
    title: t('Explanation of benefits center', 'Centro de explicaciones de beneficios'),
    understandYourEob: t('How to read an EOB', 'Cómo leer una EOB'),
    understandYourEobAccessibilityLabel: t(
      'How to read an EOB (explanation of benefits)',
      'Cómo leer una EOB (explicación de beneficios)',
    ),
    understandYourEobTitle: t('Understand your EOB', 'Entienda su EOB'),
  },
  eobPharmacySummary: {
    header: {
      descriptions: {
        fullDescription: t(
          'Each statement lists the prescriptions that you filled in a month, what your plan paid for them and how far you are in your drug coverage. Keep your statements for your taxes.',
          'Cada estado de cuenta muestra las recetas que surtió en un mes, lo que pagó su plan por ellas y cuánto ha avanzado en su cobertura de medicamentos. Guárdelos para sus impuestos.',
        ),
        shortDescription: t(
          'Each statement lists the prescriptions that you filled in a month.',
          'Cada estado de cuenta muestra las recetas que surtió en un mes.',
        ),
      },
      title: t('Pharmacy statements', 'Estados de cuenta de farmacia'),
    },
    mainSection: showMore(t),
    notes: {
      adobeReaderLink: 'Adobe Reader',
      adobeReaderLinkUrl: 'https://get.adobe.com/reader/',
      adobeReaderNote: t(
        'Statements are PDF files. You can read them with ${adobeReaderLink}.',
        'Los estados de cuenta son archivos PDF. Puede leerlos con ${adobeReaderLink}.',
      ),
      edgeBrowserNote: t(
        'The Edge browser opens a statement in a tab of its own. Save it from there.',
        'El navegador Edge abre un estado de cuenta en otra pestaña. Guárdelo desde allí.',
      ),
    },
  },
  eobSearchClaim: {
    placeholder: t('Number, provider or member', 'Número, proveedor o miembro'),
    searchAccessibilityLabel: t(
      'Find an EOB by claim number, member or provider',
      'Buscar una EOB por número de reclamación, miembro o proveedor',
    ),
    searchButtonAccessibilityLabel: t('Search', 'Buscar'),
    title: t('Find an EOB', 'Buscar una EOB'),
  },
  eobSectionHeader: { eobStatementDate: t('EOB statement date', 'Fecha de la EOB') },
  eobSummaryCard: {
    noEobData: {
      message: t(
        'EOBs appear here once we have processed a claim. Try other dates or filters.',
        'Las EOB aparecen aquí cuando procesamos una reclamación. Pruebe con otras fechas o filtros.',
      ),
      title: t('No EOBs to show', 'No hay EOB para mostrar'),
    },
    searchInfo: t('No EOB found', 'No se encontró ninguna EOB'),
    searchInfoDescription: t(
      'Check the claim number or the name, or search for something else.',
      'Revise el número de reclamación o el nombre, o busque otra cosa.',
    ),
  },
  eobSummaryHeader: {
    ...showMore(t),
    descriptions: {
      dentalEobTemplate: {
        fullDescription: t(
          'There is an EOB for each visit to your dentist. It shows what was billed, what your ${eobType} benefits covered and what is left for you. ${noteBold} An EOB is not a bill.',
          'Hay una EOB por cada consulta con su dentista. Muestra lo que se facturó, lo que cubrieron sus beneficios ${eobType} y lo que queda para usted. ${noteBold} Una EOB no es una factura.',
        ),
        shortDescription: t(
          'There is an EOB for each visit to your dentist.',
          'Hay una EOB por cada consulta con su dentista.',
        ),
      },
      standardEobTemplate: {
        fullDescription: t(
          'An EOB shows what was billed, what your ${eobType} benefits covered and what is left for you. ${noteBold} An EOB is not a bill.',
          'Una EOB muestra lo que se facturó, lo que cubrieron sus beneficios ${eobType} y lo que queda para usted. ${noteBold} Una EOB no es una factura.',
        ),
        shortDescription: t(
          'An EOB shows what your ${eobType} benefits covered.',
          'Una EOB muestra lo que cubrieron sus beneficios ${eobType}.',
        ),
      },
    },
    mainSection: {
      featureTypes: {
        [ClaimType.Chiropractic]: t('chiropractic', 'quiroprácticos'),
        [ClaimType.Dental]: t('dental', 'dentales'),
        [ClaimType.Medical]: t('medical', 'médicos'),
        [ClaimType.Pharmacy]: t('pharmacy', 'de farmacia'),
        [ClaimType.Vision]: t('vision', 'de la vista'),
      },
      note: t('Note:', 'Nota:'),
      title: t('Explanations of ${eobType} benefits', 'Explicaciones de beneficios ${eobType}'),
    },
  },
  eobSummaryListHeader: { eobCount: t('${count} EOBs', '${count} EOB'), oneEob: t('1 EOB', '1 EOB') },
  eobSummaryTable: {
    headers: {
      actions: t('Document', 'Documento'),
      amountYouPay: t('You pay', 'Usted paga'),
      careProvider: t('Provider', 'Proveedor'),
      claimNumber: t('Claim', 'Reclamación'),
      eobStatementDate: t('Statement date', 'Fecha de la EOB'),
      patientName: t('Patient', 'Paciente'),
      serviceDate: t('Service', 'Servicio'),
    },
    loadMore: t('Load more EOBs', 'Cargar más EOB'),
    notAvailable: t('Not available', 'No disponible'),
  },
  eobTabs: { eobStatements: t('Single claims', 'Por reclamación'), monthlyEob: t('Monthly', 'Mensuales') },
  goDigitalOffer: {
    subtitle: t(
      'Read your explanations of benefits here instead of waiting for the mail.',
      'Lea aquí sus explicaciones de beneficios en lugar de esperar el correo.',
    ),
    success: t(
      'Thank you. From now on your explanations of benefits come without paper.',
      'Gracias. Desde ahora, sus explicaciones de beneficios llegan sin papel.',
    ),
  },
  paperlessEobSection: {
    managePaperlessEOBs: t('Manage paperless EOBs', 'Administrar las EOB sin papel'),
    tiredOfMail: t('Tired of mail?', '¿Demasiado correo?'),
  },
  statementDates: {
    downloadStatementForMonth: t('Download the statement for', 'Descargar el estado de cuenta de'),
    eobResultsAnnouncement: {
      plural: t('${count} statements', '${count} estados de cuenta'),
      singular: t('1 statement', '1 estado de cuenta'),
    },
    noEobsMessage: t(
      'Choose a longer period to see older ones.',
      'Elija un período más largo para ver los anteriores.',
    ),
    noEobsTitle: t('No statements in this period', 'No hay estados de cuenta en este período'),
    note: t('Choose a month to download its statement.', 'Elija un mes para descargar su estado de cuenta.'),
    pdf: 'PDF',
    title: t('Your statements', 'Sus estados de cuenta'),
  },
  understandYourEob: {
    accuracyDescription: t(
      'Check that you had the care that is listed, on the day that it says.',
      'Revise que recibió la atención que aparece, en el día que indica.',
    ),
    accuracyTitle: t('Accuracy', 'Exactitud'),
    costShareDescription: t(
      'See how much your plan paid, and which part is yours: deductible, copayment or coinsurance.',
      'Vea cuánto pagó su plan y qué parte le toca: deducible, copago o coseguro.',
    ),
    costShareTitle: t('Your share', 'Su parte'),
    description: t(
      'We send one after we have processed a claim. Compare it with your provider’s bill before you pay.',
      'Le enviamos una después de procesar una reclamación. Compárela con la factura de su proveedor antes de pagar.',
    ),
    descriptionTitle: t('What is it good for?', '¿Para qué sirve?'),
    needMoreInfo: t('Do you have questions about an EOB?', '¿Tiene preguntas sobre una EOB?'),
    needMoreInfoContactUs: t('Contact us', 'Contáctenos'),
    planningDescription: t(
      'Know what similar care would cost you the next time.',
      'Sepa cuánto le costaría una atención parecida la próxima vez.',
    ),
    planningTitle: t('Planning', 'Planificación'),
    reimbursementDescription: t(
      'Use it to ask for money back from a spending account or another insurer.',
      'Úsela para pedir un reembolso de una cuenta de gastos o de otra aseguradora.',
    ),
    reimbursementTitle: t('Reimbursement', 'Reembolso'),
    subtitle: t(
      'An explanation of benefits is a summary of your care and its cost. It is not a bill.',
      'Una explicación de beneficios es un resumen de su atención y de su costo. No es una factura.',
    ),
  },
});
