/*
 * Builds the English and Spanish wording for action plans, from choosing a plan through its steps
 * and activities to rating it and earning a badge. Each builder takes a translate function, hands
 * it the English text first and the Spanish second, and returns a nested object of the results.
 * planTexts calls these builders together with the plan catalog and merges everything into one
 * flat set of sections. Nothing is stored between calls, so the language depends entirely on the t
 * that is passed in. Placeholders such as ${level} sit in ordinary quotes, so they leave here
 * unfilled, for later code to replace.
 */
import type { Translate } from '@core/content';
import { Engagement } from '@core/models';

import { planCatalog } from './planCatalog';

/**
 * These are needed at run time, because their members serve as computed keys in the maps below; a
 * type-only import of Engagement would not do. Activities and steps have separate status enums,
 * hence the two short names Status and StepStatus. Take care to use the one that belongs to the
 * map being edited.
 */
const {
  ActionPlanActivityStatus: Status,
  ActionPlanCategory: Category,
  ActionPlanStepStatus: StepStatus,
  ActivityType,
  MetricCategory,
} = Engagement;

/**
 * The tooltip has two versions of its explanation, one for badges alone and one for badges
 * together with rewards that can be spent, so a change to how badges are described has to be made
 * in both. In the alert, ${level} must keep the same spelling in both languages: with the value
 * Gold, the badge text reads "You earned the Gold badge!".
 */
const rewardTexts = (t: Translate) => ({
  actionPlanRewardBadgeAlert: {
    badge: t('You earned the ${level} badge!', '¡Ganó la insignia ${level}!'),
    close: t('Continue', 'Continuar'),
    reward: t('You earned a reward!', '¡Ganó una recompensa!'),
    title: t('Well done', 'Bien hecho'),
  },
  challengeRewardsTooltip: {
    badges: {
      body: t(
        'Badges mark what you have achieved. You earn them by finishing activities.',
        'Las insignias muestran lo que ha logrado. Las obtiene al terminar actividades.',
      ),
      title: t('How do badges work?', '¿Cómo funcionan las insignias?'),
    },
    badgesAndRewards: {
      body: t(
        'Badges mark what you have achieved. Some activities also earn rewards that you can spend.',
        'Las insignias muestran lo que ha logrado. Algunas actividades dan además recompensas que puede gastar.',
      ),
      title: t('How do badges and rewards work?', '¿Cómo funcionan las insignias y las recompensas?'),
    },
    basicBadge: t('Badge', 'Insignia'),
    challengeInfo: t('What you can earn', 'Lo que puede ganar'),
    rewardsBadge: t('Rewards', 'Recompensas'),
  },
});

/**
 * The names in activityTypeMap are lower case because they are meant for the middle of
 * wasThisHelpful: "video" gives "Was this video helpful?" and "¿Le fue útil este video?". The
 * Spanish sentence has a fixed "este", which fits because the four nouns are masculine; a feminine
 * noun would need another sentence. The names in planTypeMap are capitalized instead, since they
 * stand as a title inside quotation marks, as in: You finished your plan “Sleep Well”.
 */
const ratingTexts = (t: Translate) => ({
  actionPlanRateActivity: {
    activityTypeMap: {
      [ActivityType.Article]: t('article', 'artículo'),
      [ActivityType.Challenge]: t('challenge', 'desafío'),
      [ActivityType.MealPlan]: t('meal plan', 'plan de comidas'),
      [ActivityType.Video]: t('video', 'video'),
    },
    completed: t('You completed', 'Usted completó'),
    failed: t('We couldn’t save your answer. Try again.', 'No pudimos guardar su respuesta. Intente de nuevo.'),
    helpful: t('Helpful', 'Es útil'),
    notHelpful: t('Not helpful', 'No es útil'),
    pleaseRate: t(
      'Your answer helps us choose better activities.',
      'Su respuesta nos ayuda a elegir mejores actividades.',
    ),
    submitButton: t('Next step', 'Siguiente paso'),
    title: t('You’re on a roll!', '¡Va muy bien!'),
    wasThisHelpful: t('Was this ${activityType} helpful?', '¿Le fue útil este ${activityType}?'),
  },
  actionPlanRatePlan: {
    dashboardButton: t('Go to my dashboard', 'Ir a mi panel'),
    description: t('You finished your plan “${planType}”.', 'Terminó su plan “${planType}”.'),
    failed: t('We couldn’t save your stars. Try again.', 'No pudimos guardar sus estrellas. Intente de nuevo.'),
    header: t('Great job!', '¡Excelente trabajo!'),
    newPlanButton: t('Pick a new plan', 'Elegir otro plan'),
    planTypeMap: {
      [Category.EatHealthy]: t('Eat Healthy', 'Comer sano'),
      [Category.GetActive]: t('Get Active', 'Ponerse en movimiento'),
      [Category.ImproveMySmile]: t('Improve My Smile', 'Mejorar mi sonrisa'),
      [Category.IncreaseEnergy]: t('Increase Energy', 'Tener más energía'),
      [Category.LoseWeight]: t('Achieve a Healthy Weight', 'Lograr un peso saludable'),
      [Category.ReduceStress]: t('Reduce Stress', 'Reducir el estrés'),
      [Category.SleepWell]: t('Sleep Well', 'Dormir bien'),
    },
    pleaseRate: t('Five stars are the best.', 'Cinco estrellas es la mejor calificación.'),
    pleaseRateHeader: t('How did you like it?', '¿Qué le pareció?'),
  },
});

