import type { Translate } from '@core/content';
import { Engagement } from '@core/models';

import type { myHealthDashboardImage } from '../illustrations/images';

const { ActionPlanId: Id } = Engagement;

type Step = readonly [title: string, first: string, second: string];

interface Plan {
  description: string;
  deviceRequired?: boolean;
  id: Engagement.ActionPlanId;
  /** A picture or an illustration. */
  image: `${Engagement.BadgeID.IMPROVE_MY_SMILE | myHealthDashboardImage}`;
  /** Each with its title and the titles of its two activities. */
  steps: readonly Step[];
  subtitle: string;
  title: string;
}

const plansIn = (t: Translate): Plan[] => [
  {
    id: Id.EAT_HEALTHY,
    title: t('Eat Healthy', 'Comer sano'),
    subtitle: t('Better meals, one plate at a time', 'Mejores comidas, plato a plato'),
    description: t(
      'Learn what belongs on your plate, try a week of balanced meals and keep the habits that suit you.',
      'Aprenda qué debe llevar su plato, pruebe una semana de comidas equilibradas y quédese con los hábitos que le convengan.',
    ),
    deviceRequired: true,
    image: 'ACTION_PLAN_EAT_HEALTHY',
    steps: [
      t(
        ['Know your plate', 'What a balanced plate looks like', 'Read a food label in a minute'],
        ['Conozca su plato', 'Cómo es un plato equilibrado', 'Lea una etiqueta en un minuto'],
      ),
      t(
        ['Add more color', 'Five colors in five days', 'Vegetables that children like'],
        ['Añada más color', 'Cinco colores en cinco días', 'Verduras que gustan a los niños'],
      ),
      t(
        ['Plan your meals', 'A balanced week', 'Cook once, eat twice'],
        ['Planifique sus comidas', 'Una semana equilibrada', 'Cocine una vez, coma dos'],
      ),
    ],
  },
  {
    id: Id.GET_ACTIVE,
    title: t('Get Active', 'Ponerse en movimiento'),
    subtitle: t('More steps in an ordinary day', 'Más pasos en un día normal'),
    description: t(
      'Find movement you enjoy, build it into your day and watch your steps grow.',
      'Encuentre un movimiento que disfrute, incorpórelo a su día y vea crecer sus pasos.',
    ),
    deviceRequired: true,
    image: 'ACTION_PLAN_GET_ACTIVE',
    steps: [
      t(
        ['Start where you are', 'Why every step counts', 'Warm up in five minutes'],
        ['Empiece donde está', 'Por qué cuenta cada paso', 'Calentamiento en cinco minutos'],
      ),
      t(
        ['Walk a little more', 'Walk after lunch for five days', 'Choose shoes that fit'],
        ['Camine un poco más', 'Camine después del almuerzo durante cinco días', 'Elija zapatos que le queden bien'],
      ),
      t(
        ['Keep it going', 'Five days of strength', 'Stay active when it rains'],
        ['Siga adelante', 'Cinco días de ejercicios de fuerza', 'Muévase aunque llueva'],
      ),
    ],
  },
  {
    id: Id.ACHIEVE_A_HEALTHY_WEIGHT,
    title: t('Achieve a Healthy Weight', 'Lograr un peso saludable'),
    subtitle: t('Small changes that last', 'Pequeños cambios que duran'),
    description: t(
      'Set a goal that is yours, follow your weight without worry and find out what helps.',
      'Fije una meta propia, siga su peso sin preocuparse y descubra qué le ayuda.',
    ),
    deviceRequired: true,
    image: 'ACTION_PLAN_LOSE_WEIGHT',
    steps: [
      t(
        ['Set your goal', 'A goal you can keep', 'What the scale does not say'],
        ['Fije su meta', 'Una meta que pueda cumplir', 'Lo que la báscula no dice'],
      ),
      t(
        ['Mind your portions', 'Smaller plates for five days', 'Snacks that fill you up'],
        ['Cuide sus porciones', 'Platos más pequeños por cinco días', 'Bocadillos que llenan'],
      ),
      t(
        ['Make it stick', 'A lighter week', 'Get back on track after a break'],
        ['Hágalo costumbre', 'Una semana más ligera', 'Retome el camino tras una pausa'],
      ),
    ],
  },
  {
    id: Id.REDUCE_STRESS,
    title: t('Reduce Stress', 'Reducir el estrés'),
    subtitle: t('Room to breathe', 'Espacio para respirar'),
    description: t(
      'Notice what weighs on you, learn to settle your body and make time for what does you good.',
      'Note lo que le pesa, aprenda a calmar su cuerpo y busque tiempo para lo que le hace bien.',
    ),
    image: 'ACTION_PLAN_REDUCE_STRESS',
    steps: [
      t(
        ['Notice your stress', 'What stress does to the body', 'Breathe in four counts'],
        ['Note su estrés', 'Lo que el estrés hace al cuerpo', 'Respire en cuatro tiempos'],
      ),
      t(
        ['Take real breaks', 'Five quiet minutes for five days', 'Say no with kindness'],
        ['Descanse de verdad', 'Cinco minutos de calma por cinco días', 'Diga que no con amabilidad'],
      ),
      t(
        ['Do what helps', 'Five days of good moments', 'When to ask for help'],
        ['Haga lo que ayuda', 'Cinco días de buenos momentos', 'Cuándo pedir ayuda'],
      ),
    ],
  },
  {
    id: Id.SLEEP_BETTER,
    title: t('Sleep Well', 'Dormir bien'),
    subtitle: t('Rested by morning', 'Amanezca con energía'),
    description: t(
      'Give your evenings a rhythm, make your bedroom a place for rest and see your nights get longer.',
      'Dé ritmo a sus noches, haga de su cuarto un lugar de descanso y duerma cada vez más.',
    ),
    deviceRequired: true,
    image: 'ACTION_PLAN_SLEEP_WELL',
    steps: [
      t(
        ['Know your nights', 'How much sleep is enough', 'Stretch before bed'],
        ['Conozca sus noches', 'Cuánto sueño es suficiente', 'Estírese antes de dormir'],
      ),
      t(
        ['Keep a bedtime', 'The same bedtime for five days', 'A bedroom made for sleep'],
        ['Tenga una hora fija', 'La misma hora por cinco días', 'Un cuarto hecho para dormir'],
      ),
      t(
        ['Wind down', 'Five evenings without a screen', 'What to do when you lie awake'],
        ['Baje el ritmo', 'Cinco noches sin pantallas', 'Qué hacer cuando no llega el sueño'],
      ),
    ],
  },
  {
    id: Id.INCREASE_ENERGY,
    title: t('Increase Energy', 'Tener más energía'),
    subtitle: t('Feel awake all day', 'Con energía todo el día'),
    description: t(
      'Find out what drains you, and what to eat, drink and do to feel awake.',
      'Descubra qué le cansa, y qué comer, beber y hacer para tener energía.',
    ),
    image: 'ACTION_PLAN_INCREASE_ENERGY',
    steps: [
      t(
        ['Find your rhythm', 'When your energy dips', 'Wake up with daylight'],
        ['Encuentre su ritmo', 'Cuándo baja su energía', 'Despierte con la luz del día'],
      ),
      t(
        ['Drink enough', 'Water first for five days', 'How much coffee is too much'],
        ['Beba suficiente', 'Primero agua, por cinco días', 'Cuánto café es demasiado'],
      ),
      t(
        ['Eat for energy', 'A week of steady energy', 'Breakfast in ten minutes'],
        ['Coma para tener energía', 'Una semana de energía estable', 'Desayuno en diez minutos'],
      ),
    ],
  },
  {
    id: Id.IMPROVE_MY_SMILE,
    title: t('Improve My Smile', 'Mejorar mi sonrisa'),
    subtitle: t('Healthy teeth and gums', 'Dientes y encías sanos'),
    description: t(
      'Brush and floss so that it counts, and go to the dentist without a knot in your stomach.',
      'Cepíllese y use hilo dental con provecho, y vaya al dentista sin nervios.',
    ),
    image: 'IMPROVE_MY_SMILE',
    steps: [
      t(
        ['Brush well', 'Two minutes, twice a day', 'Hold your brush right'],
        ['Cepíllese bien', 'Dos minutos, dos veces al día', 'Sujete bien el cepillo'],
      ),
      t(
        ['Floss every day', 'Floss for five days', 'Floss without sore gums'],
        ['Use hilo dental cada día', 'Hilo dental por cinco días', 'Hilo dental sin dolor de encías'],
      ),
      t(
        ['Care for your smile', 'Five days without sugary drinks', 'What happens at a checkup'],
        ['Cuide su sonrisa', 'Cinco días sin bebidas azucaradas', 'Qué pasa en una revisión'],
      ),
    ],
  },
];

