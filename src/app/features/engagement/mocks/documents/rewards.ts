import type { Translate } from '@core/content';
import { AppUrl, Engagement } from '@core/models';
import type { BadgesCmsContent, RewardsCmsContent } from '@sdks/engagement/documents/types/rewards';
import { badgeTexts } from '@sdks/myhealthdashboard/content/badges';
import { stepConversionDataEN, stepConversionDataES } from '@sdks/myhealthdashboard/content/stepConversion';

const { SsoType } = Engagement;

/** The action types of what can be earned by, with where each leads. */
const actions = (t: Translate) => [
  { code: 'ACTION_PLAN', lnkText: t('See Action Plans', 'Ver planes de acción'), url: 'engagement/actionPlans/select' },
  { code: 'DEVICE', lnkText: t('Link a Device', 'Vincular un dispositivo'), url: 'engagement/devices/add' },
  { code: 'EXAM', lnkText: t('Find a Doctor', 'Buscar un médico'), url: AppUrl.FIND_CARE_SEARCH },
  { code: 'HEALTH_CHECK_IN', lnkText: t('Start Now', 'Empezar ahora'), url: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD },
  { code: 'TOBACCO_FREE', lnkText: t('Confirm', 'Confirmar'), url: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD },
];

const milestone = (t: Translate, code: string, english: string, spanish: string) => ({
  activitiesDisclaimer: t('You need {points} points for this milestone.', 'Necesita {points} puntos para este hito.'),
  body: t('Every activity brings you closer.', 'Cada actividad le acerca.'),
  code,
  completionMessage: t('Well done! This one is yours.', '¡Bien hecho! Este ya es suyo.'),
  lockedDisclaimer: t('Finish the milestone before it first.', 'Termine primero el hito anterior.'),
  screenTitle: t(english, spanish),
  title: t(english, spanish),
});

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
    programs: [
      ['ARTICLES', t('Read a health article', 'Lea un artículo de salud')] as const,
      ['EXAM', t('Have your wellness exam', 'Hágase su examen de bienestar')] as const,
      ['HEALTH_CHECK_IN', t('Complete your health check-in', 'Complete su registro de salud')] as const,
      ['STEPS', t('Keep walking', 'Siga caminando')] as const,
    ].map(([code, title]) => ({
      code,
      pointsPeriod: t('Up to [[totalPoints]] points, [[frequency]]', 'Hasta [[totalPoints]] puntos, [[frequency]]'),
      title,
    })),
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
  const texts = badgeTexts(t);
  return {
    categories: texts.badges.map(({ badges: levels, description, id, title }) => ({
      badges: levels.map((level) => ({
        code: level.code,
        image: `badges/${id}-${level.code}.png`,
        title: level.title,
      })),
      code: id,
      description,
      imageInactive: `badges/${id}.png`,
      tasksNotes: t('activities', 'actividades'),
      title,
    })),
    completed: texts.badgeStatus.completed,
    notStarted: texts.badgeStatus.notStarted,
  };
}
