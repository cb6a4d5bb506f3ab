/*
 * Gathers the texts of the health dashboard in English and Spanish. Each section is first built on
 * its own for both languages, and the sections are then combined, together with the imported
 * yourHealth, into one object that is again split by language. That is why index.ts can treat the
 * result like any single branch and combine it once more.
 */
import { inBothLanguages } from '@core/content';

import { combineTranslatables } from './translatable';
import { yourHealth } from './yourHealth';

/**
 * The three errors tell apart an answer without any activity, a failed retrieval and a failed
 * update; only the last two send the member to Member Services. The 'No' needs no t, as it is
 * spelled alike in both languages.
 */
const activity = inBothLanguages((t) => ({
  activity: t('activity', 'actividad'),
  content: {
    rate: {
      no: 'No',
      rewardDrawer: {
        badge: t('Unlocked', 'Desbloqueada'),
        button: t('Continue', 'Continuar'),
        points: t('Reward Points Earned', 'Puntos de recompensa obtenidos'),
        title: t('Congratulations!', '¡Felicidades!'),
      },
      yes: t('Yes', 'Sí'),
    },
  },
  errors: {
    apiErrors: {
      emptyUnknownGet: t(
        'No Activity found. Please try again later.',
        'No se encontró actividad. Por favor, inténtelo de nuevo más tarde.',
      ),
      errUnknownGet: t(
        "Sorry, we're having issues retrieving your activity. Please try again later or contact Member Services.",
        'Lo sentimos, tenemos problemas para recuperar tu actividad. Vuelva a intentarlo más tarde o comuníquese con Servicios para Miembros.',
      ),
      errUnknownUpdate: t(
        "We're sorry, but there was an issue updating your activity. Please try again later or contact Member Services.",
        'Lo sentimos, pero hubo un problema al actualizar tu actividad. Vuelva a intentarlo más tarde o comuníquese con Servicios para Miembros.',
      ),
    },
  },
  loading: t('Loading..', 'Cargando..'),
  tryAgain: t('Try Again', 'Vuelve a Intentarlo'),
}));

/**
 * Texts that point the member to a dentist, kept apart from the card for the risk assessment
 * below.
 */
const dentalHealthAssessment = inBothLanguages((t) => ({
  askADentist: t('Ask a Dentist', 'Pregúntele a un dentista'),
  questionsAboutOralHealth: t('Have questions about your oral health?', '¿Tiene preguntas sobre su salud oral?'),
}));

/**
 * The name "Improve My Smile" also stands in byQuestionnaire.ts as the questionnaire's name, so a
 * new wording has to be made in both places.
 */
const dentalHealthRiskAssessmentCard = inBothLanguages((t) => ({
  dentalRiskAssessmentHeader: t('Dental Health Risk Assessment', 'Evaluación de riesgos para la salud dental'),
  description: t(
    'Take this short assessment to reveal potential dental health risks. Good dental care is also good for your overall health.',
    'Complete esta breve evaluación para revelar posibles riesgos para la salud dental. Un buen cuidado dental también es bueno para su salud en general.',
  ),
  improveMySmile: t('Improve My Smile', 'Mejorar mi sonrisa'),
  startAssessment: t('Start the Assessment', 'Iniciar la evaluación'),
}));

/**
 * The keys between appName and title are the areas of interest to choose from; the title is the
 * question above the choice.
 */
const interestsSelection = inBothLanguages((t) => ({
  appName: t('Interests', 'Intereses'),
  eatHealthy: t('Eat Healthy', 'Comer de Manera Saludable'),
  getActive: t('Get Active', 'Mantenerse Activo'),
  increaseEnergy: t('Increase Energy', 'Aumentar la energía'),
  lessStress: t('Less Stress', 'Menos Estrés'),
  manageChronicPain: t('Manage Chronic Pain', 'Controlar el Dolor Crónico'),
  manageHealthcareCosts: t('Manage Healthcare Costs', 'Gestionar los costes sanitarios'),
  quitSmoking: t('Quit Smoking', 'Dejar de Fumar'),
  sleepBetter: t('Sleep Better', 'Duerme mejor'),
  title: t('Which areas would you like to focus on', 'En qué áreas le gustaría enfocarse'),
}));

const labels = inBothLanguages((t) => ({ header: t('My Health Dashboard', 'Mi Panel de Salud') }));

/**
 * The property names become the names of the branches, so renaming one changes the path by which
 * readers and host overrides reach its texts.
 */
export const dashboard = combineTranslatables({
  activity,
  dentalHealthAssessment,
  dentalHealthRiskAssessmentCard,
  interestsSelection,
  labels,
  yourHealth,
});
