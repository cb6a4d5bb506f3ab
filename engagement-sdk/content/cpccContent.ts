/*
 * Holds the texts for booking a call with a pharmacy specialist, in English and Spanish. There are
 * two kinds of call, the Comprehensive Medication Review and a talk about details of the
 * prescriptions, and each has its own card with a scheduled and an unscheduled state. What the two
 * cards have in common comes from one helper that is called with the same t and spread into both,
 * so its wording is changed in a single place. The booking screen's buttons and messages form a
 * third block that serves both kinds.
 */
import { inBothLanguages, type Translate } from '@core/content';

/** Each kind of appointment has a card. */
const cardTexts = (t: Translate) => ({
  defaultGet: t(
    'Sorry, looks like something is not working. Please give us some time to fix it. Then, try again.',
    'Lo siento, parece que algo no funciona. Danos algo de tiempo para solucionarlo. Vuelva a intentarlo.',
  ),
  deferred: {
    description: 'Don’t forget – the questionnaire for your Comprehensive Medication Review needs to be completed.',
    getStarted: 'Complete now',
    title: 'Complete your Comprehensive Medication Review Questionnaire',
  },
  loading: t('Retrieving the cpcc info..', 'Recuperando la información de cpcc...'),
  tryAgain: t('Try Again', 'Intentar otra vez'),
});

/**
 * In the messages, the keys that begin with cmr and git run in parallel: a title, and a long and a
 * short description for each of the scheduled and unscheduled states, so a new state needs texts
 * in both sets. Three messages cover having nothing to offer: noCall when there is no call to
 * schedule, noDays when no day has a free time, noSlots when only the chosen day is full. Texts
 * such as bookedFor and note break off in mid-sentence, so the date or time zone has to come after
 * them in both languages. The payload is a path and stays untranslated.
 */
