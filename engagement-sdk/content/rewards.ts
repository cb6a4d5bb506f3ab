/*
 * Supplies the English and Spanish wording for earning, tracking and redeeming rewards, in points
 * as well as in dollars. The builder passes pairs of texts to `t` and returns them in nested
 * groups, with a few shared labels such as `reload` and `sort` at the top level. Groups stand on
 * their own and share no constants, so a phrase used in several of them, such as 'View Activity',
 * is written out in each and a change of wording has to be made in each. Amounts, dates and names
 * are left as tokens, because nothing is computed here.
 */
import { inBothLanguages } from '@core/content';

/**
 * Two token styles are in use: `%s` in `badgeTitle` and names in braces elsewhere, so one
 * replacement routine for braces would leave the badge title untouched. Fill in the whole template
 * instead of joining words around a value, since the order differs by language: with 'Walker',
 * `badgeTitle` gives 'Walker badge' but 'Insignia Walker'. Likewise 2 and 5 turn `checkIns` into
 * '2 of 5 check-ins completed'. Under `errors.apiErrors`, `uknGet` is the general message for
 * failed loading, while `err404`, present just in the two activities groups, says there are no
 * activities. The `\n` in `cardContent` is a real line break.
 */
export const rewards = inBothLanguages((t) => ({
  aboutIncentives: {
    completed: t('Completed', 'Terminada'),
    description: t(
      'As you work your way toward better health, you’ll earn pay-outs along the way. Below is a dollar value breakdown for all available activities, along with your status for each.',
      'A medida que avanza hacia una mejor salud, obtendrá pagos a lo largo del camino. A continuación se muestra un desglose del valor en dólares para todas las actividades disponibles, junto con su estado para cada una.',
    ),
    sortHighLow: t('Sort by highest dollar value', 'Ordenar por mayor valor en dólares'),
    sortLowHigh: t('Sort by lowest dollar value', 'Ordenar por valor monetario más bajo'),
    title: t('How to Earn Incentives', 'Cómo ganar incentivos'),
  },
  benefitsHub: {
    cardContent: t(
      'Everything you earn by looking after your health is kept in one place.\nSee what you have earned, and choose how to spend it.',
      'Todo lo que gana al cuidar su salud se guarda en un solo lugar.\nVea lo que ha ganado y elija cómo gastarlo.',
    ),
    mainTitle: t('Benefit Reward Hub', 'Centro de Recompensas de Beneficios'),
    manageRewardsButton: t('Manage My Rewards', 'Administrar mis recompensas'),
    redeemTitle: t('Redeem Your Rewards', 'Canjee sus recompensas'),
    viewActivityButton: t('View Activity', 'Ver actividad'),
  },
  cashIncentives: {
    complete: t('Complete', 'Completo'),
    empty: t('No cash incentives yet', 'Todavía no hay incentivos en efectivo'),
  },
  collectRewardsPoints: {
    activityPoints: t('{points} points', '{points} puntos'),
    ajaxRewardPoints: t('Loading milestones...', 'Cargando...'),
    allCompletionMessage: t(
      'Nice job! You completed all the milestones for this year. Your milestones will renew on {renewalDate}.',
      '¡Buen trabajo! Completaste todos los hitos de este año. Tus hitos se renovarán el {renewalDate}.',
    ),
    errors: {
      apiErrors: {
        uknGet: t(
          'We’re sorry, but we encountered an error while retrieving rewards points info. Please try again or contact us for support.',
          'Lo sentimos, pero encontramos un error al recuperar la información de los puntos de recompensa. Vuelva a intentarlo o póngase en contacto con nosotros para recibir asistencia.',
        ),
      },
    },
    howToEarnPoints: t('How to Earn Points', 'Cómo Ganar Puntos'),
    howToEarnPointsDescription: t(
      'The full breakdown of points per activity',
      'El desglose completo de puntos por actividad.',
    ),
    locked: t('Locked:', 'Bloqueada:'),
    manageRewardsLink: t('Go to the Benefit Reward Hub', 'Ir al Centro de Recompensas de Beneficios'),
    title: 'Collect Rewards Points',
    viewActivity: t('View Activity', 'Ver actividad'),
  },
  earnRewards: {
    badgeSubtitle: t('You earned a new badge.', 'Ganó una nueva insignia.'),
    badgeTitle: t('%s badge', 'Insignia %s'),
  },
  earnRewardsDollars: {
    ajaxRewardDollars: t('Loading rewards...', 'Cargando Recompensas...'),
    cashIncentives: t('Cash Incentives', 'Incentivos en efectivo'),
    creditResetMessage: t(
      "If you hit your annual dollar limit, you'll have a chance to start fresh beginning {resetDate}.",
      'Si alcanza su límite anual en dólares, tendrá la oportunidad de comenzar de nuevo a partir del {resetDate}.',
    ),
    description: t(
      "The effort you put in to boosting your health pays off in more ways than one! The more activities you complete, the more rewards you'll earn.",
      '¡El esfuerzo que pone para mejorar su salud da sus frutos en más de un sentido! Cuantas más actividades realice, más recompensas obtendrá.',
    ),
    dollarCollected: t('Collected', 'recaudados'),
    errors: {
      apiErrors: {
        uknGet: t(
          'We’re sorry, but we encountered an error while retrieving rewards dollars info. Please try again or contact us for support.',
          'Lo sentimos, pero encontramos un error al recuperar la información en dólares de recompensas. Vuelva a intentarlo o póngase en contacto con nosotros para recibir asistencia.',
        ),
      },
    },
    manageRewardsLink: t('Manage My Rewards', 'Administrar mis recompensas'),
    sortOptions: {
      ascending: t('Sort by lowest point value', 'Ordenar por valor de puntos más bajo'),
      descending: t('Sort by highest point value', 'Ordenar por valor de puntos más alto'),
    },
    title: t('Earn Rewards Dollars', 'Gane Dólares de Recompensas'),
    viewActivity: t('View Activity', 'Ver actividad'),
    waysToEarn: t('Ways to Earn', 'Maneras de ganar'),
    yearlyLimit: t('Yearly limit: {limit}', 'Límite anual: {limit}'),
  },
  gatekeeperCard: {
    activityStartButtonText: t('Start Now', 'Empezar ahora'),
    description: t(
      'You can complete your activities in any order, but this one unlocks the door to your rewards.',
      'Puede completar sus actividades en cualquier orden, pero este abre la puerta a sus recompensas.',
    ),
    milestoneDescription: t('is required to redeeem your dollars.', 'es necesario para canjear sus dólares.'),
    myRewardsMileStoneDescription: t('is required as part of this reward', 'se requiere como parte de esta recompensa'),
    title: t('Your Key Activity', 'Tu actividad clave'),
  },
  howToEarnRewardsPoints: {
    ajaxRewardPoints: t('Loading milestones...', 'Cargando hitos ...'),
    checkIns: t('{done} of {all} check-ins completed', '{done} de {all} registros completados'),
    description: t(
      "Make the most of your Tavrin experience by racking up points from activities like syncing your fitness device to participating in wellness programs. Here's the breakdown:",
      'Aproveche al máximo su experiencia en Tavrin acumulando puntos de actividades como sincronizar su dispositivo de fitness para participar en programas de bienestar. Aquí está el desglose:',
    ),
    errors: {
      apiErrors: {
        uknGet: t(
          'We’re sorry, but we encountered an error while retrieving rewards points info. Please try again or contact us for support.',
          'Lo sentimos, pero encontramos un error al recuperar la información de los puntos de recompensa. Vuelva a intentarlo o póngase en contacto con nosotros para recibir asistencia.',
        ),
      },
    },
    title: t('How to Earn Rewards', 'Cómo Ganar Recompensas'),
    upTo: t('Up to', 'Hasta'),
    viewActivity: t('View Activity', 'Ver actividad'),
  },
  myRewards: {
    description: t(
      'Look after your health and be rewarded for it. Here is what you can do next.',
      'Cuide su salud y reciba recompensas por ello. Esto es lo que puede hacer ahora.',
    ),
    emptyText: t('There is nothing to earn right now.', 'En este momento no hay nada que ganar.'),
    reportActivity: t('Report Activity', 'Registrar actividad'),
    title: t('My Rewards', 'Mis recompensas'),
    viewActivity: t('View Activity', 'Ver actividad'),
  },
  reload: t('Reload', 'Volver a cargar'),
  rewardPointsActivities: {
    activityPoints: t('{points} points', '{points} puntos'),
    ajaxRewardPointsActivities: t('Loading activities...', 'Cargando actividades...'),
    errors: {
      apiErrors: {
        err404: t('No activities available', 'No hay actividades disponible'),
        uknGet: t(
          'We’re sorry, but we encountered an error while retrieving activities. Please try again or contact us for support.',
          'Lo sentimos, pero encontramos un error al recuperar las actividades. Vuelva a intentarlo o póngase en contacto con nosotros para recibir asistencia.',
        ),
      },
    },
  },
  rewardsDollarsActivities: {
    ajaxRewardPointsActivities: t('Loading activities...', 'Cargando actividades...'),
    disclaimer: t(
      'IMPORTANT : Activities can take up to 60 days to be displayed below.',
      'IMPORTANTE: las actividades pueden tardar hasta 60 días en mostrarse a continuación.',
    ),
    errors: {
      apiErrors: {
        err404: t('No activities available', 'No hay actividades disponibles'),
        uknGet: t(
          'We’re sorry, but we encountered an error while retrieving activities. Please try again or contact us for support.',
          'Lo sentimos, pero encontramos un error al recuperar las actividades. Vuelva a intentarlo o póngase en contacto con nosotros para recibir asistencia.',
        ),
      },
    },
  },
  sort: t('Sort', 'Ordenar'),
}));
