/*
 * Turns short tables of titles in two languages into the health news topics, and puts the HTML of
 * an article together from them. A row gets its id from its category and its place in the table,
 * so the order of the rows is part of the data. The news, dental and care manager lists are joined
 * once, when the module loads, into a map by id that findTopic reads. articleHtml takes a topic
 * and a function that picks the language, and joins an opening with up to three tips.
 */
import { Engagement } from '@core/models';

import { openings } from './openings';

const { TopicCategory } = Engagement;

/**
 * English comes first, and the order matters beyond display: the English title is also the key
 * under which an article's opening is found.
 */
type Words = readonly [english: string, spanish: string];

export interface Topic {
  /**
   * The slug of the category and a position that counts from one, such as healthy-eating-2. The
   * recipes are keyed by it too.
   */
  id: string;
  /**
   * The picture route also accepts an author in place of an id, and answers with the picture of
   * the first news topic by that author. Changing a name therefore changes which picture files are
   * found.
   */
  author: string;
  /**
   * Decides the emblem on the picture as well as the tips. The dental categories have no emblem of
   * their own and fall back to the tooth.
   */
  category: string;
  /** Each title's own number, by which it takes its advice. */
  index: number;
  /**
   * The care manager topics leave it out, which counts as false. When it is true, the article
   * takes the shared `dental` tips, as no dental category has an entry of its own in the advice.
   */
  isDental?: boolean;
  title: Words;
  type: 'article' | 'recipe' | 'video';
}

/** What the articles of each category are put together from. */
const advice: Record<string, Words[]> = {
  [TopicCategory.HEALTHY_EATING]: [
    ['Fill half of your plate with vegetables and fruit.', 'Llene la mitad de su plato con verduras y frutas.'],
    ['Choose whole grains over white bread and rice.', 'Prefiera los granos integrales al pan y al arroz blancos.'],
    ['Drink water before you reach for a snack.', 'Beba agua antes de buscar un bocadillo.'],
    ['Cook at home more often than you eat out.', 'Cocine en casa más a menudo de lo que come fuera.'],
    [
      'Read the label: salt and sugar hide in sauces.',
      'Lea la etiqueta: la sal y el azúcar se esconden en las salsas.',
    ],
  ],
  [TopicCategory.EXERCISE]: [
    [
      'Begin with ten minutes a day and add a little each week.',
      'Empiece con diez minutos al día y sume un poco cada semana.',
    ],
    ['Warm up first, and stretch at the end.', 'Caliente primero y estírese al final.'],
    ['Take the stairs, and get off the bus one stop early.', 'Use las escaleras y baje del autobús una parada antes.'],
    ['Stop when something hurts, and ask your doctor.', 'Pare si algo le duele y consulte a su médico.'],
  ],
  [TopicCategory.SLEEP]: [
    [
      'Go to bed at the same time each day, also on weekends.',
      'Acuéstese a la misma hora cada día, también los fines de semana.',
    ],
    ['Keep the bedroom dark, cool and quiet.', 'Mantenga el dormitorio oscuro, fresco y en silencio.'],
    ['Put the phone away an hour before you go to bed.', 'Deje el teléfono una hora antes de acostarse.'],
    ['Drink your last coffee before noon.', 'Tome su último café antes del mediodía.'],
  ],
  [TopicCategory.MIND_BODY]: [
    ['Breathe in for four counts and out for six.', 'Inhale contando hasta cuatro y exhale contando hasta seis.'],
    ['Write down three good things before you sleep.', 'Anote tres cosas buenas antes de dormir.'],
    ['Talk to someone you trust about what worries you.', 'Hable con alguien de confianza de lo que le preocupa.'],
    ['Spend some time outdoors every day.', 'Pase un rato al aire libre todos los días.'],
  ],
  [TopicCategory.FAMILY_HEALTH]: [
    ['Keep everyone’s vaccines up to date.', 'Mantenga al día las vacunas de todos.'],
    ['Eat together at one table as often as you can.', 'Coman juntos a la mesa tantas veces como puedan.'],
    ['Store medicines where children cannot reach them.', 'Guarde los medicamentos fuera del alcance de los niños.'],
  ],
  dental: [
    ['Brush for two minutes, twice a day.', 'Cepíllese dos minutos, dos veces al día.'],
    [
      'Floss once a day, gently and along each tooth.',
      'Use hilo dental una vez al día, con suavidad y a lo largo de cada diente.',
    ],
    ['See your dentist twice a year, also without pain.', 'Vaya al dentista dos veces al año, aunque no tenga dolor.'],
  ],
  'care-manager-1': [
    ['Measure your blood pressure at the same time each day.', 'Mida su presión a la misma hora cada día.'],
    ['Write the numbers down, and take them to your doctor.', 'Anote los valores y llévelos a su médico.'],
    ['Eat less salt, and walk a little every day.', 'Coma menos sal y camine un poco todos los días.'],
  ],
  'care-manager-2': [
    ['See your doctor within a week of coming home.', 'Vea a su médico en la primera semana en casa.'],
    ['Bring your discharge papers and your medicines.', 'Lleve sus papeles del alta y sus medicamentos.'],
    ['Write down what you would like to ask.', 'Anote lo que quiera preguntar.'],
  ],
  'care-manager-3': [
    ['Take your medicines with something you do every day.', 'Tome sus medicamentos junto con un hábito diario.'],
    ['Fill a pill box once a week.', 'Llene un pastillero una vez por semana.'],
    ['Ask for a refill a week before you run out.', 'Pida el resurtido una semana antes de quedarse sin medicamentos.'],
  ],
};

