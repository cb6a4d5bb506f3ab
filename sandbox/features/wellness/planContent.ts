/*
 * Makes the content behind the activities of the action plans: article texts, challenges and meal
 * plans. A reference is an activity's id with 'plan-' in front; parse takes the plan's id out of
 * it and finds the plan's five tips. Those tips become the text of an article or the days of a
 * challenge or meal plan, while titles come from the catalog in the caller's language. An unknown
 * plan gives undefined for an article and a 404 for the other two.
 */
import { Engagement } from '@core/models';
import { activityIdOf, planCatalog } from '@sdks/myhealthdashboard/content/planCatalog';
import type { ChallengeResponse, MealPlanResponse } from '@sdks/myhealthdashboard/services/plans/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';

const { ActionPlanId: Id, ActivityType: Type } = Engagement;

type Say = Call['say'];

/**
 * The catalog wants a function that picks one text of a pair. This one lets say choose between the
 * marks 'en' and 'es', and hands back the text on the side that it chose.
 */
export const catalogOf = (say: Say) =>
  planCatalog((english, spanish) => (say('en', 'es') === 'es' ? spanish : english));

/** What a plan is about, said in five ways: the days of its challenges, and the body of its articles. */
const TIPS: Record<Engagement.ActionPlanId, readonly (readonly [en: string, es: string])[]> = {
  [Id.EAT_HEALTHY]: [
    ['Fill half of your plate with vegetables.', 'Llene la mitad del plato con verduras.'],
    ['Choose whole grains today.', 'Elija hoy cereales integrales.'],
    ['Drink water with every meal.', 'Beba agua en cada comida.'],
    ['Eat one fruit that you rarely buy.', 'Coma una fruta que rara vez compre.'],
    ['Cook something with beans.', 'Cocine algo con frijoles.'],
  ],
  [Id.GET_ACTIVE]: [
    ['Walk for ten minutes after lunch.', 'Camine diez minutos después del almuerzo.'],
    ['Take the stairs wherever you can.', 'Use las escaleras siempre que pueda.'],
    ['Walk while you are on the phone.', 'Camine mientras habla por teléfono.'],
    ['Add five minutes to your usual way.', 'Añada cinco minutos a su camino habitual.'],
    ['Ask a friend to come along.', 'Invite a un amigo a acompañarle.'],
  ],
  [Id.ACHIEVE_A_HEALTHY_WEIGHT]: [
    ['Use a smaller plate.', 'Use un plato más pequeño.'],
    ['Put the fork down between bites.', 'Deje el tenedor entre bocados.'],
    ['Have nuts instead of chips.', 'Coma nueces en lugar de papas fritas.'],
    ['Eat at the table, without a screen.', 'Coma en la mesa, sin pantallas.'],
    ['Write down what went well.', 'Anote lo que salió bien.'],
  ],
  [Id.REDUCE_STRESS]: [
    ['Sit still for five minutes.', 'Siéntese en calma cinco minutos.'],
    ['Breathe in for four counts, and out for six.', 'Inhale en cuatro tiempos y exhale en seis.'],
    ['Leave your phone in another room.', 'Deje el teléfono en otro cuarto.'],
    ['Call somebody you like.', 'Llame a alguien que le caiga bien.'],
    ['Cross one thing off your list.', 'Quite una cosa de su lista.'],
  ],
  [Id.SLEEP_BETTER]: [
    ['Choose a bedtime and write it down.', 'Elija una hora para acostarse y anótela.'],
    ['Drink your last coffee before two.', 'Tome el último café antes de las dos.'],
    ['Dim the lights an hour before bed.', 'Baje las luces una hora antes de dormir.'],
    ['Keep your bedroom cool.', 'Mantenga fresco el cuarto.'],
    ['Get up at the same time as yesterday.', 'Levántese a la misma hora que ayer.'],
  ],
  [Id.INCREASE_ENERGY]: [
    ['Drink a glass of water when you wake up.', 'Beba un vaso de agua al despertar.'],
    ['Go outside before noon.', 'Salga antes del mediodía.'],
    ['Eat something with protein in the morning.', 'Coma algo con proteína por la mañana.'],
    ['Stand up once an hour.', 'Levántese una vez por hora.'],
    ['Stop working half an hour earlier.', 'Deje de trabajar media hora antes.'],
  ],
  [Id.IMPROVE_MY_SMILE]: [
    ['Brush for two whole minutes.', 'Cepíllese dos minutos completos.'],
    ['Floss before you brush.', 'Use hilo dental antes de cepillarse.'],
    ['Drink water in place of soda.', 'Beba agua en lugar de refrescos.'],
    ['Brush your tongue, too.', 'Cepíllese también la lengua.'],
    ['Find out when your next checkup is due.', 'Averigüe cuándo toca su próxima revisión.'],
  ],
};

/**
 * Typed as plain strings so that includes accepts any planId; an array of the enum's type would
 * refuse a string.
 */
const MEAL_PLANS: readonly string[] = [Id.EAT_HEALTHY, Id.ACHIEVE_A_HEALTHY_WEIGHT, Id.INCREASE_ENERGY];

/** Each step pairs something to read or watch with something to do; the first has a video for the latter. */
export function activityTypeOf(planId: string, order: number, position: number): Engagement.ActivityType {
  // The first step is the same for each plan: the article at position 1, the video at position 2.
  // getChallenge relies on this when it links to both.
  if (order === 1) return position === 1 ? Type.Article : Type.Video;
  if (position === 2) return Type.Article;
  // What is left is the thing to do. At position 1 of step 3, EAT_HEALTHY has a meal plan and
  // SLEEP_BETTER a challenge; in step 2 both have a challenge.
  return order === 3 && MEAL_PLANS.includes(planId) ? Type.MealPlan : Type.Challenge;
}

