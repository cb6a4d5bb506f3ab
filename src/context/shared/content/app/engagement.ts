import type { Translate } from '@core/content';
import { Engagement } from '@core/models';
import { EngagementRoutes as Route } from '@sdks/engagement/contract';

const screenTitles = (t: Translate): Record<string, string> => ({
  [Route.ACTION_PLAN_CHALLENGE]: t('Challenge', 'Desafío'),
  [Route.ACTION_PLAN_CHANGE]: t('Change Action Plan', 'Cambiar de plan de acción'),
  [Route.ACTION_PLAN_MEALPLAN]: t('Meal Plan', 'Plan de comidas'),
  [Route.ACTION_PLAN_PROGRESS]: t('My Action Plan', 'Mi plan de acción'),
  [Route.ACTION_PLAN_RATE]: t('Rate Your Action Plan', 'Califique su plan de acción'),
  [Route.ACTION_PLAN_SELECT]: t('Action Plans', 'Planes de acción'),
  [Route.ACTION_PLAN_SETUP]: t('Action Plan', 'Plan de acción'),
  [Route.ACTION_PLAN_STEP]: t('Step', 'Paso'),
  [Route.ACTIVITY_RATE]: t('Rate This Activity', 'Califique esta actividad'),
  [Route.ADA_GINA_SCREEN]: t('Notice and Authorization', 'Aviso y autorización'),
  [Route.BADGES]: t('Badges', 'Insignias'),
  [Route.BADGES_ABOUT]: t('About Badges', 'Acerca de las insignias'),
  [Route.CANCER_PROGRAM]: t('Cancer Support', 'Apoyo contra el cáncer'),
  [Route.CAREPLAN_COMPLETED]: t('Care Plan', 'Plan de atención'),
  [Route.CAREPLAN_GOALS]: t('My Goals', 'Mis metas'),
  [Route.CAREPLAN_GOAL_DETAILS]: t('Goal Details', 'Detalles de la meta'),
  [Route.CAREPLAN_START]: t('Care Plan', 'Plan de atención'),
  [Route.CARE_MANAGER_ARTICLE]: t('From Your Care Manager', 'De su administrador de atención'),
  [Route.CASH_INCENTIVES]: t('Cash Incentives', 'Incentivos en efectivo'),
  [Route.CPCC_APPOINTMENT_CONFIRMATION]: t('Appointment Confirmed', 'Cita confirmada'),
  [Route.CPCC_SCHEDULE]: t('Schedule a Call', 'Programar una llamada'),
  [Route.DASHBOARD]: t('My Health Dashboard', 'Mi Panel de salud'),
  [Route.DIGITAL_QUESTIONNAIRE]: t('Questionnaire', 'Cuestionario'),
  [Route.HEALTH_CONNECT_INSTRUCTIONS]: 'Health Connect',
  [Route.HEALTH_NEWS]: t('Health News', 'Noticias de salud'),
  [Route.HEALTH_NEWS_DETAIL_ARTICLE]: t('Article', 'Artículo'),
  [Route.HEALTH_NEWS_DETAIL_RECIPE]: t('Recipe', 'Receta'),
  [Route.HEALTH_NEWS_DETAIL_VIDEO]: 'Video',
  [Route.HEALTH_NEWS_SEARCH]: t('Search Health News', 'Buscar noticias de salud'),
  [Route.HEALTH_NEWS_SEARCH_RESULTS]: t('Search Results', 'Resultados de la búsqueda'),
  [Route.HEALTH_NEWS_TOPIC_LANDING_PAGE]: t('Health News', 'Noticias de salud'),
  [Route.INCENTIVES]: t('Rewards', 'Recompensas'),
  [Route.MANAGE_DEVICE_ADD]: t('Devices & Apps', 'Dispositivos y aplicaciones'),
  [Route.MANAGE_DEVICE_ADD_SPECIAL]: t('Connect a Device', 'Conectar un dispositivo'),
  [Route.MANAGE_DEVICE_CONFLICT]: t('Choose a Device', 'Elija un dispositivo'),
  [Route.MANAGE_DEVICE_LANDING]: t('Activity Tracking', 'Seguimiento de actividad'),
  [Route.MY_REWARDS]: t('My Rewards', 'Mis recompensas'),
  [Route.PHG_PATIENT_SAFETY]: t('Patient Safety', 'Seguridad del paciente'),
  [Route.PHG_PROGRAM]: t('Preventive Health Guidelines', 'Guías de salud preventiva'),
  [Route.POST_ASSESSMENT_SUMMARY]: t('Your Recommendations', 'Sus recomendaciones'),
  [Route.PROGRAMS_DASHBOARD]: t('Programs', 'Programas'),
  [Route.PROGRAM_DETAIL]: t('Program Details', 'Detalles del programa'),
  [Route.QUESTIONNAIRE_CATEGORY]: t('My Health Check-in', 'Mi registro de salud'),
  [Route.QUESTIONNAIRE_WELCOME_VIEW]: t('Welcome', 'Bienvenida'),
  [Route.REWARDS_DOLLARS_ACTIVITIES]: t('Rewards Activities', 'Actividades con recompensa'),
  [Route.REWARDS_DOLLARS_EARN]: t('Earn Rewards Dollars', 'Gane dólares en recompensas'),
  [Route.REWARDS_POINTS_ACTIVITIES]: t('Milestone Activities', 'Actividades de la etapa'),
  [Route.REWARDS_POINTS_COLLECT]: t('Collect Rewards Points', 'Reúna puntos de recompensa'),
  [Route.REWARDS_POINTS_HOW_TO_EARN]: t('How to Earn Points', 'Cómo ganar puntos'),
  [Route.SELF_REPORTED]: t('Report an Activity', 'Reportar una actividad'),
});

