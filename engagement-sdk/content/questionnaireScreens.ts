import { inBothLanguages } from '@core/content';

/** What the screens of the questionnaires say beside the texts that all of them share with other apps. */
export const questionnaireScreens = inBothLanguages((t) => ({
  card: {
    accessibilityText: '${button}, ${name}',
    continue: t('Continue', 'Continuar'),
    retake: t('Retake Assessment', 'Repetir la evaluación'),
    start: t('Get Started', 'Comenzar'),
    viewCompleted: t('View Completed', 'Ver completadas'),
    viewRecommendations: t('View Recommendations', 'Ver recomendaciones'),
  },
  categories: {
    submitError: t(
      'We’re sorry, but your answers could not be sent. They are saved, so please try again.',
      'Lo sentimos, pero no se pudieron enviar sus respuestas. Están guardadas; vuelva a intentarlo.',
    ),
  },
  navigation: {
    exit: t('Exit', 'Salir'),
    next: t('Next', 'Siguiente'),
    previous: t('Previous', 'Anterior'),
    saveAndContinue: t('Save and Continue', 'Guardar y continuar'),
    submit: t('Submit', 'Enviar'),
  },
  page: {
    disabledOption: t(
      ', Uncheck other options to enable this option,',
      ', Desmarque otras opciones para habilitar esta opción,',
    ),
    loadError: t(
      'Sorry, we couldn’t load this questionnaire. Please try again.',
      'Lo sentimos, no pudimos cargar este cuestionario. Vuelva a intentarlo.',
    ),
    loading: t('Loading the questions…', 'Cargando las preguntas…'),
    progress: t('Questionnaire progress', 'Progreso del cuestionario'),
    saveError: t(
      'Your answers could not be saved. They are still here, so please try again.',
      'No se pudieron guardar sus respuestas. Siguen aquí; vuelva a intentarlo.',
    ),
    submitError: t(
      'Your answers could not be sent. They are still here, so please try again.',
      'No se pudieron enviar sus respuestas. Siguen aquí; vuelva a intentarlo.',
    ),
  },
  saveDrawer: {
    body: t(
      'You have answers that are not saved yet. Would you like to save them and go on later?',
      'Tiene respuestas que aún no están guardadas. ¿Desea guardarlas y continuar más tarde?',
    ),
    discard: t('Leave Without Saving', 'Salir sin guardar'),
    title: t('Save your answers?', '¿Guardar sus respuestas?'),
  },
  sent: {
    body: t(
      'We have your answers. If you feel unwell, call your doctor today. In an emergency, call 911.',
      'Recibimos sus respuestas. Si se siente mal, llame hoy a su médico. En una emergencia, llame al 911.',
    ),
    title: t('Thank you', 'Gracias'),
  },
  tryAgainDrawer: {
    body: t(
      'Your answers could not be saved. They are still here.',
      'No se pudieron guardar sus respuestas. Siguen aquí.',
    ),
    title: t('That didn’t work', 'Eso no funcionó'),
  },
  welcome: {
    continue: t('Continue', 'Continuar'),
    none: t('No questionnaires right now', 'No hay cuestionarios por ahora'),
    noneText: t(
      'When there is one for you, you will find it under My Health.',
      'Cuando haya uno para usted, lo encontrará en Mi salud.',
    ),
    preferenceError: t(
      'We’re sorry, but we could not open the questionnaire. Please try again.',
      'Lo sentimos, pero no pudimos abrir el cuestionario. Vuelva a intentarlo.',
    ),
    start: t('Start Now', 'Comenzar ahora'),
  },
}));
