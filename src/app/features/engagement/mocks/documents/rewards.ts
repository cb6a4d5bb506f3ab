/*
 * Builds the bilingual content documents for the rewards and badges screens. A translate function
 * is handed down from `rewards` and `badges` through the small builders, and it is given the
 * English and the Spanish text side by side at nearly every label. Nothing is stored between
 * calls, so each call returns fresh objects in the language of its translate function. The codes
 * used here, such as `M1`, `EXAM` and `LARK_EAT`, are the same ones that the mocked answers in
 * `../rewards` carry, so the two have to be changed together.
 */
import type { Translate } from '@core/content';
import { AppUrl, Engagement } from '@core/models';
import type { BadgesCmsContent, RewardsCmsContent } from '@sdks/engagement/documents/types/rewards';
import { stepConversionDataEN, stepConversionDataES } from '@sdks/myhealthdashboard/content/stepConversion';

/**
 * These are read as values while the documents are built, so `Engagement` can't become a type-only
 * import. The destructured names carry no types, which is why `category` below still spells its
 * parameter type as `Engagement.BadgeID`.
 */
const { BadgeID, BadgeLevel, SsoSubType, SsoType } = Engagement;

/** The action types of what can be earned by, with where each leads. */
const actions = (t: Translate) => [
  { code: 'ACTION_PLAN', lnkText: t('See Action Plans', 'Ver planes de acción'), url: 'engagement/actionPlans/select' },
  { code: 'DEVICE', lnkText: t('Link a Device', 'Vincular un dispositivo'), url: 'engagement/devices/add' },
  { code: 'EXAM', lnkText: t('Find a Doctor', 'Buscar un médico'), url: AppUrl.FIND_CARE_SEARCH },
  { code: 'HEALTH_CHECK_IN', lnkText: t('Start Now', 'Empezar ahora'), url: AppUrl.QUESTIONNAIRE_WELCOME_VIEW },
  { code: 'TOBACCO_FREE', lnkText: t('Confirm', 'Confirmar'), url: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD },
];

/**
 * Takes both languages of the name because it translates them itself, and uses the result for the
 * screen title and the title alike. The other texts are shared by the milestones, so a change here
 * reaches M1, M2 and M3 at once. `{points}` is left in the text as a placeholder and has to
 * survive in both languages.
 */
const milestone = (t: Translate, code: string, english: string, spanish: string) => ({
  activitiesDisclaimer: t('You need {points} points for this milestone.', 'Necesita {points} puntos para este hito.'),
  body: t('Every activity brings you closer.', 'Cada actividad le acerca.'),
  code,
  completionMessage: t('Well done! This one is yours.', '¡Bien hecho! Este ya es suyo.'),
  lockedDisclaimer: t('Finish the milestone before it first.', 'Termine primero el hito anterior.'),
  screenTitle: t(english, spanish),
  title: t(english, spanish),
});

/**
 * Entries are written with a flat `url`, which the final `map` takes out and nests under `link` as
 * an app link, so no `url` remains at the top level of a program. The placeholders here use double
 * square brackets, unlike the single braces elsewhere in the document. With the EXAM figures of
 * `rewardPrograms`, 75 points and once a year, the English pattern would read "Up to 75 points,
 * once a year".
 */
