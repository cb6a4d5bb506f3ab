/*
 * Builds the English and Spanish wording for health questionnaires: the cards and landing page,
 * the form with its footer and error messages, the results and recommendations, and the wellness
 * notice. questionnaireTexts is the one entry point; it merges the form and result sections and
 * adds the others itself. Screen titles come from a separate function, because they depend on both
 * the screen and the questionnaire. Most values are plain strings, but the wellness notice is a
 * list of content blocks made with the h1, body and bullets helpers. The caller's translate
 * function decides the language.
 */
import { body, bullets, h1 } from '@core/content';
import type { Translate } from '@core/content';
import { Engagement } from '@core/models';

/**
 * Both enums are read at run time, because their members become object keys below: Id for the
 * screen titles, Status for the button labels of the cards.
 */
const { QuestionnaireCompletionStatus: Status, QuestionnaireID: Id } = Engagement;

/**
 * Partial makes a lookup come back as possibly undefined. Only some questionnaires have a title
 * here, so a reader needs a fallback for an id that is not listed. The key is any string, which
 * also means that the compiler will not report a missing questionnaire.
 */
type Titles = Partial<Record<string, string>>;

/** The headers of the two questionnaire screens, by questionnaire. */
const questionnaireScreenTitles = (t: Translate): Record<'QUESTIONNAIRE_DETAIL' | 'QUESTIONNAIRE_LANDING', Titles> => {
  // Two of the risk assessments go by this same name. Keeping it in one constant means that they
  // can't drift apart when the wording changes.
  const checkIn = t('My Health Check-in', 'Mi registro de salud');
  // Holds the titles that are the same on both screens. It has to be complete before the return
  // below, since the spreads copy its entries at that moment; a title added later would reach
  // neither screen. POST_DISCHARGE is left out because its title differs from one screen to the
  // other.
  const shared: Titles = {
    [Id.COMPREHENSIVE_MEDICATION_REVIEW]: t('Comprehensive Medication Review', 'Revisión integral de medicamentos'),
    [Id.HEALTH_RISK_ASSESSMENT]: checkIn,
    [Id.IMPROVE_MY_SMILE]: t('Improve My Smile', 'Mejorar mi sonrisa'),
    [Id.INDIVIDUAL_HEALTH_RISK_ASSESSMENT]: checkIn,
  };
  // Medicare's assessment exists under three ids, and members should see one name for them all. A
  // further id for it only has to join this list to get its title on both screens.
  for (const id of [
    Id.MEDICARE_HEALTH_RISK_ASSESSMENT_37,
    Id.MEDICARE_HEALTH_RISK_ASSESSMENT_259,
    Id.MEDICARE_HEALTH_RISK_ASSESSMENT_944,
  ]) {
    // The explicit Titles type on shared is what allows new keys to be added here. Without it, the
    // type would be inferred from the literal above.
    shared[id] = t('Medicare Health Risk Assessment', 'Evaluación de riesgos de salud de Medicare');
  }
  // Each screen gets its own copy of the shared titles plus its own post-discharge title. For that
  // questionnaire the detail screen says "Post-Discharge Questionnaire" and the landing screen
  // "Post Discharge Check-in"; for HEALTH_RISK_ASSESSMENT both say "My Health Check-in". A key
  // written after the spread would also override a shared title for one screen alone.
  return {
    QUESTIONNAIRE_DETAIL: {
      ...shared,
      [Id.POST_DISCHARGE]: t('Post-Discharge Questionnaire', 'Cuestionario posterior al alta'),
    },
    QUESTIONNAIRE_LANDING: {
      ...shared,
      [Id.POST_DISCHARGE]: t('Post Discharge Check-in', 'Registro posterior al alta'),
    },
  };
};

/**
 * The two submit errors say different things and must not be swapped: submitErrorMessage tells the
 * member that the answers are still here and to try again, while submitErrorLate is for an unclear
 * outcome and asks them to reopen the questionnaire first. The count text needs the noun picked to
 * match: 1 with "question" gives "1 question to go", 3 with "questions" gives "3 questions to go".
 * The progress label has its own percent sign, so pass 40, not "40%". Dates are month first in
 * Spanish too; only the letters for the year change.
 */
