import { inBothLanguages } from '@core/content';

export const defaultContent = inBothLanguages((t) => ({
  comingSoon: {
    CHALLENGES: {
      title: t('Challenges are coming soon', 'Los desafíos llegarán pronto'),
      description: t(
        'You’ll soon be able to join challenges and earn rewards for healthy habits. Please check back later.',
        'Pronto podrá participar en desafíos y ganar recompensas por sus hábitos saludables. Vuelva más adelante.',
      ),
    },
    MY_REWARDS: {
      title: t('Your rewards are coming soon', 'Sus recompensas llegarán pronto'),
      description: t(
        'We’re getting your rewards program ready. Please check back later to see what you can earn.',
        'Estamos preparando su programa de recompensas. Vuelva más adelante para ver lo que puede ganar.',
      ),
    },
    REEDEM_REWARDS: {
      title: t('The rewards store is coming soon', 'La tienda de recompensas llegará pronto'),
      description: t(
        'You’ll soon be able to spend your rewards here. What you have earned is kept for you.',
        'Pronto podrá canjear aquí sus recompensas. Lo que ya ganó queda guardado.',
      ),
    },
  },
  eligibilityAlert: {
    failed: t(
      'We couldn’t confirm that you’re eligible for rewards. Please call the number on your ID card for help.',
      'No pudimos confirmar su elegibilidad para las recompensas. Llame al número de su tarjeta de identificación para obtener ayuda.',
    ),
    pending: t(
      'We’re still setting up your rewards. This can take up to two days, so please check back later.',
      'Aún estamos preparando sus recompensas. Puede tardar hasta dos días; vuelva más adelante.',
    ),
    representative: t(
      'Only the member can open their rewards, because they can be spent there.',
      'Solo el miembro puede abrir sus recompensas, porque allí se pueden canjear.',
    ),
  },
  incentiveLanding: {
    back: t('Back', 'Atrás'),
    error: t(
      'Your rewards still aren’t available. Please come back later.',
      'Sus recompensas siguen sin estar disponibles. Vuelva más tarde.',
    ),
    error1: t('We couldn’t open your rewards.', 'No pudimos abrir sus recompensas.'),
    pleaseTryAgain: t('Please try again', 'Vuelva a intentarlo'),
  },
  planSelection: {
    cancelButton: t('Cancel', 'Cancelar'),
    header: {
      CHALLENGES: t('Challenges', 'Desafíos'),
      MY_REWARDS: t('My Rewards', 'Mis recompensas'),
      REEDEM_REWARDS: t('Redeem Rewards', 'Canjear recompensas'),
    },
    nextButton: t('Next', 'Siguiente'),
    selectPlan: t('Select a plan', 'Seleccione un plan'),
    selectPlanAccessibilityHint: t('Opens the list of your plans', 'Abre la lista de sus planes'),
    selectPlanLabel: t('Plan', 'Plan'),
    title: t(
      'You earn rewards under more than one plan. Choose the one you’d like to see.',
      'Usted gana recompensas en más de un plan. Elija el que desea ver.',
    ),
  },
  profileModal: {
    cancelButton: t('Cancel', 'Cancelar'),
    continueButton: t('Continue', 'Continuar'),
    message: t(
      'This activity takes place outside your rewards. We may share your profile with the program to log you in.',
      'Esta actividad se realiza fuera de sus recompensas. Podemos compartir su perfil con el programa para iniciar su sesión.',
    ),
    title: t('Continue with your profile?', '¿Continuar con su perfil?'),
  },
}));

export type IncentivesContent = typeof defaultContent.EN;