/** The back end names tasks and activities after their plan. */
export const taskIdOf = (planId: string, order: number) => `${planId}t${order}`;
export const activityIdOf = (taskId: string, position: number) => `${taskId}a${position}`;

const stepsOf = ({ id, steps }: Plan) =>
  steps.map(([title, ...activities], index) => ({ activities, id: taskIdOf(id, index + 1), order: index + 1, title }));

export function planCatalog(t: Translate) {
  const plans = plansIn(t);
  const activities: Record<string, string> = Object.fromEntries(
    plans
      .flatMap(stepsOf)
      .flatMap((step) => step.activities.map((title, index) => [activityIdOf(step.id, index + 1), title])),
  );
  const entries = plans.map((plan) => ({
    deviceRequired: plan.deviceRequired ?? false,
    id: plan.id,
    images: { card: plan.image },
    planDetailDescription: plan.description,
    planDetailTitle: plan.subtitle,
    planListActivePlanSubtitle: t('Your plan right now', 'Su plan actual'),
    planListSubtitle: plan.subtitle,
    steps: stepsOf(plan).map(({ id, order, title }) => ({
      id,
      stepNumber: t(`Step ${order}:`, `Paso ${order}:`),
      title,
    })),
    title: plan.title,
    widgetSubtitle: plan.subtitle,
  }));
  const actionPlans: Partial<Record<string, (typeof entries)[number]>> = Object.fromEntries(
    entries.map((entry) => [entry.id, entry]),
  );
  return { actionPlans, activities };
}