/**
 * The Spanish statuses are feminine, "Completada", to agree with "actividad", while the step
 * statuses in overviewTexts are masculine to agree with "paso"; the two maps can't share their
 * words. The meal slots are keyed by plain strings such as AMSnack, not by enum members, so the
 * compiler will not tie them to Engagement if a slot is renamed. The day label takes a value: 3
 * gives "Day 3" and "Día 3".
 */
const activityTexts = (t: Translate) => ({
  actionPlanActivityCommon: {
    done: t('I’ve done this', 'Ya lo hice'),
    failed: t('We couldn’t save this. Try again.', 'No pudimos guardarlo. Intente de nuevo.'),
    start: t('Try this', 'Probar esto'),
    started: t('You are on it.', 'Ya lo está haciendo.'),
  },
  actionPlanActivityLink: {
    status: {
      [Status.Active]: t('In progress', 'En curso'),
      [Status.Completed]: t('Completed', 'Completada'),
      [Status.Inactive]: t('Not started', 'Sin empezar'),
    },
  },
  actionPlanChallengeContent: { article: t('Article', 'Artículo') },
  actionPlanMealPlanContent: {
    calories: t('Calories', 'Calorías'),
    carbs: t('Carbs', 'Carbohidratos'),
    day: t('Day ${day}', 'Día ${day}'),
    disclaimer: t(
      'Talk to your doctor before you change what you eat.',
      'Hable con su médico antes de cambiar su alimentación.',
    ),
    slots: {
      AMSnack: t('Morning snack', 'Merienda de la mañana'),
      Breakfast: t('Breakfast', 'Desayuno'),
      Dinner: t('Dinner', 'Cena'),
      EveningSnack: t('Evening snack', 'Merienda de la noche'),
      Lunch: t('Lunch', 'Almuerzo'),
      PMSnack: t('Afternoon snack', 'Merienda de la tarde'),
    },
  },
  actionPlanStep: { title: t('Choose an activity', 'Elija una actividad') },
});

/**
 * The Spanish metricNames are fragments that only work inside metricProgress. Steps gives "Your
 * Steps Progress" and "Su progreso de pasos", whereas Dental has no "de" and gives "Su progreso
 * dental"; shown alone, "de pasos" would make no sense. A new metric category needs an entry in
 * both deviceNeeded and metricNames. An inactive step reads "Locked", not "Not started" as an
 * inactive activity does, because a step opens when the one before it is finished. In switchBody,
 * ${plan} is the plan being left, not the new one.
 */
