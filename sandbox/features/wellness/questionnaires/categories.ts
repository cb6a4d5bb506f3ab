import { GroupOrientation, TeachingTopicOrientation, ValidationType } from '@sdks/engagement/questionnaires/records';

import { ask, type Build, group, note, pickOne, YES_NO } from './builders';
import { CONDITIONS, SLEEP, TOBACCO, TOBACCO_QUIT } from './questions';

const { BOTTOM, TOP } = TeachingTopicOrientation;

const aboutYou = [
  note('introText', 'about-you-intro', [
    'Your measurements help us choose what to suggest.',
    'Sus medidas nos ayudan a elegir qué sugerirle.',
  ]),
  group(
    'height',
    ['How tall are you?', '¿Cuánto mide?'],
    [
      ask('decimal', 'height-feet', ['Feet', 'Pies'], { maxLength: 1, validation: ValidationType.INTEGER }),
      ask('decimal', 'height-inches', ['Inches', 'Pulgadas'], { maxLength: 2, validation: ValidationType.INTEGER }),
    ],
    { orientation: GroupOrientation.HORIZONTAL },
  ),
  ask('decimal', 'weight', ['How much do you weigh, in pounds?', '¿Cuánto pesa, en libras?'], {
    topic: ['Your best guess is fine.', 'Basta con un cálculo aproximado.', BOTTOM],
  }),
  ask('string', 'zip', ['What is your ZIP code?', '¿Cuál es su código postal?'], {
    hint: ['12345', '12345'],
    maxLength: 10,
    optional: true,
    validation: ValidationType.ZIP,
  }),
];

const yourHabits = [
  TOBACCO,
  TOBACCO_QUIT,
  ask('date', 'tobacco-quit-day', ['On which day would you like to quit?', '¿Qué día le gustaría dejarlo?'], {
    when: ['tobacco-quit', 'NOW'],
  }),
  ask('decimal', 'drinks', ['How many drinks do you have in a week?', '¿Cuántas bebidas toma por semana?'], {
    topic: [
      'A drink is a can of beer, a glass of wine or a shot of liquor.',
      'Una bebida es una lata de cerveza, una copa de vino o un trago de licor.',
      TOP,
    ],
  }),
  SLEEP,
];

const yourHealth = [
  pickOne('cough', ['Do you cough in the morning?', '¿Tose por la mañana?'], YES_NO, { when: ['tobacco', 'Y'] }),
  CONDITIONS,
  ask(
    'string',
    'monitor',
    ['Which model is your blood pressure monitor?', '¿Qué modelo es su medidor de presión arterial?'],
    {
      hint: ['Such as HX-200', 'Por ejemplo, HX-200'],
      optional: true,
      validation: ValidationType.SPECIAL_CHARACTER,
      when: ['conditions', 'PRESSURE'],
    },
  ),
  ask('string', 'doctor-phone', ['What is your doctor’s phone number?', '¿Cuál es el teléfono de su médico?'], {
    hint: ['555-555-5555', '555-555-5555'],
    optional: true,
    validation: ValidationType.PHONE,
  }),
  ask('text', 'goal', ['What would you like to change first?', '¿Qué le gustaría cambiar primero?'], {
    maxLength: 200,
    optional: true,
  }),
];

/** A check-in whose parts can be answered in any order. */
export const categories: Build[] = [
  group('about-you', ['About You', 'Acerca de usted'], aboutYou, { imageUrl: '/questionnaires/about-you.png' }),
  group('your-habits', ['Your Habits', 'Sus hábitos'], yourHabits, { imageUrl: '/questionnaires/your-habits.png' }),
  group('your-health', ['Your Health', 'Su salud'], yourHealth, { imageUrl: '/questionnaires/your-health.png' }),
];