/**
 * The type comes before the author, so a row that names an author must spell out its type as well,
 * even when that is the default 'article'.
 */
type Row = [english: string, spanish: string, type?: Topic['type'], author?: string];

/**
 * Add new titles at the end of their category. A title put in above "Black bean soup" would make
 * the soup healthy-eating-6 while its recipe stays under healthy-eating-5. The titles after it
 * would also move on to other tips, and WITHOUT_LIST_PICTURE would point at another article.
 */
const rows: Record<string, Row[]> = {
  [TopicCategory.HEALTHY_EATING]: [
    ['Ten quick breakfasts for busy mornings', 'Diez desayunos rápidos para mañanas ocupadas'],
    ['Overnight oats with berries', 'Avena de la noche con frutos rojos', 'recipe'],
    ['How much salt is too much?', '¿Cuánta sal es demasiada?'],
    ['Eating well during COVID-19', 'Comer bien durante el COVID-19'],
    ['Black bean soup', 'Sopa de frijoles negros', 'recipe'],
    ['A week of lunches from one chicken', 'Almuerzos de una semana con un solo pollo'],
    ['Quellan’s guide to supplements', 'La guía de Quellan sobre los suplementos', 'article', 'Quellan'],
    ['Snacks that keep you full', 'Bocadillos que le quitan el hambre'],
    ['Read a food label in one minute', 'Lea una etiqueta de alimentos en un minuto', 'video'],
    ['Sugar by its other names', 'El azúcar y sus otros nombres'],
    ['Fish twice a week, the easy way', 'Pescado dos veces por semana, de forma fácil'],
    ['Roasted vegetables with chickpeas', 'Verduras asadas con garbanzos', 'recipe'],
    ['Eat well on a budget', 'Coma bien con poco dinero'],
    ['Quellan on fasting', 'Quellan sobre el ayuno', 'article', 'Quellan'],
    ['What fiber does for you', 'Lo que la fibra hace por usted'],
    ['Cook once, eat three times', 'Cocine una vez, coma tres'],
    ['Is breakfast really needed?', '¿De verdad hace falta el desayuno?'],
    ['Healthy fats, and where to find them', 'Las grasas sanas y dónde encontrarlas'],
    ['Lighter holiday dinners', 'Cenas festivas más ligeras'],
    ['Smoothies without added sugar', 'Batidos sin azúcar añadida', 'recipe'],
    ['How to cook dried beans', 'Cómo cocinar frijoles secos'],
    ['Eating out without regrets', 'Comer fuera sin arrepentirse'],
    ['Protein from plants', 'Proteína de las plantas'],
    ['Water, coffee and tea: how much?', 'Agua, café y té: ¿cuánto?'],
  ],
  [TopicCategory.SLEEP]: [
    ['Seven habits of people who sleep well', 'Siete hábitos de quienes duermen bien'],
    ['Why you wake up at three', 'Por qué se despierta a las tres'],
    ['Naps: a help or a habit?', 'La siesta: ¿ayuda o costumbre?'],
    ['Relax before bed', 'Relájese antes de dormir', 'video'],
    ['Snoring, and when to see a doctor', 'Los ronquidos y cuándo ir al médico'],
  ],
  [TopicCategory.EXERCISE]: [
    ['Walk your way to a stronger heart', 'Camine hacia un corazón más fuerte'],
    ['Stretch at your desk', 'Estírese en su escritorio', 'video'],
    ['Strength training after fifty', 'Entrenamiento de fuerza después de los cincuenta'],
    ['How to begin running', 'Cómo empezar a correr'],
    ['Exercise with a bad knee', 'Ejercicio con una rodilla lesionada'],
  ],
  [TopicCategory.MIND_BODY]: [
    ['Breathe stress away', 'Respire para aliviar el estrés', 'video'],
    ['Worry less in five steps', 'Preocúpese menos en cinco pasos'],
    ['When the news is too much', 'Cuando las noticias abruman'],
    ['The good that friends do', 'El bien que hacen los amigos'],
  ],
  [TopicCategory.FAMILY_HEALTH]: [
    ['Get the whole family moving', 'Ponga en movimiento a toda la familia'],
    ['Checkups by age', 'Chequeos según la edad'],
    ['Screens and children', 'Los niños y las pantallas'],
  ],
};