export const engagement = (t: Translate) => ({
  dashboard: {
    yourHealth: {
      earnRewards: {
        labels: {
          title: t('EARN REWARDS DOLLARS', 'GANA DÓLARES EN RECOMPENSAS'),
          content: t(
            'Earn pay-outs by completing health-promoting activities through Tavrin.',
            'Reciba pagos al completar actividades saludables a través de Tavrin.',
          ),
        },
      },
    },
  },
  screenTitles: screenTitles(t),
});

function questionnaireHeaders(t: Translate, postDischarge: string) {
  const { QuestionnaireID } = Engagement;
  const medicare = t('Medicare Health Risk Assessment', 'Evaluación de riesgos de salud de Medicare');
  return {
    header: {
      [QuestionnaireID.POST_DISCHARGE]: postDischarge,
      [QuestionnaireID.COMPREHENSIVE_MEDICATION_REVIEW]: t(
        'Comprehensive Medication Review',
        'Revisión integral de medicamentos',
      ),
      [QuestionnaireID.HEALTH_RISK_ASSESSMENT]: t('My Health Check-in', 'Mi registro de salud'),
      [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_944]: medicare,
      [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_37]: medicare,
      [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_259]: medicare,
    },
  };
}

export const engagementIntegration = (t: Translate) => ({
  covid19: {
    covid19Care: t('COVID-19 Care', 'Cuidado del COVID-19'),
    unsavedPopup: {
      title: t('Are you sure you want\nto remove this article?', '¿Seguro que quiere\neliminar este artículo?'),
      content: t(
        'Remove this item from your saved list?\nYou can always find it\nand add it again.',
        '¿Quiere quitarlo de su lista de guardados?\nSiempre puede buscarlo\ny agregarlo de nuevo.',
      ),
      confirm: t('Yes', 'Sí'),
      cancel: 'No',
    },
  },
  dashboard: {
    notStarted: {
      body: t(
        'We couldn’t find your health record with your account. Please try again later, or contact us so that we can set it up.',
        'No encontramos su registro de salud en su cuenta. Vuelva a intentarlo más tarde o comuníquese con nosotros para que lo configuremos.',
      ),
      contactUs: t('Contact Us', 'Comuníquese con nosotros'),
      title: t('My Health isn’t ready yet', 'Mi salud aún no está disponible'),
    },
    title: t('My Health Dashboard', 'Mi Panel de salud'),
  },
  programs: { title: 'Programs', detailsTitle: 'Programs Details' },
  questionnaires: {
    'engagement/digitalQuestionnaire': questionnaireHeaders(
      t,
      t('Post-Discharge Questionnaire', 'Cuestionario posterior al alta'),
    ),
    'engagement/welcomeViewScreen': questionnaireHeaders(t, t('Post Discharge Check-in', 'Registro posterior al alta')),
  },
  screens: {
    'engagement/actionPlans/threeDayMealplan': { header: t('3-Day Mealplan', 'Plan de acción') },
    'engagement/actionPlans/threeDayWorkout': { header: t('3-Day Workout', 'Entrenamiento de 3 días') },
  },
});
