/*
 * Holds the texts of the post-discharge care plan in English and Spanish, from the card that
 * invites the member to the plan, through the dashboard and the goals, to the completion message.
 * The builder receives t and names each text as a pair, English first and Spanish second, so both
 * languages come from one object with one set of keys. Values written without t, such as
 * carePlanType, are the same in both languages. Index.ts hangs the result into the whole content
 * as the carePlan branch.
 */
import { inBothLanguages } from '@core/content';

/**
 * The blocks repeat some wording on purpose of standing alone: the invitation after a discharge is
 * in both the card and the dashboard block, so a change to one leaves the other as it was. Spaces
 * at the end of a text count: planText is "Managing Your " and needs its last space if a word is
 * joined to it. In the dashboard block, noPlan and noPlanText describe a member without a plan,
 * which is a different case from errorTitle and errorMessage, where loading failed or took too
 * long. In the goal details, updateError belongs to saving a goal as done, not to loading.
 */
export const carePlan = inBothLanguages((t) => ({
  carePlanCardContent: {
    defaultGet: t(
      'Sorry, we couldn’t load your careplan(s). Please try again later',
      'Lo sentimos, no pudimos cargar su plan(s) de atención. Por favor, inténtelo de nuevo más tarde',
    ),
    description: t(
      "It's been a few days since you were discharged from the hospital. Let's make a plan to help you stay healthy. ",
      'Han pasado unos días desde que le dieron el alta del hospital. Hagamos un plan para ayudarlo a mantenerse saludable. ',
    ),
    getStarted: t('View Plan', 'Ver Plan'),
    header: t('Manage My Health', 'Administrar mi salud'),
    loading: t('Loading Manage My Health', 'Cargando Administrar mi salud'),
    title: t('Post Discharge Check-in', 'Registro posterior al alta'),
    tryAgain: t('Try Again', 'Intentar otra vez'),
  },
  carePlanCompletedContent: {
    buttonText: t('Manage My Health', 'Administrar mi salud'),
    carePlanType: 'VREK',
    completed: t('You completed', 'usted completó'),
    header: t('Care Plan Completed', 'Plan de atención completado'),
    paramsButtonText: t('Care Plans', 'Planes de atención'),
    success: t('Great Job!', 'Gran trabajo!'),
  },
  carePlanDashboardContent: {
    dashboard: t('My Health Dashboard', 'Mi panel de salud'),
    description: t(
      "It's been a few days since you were discharged from the hospital. Let's make a plan to help you stay healthy. ",
      'Han pasado unos días desde que le dieron el alta del hospital. Hagamos un plan para ayudarlo a mantenerse saludable. ',
    ),
    errorButtonText: 'Ok',
    errorMessage: t(
      "Sorry, it's taking longer than expected to load your Care Plans. Please try again later.",
      'Lo sentimos, está tardando más de lo esperado en cargar sus planes de atención. Por favor, inténtelo de nuevo más tarde.',
    ),
    errorTitle: t("Couldn't load Care Plans", 'No se pudieron cargar los planes de atención.'),
    getStarted: t('Get Started', 'Empezar'),
    header: t('Manage My Health', 'Administrar mi salud'),
    loading: t('Loading Manage My Health', 'Cargando Administrar mi salud'),
    loadingText: t('Loading Care Plans...', 'Carga de planes de atención...'),
    noPlan: t('No care plan', 'No hay plan de atención'),
    noPlanText: t(
      'When your care team makes a plan for you after a hospital stay, you find it here.',
      'Cuando su equipo médico prepare un plan para usted después de una hospitalización, lo encontrará aquí.',
    ),
    planStartButton: t('View Plan', 'Ver Plan'),
    planStartHeading: t('Managing Your Post-Discharge Care', 'Manejo de su atención posterior al alta'),
    planStartTitle: t('Lets help you stay healthy.', 'Te ayudamos a mantenerte saludable.'),
    planText: t('Managing Your ', 'Gestionar su '),
    title: t('Post-Discharge Plan', 'Registro posterior al alta'),
    tryAgain: t('Try Again', 'Intentar otra vez'),
  },
  carePlanGoalDetailsContent: {
    buttonAccLabel: t(
      'Button is disabled and You have have already completed this goal',
      'El botón está desactivado y ya ha completado este objetivo',
    ),
    completedButtonText: t('Completed', 'Terminado'),
    doneButtonText: t('Done', 'Hecho'),
    updateError: t(
      'We couldn’t save that you are done. Please try again.',
      'No pudimos guardar que ha terminado. Vuelva a intentarlo.',
    ),
  },
  carePlanGoalsContent: {
    continue: t('View Plan', 'Empezar ahora'),
    description: t(
      'After a hospital stay, its important to follow any care instructions given by your doctor. Setting goals for your treatment plan can help you get organized and stay healthier.',
      'Let’s help you stay healthy. \n                Always consult your doctor before beginning any diet, nutrition, or fitness plan.',
    ),
    header: t('Post Discharge Check-in', 'Registro posterior al alta'),
    title: t('Your Post-Discharge Care Plan', 'Vamos a mantenerte fuera del hospital. '),
  },
}));
