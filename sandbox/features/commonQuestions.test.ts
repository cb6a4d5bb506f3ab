import { AppUrl } from '@core/models';

import { commonQuestions } from './commonQuestions';

test.each([
  ['I don’t understand why it wasn’t covered, can I appeal?', AppUrl.CLAIMS_LANDING],
  ['no entiendo por qué no la cubrieron, ¿puedo apelar?', AppUrl.CLAIMS_LANDING],
  ['why did my insulin go up?', AppUrl.PHARMACY_LANDING],
  ['Mi medicina está más cara este año', AppUrl.PHARMACY_LANDING],
  ['¿Por qué subió el precio de mi receta?', AppUrl.PHARMACY_LANDING],
  ['I just had a baby, how do I add her to my plan?', AppUrl.CONTACT_US],
  ['Acabo de tener un bebé, ¿cómo lo agrego?', AppUrl.CONTACT_US],
  ['Necesito un pediatra', AppUrl.FIND_CARE_SEARCH],
  ['What does my medicine cost?', undefined],
  ['Can I put my baby on my plan?', AppUrl.CONTACT_US],
  ['Is there a pediatrician for my baby on my plan?', AppUrl.FIND_CARE_SEARCH],
  ['My baby has a rash', undefined],
  ['They put my newborn in the NICU. Does my plan pay?', undefined],
  ['We lost our baby. Does my plan cover therapy?', undefined],
  ['¿Cuánto cuesta una consulta?', undefined],
])('"%s" leads to %s', (question, destination) => {
  expect(commonQuestions.find(({ about }) => about.test(question))?.link[0]).toBe(destination);
});
