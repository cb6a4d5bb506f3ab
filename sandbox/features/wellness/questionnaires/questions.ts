import { ask, pickAny, pickFromList, pickOne, YES_NO } from './builders';

// Questions that several questionnaires ask.

export const TOBACCO = pickOne('tobacco', ['Do you use tobacco?', '¿Consume tabaco?'], YES_NO);

export const TOBACCO_QUIT = pickFromList(
  'tobacco-quit',
  ['Would you like help to quit?', '¿Le gustaría recibir ayuda para dejarlo?'],
  [
    ['NOW', 'Yes, now', 'Sí, ahora'],
    ['LATER', 'Perhaps later', 'Quizá más adelante'],
    ['NO', 'No, thank you', 'No, gracias'],
  ],
  { when: ['tobacco', 'Y'] },
);

export const SLEEP = ask('decimal', 'sleep', ['How many hours do you usually sleep?', '¿Cuántas horas suele dormir?']);

export const CONDITIONS = pickAny(
  'conditions',
  ['Do you have any of these conditions?', '¿Tiene alguna de estas afecciones?'],
  [
    ['ASTHMA', 'Asthma', 'Asma'],
    ['DIABETES', 'Diabetes', 'Diabetes'],
    ['PRESSURE', 'High blood pressure', 'Presión arterial alta'],
    ['OTHER', 'Another condition', 'Otra afección', ['Which one?', '¿Cuál?']],
    ['NONE', 'None of these', 'Ninguna de estas'],
  ],
);
