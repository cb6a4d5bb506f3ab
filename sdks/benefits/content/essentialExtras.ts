/*
 * Builds the English and Spanish wording for choosing extra plan benefits and for confirming a
 * qualifying chronic condition. The function hands t the English text first and the Spanish
 * second, and returns sections keyed by the area that shows them. The list of conditions goes a
 * step further: its items pass through bodySmall and then bullets, so it comes out as content
 * inside an array instead of as a string. Nothing is stored here. The result is spread into one
 * larger object, so its top-level keys have to stay distinct from those of the other sections.
 */
import { bodySmall, bullets, type Translate } from '@core/content';

/**
 * Markers such as ${benefitName} sit in ordinary quotes, so JavaScript leaves them in the text for
 * a later replacement, and both languages must spell them alike. With selectionLimit 2,
 * description reads "Choose 2 of these benefits". The programNames keys are lookup values and stay
 * in English while their labels are translated. selfConfirmationPDFDocKey uses t to pick a
 * document key, not wording, so swapping its arguments would give Spanish readers the English
 * form. Some strings lean on a neighbour: formDescription ("If they do") follows
 * careTeamDescription, and the last of tripGuidelineItems introduces tripGuidelineBullets.
 */
export const essentialExtras = (t: Translate) => ({
  benefitsSsbciKey: {
    careTeamDescription: t(
      'Your doctor may need to confirm your condition.',
      'Es posible que su médico deba confirmar su afección.',
    ),
    chronicConditionDescription: t('Qualifying conditions include:', 'Entre las afecciones que califican están:'),
    eligibilityDescription: t(
      'This is a special supplemental benefit for members with a chronic illness. Not every member qualifies.',
      'Este es un beneficio suplementario especial para miembros con una enfermedad crónica. No todos los miembros califican.',
    ),
    formDescription: t(
      'If they do, bring them the confirmation form.',
      'En ese caso, llévele el formulario de confirmación.',
    ),
    reviewCareTeam: t('Review your care team', 'Revisar su equipo de atención'),
    viewForms: t('View forms', 'Ver formularios'),
  },
  chronicConditionsContent: [
    bullets(
      bodySmall(t('Cancer', 'Cáncer')),
      bodySmall(t('Chronic heart failure or heart disease', 'Insuficiencia cardíaca crónica o enfermedad del corazón')),
      bodySmall(t('Chronic kidney or lung disease', 'Enfermedad renal o pulmonar crónica')),
      bodySmall(t('Dementia', 'Demencia')),
      bodySmall(t('Diabetes', 'Diabetes')),
      bodySmall(t('Stroke', 'Derrame cerebral')),
    ),
  ],
  essentialExtraBenefits: {
    apiErrorMessage: t(
      'We couldn’t load your extra benefits. Please try again.',
      'No pudimos cargar sus beneficios adicionales. Vuelva a intentarlo.',
    ),
    cancel: t('Cancel', 'Cancelar'),
    choose: t('Choose This Benefit', 'Elegir este beneficio'),
    chosen: t('Chosen', 'Elegido'),
    chosenDescription: t(
      'You’ve made your choice for this plan year. You can choose again when your plan renews.',
      'Ya hizo su elección para este año del plan. Podrá volver a elegir cuando se renueve su plan.',
    ),
    confirm: t('Confirm', 'Confirmar'),
    confirmCondition: t('I have a qualifying chronic condition', 'Tengo una afección crónica que califica'),
    confirmMessage: t(
      'You can’t change this choice until your plan renews.',
      'No podrá cambiar esta elección hasta que se renueve su plan.',
    ),
    confirmTitle: t('Choose ${benefitName}?', '¿Elegir ${benefitName}?'),
    description: t(
      'Choose ${selectionLimit} of these benefits for this plan year, at no extra cost.',
      'Elija ${selectionLimit} de estos beneficios para este año del plan, sin costo adicional.',
    ),
    emptyBody: t(
      'Your plan has no extra benefits to choose from.',
      'Su plan no tiene beneficios adicionales para elegir.',
    ),
    emptyTitle: t('No extra benefits', 'No hay beneficios adicionales'),
    programNames: {
      'Essential Extras': t('Essential Extras', 'Extras Esenciales'),
      'Everyday Extras': t('Everyday Extras', 'Extras Cotidianos'),
    },
    saveError: t(
      'We couldn’t save your choice. Please try again.',
      'No pudimos guardar su elección. Vuelva a intentarlo.',
    ),
    scheduleTrip: t('To schedule a trip, contact', 'Para programar un viaje, comuníquese con'),
    selfConfirmationPDFDocKey: t('forms/self-confirmation-en.pdf', 'forms/self-confirmation-es.pdf'),
    selfConfirmationPDFFileName: t('Self-Confirmation Form', 'Formulario de autoconfirmación'),
    tripGuidelineBullets: t(
      ['Your member ID number', 'The address and time of your visit', 'Any help you need, such as a wheelchair'],
      [
        'Su número de identificación de miembro',
        'La dirección y la hora de su cita',
        'Cualquier ayuda que necesite, como una silla de ruedas',
      ],
    ),
    tripGuidelineItems: t(
      ['Book at least 48 hours before your visit.', 'Have these ready:'],
      ['Reserve al menos 48 horas antes de su cita.', 'Tenga a la mano lo siguiente:'],
    ),
  },
  selfConfirmation: {
    checkStatus: t('Check Benefit Status', 'Consultar el estado'),
    description: t(
      'You need to confirm that you qualify before you can use this benefit.',
      'Debe confirmar que califica antes de poder usar este beneficio.',
    ),
    intro: t(
      'You haven’t requested this benefit yet. To request it, confirm that you have a qualifying chronic condition.',
      'Aún no ha solicitado este beneficio. Para solicitarlo, confirme que tiene una afección crónica que califica.',
    ),
    pdfLink: t('Download the form to mail it instead', 'Descargar el formulario para enviarlo por correo'),
    submit: t('Submit', 'Enviar'),
    submitError: t(
      'We couldn’t send your confirmation. Please try again.',
      'No pudimos enviar su confirmación. Vuelva a intentarlo.',
    ),
    title: t('Confirm Your Eligibility', 'Confirme su elegibilidad'),
  },
});
