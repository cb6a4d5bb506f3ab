import type { Translate } from '@core/content';
import { Engagement } from '@core/models';
import type {
  CarePlanCmsContent,
  ExploreCmsContent,
  NewsLabelsCmsContent,
  PostAssessmentCmsContent,
  VideosCmsContent,
  WhatsNewCmsContent,
} from '@sdks/engagement/documents/types/news';
import { categoryNames } from '@sdks/myhealthdashboard/content/news';

const { TopicCategory } = Engagement;

export function explore(t: Translate): ExploreCmsContent {
  const titles = categoryNames(t);
  const topics = [
    [TopicCategory.HEALTHY_EATING, t('Meals that do you good', 'Comidas que le hacen bien')] as const,
    [TopicCategory.EXERCISE, t('Ways to move more', 'Formas de moverse más')] as const,
    [TopicCategory.SLEEP, t('Better nights', 'Mejores noches')] as const,
    [TopicCategory.MIND_BODY, t('Calm for a busy head', 'Calma para una mente ocupada')] as const,
    [TopicCategory.FAMILY_HEALTH, t('For parents and children', 'Para padres e hijos')] as const,
    ['Quellan', t('Articles from our partner', 'Artículos de nuestro socio')] as const,
  ];
  return {
    MHN_EXPLORE: [
      {
        Explore: topics.map(([id, description]) => ({ description, exploreId: id, title: titles[id] ?? id })),
        title: t('Browse by topic', 'Explorar por tema'),
      },
    ],
  };
}

/** The other videos are named in their own records. */
export const newsVideos: VideosCmsContent = { 'exercise-2': { id: 'exercise-2' }, 'sleep-4': { id: 'sleep-4' } };

export const whatsNew = (t: Translate): WhatsNewCmsContent => ({
  MHN_FORYOU: {
    labels: {
      discription: t('The newest articles, recipes and videos', 'Los artículos, recetas y videos más recientes'),
      title: t('What’s New', 'Qué hay de nuevo'),
    },
  },
});

export const category = (t: Translate): NewsLabelsCmsContent => ({
  labels: {
    empty: t('There is nothing on this topic yet.', 'Todavía no hay nada sobre este tema.'),
    showMore: t('Show More', 'Mostrar más'),
  },
});

export const newsDashboard = (t: Translate): NewsLabelsCmsContent => ({
  labels: { title: t('Health News', 'Noticias de salud'), viewAll: t('View All', 'Ver todo') },
});

export const savedList = (t: Translate): NewsLabelsCmsContent => ({
  labels: {
    empty: t('What you save is kept here.', 'Lo que guarde se conserva aquí.'),
    title: t('Saved', 'Guardado'),
  },
});

export const carePlan = (t: Translate): CarePlanCmsContent => ({
  content: {
    careplanDashboardCard: {
      accesibilityLabel: t(
        'View Plan for the time after your hospital stay',
        'Ver plan para después de su hospitalización',
      ),
      description: {
        text: t(
          'It’s been a few days since you were discharged from the hospital. Let’s make a plan to help you stay healthy.',
          'Han pasado unos días desde que le dieron el alta del hospital. Hagamos un plan para ayudarle a mantenerse saludable.',
        ),
      },
      navigateBtnText: t('View Plan', 'Ver plan'),
    },
    goals: {
      description: {
        text: t(
          'Go through these steps in your own time. Each one takes a few minutes.',
          'Siga estos pasos a su ritmo. Cada uno toma unos minutos.',
        ),
      },
      title: t('Your Post-Discharge Care Plan', 'Su plan de atención posterior al alta'),
    },
  },
});

export const postAssessment = (t: Translate): PostAssessmentCmsContent => ({
  description: t(
    'Your answers help us find what fits you. Here is where you could start.',
    'Sus respuestas nos ayudan a encontrar lo adecuado para usted. Podría empezar por aquí.',
  ),
  footerText: t('You can come back to this page at any time.', 'Puede volver a esta página en cualquier momento.'),
  image: 'assessment/completed.png',
  title: t('Thank you for checking in', 'Gracias por completar el registro'),
});