const formTexts = (t: Translate) => ({
  questionnaireAccordionLayout: { nextSection: t('Next section', 'Siguiente sección') },
  questionnaireFooter: {
    cancelButton: t('Leave without saving', 'Salir sin guardar'),
    cancelButtonAccessibilityLabel: t(
      'Leave the questionnaire without saving your last changes',
      'Salir del cuestionario sin guardar sus últimos cambios',
    ),
    cancelButtonText: t('Finish later', 'Terminar después'),
    exitButton: t('Exit', 'Salir'),
    exitDrawerBody: t(
      'Your last changes are not saved yet. Save them to go on from here next time.',
      'Sus últimos cambios aún no se han guardado. Guárdelos para continuar desde aquí la próxima vez.',
    ),
    exitDrawerTitle: t('Save your answers?', '¿Guardar sus respuestas?'),
    nextButton: t('Next', 'Siguiente'),
    previousButton: t('Previous', 'Anterior'),
    saveExitButton: t('Save and exit', 'Guardar y salir'),
    saveExitButtonAccessibilityLabel: t(
      'Save your answers and leave the questionnaire',
      'Guardar sus respuestas y salir del cuestionario',
    ),
    submitButton: t('Submit', 'Enviar'),
    submitErrorLate: {
      message: t(
        'Open it again to see what we have, and submit it from there.',
        'Ábralo de nuevo para ver lo que tenemos, y envíelo desde ahí.',
      ),
      title: t('Your questionnaire may not have been submitted', 'Es posible que su cuestionario no se haya enviado'),
    },
    submitErrorMessage: t(
      'Your answers are still here. Please try again in a moment.',
      'Sus respuestas siguen aquí. Intente de nuevo en un momento.',
    ),
    submitErrorTitle: t('We couldn’t save your answers', 'No pudimos guardar sus respuestas'),
  },
  questionnaireHeader: {
    lastSaved: t('Last saved at ${date}', 'Guardado: ${date}'),
    lastSavedWithDateTime: t('Last saved on ${date} at ${time}', 'Guardado: ${date}, ${time}'),
  },
  questionnaireItem: {
    additionalTextPlaceholder: t('Tell us more', 'Cuéntenos más'),
    datePlaceholder: t('MM/DD/YYYY', 'MM/DD/AAAA'),
    invalidDate: t('Enter the date as MM/DD/YYYY.', 'Escriba la fecha como MM/DD/AAAA.'),
    invalidNumber: t('Enter a number.', 'Escriba un número.'),
    required: t('Please answer this question.', 'Responda esta pregunta.'),
  },
  questionnaireProgress: {
    accessibilityLabel: t('${progress}% of the questions answered', '${progress}% de las preguntas respondidas'),
  },
  unansweredQuestionsAlert: {
    question: t('question', 'pregunta'),
    questions: t('questions', 'preguntas'),
    unansweredQuestion: t(
      'Answer at least one question before you go on.',
      'Responda al menos una pregunta antes de continuar.',
    ),
    unansweredQuestions: t('${count} ${questions} to go', 'Por responder: ${count} ${questions}'),
    unansweredQuestionsDescription: t(
      'Some answers are missing or need another look.',
      'Algunas respuestas faltan o deben revisarse.',
    ),
    viewUnanswered: t('Go to the first one', 'Ir a la primera'),
  },
});

/**
 * The afterHospital texts stand apart from the general completion texts because they add what to
 * do when someone feels worse, including the call to 911; keep that advice if the two are ever
 * merged. The recommendations have three separate texts for an empty list: noRecommendations when
 * there is nothing to suggest, retake when the last answers are too old, and take when the
 * questionnaire has not been answered yet. Each one tells the member something different to do.
 */
const resultTexts = (t: Translate) => ({
  questionnaireComplete: {
    afterHospital: {
      description: t(
        'Your answers go to your plan’s nurses. If you feel worse, call your doctor today. In an emergency, call 911.',
        'Sus respuestas llegan al personal de enfermería de su plan. Si se siente peor, llame hoy a su médico. En una emergencia, llame al 911.',
      ),
      title: t('Thank you', 'Gracias'),
    },
    dashboardButton: t('Back to my health dashboard', 'Volver a mi panel de salud'),
    description: t(
      'Thank you. Your answers have been sent to your plan.',
      'Gracias. Sus respuestas se enviaron a su plan.',
    ),
    header: t('All done', 'Listo'),
    recommendationsButton: t('See ideas for you', 'Ver ideas para usted'),
    title: t('You did it!', '¡Lo logró!'),
  },
  questionnaireCompletionsDrawer: {
    certificateFile: t('Certificate', 'Certificado'),
    datesCompletedHeader: t('Completed on', 'Completado el'),
    description: t('You can download a certificate for each time.', 'Puede descargar un certificado de cada vez.'),
    downloadButton: t('Download certificate', 'Descargar certificado'),
    downloadError: t(
      'We couldn’t open the certificate. Please try again.',
      'No pudimos abrir el certificado. Intente de nuevo.',
    ),
    downloadSuccess: t('The certificate was saved.', 'El certificado se guardó.'),
    none: t('Not completed yet.', 'Aún sin completar.'),
    title: t('Completed questionnaires', 'Cuestionarios completados'),
  },
  questionnaireRecomendations: {
    header: t('Ideas for you', 'Ideas para usted'),
    noRecommendations: t(
      'There is nothing to recommend right now. Keep doing what you do!',
      'No hay recomendaciones por ahora. ¡Siga así!',
    ),
    retake: t(
      'Your last answers are too old for recommendations. Take the questionnaire again to get new ones.',
      'Sus últimas respuestas son muy antiguas. Responda de nuevo el cuestionario para recibir recomendaciones.',
    ),
    take: t(
      'Answer the questionnaire first, and your recommendations will be here.',
      'Responda primero el cuestionario, y aquí estarán sus recomendaciones.',
    ),
    takeButton: t('Start the questionnaire', 'Comenzar el cuestionario'),
    title: t('What could help you next', 'Lo que podría ayudarle'),
  },
  recommendedActionPlans: { header: t('Action plans', 'Planes de acción') },
  recommendedArticles: { header: t('Health news', 'Noticias de salud') },
  recommendedPrograms: { header: t('Programs', 'Programas') },
});

