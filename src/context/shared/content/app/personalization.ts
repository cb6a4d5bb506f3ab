import type { Translate } from '@core/content';
import { CoreFeatures } from '@core/features';

export const personalization = (t: Translate) => ({
  actionItems: {
    staticActionItems: {
      [CoreFeatures.BENEFITS_ACTION_ITEM]: t('Don’t Lose Your Benefits', 'No pierda sus beneficios'),
      [CoreFeatures.COVID_ALERT_CARD]: t(
        'Stay informed about the coronavirus',
        'Manténgase informado sobre el coronavirus',
      ),
      [CoreFeatures.HAS_ACTIONABLE_PRESCRIPTIONS]: t(
        'A prescription is ready for refill',
        'Una receta está lista para reponer',
      ),
      [CoreFeatures.HEALTH_RISK_SCREENER_ALERT]: t(
        'Complete your Health Risk Screener',
        'Completa tu Examen de Riesgos para la Salud',
      ),
      [CoreFeatures.MEDICAL_PROFILE_ALERT]: t('Complete your medical profile', 'Completa tu perfil médico'),
      [CoreFeatures.NON_TOBACCO_CONSUMER_DISCLAIMER]: t(
        'Congratulations! You are saving money by being tobacco-free!',
        '¡Felicitaciones! ¡Estás ahorrando dinero al dejar el tabaco!',
      ),
      [CoreFeatures.NO_PCP_ASSIGNED]: t('Choose Your PCP', 'Elija su PCP'),
      [CoreFeatures.PHARMACY_ALERT]: t(
        'Order and manage KestrovaRx Pharmacy prescriptions',
        'Solicitar y manejar las recetas de KestrovaRx Pharmacy',
      ),
      [CoreFeatures.RENEWALS_EXPIRATION_BANNER]: t(
        "Renewal date: ${renewalDate}\nDon't lose your benefits. Find out how to renew.",
        'Fecha de renovación: ${renewalDate}\nNo pierda sus beneficios. Descubra cómo renovar.',
      ),
      [CoreFeatures.TOBACCO_CONSUMER_DISCLAIMER]: t(
        'Learn how you could save money by being tobacco-free',
        'Mire cómo podría ahorrar dinero dejando el tabaco',
      ),
      [CoreFeatures.UPDATE_PROFILE_SETTINGS_ALERT]: t(
        'Update profile settings',
        'Actualice la configuración del perfil',
      ),
      [CoreFeatures.WELCOME_ACTION_ITEM]: t('Get the Most Out of Your Account', 'Aproveche al máximo su cuenta'),
    },
  },
});