/** The content of an activity goes by the activity's id. */
export const referenceOf = (activityId: string) => `plan-${activityId}`;

const parse = (referenceId: string) => {
  // 'plan-ap3getkvwvr1t1a2' gives the planId 'ap3getkvwvr1' and the order '1'. The end of the
  // pattern is fixed, so a t within the plan's id does no harm, but step and activity must be
  // single digits.
  const [, planId = '', order = ''] = /^plan-(.+)t(\d)a\d$/.exec(referenceId) ?? [];
  // Searching the entries lets planId stay a plain string, and an inherited name such as
  // 'toString' can't pass for a plan.
  const tips = Object.entries(TIPS).find(([id]) => id === planId)?.[1];
  return tips && { order, planId, tips };
};

/** The articles and videos of the plans, for the health news. */
export function planArticle(referenceId: string, say: Say): { text: string; title: string } | undefined {
  const found = parse(referenceId);
  const title = catalogOf(say).activities[referenceId.replace('plan-', '')];
  // parse accepts any digit for the step and the activity, so it is the missing title that rules
  // out an activity that the catalog doesn't list.
  if (!found || !title) return undefined;
  const lead = say('Small steps that go with it:', 'Pequeños pasos que van de la mano:');
  return { text: [lead, ...found.tips.map(([en, es]) => say(en, es))].join(' '), title };
}

export function getChallenge({ params, say }: Call): ChallengeResponse {
  const id = params.challengeId ?? '';
  // Only the plan has to be known here. An activity that the catalog doesn't list still gets its
  // challenge, with an empty title.
  const found = parse(id);
  if (!found) throw new HttpError(404, 'There is no such challenge.');
  const { activities } = catalogOf(say);
  // Article and video are taken from the plan's first step, whichever step the challenge itself
  // belongs to.
  const article = activityIdOf(`${found.planId}t1`, 1);
  const video = activityIdOf(`${found.planId}t1`, 2);

  // Each tip becomes a day. The index counts from 0, so day 1 links to the article, day 2 to the
  // video, and day 3 has an image whose id ends in '-3'. The other days keep empty lists, so each
  // day has the same fields.
  return {
    contentType: 'challenge',
    days: found.tips.map(([en, es], index) => ({
      articles: index === 0 ? [{ id: referenceOf(article), title: activities[article] ?? '' }] : [],
      id: `${id}-day-${index + 1}`,
      images: index === 2 ? [{ id: `${found.planId}-${index + 1}` }] : [],
      recipe: [],
      text: say(en, es),
      title: say(`Day ${index + 1}`, `Día ${index + 1}`),
      videos: index === 1 ? [{ id: referenceOf(video), title: activities[video] ?? '' }] : [],
    })),
    id,
    images: [
      { aspectRatio: 'FourToThree', id: `${found.planId}-square` },
      // The image's former address, which the app replaces by the one in the image store.
      { aspectRatio: 'SixteenToNine', id: found.planId, uri: `https://www.tavrin.example/efssites/dam/engage/${id}` },
    ],
    subtitle: say('Five days, one small step each', 'Cinco días, un pequeño paso cada uno'),
    title: activities[id.replace('plan-', '')] ?? '',
  };
}

/**
 * The title is spread into say as its two arguments, so it must stay a pair with English first.
 * Being const gives it that fixed length in its type, which a string[] wouldn't have.
 */
const RECIPE = {
  id: 'healthy-eating-2',
  title: ['Overnight oats with berries', 'Avena de la noche con frutos rojos'],
} as const;

/**
 * Read by position in getMealPlan: time slot, calories on the first day, carbs, then the dish in
 * English and Spanish. 'Breakfast' is also compared there by its text, so renaming it would lose
 * the tip and the recipe.
 */
const MEALS = [
  ['Breakfast', 340, 48, 'Oatmeal with berries', 'Avena con frutos rojos'],
  ['Lunch', 520, 55, 'Lentil soup and whole-grain bread', 'Sopa de lentejas y pan integral'],
  ['Dinner', 610, 52, 'Baked fish with rice and greens', 'Pescado al horno con arroz y verduras'],
] as const;

export function getMealPlan({ params, say }: Call): MealPlanResponse {
  const id = params.mealPlanId ?? '';
  // Meal plans share the reference format of challenges. Any plan that has tips is accepted, not
  // just those in MEAL_PLANS.
  const found = parse(id);
  if (!found) throw new HttpError(404, 'There is no such meal plan.');

  // There is one level, with a day for each tip and the same three dishes daily. Calories grow by
  // 10 a day from idx 0, so breakfast goes from 340 on the first day to 380 on the fifth, while
  // carbs stay the same. Only breakfast carries the day's tip and the recipe.
  return {
    id,
    image: { imageId: found.planId },
    levels: [
      {
        days: found.tips.map(([en, es], idx) => ({
          idx,
          slots: MEALS.map(([timeSlot, calories, carbs, english, spanish]) => ({
            calories: calories + 10 * idx,
            carbs,
            timeSlot,
            uiElements: [
              { fieldName: 'TextList', items: [say(english, spanish)] },
              ...(timeSlot === 'Breakfast'
                ? [
                    { fieldName: 'TextBlock', text: say(en, es) },
                    { fieldName: 'Recipe', id: RECIPE.id, title: say(...RECIPE.title) },
                  ]
                : []),
            ],
          })),
        })),
        uiElements: [
          {
            fieldName: 'TextBlock',
            text: say('Three balanced meals a day, for five days', 'Tres comidas equilibradas al día, por cinco días'),
          },
        ],
      },
    ],
    title: catalogOf(say).activities[id.replace('plan-', '')] ?? '',
  };
}
