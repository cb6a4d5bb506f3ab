import { appLink, bodySmall, type Translate } from '@core/content';
import { outsideUrl } from '@platform/settings';

export const benefitSummary = (t: Translate) => ({
  benefitSummary: {
    active: t('Active', 'Activo'),
    activeDate: t('Since ${activeDate}', 'Desde el ${activeDate}'),
    benefitCoverageSection: { outOfAreaMember: t('(Out of Area)', '(fuera del área)') },
    benefitPlanDocumentsMessage: [
      bodySmall(
        t(
          'Your Medicare and Medicaid benefits are combined in one plan. Your ${documents} lists them all.',
          'Sus beneficios de Medicare y Medicaid están reunidos en un solo plan. Los encontrará todos en su ${documents}.',
        ),
        { documents: appLink(t('Summary of Benefits', 'Resumen de beneficios'), 'plandocuments') },
      ),
    ],
    benefitSummaryMessage: [
      bodySmall(
        t(
          'If you also have Medicaid, you may pay less than the amounts shown here. See your ${documents}.',
          'Si también tiene Medicaid, podría pagar menos que los montos que se muestran aquí. Consulte su ${documents}.',
        ),
        { documents: appLink(t('Evidence of Coverage', 'Evidencia de cobertura'), 'eocplandocuments') },
      ),
    ],
    carryoverDetails: {
      carryoverAmountDescription: t(
        'Part of the annual maximum that you don’t use can carry over to the next year.',
        'Parte del máximo anual que no use puede transferirse al año siguiente.',
      ),
      carryoverAmountText: t('Carryover amount', 'Monto transferible'),
      drawerCarryoverDescription: t(
        'What is added to your account for each year in which you qualify.',
        'Lo que se agrega a su cuenta por cada año en que califica.',
      ),
      drawerMaximumDescription: t(
        'Your account can hold up to ${totalAmount} in all.',
        'Su cuenta puede acumular hasta ${totalAmount} en total.',
      ),
      drawerThresholdDescription: t(
        'You qualify when your plan pays no more than ${thresholdAmount} for your care in a year.',
        'Califica cuando su plan no paga más de ${thresholdAmount} por su atención en un año.',
      ),
      maximumAmountText: t('Account maximum', 'Máximo de la cuenta'),
      thresholdAmountText: t('Threshold', 'Umbral'),
    },
    costSharesTitle: t('Your Share of the Cost', 'Su parte del costo'),
    dataNotFound: t('There is nothing to list for this plan.', 'No hay nada que mostrar para este plan.'),
    errorTitle: t('Information unavailable', 'Información no disponible'),
    family: t('Family', 'Familia'),
    groupNumber: t('Group number', 'Número de grupo'),
    idNumber: t('ID number', 'Número de identificación'),
    includes: t('Includes: ${includes}', 'Incluye: ${includes}'),
    linkLabel: t('View pharmacy tools and resources', 'Ver herramientas y recursos de farmacia'),
    medicalGroupNumber: t('Medical group number', 'Número de grupo médico'),
    medicalIdNumber: t('Medical ID number', 'Número de identificación médica'),
    nationsBenefitsLink: outsideUrl('https://www.allowance-card.example/members'),
    noDeductibleOrOutOfPocketError: t(
      'Your plan has no deductible or out-of-pocket amounts to track.',
      'Su plan no tiene deducible ni gastos de bolsillo que acumular.',
    ),
    pediatricCoverageDisclaimer: t(
      'Pediatric dental and vision benefits of this student plan cover members under age 19 only.',
      'Los beneficios pediátricos dentales y de la vista de este plan estudiantil solo cubren a miembros menores de 19 años.',
    ),
    pharmacyPartnerIntegration: {
      description: t(
        'A partner manages your pharmacy benefits. See your coverage, prescriptions and prices in one place.',
        'Un socio administra sus beneficios de farmacia. Consulte su cobertura, sus recetas y los precios en un solo lugar.',
      ),
      linkAction: t('Go to Pharmacy', 'Ir a Farmacia'),
      text: t('Your Pharmacy Benefits', 'Sus beneficios de farmacia'),
    },
    planDetailedError: t(
      'We can’t show your cost shares right now. You can find them in your plan documents.',
      'No podemos mostrar sus costos compartidos en este momento. Puede consultarlos en los documentos de su plan.',
    ),
    planDetails: t('Plan Details', 'Detalles del plan'),
    planProgressDescription: t(
      'Another company manages this coverage. For your benefits and usage, call the number on your ID card.',
      'Otra compañía administra esta cobertura. Para conocer sus beneficios y su uso, llame al número de su tarjeta de identificación.',
    ),
    planProgressError: t(
      'We can’t show your plan progress right now.',
      'No podemos mostrar el progreso de su plan en este momento.',
    ),
    planProgressTitle: t('Managed by a partner', 'Administrado por un socio'),
    quorvaneBanner: {
      subTitle: t(
        'Your plan includes a personal health guide. Contact us to get started.',
        'Su plan incluye un guía personal de salud. Contáctenos para empezar.',
      ),
      title: t('Support from Quorvane', 'Apoyo de Quorvane'),
    },
    retry: t('Try again', 'Volver a intentar'),
    seePlanDocuments: t(
      'What this coverage pays, and when, is set out in your plan documents. Your employer’s benefits team can also answer your questions.',
      'Los documentos de su plan explican qué paga esta cobertura y cuándo. El equipo de beneficios de su empleador también puede responder sus preguntas.',
    ),
    specifiedDiseaseLabel: t('Specified Disease', 'Enfermedad Específica'),
    title: t('Plan Summary', 'Resumen del plan'),
    pediatricAdultsMemberMessage: t(
      'This vision plan covers children only. If there is a child on your plan, select them to see their benefits.',
      'Este plan de la vista solo cubre a menores. Si hay un menor en su plan, selecciónelo para ver sus beneficios.',
    ),
    // As the back end words them at the end of an amount.
    perBenefitYear: t('per benefit year', 'por año de beneficios'),
    perCalenderYear: t('per calendar year', 'por año calendario'),
    tools: t('Tools and Resources', 'Herramientas y recursos'),
    tryAgain: t(
      'We couldn’t load this information. Please try again.',
      'No pudimos cargar esta información. Vuelva a intentarlo.',
    ),
  },
});
