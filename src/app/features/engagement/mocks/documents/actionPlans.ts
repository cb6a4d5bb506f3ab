import type { Translate } from '@core/content';
import { Engagement } from '@core/models';
import type { VideosCmsContent } from '@sdks/engagement/documents/types/news';
import type {
  ActionPlansCmsContent,
  DevicesCmsContent,
  EngageMessagingCmsContent,
  PlanVideosCmsContent,
} from '@sdks/engagement/documents/types/plans';
import { planCatalog, taskIdOf } from '@sdks/myhealthdashboard/content/planCatalog';

const picture = (name: string) => ({ url: `actionplans/${name}.png` });

/** The looks of a plan's pictures, each drawn from the plan's own. */
const picturesOf = (planId: string) => ({
  card: picture(`${planId}-card`),
  current: picture(planId),
  details: picture(`${planId}-details`),
  inactive: picture(`${planId}-inactive`),
  progress: picture(`${planId}-progress`),
});

const strings = (t: Translate) => ({
  activityListTitle: t('Choose an activity', 'Elija una actividad'),
  amountPerServingTxt: t('Amount per serving', 'Cantidad por porción'),
  amSnackTxt: t('Morning snack', 'Bocadillo de la mañana'),
  breakfastTxt: t('Breakfast', 'Desayuno'),
  caloriesTxt: t('Calories', 'Calorías'),
  challengeFooterBodyTxt: t('You can start another one at any time.', 'Puede empezar otro en cualquier momento.'),
  challengeFooterHeaderTxt: t('Not the right one?', '¿No es el adecuado?'),
  continueBtnTxt: t('Continue', 'Continuar'),
  dailyValueTxt: t('% Daily value', '% Valor diario'),
  dinnerTxt: t('Dinner', 'Cena'),
  eveningSnackTxt: t('Evening snack', 'Bocadillo de la noche'),
  ingredientsTxt: t('Ingredients', 'Ingredientes'),
  inProgressPlanSubtitle: t('Keep going, one step at a time', 'Siga adelante, paso a paso'),
  inProgressPlanTxt: t('Your plan', 'Su plan'),
  instructionsTxt: t('Directions', 'Instrucciones'),
  linkDeviceBtnTxt: t('Link a Device', 'Vincular un dispositivo'),
  lockedPlansSubtitle: t('You can follow one plan at a time', 'Puede seguir un plan a la vez'),
  lockedPlansTitle: t('Other plans', 'Otros planes'),
  lunchTxt: t('Lunch', 'Almuerzo'),
  moreChallengesBtnTxt: t('More Challenges', 'Más desafíos'),
  nextStepBtnTxt: t('Next Step', 'Próximo paso'),
  nutritionTxt: t('Nutrition', 'Nutrición'),
  onARollTxt: t('You’re on a roll!', '¡Va muy bien!'),
  pmSnackTxt: t('Afternoon snack', 'Bocadillo de la tarde'),
  provideFeedbackTxt: t('Tell us what you think', 'Díganos qué le parece'),
  rateActivityComplete: t('Thank you for your answer', 'Gracias por su respuesta'),
  rateActivityScreenName: t('Rate this activity', 'Califique esta actividad'),
  readyInTxt: t('Ready in', 'Listo en'),
  readyToMoveOnTxt: t('Ready to move on?', '¿Todo listo para continuar?'),
  registrationSuccessBodyTxt: t('You are on your way.', 'Ya está en camino.'),
  registrationSuccessHeaderTxt: t('Done!', '¡Hecho!'),
  returnMainArticleTxt: t('Back to the article', 'Volver al artículo'),
  trySomethingElseTxt: t('Try Something Else', 'Probar algo más'),
  tryThisTxt: t('Try This', 'Probar esto'),
});