const overviewTexts = (t: Translate) => ({
  actionPlan: {
    choosePlan: t('Choose a plan', 'Elegir un plan'),
    completePlan: t('Complete your plan', 'Complete su plan'),
    description: t(
      'When you finish a step, the next one opens. Ask your doctor before you make big changes to how you eat or exercise.',
      'Cuando termine un paso, se abre el siguiente. Consulte a su médico antes de hacer grandes cambios en su alimentación o ejercicio.',
    ),
    linkDeviceBodyInActionPlan: t(
      'See how far you have come. Link a device or an app to your plan.',
      'Vea cuánto ha avanzado. Vincule un dispositivo o una aplicación a su plan.',
    ),
    linkDeviceButton: t('Link a device', 'Vincular un dispositivo'),
    /** Which devices are of use to the plan. */
    deviceNeeded: {
      [MetricCategory.Calories]: t('Choose one that counts calories.', 'Elija uno que cuente las calorías.'),
      [MetricCategory.Dental]: t('Choose one that records brushing.', 'Elija uno que registre el cepillado.'),
      [MetricCategory.Sleep]: t('Choose one that records sleep.', 'Elija uno que registre el sueño.'),
      [MetricCategory.Steps]: t('Choose one that counts steps.', 'Elija uno que cuente los pasos.'),
      [MetricCategory.Weight]: t('Choose one that records weight.', 'Elija uno que registre el peso.'),
    },
    metricNames: {
      [MetricCategory.Calories]: t('Calories', 'de calorías'),
      [MetricCategory.Dental]: t('Dental Care', 'dental'),
      [MetricCategory.Sleep]: t('Sleep', 'de sueño'),
      [MetricCategory.Steps]: t('Steps', 'de pasos'),
      [MetricCategory.Weight]: t('Weight', 'de peso'),
    },
    metricProgress: t('Your ${metric} Progress', 'Su progreso ${metric}'),
    noPlanBody: t(
      'An action plan leads you to a healthy habit in small steps.',
      'Un plan de acción le lleva a un hábito saludable en pequeños pasos.',
    ),
    noPlanTitle: t('You have no plan right now', 'No tiene un plan en este momento'),
    ratePlan: t('Finish your plan', 'Terminar su plan'),
    syncYourStats: t('Sync Your Stats', 'Sincronice sus datos'),
    title: t('Action Plan', 'Plan de acción'),
  },
  actionPlanCard: {
    continue: t('Continue', 'Continuar'),
    preview: t('See the steps', 'Ver los pasos'),
    progress: t('${done} of ${total} steps', '${done} de ${total} pasos'),
    start: t('View plan', 'Ver plan'),
    steps: t('${total} steps', '${total} pasos'),
  },
  actionPlansLanding: {
    description: t(
      'Reach it in small steps. You can be on one plan at a time.',
      'Alcáncela en pequeños pasos. Puede seguir un plan a la vez.',
    ),
    header: t('Choose Your Goal', 'Elija su meta'),
    other: t('More plans', 'Más planes'),
  },
  actionPlansModule: {
    subHeader: t('Healthy habits in small steps', 'Hábitos sanos en pequeños pasos'),
    title: t('Action Plans', 'Planes de acción'),
    viewAll: t('View all', 'Ver todos'),
  },
  actionPlanStart: {
    cancel: t('Keep my plan', 'Seguir con mi plan'),
    continue: t('Continue', 'Continuar'),
    failed: t('We couldn’t start your plan. Try again.', 'No pudimos iniciar su plan. Intente de nuevo.'),
    start: t('Start this plan', 'Empezar este plan'),
    steps: t('Your steps', 'Sus pasos'),
    switch: t('Switch plans', 'Cambiar de plan'),
    switchBody: t(
      'You are on “${plan}” now. If you switch, you will start that plan from the beginning next time.',
      'Ahora sigue “${plan}”. Si cambia, la próxima vez empezará ese plan desde el principio.',
    ),
    switchTitle: t('Switch to a new plan?', '¿Cambiar a otro plan?'),
    title: t('Action Plan', 'Plan de acción'),
  },
  activeActionPlan: {
    finished: t('Tell us how it was', 'Cuéntenos cómo le fue'),
    nextStep: t('Your next step', 'Su próximo paso'),
    today: t('Today, ${date}', 'Hoy, ${date}'),
  },
  stepSummaryCard: {
    status: {
      [StepStatus.Active]: t('In progress', 'En curso'),
      [StepStatus.Completed]: t('Completed', 'Completado'),
      [StepStatus.Inactive]: t('Locked', 'Bloqueado'),
    },
    step: t('Step', 'Paso'),
  },
});

/**
 * The spread order matters if names ever clash: a later section replaces an earlier one of the
 * same name as a whole, without merging their contents. The catalog comes first, so a section
 * defined in this module would win over one from there. The four local builders have no section
 * names in common, and new ones should keep it so.
 */
export const planTexts = (t: Translate) => ({
  ...planCatalog(t),
  ...activityTexts(t),
  ...overviewTexts(t),
  ...ratingTexts(t),
  ...rewardTexts(t),
});