const pointsPrograms = (t: Translate) =>
  [
    {
      code: 'ARTICLES',
      description: t(
        'Three articles of your choice count each week.',
        'Cada semana cuentan tres artículos a su elección.',
      ),
      title: t('Read a health article', 'Lea un artículo de salud'),
      url: AppUrl.HEALTH_DASHBOARD_NEWSFEED,
    },
    {
      code: 'EXAM',
      description: t('A yearly visit to your doctor.', 'Una visita anual a su médico.'),
      title: t('Have your wellness exam', 'Hágase su examen de bienestar'),
      url: AppUrl.FIND_CARE_SEARCH,
    },
    {
      code: 'HEALTH_CHECK_IN',
      description: t('A few minutes about your health and your habits.', 'Unos minutos sobre su salud y sus hábitos.'),
      title: t('Complete your health check-in', 'Complete su registro de salud'),
      url: AppUrl.QUESTIONNAIRE_WELCOME_VIEW,
    },
    {
      code: 'STEPS',
      description: t('Walk 200,000 steps in a month.', 'Camine 200,000 pasos en un mes.'),
      title: t('Keep walking', 'Siga caminando'),
      url: 'engagement/activityTracking',
    },
  ].map(({ url, ...program }) => ({
    ...program,
    link: { ssoType: SsoType.AppLink, url },
    pointsPeriod: t('Up to [[totalPoints]] points, [[frequency]]', 'Hasta [[totalPoints]] puntos, [[frequency]]'),
  }));

/** The group, and what is in it. */
const coaching = (t: Translate) => [
  {
    code: 'LARK',
    description: t(
      'A coach on your phone, who checks in with you every week.',
      'Orientación en su teléfono, con un mensaje cada semana.',
    ),
    pointsPeriod: '',
    title: t('Digital coaching', 'Orientación digital'),
  },
  ...[
    { code: 'LARK_EAT', title: t('Eating well', 'Comer bien') },
    { code: 'LARK_MOVE', title: t('Moving more', 'Moverse más') },
  ].map((program) => ({
    ...program,
    link: {
      additionalParams: { displayProgId: program.code },
      lnkText: t('Start', 'Comenzar'),
      ssoSubType: SsoSubType.LARK,
      ssoType: SsoType.SSO,
    },
    pointsPeriod: '',
  })),
];

/**
 * Codes tie the sections together. The image keys join `default_` to a milestone code, while
 * `COMPLETED` and `LOCKED` are spelled like the milestone statuses, and `GIFT_CARD` is the credit
 * type that `milestones` answers with. `milestoneTitle` is a plain quoted string, so its
 * `${reward}` is not filled in here: it stays as a dollar sign followed by a placeholder. The
 * activity ids under `myRewards` match those of the self-reporting document.
 */
export const rewards = (t: Translate): RewardsCmsContent => ({
  collectRewardsDollars: {
    completed: t('Completed on {date}', 'Terminada el {date}'),
    sso: actions(t).map((action) => ({ ...action, accessibilityLabel: action.lnkText, ssoType: SsoType.AppLink })),
    tobaccoFreeActionUrl: '/tobacco-free',
    viewNow: t('View Now', 'Ver ahora'),
  },
  collectRewardsPoints: {
    activities: [
      { code: 'ARTICLES', title: t('Read three health articles', 'Lea tres artículos de salud') },
      { code: 'EXAM', title: t('Have your wellness exam', 'Hágase su examen de bienestar') },
      { code: 'HEALTH_CHECK_IN', title: t('Complete your health check-in', 'Complete su registro de salud') },
      { code: 'STEPS', title: t('Walk 200,000 steps in a month', 'Camine 200,000 pasos en un mes') },
    ],
    completionMessage: t('You reached this milestone.', 'Alcanzó este hito.'),
    creditType: ['default', 'GIFT_CARD'].map((code) => ({
      code,
      images: {
        COMPLETED: 'rewards/milestone-completed.png',
        default_M1: 'rewards/milestone-1.png',
        default_M2: 'rewards/milestone-2.png',
        default_M3: 'rewards/milestone-3.png',
        LOCKED: 'rewards/milestone-locked.png',
      },
      title: t('gift card', 'en tarjeta de regalo'),
    })),
    milestones: [
      milestone(t, 'M1', 'Milestone 1', 'Hito 1'),
      milestone(t, 'M2', 'Milestone 2', 'Hito 2'),
      milestone(t, 'M3', 'Milestone 3', 'Hito 3'),
    ],
    milestoneTitle: '{title}: ${reward} {creditType}',
    points: t('{earned} of {total} points', '{earned} de {total} puntos'),
  },
  howToEarnRewardsPoints: {
    completed: t('Completed on {date}', 'Terminada el {date}'),
    points: t('points', 'puntos'),
    pointsEarned: t('{points} points earned', '{points} puntos ganados'),
    programs: [...pointsPrograms(t), ...coaching(t)],
  },
  myRewards: {
    activityTracker: [
      { activityCode: 'nutrition', activityId: 'NUTRITION', link: t('Report my meals', 'Registrar mis comidas') },
      { activityCode: 'sleep', activityId: 'SLEEP', link: t('Report my sleep', 'Registrar mi sueño') },
      { activityCode: 'steps', activityId: 'MNTLY_ACT', link: t('Report my activity', 'Registrar mi actividad') },
    ],
    isReportedLog: true,
    stepConversionData: {
      activityLabel: t('Activity', 'Actividad'),
      conversionData: t(stepConversionDataEN, stepConversionDataES),
      conversionLabel: t('Steps', 'Pasos'),
      durationLabel: t('Minutes', 'Minutos'),
      title: t('What your activity counts as in steps', 'Cuántos pasos vale su actividad'),
    },
    tags: [
      { code: 'NUTRITION', tag: 'Nutrition' },
      { code: 'SLEEP', tag: 'Sleep' },
      { code: 'MNTLY_ACT', tag: 'Monthly Activity' },
    ],
  },
});

