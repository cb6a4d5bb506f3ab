import type { Translate } from '@core/content';
import { QuestionnaireID } from '@core/models/engagement';

/** Laid over the wellness area's own texts. */
export const engagement = (t: Translate) => ({
  dashboard: {
    yourHealth: {
      earnRewards: {
        labels: {
          title: t('EARN REWARDS DOLLARS', 'Gane dólares en recompensas'),
          content: t(
            'Earn pay-outs by completing health-promoting activities through Tavrin.',
            'Reciba pagos al completar actividades saludables a través de Tavrin.',
          ),
        },
      },
    },
  },
});

function questionnaireHeaders(t: Translate, postDischarge: string) {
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
        'No encontramos su historial de salud en su cuenta. Vuelva a intentarlo más tarde o comuníquese con nosotros para que lo configuremos.',
      ),
      contactUs: t('Contact Us', 'Comuníquese con nosotros'),
      title: t('My Health isn’t ready yet', 'Mi salud aún no está disponible'),
    },
    title: t('My Health Dashboard', 'Mi Panel de salud'),
  },
  programs: { title: t('Programs', 'Programas'), detailsTitle: t('Programs Details', 'Detalles del programa') },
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