export function actionPlans(t: Translate): ActionPlansCmsContent {
  const catalog = planCatalog(t);
  const medal = (level: Engagement.BadgeLevel) => picture(`${Engagement.BadgeID.ACHIEVE}-${level}`);
  const { BASIC, ELITE, GOLD } = Engagement.BadgeLevel;
  const badges = { basic: medal(BASIC), elite: medal(ELITE), rewards: medal(GOLD) };
  const basic = t('Basic badge', 'Insignia básica');
  return {
    actionPlans: Object.values(catalog.actionPlans).flatMap((plan) =>
      plan
        ? {
            assetType: 'action_plans',
            deviceRequired: plan.deviceRequired,
            id: plan.id,
            images: picturesOf(plan.id),
            planDetailDesc: plan.planDetailDescription,
            planDetailTitle: plan.planDetailTitle,
            planListSubtitle: plan.planListSubtitle,
            planName: plan.title,
            steps: plan.steps.map(({ title }, index) => {
              const id = taskIdOf(plan.id, index + 1);
              return {
                description: [1, 2].map((position) => catalog.activities[`${id}a${position}`]).join(' · '),
                id,
                stepTitle: title,
              };
            }),
            widgetSubtitle: plan.widgetSubtitle,
          }
        : [],
    ),
    addDeviceScreen: {
      bottomButtonText: t('Not Now', 'Ahora no'),
      description: t(
        'This plan follows what you do. Connect a device or an app, and it fills itself in.',
        'Este plan sigue lo que usted hace. Conecte un dispositivo o una aplicación y se completará solo.',
      ),
      image: picture('add-device').url,
      subtitle: t('Let your device do the counting', 'Deje que su dispositivo cuente'),
      title: t('Link a device', 'Vincule un dispositivo'),
    },
    dialogs: {
      monetary: {
        images: { basic: badges.basic, rewards: badges.rewards },
        labels: { basic, rewards: t('Rewards', 'Recompensas') },
        text: t(
          'Finish activities to earn badges and rewards.',
          'Termine actividades para ganar insignias y recompensas.',
        ),
        title: t('How do badges and rewards work?', '¿Cómo funcionan las insignias y las recompensas?'),
      },
      nonMonetary: {
        images: { basic: badges.basic, elite: badges.elite },
        labels: { basic, elite: t('Elite badge', 'Insignia de élite') },
        text: t('Finish activities to earn badges.', 'Termine actividades para ganar insignias.'),
        title: t('How do badges work?', '¿Cómo funcionan las insignias?'),
      },
      startChallenge: {
        buttonOneText: t('I’ll Do It Later', 'Lo haré después'),
        buttonTwoText: t('Start', 'Empezar'),
        text: t('Start the challenge to see what is inside.', 'Empiece el desafío para ver su contenido.'),
        title: t('Start this challenge?', '¿Empezar este desafío?'),
      },
      switchActionPlan: {
        buttonOneText: t('Keep My Plan', 'Conservar mi plan'),
        buttonTwoText: t('Switch', 'Cambiar'),
        text: t('Your progress in the current plan will be lost.', 'Se perderá su avance en el plan actual.'),
        title: t('Switch to another plan?', '¿Cambiar a otro plan?'),
      },
      switchActivity: {
        buttonOneText: t('Never Mind', 'No importa'),
        buttonTwoText: t('Switch Now', 'Cambiar ahora'),
        text: t('The activity you are on does not count yet.', 'La actividad en la que está aún no cuenta.'),
        title: t('Start a new activity?', '¿Empezar una actividad nueva?'),
      },
    },
    imageResources: { confettiBackground: picture('confetti') },
    listScreen: {
      subtitle: t('Nutritious meals and smart habits', 'Comidas nutritivas y buenos hábitos'),
      title: t('Action Plans', 'Planes de acción'),
    },
    stringResources: strings(t),
    widget: {
      completedButtonText: t('Choose a New Plan', 'Elegir un plan nuevo'),
      feedbackText: [t('How did you like this plan?', '¿Qué le pareció este plan?')],
      footerCtaText: t('Try a new one', 'Pruebe uno nuevo'),
      footerText: t('Not loving your plan?', '¿No le gusta su plan?'),
      inProgressButtonText: t('View Action Plan', 'Ver plan de acción'),
      step1title: t('Step 1', 'Paso 1'),
      step2title: t('Step 2', 'Paso 2'),
      step3title: t('Step 3', 'Paso 3'),
      step4title: t('Step 4', 'Paso 4'),
      step5title: t('Step 5', 'Paso 5'),
      title: t('Your action plan', 'Su plan de acción'),
    },
  };
}

