import type { Translate } from '@core/content';
import { Engagement } from '@core/models';

const { BadgeID, BadgeLevel } = Engagement;

export interface BadgeContent {
  badges: { code: Engagement.BadgeLevel; description: string; title: string }[];
  description: string;
  id: string;
  notes: string;
  title: string;
}

const levelsIn = (t: Translate) => [
  {
    code: BadgeLevel.BRONZE,
    title: t('Bronze', 'Bronce'),
    description: t('Your first success.', 'Su primer logro.'),
  },
  {
    code: BadgeLevel.SILVER,
    title: t('Silver', 'Plata'),
    description: t('You keep at it.', 'Usted persevera.'),
  },
  {
    code: BadgeLevel.GOLD,
    title: t('Gold', 'Oro'),
    description: t('It has become a habit.', 'Ya es una costumbre.'),
  },
  {
    code: BadgeLevel.ELITE,
    title: t('Elite', 'Élite'),
    description: t('You can show others how.', 'Puede enseñar a los demás.'),
  },
];

export function badgeTexts(t: Translate) {
  const levels = levelsIn(t);
  const points = t(
    '${earnedPoints} of ${targetPoints} toward the next level',
    '${earnedPoints} de ${targetPoints} para el próximo nivel',
  );
  const badge = (id: Engagement.BadgeID, title: string, description: string): BadgeContent => ({
    badges: levels,
    description,
    id,
    notes: points,
    title,
  });

  return {
    aboutBadges: {
      completed: t('Earned', 'Obtenida'),
      description: t(
        'Each badge has four levels. You climb them by taking care of your health.',
        'Cada insignia tiene cuatro niveles. Los sube cuidando su salud.',
      ),
      inProgress: t('In progress', 'En curso'),
      title: t('How badges work', 'Cómo funcionan las insignias'),
    },
    badges: [
      badge(
        BadgeID.ACHIEVE,
        t('Achieve', 'Lograr'),
        t('Finish activities of your action plans.', 'Termine actividades de sus planes de acción.'),
      ),
      badge(BadgeID.LEARN, t('Learn', 'Aprender'), t('Read articles and watch videos.', 'Lea artículos y vea videos.')),
      badge(
        BadgeID.STEP_UP,
        t('Step Up', 'Avanzar'),
        t('Track your steps with a device.', 'Registre sus pasos con un dispositivo.'),
      ),
      badge(
        BadgeID.TAKE_ACTION,
        t('Take Action', 'Actuar'),
        t('Answer questions about your health.', 'Responda preguntas sobre su salud.'),
      ),
      badge(
        BadgeID.PARTICIPATE,
        t('Participate', 'Participar'),
        t('Join the programs of your plan.', 'Únase a los programas de su plan.'),
      ),
      badge(
        BadgeID.IMPROVE_MY_SMILE,
        t('Improve My Smile', 'Mejorar mi sonrisa'),
        t('Take care of your teeth.', 'Cuide sus dientes.'),
      ),
    ],
    badgeStatus: { completed: t('Completed', 'Completada'), notStarted: t('Not started', 'Sin empezar') },
    badgesLanding: {
      description: t('Earn badges by taking care of your health.', 'Obtenga insignias cuidando su salud.'),
      screenTitle: t('My Badges', 'Mis insignias'),
      title: t('Your Progress', 'Su progreso'),
      viewBadgeDetails: t('See all levels', 'Ver todos los niveles'),
    },
  };
}
