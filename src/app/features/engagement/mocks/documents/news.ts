import type { Translate } from '@core/content';
import { Engagement } from '@core/models';
import type {
  CarePlanCmsContent,
  ExploreCmsContent,
  PostAssessmentCmsContent,
  WhatsNewCmsContent,
} from '@sdks/engagement/documents/types/news';

const { TopicCategory } = Engagement;

export const explore = (t: Translate): ExploreCmsContent => ({
  MHN_EXPLORE: [
    {
      Explore: [
        {
          description: t('Meals that do you good', 'Comidas que le hacen bien'),
          exploreId: TopicCategory.HEALTHY_EATING,
          title: t('Healthy Eating', 'Alimentación saludable'),
        },
        {
          description: t('Ways to move more', 'Formas de moverse más'),
          exploreId: TopicCategory.EXERCISE,
          title: t('Exercise', 'Ejercicio'),
        },
        {
          description: t('Better nights', 'Mejores noches'),
          exploreId: TopicCategory.SLEEP,
          title: t('Sleep', 'Sueño'),
        },
        {
          description: t('Calm for a busy head', 'Calma para una mente ocupada'),
          exploreId: TopicCategory.MIND_BODY,
          title: t('Mind and Body', 'Mente y cuerpo'),
        },
        {
          description: t('For parents and children', 'Para padres e hijos'),
          exploreId: TopicCategory.FAMILY_HEALTH,
          title: t('Family Health', 'Salud familiar'),
        },
        {
          description: t('Articles from our partner', 'Artículos de nuestro socio'),
          exploreId: 'Quellan',
          title: 'Quellan',
        },
      ],
      title: t('Browse by topic', 'Explorar por tema'),
    },
  ],
});

export const whatsNew = (t: Translate): WhatsNewCmsContent => ({
  MHN_FORYOU: {
    labels: {
      discription: t('The newest articles, recipes and videos', 'Los artículos, recetas y videos más recientes'),
      title: t('What’s New', 'Qué hay de nuevo'),
    },
  },
});

export const carePlan = (t: Translate): CarePlanCmsContent => ({
  content: {
    careplanDashboardCard: {
      accesibilityLabel: t('View your post-discharge plan', 'Ver su plan posterior al alta'),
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