/**
 * These topics do not enter newsTopics, so the picture route finds them by id but not by category
 * or author. Numbering starts again in each category.
 */
const dentalRows: Record<string, Row[]> = {
  [TopicCategory.ORAL_CARE_PREVENTION]: [
    ['How to floss without sore gums', 'Cómo usar hilo dental sin lastimar las encías'],
    ['Brush the right way', 'Cepíllese de la forma correcta', 'video'],
  ],
  [TopicCategory.DENTAL_CONDITIONS]: [['Sensitive teeth', 'Dientes sensibles']],
  [TopicCategory.DENTAL_PROCEDURES]: [['What happens at a root canal', 'Qué pasa en una endodoncia']],
  [TopicCategory.ORAL_HEALTH_AGE_STAGE]: [['A baby’s first teeth', 'Los primeros dientes del bebé']],
  [TopicCategory.ORAL_HEALTH_MEDICAL_CONDITIONS]: [['Diabetes and your gums', 'La diabetes y sus encías']],
  [TopicCategory.ORAL_HEALTH_RISKS]: [['What smoking does to your mouth', 'Lo que el tabaco le hace a su boca']],
};

/**
 * Makes a category fit for ids and file names: HEALTHY_EATING becomes healthy-eating. The keys of
 * the recipes depend on this exact form.
 */
const slug = (category: string) => category.toLowerCase().replaceAll('_', '-');

/**
 * The index counts from zero and the id from one, both within a category: the third sleep title
 * has index 2 and an id that ends in -3. A row without a type becomes an article, and one without
 * an author gets the default name of its table.
 */
const topicsIn = (table: Record<string, Row[]>, isDental: boolean): Topic[] =>
  Object.entries(table).flatMap(([category, titles]) =>
    titles.map(([english, spanish, type = 'article', author = isDental ? 'Fluent' : 'Meredith'], index) => ({
      id: `${slug(category)}-${index + 1}`,
      author,
      category,
      index,
      isDental,
      title: [english, spanish] as const,
      type,
    })),
  );

/** The one list of health news. Everything that names an article takes it from here. */
export const newsTopics = topicsIn(rows, false);
export const dentalTopics = topicsIn(dentalRows, true);

/**
 * The category gives these topics their emblem, while their tips come from the advice entry under
 * their own id. High blood pressure thus has the dumbbell on its picture but not the exercise
 * tips. The ids follow the order here, so moving an entry without moving its advice would give it
 * the tips of another.
 */
export const careManagerTopics: Topic[] = [
  {
    title: ['Living with high blood pressure', 'Vivir con presión arterial alta'] as const,
    category: TopicCategory.EXERCISE,
  },
  {
    title: ['After your hospital stay', 'Después de su hospitalización'] as const,
    category: TopicCategory.FAMILY_HEALTH,
  },
  { title: ['Take your medicines on time', 'Tome sus medicamentos a tiempo'] as const, category: TopicCategory.SLEEP },
].map((topic, index) => ({ ...topic, id: `care-manager-${index + 1}`, author: 'Healthwise', index, type: 'article' }));

/**
 * Of two topics with the same id the map would keep the later one, so ids must be unique across
 * the three lists. The lists are constants and have to be set above this line.
 */
const allTopics = new Map([...newsTopics, ...dentalTopics, ...careManagerTopics].map((topic) => [topic.id, topic]));

/**
 * The default lets a caller pass on an id that may be undefined, as the picture route does when a
 * file name does not match its pattern. An unknown id gives undefined and does not throw.
 */
export const findTopic = (id = '') => allTopics.get(id);

/** The text of an article as HTML. */
export function articleHtml({ category, id, index, isDental, title }: Topic, say: (...words: Words) => string): string {
  // Looked up by the exact English title, so rewording a title in the table also loses its
  // opening. An article without one begins with its own title as the first paragraph.
  const opening = openings[title[0]] ?? title;
  // The topic's own id goes first, because the care manager topics also carry a category that has
  // general tips. Without that order they would show those instead.
  const tips = advice[id] ?? advice[isDental ? 'dental' : category] ?? [];
  // Spreads the tips over the titles of a category. If there were no tips, the remainder would be
  // NaN, both slices below would come out empty, and the list would simply have no items.
  const start = index % tips.length;
  // Rotates the tips and keeps three, so that articles next to each other differ. The fourth
  // exercise title has index 3, and with four tips it starts at 3 and shows the fourth, first and
  // second. A category with exactly three tips shows them all, in a changing order.
  const chosen = [...tips.slice(start), ...tips.slice(0, start)].slice(0, 3);
  return [
    `<p>${say(...opening)}</p>`,
    `<h2>${say('What you can do', 'Lo que puede hacer')}</h2>`,
    `<ul>${chosen.map((tip) => `<li>${say(...tip)}</li>`).join('')}</ul>`,
    `<p>${say('Ask your doctor before you change a treatment.', 'Consulte a su médico antes de cambiar un tratamiento.')}</p>`,
  ].join('');
}
