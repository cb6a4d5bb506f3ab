/*
 * Holds the wording of the action plan screens in English and Spanish, grouped by the part of the
 * interface that shows it: carousel, challenges, meal plan, progress and so on. `inBothLanguages`
 * runs the callback with `t`, and each call of `t` keeps the two wordings of a text side by side,
 * so both languages share one set of keys. Some texts are whole sentences, while others are pieces
 * or patterns that the caller must complete with a number or a name.
 */
import { inBothLanguages } from '@core/content';

/**
 * The first argument of `t` is the English text and the second the Spanish one; swapping them
 * shows the wrong language. Placeholders must match in both, in kind and number, because the
 * caller fills either text with the same values: `stepsProgress` with 3 and 5 gives "3/5 Steps" or
 * "3/5 Pasos". The numbers in `%1$d` and `%2$d` fix which value goes where, even if a translation
 * turns the order round. The spaces at the edges of `body1`, `body2` and `zeroDays` count too, as
 * these are pieces of a sentence: trimming them would run the words together.
 */
export const actionPlans = inBothLanguages((t) => ({
  accData: {
    completedStatus: t('Completed', 'Terminado'),
    inProgressStatus: t('In progress', 'En progreso'),
    notPerformedStatus: t('Not started', 'Sin empezar'),
  },
  carousel: {
    completedActionPlanTitle: t('Great Job!', '¡Gran trabajo!'),
    header: t('Action Plans', 'Plan de Acción'),
    headerCard: {
      buttonText: t('VIEW ACTION PLAN', 'Ver Plan de Acción'),
      comment: t(
        "Ready for a healthier you? Let's go!\nComplete the next step to stay on track.",
        '¿Está listo para una vida más saludable? ¡Vamos!\nComplete el paso siguiente para mantenerse al día.',
      ),
      content: t('Pave your path to a healthier weight, start today', 'Allana su camino hacia un peso más saludable'),
      notLovingYourPlan: t('Not loving your plan?', '¿No le gusta su plan?'),
      title: t('Achieve a Healthy Weight', 'Consiga un peso saludable'),
      tryANewOne: t('Try a new one', 'Pruebe uno nuevo'),
    },
    loading: t('Loading Action Plans…', 'Cargando Planes de Acción…'),
    subHeader: t('Nutritious meals and smart habits.', 'Comidas nutritivas y hábitos inteligentes.'),
    todayHeader: t('Today, %s', 'Hoy, %s'),
    tryAgain: t('Try Again', 'Vuelve a Intentarlo'),
    viewAll: t('View All', 'Ver Todo'),
  },
  challenge: {
    bottomButtons: {
      nextStep: t('Next Step', 'Próximo paso'),
      trySomethingElse: t('Try Something Else', 'Prueba algo más'),
      tryThis: t('Try This', 'Prueba Esto'),
    },
    copyright: t(
      '© Tavrin Health Library. All rights reserved.',
      '© Biblioteca de salud de Tavrin. Todos los derechos reservados.',
    ),
    moreChallengesButton: t('More Challenges', 'Mas Desafíos'),
    moveOnHeading: t('Ready to move on?', '¿Lista para continuar?'),
    nextStep: t('Next Step', 'Próximo paso'),
    tryAnotherButton: t('Try Something Else', 'Prueba algo más'),
    tryThisAlertBody: t('You are now on the %s Workout.', 'Ahora estás en el %s rutina de ejercicio.'),
    tryThisAlertTitle: t('Done!', '¡Hecho!'),
    tryThisButton: t('Try This', 'Prueba Esto'),
  },
  challengeRewardDrawer: {
    badges: {
      body: t(
        'Think of badges as a marker for your accomplishments.',
        'Piense en las insignias como un marcador de sus logros.',
      ),
      title: t('How do badges work?', '¿Cómo funcionan las insignias?'),
    },
    badgesAndRewards: {
      body: t(
        'Think of badges as a marker for your accomplishments, and rewards points as a running tally toward earning real stuff.',
        'Piense en las insignias como un marcador de sus logros y los puntos de recompensa como una cuenta corriente para ganar cosas reales.',
      ),
      title: t('How do badges and rewards work?', '¿Cómo funcionan las insignias y las recompensas?'),
    },
    basicBadge: t('Basic badge', 'Insignia básica'),
    rewardsBadge: t('Rewards', 'Recompensas'),
    tavrinTitle: t('Hi, Tavrin here.', 'Hola, aquí Tavrin.'),
  },
  challengeStatusDrawer: {
    body1: t('You started ', 'Tú empezaste '),
    body2: t(' %s days ago. Have you finished?', ' hace %s días. ¿Has terminado?'),
    differentButton: t("I'd like to try a different activity", 'Me gustaría probar una actividad diferente'),
    moreTimeButton: t('I need more time', 'Necesito más tiempo'),
    title: t("How's it going?", '¿Cómo te va?'),
    yesButton: t('Yes', 'Sí'),
    zeroDays: t(' today. Have you finished?', ' hoy. ¿Has terminado?'),
  },
  common: {
    loadingSingle: t('Loading Your Action Plan...', 'Cargando Tu Plan de Acción...'),
  },
  errors: {
    apiErrors: {
      emptyUnknownGet: t(
        'No Action Plans found. Please try again later.',
        'No se encontraron planes de acción. Por favor, inténtelo de nuevo más tarde.',
      ),
      errUnknownGet: t(
        "Sorry, we're having issues retrieving your plan details. Please try again later or contact Member Services.",
        'Lo sentimos, tenemos problemas para recuperar los detalles de su plan. Vuelva a intentarlo más tarde o comuníquese con Servicios para Miembros.',
      ),
      errUnknownUpdate: t(
        "We're sorry, but there was an issue updating your plan. Please try again later or contact Member Services.",
        'Lo sentimos, pero hubo un problema al actualizar su plan. Vuelva a intentarlo más tarde o comuníquese con Servicios para Miembros.',
      ),
    },
  },
  mealPlan: {
    calories: t('CALORIES: ', 'Calorías: '),
    carbs: 'CARBS: ',
    copyright: t(
      '© Tavrin Health Library. All rights reserved.',
      '© Biblioteca de salud de Tavrin. Todos los derechos reservados.',
    ),
    day: t('Day %s', 'Día %s'),
    moveOnButton: t('Next Step', 'Próximo paso'),
    moveOnSubtitle: t(
      'I think you’ll do great. You can always cancel if needed.',
      'Creo que lo harás genial. Siempre puede cancelar si es necesario.',
    ),
    moveOnTitle: t('Ready to move on?', '¿Lista para continuar?'),
    tryThisButton: t('Try This', 'Prueba Esto'),
    tryThisModalTitle: t('Done!', '¡Hecho!'),
  },
  multiDay: {
    bottomButtons: {
      nextStep: t('Next Step', 'Próximo paso'),
      trySomethingElse: t('Try Something Else', 'Prueba algo más'),
      tryThis: t('Try This', 'Prueba Esto'),
    },
    changeModalContent: t(
      'You can switch activities at any time, but if you start a new one before completing the one you’ve started, you won’t get credit for the incomplete activity.',
      'Puede cambiar de actividad en cualquier momento, pero si comienza una nueva antes de completar la que comenzó, no obtendrá crédito por la actividad incompleta.',
    ),
    changeModalNo: t('Never mind', 'No importa'),
    changeModalTitle: t('Are you ready to start a new activity?', '¿Estás lista para comenzar una nueva actividad?'),
    changeModalYes: t('Switch Now', 'Cambiar ahora'),
    startThisChallengeModalBody: t(
      'This is just a sneak peek on what’s in store. Once you begin a challenge, you’ll have access to what’s inside.',
      'Esto es solo un adelanto de lo que nos espera. Una vez que comiences un desafío, tendrás acceso a lo que hay dentro.',
    ),
    startThisChallengeModalPrimaryButton: t('Try This Challenge', 'Prueba esto Desafío'),
    startThisChallengeModalSecondaryButton: t("I'll Do It Later", 'Lo haré después'),
    startThisChallengeModalTitle: t(
      'Start this challenge to explore this content!',
      '¡Comienza este desafío para explorar este contenido!',
    ),
    successModalBody: t('You are now on the %s.', 'Ahora estás en el %s.'),
    successModalTitle: t('Done!', '¡Hecho!'),
    trySomethingElseButton: t('Try Something Else', 'Prueba algo más'),
    tryThisButton: t('Try This', 'Prueba Esto'),
  },
  nudge: {
    joined: t('You joined your plan %s days ago.', 'Se unió a su plan hace %s días.'),
  },
  progress: {
    challengesTitle: t(
      'Your pick! Complete a challenge to nail this step.',
      '¡Tu selección! Completa un desafío para concretar este paso',
    ),
    completed: t('Completed', 'Terminada'),
    description1: t(
      "When you finish a step, you'll unlock the next. Level up as you make progress!",
      'Cuando termine un paso, se desbloqueará el siguiente. ¡Ascienda a medida que progresa!',
    ),
    description2: t(
      'Remember to consult your doctor before making any major fitness or dietary changes, and never push yourself beyond your limits.',
      'Recuerde consultar con su médico antes de realizar grandes cambios alimenticios o de ejercicio, y nunca se esfuerce de más.',
    ),
    devicesTitle: t('Your Devices & Apps', 'Sus Dispositivos y Aplicaciones'),
    getStarted: t('Get Started', 'Empezar'),
    inProgress: t('In Progress', 'En Progreso'),
    loading: t('Loading', 'Cargando'),
    manageDevices: t('Manage your Devices and Apps', 'Administre sus dispositivos y aplicaciones'),
    nutritionTrackerButton: t('Get Started', 'Comenzar'),
    nutritionTrackerCardContent: t(
      'Scan your food and log calories with Nutrition Tracker',
      'Escanea tu comida y registra las calorías con Nutrition Tracker',
    ),
    nutritionTrackerTitle: t(
      "What's next? Check out Nutrition Tracker",
      '¿Qué sigue? Dale un vistazo a Nutrition Tracker',
    ),
    somethingWrong: t("We're sorry, something went wrong.", 'Lo sentimos. Algo salió mal.'),
    startAgain: t('Start Again', 'Empezar de Nuevo'),
    stepLabel: t('Step %d', 'Paso %d'),
    stepsProgress: t('%1$d/%2$d Steps', '%1$d/%2$d Pasos'),
    title: t('Complete your plan', 'Complete su plan'),
    totalSteps: t('%s Steps', '%s Pasos'),
  },
  rate: {
    stars: t('%s of 5 stars', '%s de 5 estrellas'),
  },
  select: {
    add: t('Add', 'Agregar'),
    completed: t('Completed', 'Terminado'),
    description: t(
      'Choose the plan that fits your life. You can follow one plan at a time.',
      'Elija el plan que se adapte a su vida. Puede seguir un plan a la vez.',
    ),
    step: t('Step', 'Paso'),
    steps: t('Steps', 'Pasos'),
    title: t('Choose your action plan', 'Elija su plan de acción'),
  },
}));