export function badges(t: Translate): BadgesCmsContent {
  // Shared by the six categories below, which gives 6 × 4 = 24 badges. Their order, bronze to
  // elite, is the order of the `badges` list in each category, so adding or moving a level changes
  // them all.
  const levels = [
    { code: BadgeLevel.BRONZE, title: t('Bronze', 'Bronce') },
    { code: BadgeLevel.SILVER, title: t('Silver', 'Plata') },
    { code: BadgeLevel.GOLD, title: t('Gold', 'Oro') },
    { code: BadgeLevel.ELITE, title: t('Elite', 'Élite') },
  ];
  // Image paths are put together from the enum values: category code, a hyphen and level code for
  // an earned badge, the category code alone for the inactive picture. A changed enum value
  // therefore changes the file name that is asked for. Title and description arrive already
  // translated, unlike in `milestone`, which receives both languages.
  const category = (code: Engagement.BadgeID, title: string, description: string) => ({
    badges: levels.map((level) => ({ ...level, image: `badges/${code}-${level.code}.png` })),
    code,
    description,
    imageInactive: `badges/${code}.png`,
    tasksNotes: t('activities', 'actividades'),
    title,
  });
  // The categories keep the order in which they are listed. A new one needs only another
  // `category` call, plus five pictures under the names built above: one for each of the four
  // levels and one inactive.
  return {
    categories: [
      category(
        BadgeID.ACHIEVE,
        t('Achieve', 'Lograr'),
        t('Finish activities of your action plans.', 'Termine actividades de sus planes de acción.'),
      ),
      category(
        BadgeID.LEARN,
        t('Learn', 'Aprender'),
        t('Read articles and watch videos.', 'Lea artículos y vea videos.'),
      ),
      category(
        BadgeID.STEP_UP,
        t('Step Up', 'Avanzar'),
        t('Track your steps with a device.', 'Registre sus pasos con un dispositivo.'),
      ),
      category(
        BadgeID.TAKE_ACTION,
        t('Take Action', 'Actuar'),
        t('Answer questions about your health.', 'Responda preguntas sobre su salud.'),
      ),
      category(
        BadgeID.PARTICIPATE,
        t('Participate', 'Participar'),
        t('Join the programs of your plan.', 'Únase a los programas de su plan.'),
      ),
      category(
        BadgeID.IMPROVE_MY_SMILE,
        t('Improve My Smile', 'Mejorar mi sonrisa'),
        t('Take care of your teeth.', 'Cuide sus dientes.'),
      ),
    ],
    completed: t('Completed', 'Completada'),
    notStarted: t('Not started', 'Sin empezar'),
  };
}
