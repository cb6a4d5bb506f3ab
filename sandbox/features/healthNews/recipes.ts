/**
 * Holds the ingredients and cooking steps of the healthy eating recipes in English and Spanish, as
 * plain data under the id of the health news topic that each belongs to.
 */
interface Recipe {
  /**
   * The amount stands apart because both languages share it. The noun in each translation has to
   * agree with it, as in "1 cup" and "2 cups".
   */
  ingredients: [amount: string, english: string, spanish: string][];
  /** On the stove or in the oven. A recipe that waits overnight has none. */
  minutes?: number;
  /**
   * The order of the list is the order of the work, and no step carries a number of its own.
   */
  steps: [english: string, spanish: string][];
}

/**
 * Each key must equal the id of a topic of type 'recipe'. Those ids count titles from one: black
 * bean soup is the fifth healthy eating title, so its key is healthy-eating-5. Keep `minutes: 0`
 * apart from a missing value: the smoothie needs no cooking, while the oats leave the field out,
 * so a plain truth test would treat both alike.
 */
export const recipes: Record<string, Recipe> = {
  'healthy-eating-2': {
    ingredients: [
      ['2', 'cups of rolled oats', 'tazas de avena en hojuelas'],
      ['1 1/2', 'cups of milk', 'tazas de leche'],
      ['1', 'cup of berries', 'taza de frutos rojos'],
    ],
    steps: [
      ['Stir the oats into the milk.', 'Mezcle la avena con la leche.'],
      ['Chill overnight.', 'Refrigere toda la noche.'],
      ['Top with the berries.', 'Cubra con los frutos rojos.'],
    ],
  },
  'healthy-eating-5': {
    ingredients: [
      ['2', 'cans of black beans, rinsed', 'latas de frijoles negros, enjuagados'],
      ['1', 'onion', 'cebolla'],
      ['1', 'lime', 'lima'],
    ],
    minutes: 25,
    steps: [
      ['Soften the chopped onion in a little oil.', 'Ablande la cebolla picada en un poco de aceite.'],
      [
        'Add the beans and three cups of water, and simmer.',
        'Añada los frijoles y tres tazas de agua, y cocine a fuego lento.',
      ],
      ['Finish with the juice of the lime.', 'Termine con el jugo de la lima.'],
    ],
  },
  'healthy-eating-12': {
    ingredients: [
      ['1', 'can of chickpeas, rinsed', 'lata de garbanzos, enjuagados'],
      ['3', 'carrots', 'zanahorias'],
      ['2', 'spoons of olive oil', 'cucharadas de aceite de oliva'],
    ],
    minutes: 35,
    steps: [
      ['Heat the oven to 425 °F.', 'Caliente el horno a 425 °F.'],
      ['Turn everything in the oil on a tray.', 'Mezcle todo con el aceite en una bandeja.'],
      ['Roast until the edges are brown.', 'Ase hasta que se doren los bordes.'],
    ],
  },
  'healthy-eating-20': {
    ingredients: [
      ['1', 'ripe banana', 'plátano maduro'],
      ['1', 'handful of spinach', 'puñado de espinacas'],
      ['1', 'cup of yogurt', 'taza de yogur'],
    ],
    minutes: 0,
    steps: [
      ['Blend everything until smooth.', 'Licue todo hasta que quede suave.'],
      ['Thin it with a little water if you like.', 'Aligere con un poco de agua si lo desea.'],
    ],
  },
};
