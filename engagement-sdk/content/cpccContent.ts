import { inBothLanguages } from '@core/content';

export const cpccContent = inBothLanguages((t) => ({
  cpccAppointmentContent: {
    buttons: { clickButton: t('Update my email', 'Actualizar mi correo electrónico') },
    messages: {
      clickHereMessage: t('Click here', 'Haga clic aquí'),
      message: t('to add or change your email address.', 'para agregar o cambiar su correo electrónico.'),
      payload: '/profile',
      text: t(
        'We send a reminder of your appointment by email.',
        'Le enviamos un recordatorio de su cita por correo electrónico.',
      ),
    },
  },
  cpccCardContent: {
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
    scheduled: {
      description: '',
      getStarted: t('View appointment', 'Ver cita'),
      getStartedAccessibilityText: t('View appointment', 'Ver cita'),
      title: t(
        'Your Comprehensive Medication Review has been scheduled',
        'Se ha programado su revisión integral de medicamentos',
      ),
    },
    tryAgain: t('Try Again', 'Intentar otra vez'),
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
    scheduled: {
      description: '',
      getStarted: t('View appointment', 'Ver cita'),
      getStartedAccessibilityText: t('View appointment', 'Ver cita'),
      title: t(
        'Your call with the pharmacy specialist has been scheduled.',
        'Se programó su llamada con el especialista en farmacia.',
      ),
    },
    tryAgain: t('Try Again', 'Intentar otra vez'),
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