/** The second activity of each plan's first step is a video, hosted under the id of the activity's content. */
function videosIn(t: Translate): Record<string, { id: string; title: string }> {
  const { actionPlans: plans, activities } = planCatalog(t);
  const ids = Object.keys(plans).map((planId) => `${taskIdOf(planId, 1)}a2`);
  return Object.fromEntries(ids.map((id) => [`plan-${id}`, { id: `plan-${id}`, title: activities[id] ?? '' }]));
}

export const videos: (t: Translate) => VideosCmsContent = videosIn;

export function planVideos(t: Translate): PlanVideosCmsContent {
  return {
    _default: {
      buttons: { nextStep: t('Next Step', 'Próximo paso'), watch: t('Watch', 'Ver') },
      feedback: {
        buttons: { no: 'No', yes: t('Yes', 'Sí') },
        labels: { question: t('Was this helpful?', '¿Le resultó útil?') },
      },
      labels: { title: t('Watch this', 'Vea esto') },
      videos: videosIn(t),
    },
  };
}

export const devices = (t: Translate): DevicesCmsContent => ({
  deviceTagLines: {
    android_health_connect: t('What your phone and its apps record', 'Lo que registran su teléfono y sus aplicaciones'),
    apple_health: t('What your phone and watch record', 'Lo que registran su teléfono y su reloj'),
    fitbit: t('Steps, sleep and weight', 'Pasos, sueño y peso'),
    garmin: t('Steps and sleep', 'Pasos y sueño'),
    oralb: t('Brushing and flossing', 'Cepillado e hilo dental'),
    withings: t('Weight and sleep', 'Peso y sueño'),
  },
});

/** The tags go by the texts of the buttons. Those that ask for another time or plan are told by a part of theirs. */
export function engageMessaging(t: Translate): EngageMessagingCmsContent {
  const [close, no, yes] = [t('Close', 'Cerrar'), 'No', t('Yes', 'Sí')];
  const different = t('a different plan', 'otro plan');
  const later = t('later', 'más tarde');
  const moreTime = t('I need more time', 'Necesito más tiempo');
  const tag = (message: string, button: string) => `My Health Dashboard - Action Plan ${message} - ${button}`;
  return {
    default: {
      labels: {
        actionPlanDashboardUrl: 'engagement/actionPlans/select',
        allowedPages: 'engagement/dashboard',
        closeBtn: close,
        days: t('days', 'días'),
        differentPlan: t(`Try ${different}`, `Probar ${different}`),
        goalSet: t('Set a goal', 'Fijar una meta'),
        later,
        maybLater: t(`Maybe ${later}`, `Quizás ${later}`),
        mobileAnalytics: {
          NGNA: {
            [close]: tag('No Goal', 'Close'),
            later: tag('No Goal', 'Maybe Later'),
            [no]: tag('No Goal', 'No'),
            [yes]: tag('No Goal', 'Yes'),
          },
          NP: {
            [close]: tag('No Progress', 'Close'),
            different: tag('No Progress', 'Different Plan'),
            time: tag('No Progress', 'More Time'),
            [yes]: tag('No Progress', 'Yes'),
          },
        },
        moreTime,
        needMoreTime: moreTime,
        ngnaDaysLimit: '0',
        noBtn: no,
        noGoal: t('You have no goal yet', 'Aún no tiene una meta'),
        npDaysLimit: '7',
        planLevelFeedback: 'PLAN_FEEDBACK',
        showView: 'true',
        status: { inbox: 'Inbox', later: 'IARmnd', no: 'IARTrggr', yes: 'IAActdUpn' },
        tryDifferent: different,
        yesBtn: yes,
      },
      query: `query memberMessaging {
        memberMessaging {
          messages { msg { id header desc buttons ntfctnIntent stts { code } createdTms lastUpdatedTms isRead } }
        }
      }`,
    },
  };
}