/**
 * A card with status UNKNOWN reads the same as an OPEN one, "Get started", so an unclear status
 * still gives a usable button. The accessibility labels begin with the visible words and then add
 * the name, as in "Continue: My Health Check-in"; change both maps together so that what is heard
 * matches what is seen. careManagerHRA is a list of key and value pairs, not an object like its
 * neighbours, so its texts are found by their key field. The notice is an ordered list: the line
 * "What happens with your answers:" has to stay right before the bullets it introduces.
 */
export const questionnaireTexts = (t: Translate) => ({
  ...formTexts(t),
  ...resultTexts(t),
  eligibleMemberSelect: { label: t('Who is answering?', '¿Quién responde?') },
  questionnaireCard: {
    // The name tells a screen reader's user which card a button belongs to.
    takeAssessment: {
      [Status.COMPLETED]: t('Take it again', 'Responder de nuevo'),
      [Status.INPROGRESS]: t('Continue', 'Continuar'),
      [Status.OPEN]: t('Get started', 'Comenzar'),
      [Status.UNKNOWN]: t('Get started', 'Comenzar'),
    },
    takeAssessmentAccessibilityLabel: {
      [Status.COMPLETED]: t('Take it again: ${name}', 'Responder de nuevo: ${name}'),
      [Status.INPROGRESS]: t('Continue: ${name}', 'Continuar: ${name}'),
      [Status.OPEN]: t('Get started: ${name}', 'Comenzar: ${name}'),
      [Status.UNKNOWN]: t('Get started: ${name}', 'Comenzar: ${name}'),
    },
    viewCompleted: t('When completed', 'Cuándo se completó'),
    viewCompletedAccessbilityText: t('When completed: ${name}', 'Cuándo se completó: ${name}'),
    viewRecommendations: t('Ideas for you', 'Ideas para usted'),
    viewRecommendationsAccessibilityText: t('Ideas for you: ${name}', 'Ideas para usted: ${name}'),
  },
  questionnaireLanding: {
    estimatedTime: {
      duration: t('5 minutes', '5 minutos'),
      durationLabel: t('is all it takes', 'es todo lo que necesita'),
    },
    memberGreeting: t('Hello, ${memberName}', 'Hola, ${memberName}'),
    none: t('No questionnaires right now', 'No hay cuestionarios por ahora'),
    noneText: t(
      'When there is one for you, you will find it on your health dashboard.',
      'Cuando haya uno para usted, lo encontrará en su panel de salud.',
    ),
    viewAssessment: {
      accessibilityLabel: t('Start the questionnaire', 'Comenzar el cuestionario'),
      label: t('Start', 'Comenzar'),
    },
  },
  questionnaireScreenTitles: questionnaireScreenTitles(t),
  questionnairesModule: {
    careManagerHRA: [
      { key: 'introHeadline', value: t('Your health assessment', 'Su evaluación de salud') },
      {
        key: 'introParagraph',
        value: t(
          'Your care manager will call you and go through the questions with you.',
          'Quien coordina su atención le llamará y repasará las preguntas con usted.',
        ),
      },
    ],
    header: t('Health check-ins', 'Registros de salud'),
  },
  wellnessProgramNotice: {
    accept: t('Accept', 'Aceptar'),
    decline: t('Decline', 'Rechazar'),
    error: t('We couldn’t save your choice. Please try again.', 'No pudimos guardar su elección. Intente de nuevo.'),
    header: t('Wellness program', 'Programa de bienestar'),
    notice: [
      h1(t('Notice regarding the wellness program', 'Aviso sobre el programa de bienestar')),
      body(
        t(
          'Taking part in the wellness program is up to you. If you do, we ask about your health and your habits.',
          'Participar en el programa de bienestar es decisión suya. Si participa, le preguntamos sobre su salud y sus hábitos.',
        ),
      ),
      body(t('What happens with your answers:', 'Qué pasa con sus respuestas:')),
      bullets(
        body(
          t(
            'They help us suggest programs and services that suit you.',
            'Nos ayudan a sugerirle programas y servicios adecuados.',
          ),
        ),
        body(t('We keep them private, as the law requires.', 'Las mantenemos privadas, como exige la ley.')),
        body(t('Your employer never sees them.', 'Su empleador nunca las ve.')),
        body(t('They do not change your benefits.', 'No cambian sus beneficios.')),
      ),
    ],
  },
});