export const cpccContent = inBothLanguages((t) => ({
  cpccAppointmentContent: {
    buttons: {
      change: t('Change My Call', 'Cambiar mi llamada'),
      clickButton: t('Update my email', 'Actualizar mi correo electrónico'),
      readMore: t('Read more', 'Leer más'),
      reschedule: t('Choose another time', 'Elegir otra hora'),
      schedule: t('Schedule My Call', 'Programar mi llamada'),
    },
    messages: {
      bookedFor: t('Your call is booked for', 'Su llamada está programada para el'),
      bookedSoFar: t('Your current appointment', 'Su cita actual'),
      bookingFailed: t(
        'We couldn’t book this time. Please try again, or choose another one.',
        'No pudimos reservar esta hora. Vuelva a intentarlo o elija otra.',
      ),
      cmrScheduledDescription: t(
        'A pharmacy specialist calls you at the booked time and goes through everything that you take: prescriptions, over-the-counter medicines and supplements. Please keep them at hand, and complete the questionnaire before the call, so that the specialist can prepare for it.',
        'Un especialista en farmacia le llama a la hora reservada y revisa con usted todo lo que toma: recetas, medicamentos de venta libre y suplementos. Téngalos a la mano y complete el cuestionario antes de la llamada, para que el especialista pueda prepararla.',
      ),
      cmrScheduledShortDescription: t(
        'A pharmacy specialist will call you to review your medicines with you.',
        'Un especialista en farmacia le llamará para revisar sus medicamentos con usted.',
      ),
      cmrTitle: t('Comprehensive Medication Review', 'Revisión integral de medicamentos'),
      cmrUnscheduledDescription: t(
        'A pharmacy specialist goes through everything that you take with you: prescriptions, over-the-counter medicines and supplements. You hear how they work together, and where you might save money. The call is free. A short questionnaire prepares it.',
        'Un especialista en farmacia revisa con usted todo lo que toma: recetas, medicamentos de venta libre y suplementos. Sabrá cómo actúan juntos y dónde podría ahorrar dinero. La llamada es gratuita. Un breve cuestionario la prepara.',
      ),
      cmrUnscheduledShortDescription: t(
        'Choose a time for a free call with a pharmacy specialist about your medicines.',
        'Elija una hora para una llamada gratuita con un especialista en farmacia sobre sus medicamentos.',
      ),
      clickHereMessage: t('Update my email in my profile', 'Actualizar mi correo electrónico en mi perfil'),
      confirmationTitle: t('Your call is booked', 'Su llamada está programada'),
      gitScheduledDescription: t(
        'A pharmacy specialist calls you at the booked time about details of your prescriptions. Please keep your medicines at hand, and note any questions that you have about them.',
        'Un especialista en farmacia le llama a la hora reservada para hablar de detalles de sus recetas. Tenga sus medicamentos a la mano y anote las preguntas que tenga sobre ellos.',
      ),
      gitScheduledShortDescription: t(
        'A pharmacy specialist will call you about your prescriptions.',
        'Un especialista en farmacia le llamará para hablar de sus recetas.',
      ),
      gitTitle: t('Call With a Pharmacy Specialist', 'Llamada con un especialista en farmacia'),
      gitUnscheduledDescription: t(
        'There are details of your prescriptions that our pharmacy team would like to discuss with you. The call is free and takes a few minutes. You can ask everything that you want to know about your medicines.',
        'Hay detalles de sus recetas que nuestro equipo de farmacia desea hablar con usted. La llamada es gratuita y toma unos minutos. Puede preguntar todo lo que quiera saber sobre sus medicamentos.',
      ),
      gitUnscheduledShortDescription: t(
        'Our pharmacy team would like to talk with you. Choose a time that suits you.',
        'Nuestro equipo de farmacia desea hablar con usted. Elija la hora que le convenga.',
      ),
      message: t('in my profile.', 'en mi perfil.'),
      noCall: t('No call to schedule', 'No hay llamadas para programar'),
      noCallText: t(
        'When our pharmacy specialists would like to talk with you, you can choose a time here.',
        'Cuando nuestros especialistas en farmacia deseen hablar con usted, podrá elegir una hora aquí.',
      ),
      noDays: t(
        'There are no free times at the moment. Please come back in a day or two.',
        'No hay horas libres por el momento. Vuelva en uno o dos días.',
      ),
      noSlots: t(
        'There are no free times on this day. Please choose another one.',
        'No hay horas libres este día. Elija otro.',
      ),
      note: t('All times are in', 'Todas las horas están en'),
      noteTitle: t('Please note', 'Tenga en cuenta'),
      payload: '/profile',
      reschedule: t('Does this time no longer suit you?', '¿Ya no le conviene esta hora?'),
      slotTitle: t('Choose a time', 'Elija una hora'),
      text: t(
        'We send a reminder of your appointment by email.',
        'Le enviamos un recordatorio de su cita por correo electrónico.',
      ),
    },
  },
  cpccCardContent: {
    ...cardTexts(t),
    scheduled: {
      description: '',
      getStarted: t('View appointment', 'Ver cita'),
      getStartedAccessibilityText: t('View appointment', 'Ver cita'),
      title: t(
        'Your Comprehensive Medication Review has been scheduled',
        'Se ha programado su revisión integral de medicamentos',
      ),
    },
    unscheduled: {
      description: t(
        'Schedule a time with a pharmacy specialist to complete your Comprehensive Medication Review. This valuable service is free and might help you save money on your prescriptions.',
        'Programe una cita con un especialista en farmacia para completar su Revisión integral de medicamentos. Este valioso servicio es gratuito y podría ayudarlo a ahorrar dinero en sus recetas.',
      ),
      getStarted: t('Schedule a call now', 'Programe una llamada ahora'),
      getStartedAccessibilityText: t(
        'Schedule a call with a Pharmacist to review your prescription',
        'Programe una llamada con un farmacéutico para revisar su receta',
      ),
      title: t('Your Prescriptions Are Due for a Review', 'Sus recetas deben ser revisadas'),
    },
  },
  cpccGitContent: {
    ...cardTexts(t),
    scheduled: {
      description: '',
      getStarted: t('View appointment', 'Ver cita'),
      getStartedAccessibilityText: t('View appointment', 'Ver cita'),
      title: t(
        'Your call with the pharmacy specialist has been scheduled.',
        'Se programó su llamada con el especialista en farmacia.',
      ),
    },
    unscheduled: {
      description: t(
        "There are important details about your prescription(s) that we'd like to discuss with you. Please schedule a time to speak with one of our pharmacy specialists.",
        'Hay detalles importantes sobre su (s) receta (s) que nos gustaría discutir con usted. Programe una hora para hablar con uno de nuestros especialistas en farmacia.',
      ),
      getStarted: t('Schedule a call now', 'Programe una llamada ahora'),
      getStartedAccessibilityText: t(
        'Schedule a call with a Pharmacist now',
        'Programe una llamada con una farmacéutica ahora',
      ),
      title: t('We’re Trying to Contact You', 'Estamos tratando de comunicarnos contigo'),
    },
  },
}));
