/*
 * Provides the wording for searching in one's own words: the input, its examples, suggestions,
 * feedback form and failure messages. The longer examples come from a helper, and the emergency
 * line is appended wherever the words lead to nothing. One t runs through all of them, which keeps
 * a joined message in one language.
 */
import type { Translate } from '@core/content';

import { emergency } from './emergency';

/**
 * Line breaks count inside these backtick strings, so the lines start at the margin: indentation
 * would become part of the text. “##” opens a heading and “-” an item, with a blank line between
 * groups. Keep three groups of two in both languages so that they match.
 */
const examples = (t: Translate) =>
  t(
    `## Name a problem
- My knee hurts when I climb stairs
- Skin rash that does not go away

## Name a doctor or a place
- Family doctor who speaks Spanish
- Urgent care in Oakland

## Name a treatment
- MRI of the back
- Teeth cleaning`,
    `## Diga qué le pasa
- Me duele la rodilla al subir escaleras
- Sarpullido que no se quita

## Diga qué médico o lugar busca
- Médico familiar que hable español
- Atención de urgencia en Oakland

## Diga qué tratamiento necesita
- Resonancia magnética de la espalda
- Limpieza dental`,
  );

/**
 * noSuggestions and noMatch are joined at once from two translated parts with a space between,
 * giving “… Add a few more words. In an emergency, call 911. …”. The character counts instead keep
 * their placeholders: 12 and 500 give “12 of 500 characters”, and the accessibility label says the
 * same in fuller words. The limit itself is not set here. “No” and “OK” are the same in both
 * languages and skip t.
 */
export const freeText = (t: Translate) => ({
  feedbackTextInput: {
    characterLimit: t(
      '${inputLength} of ${maxInputLength} characters',
      '${inputLength} de ${maxInputLength} caracteres',
    ),
    characterLimitAccessibilityLabel: t(
      '${inputLength} of at most ${maxInputLength} characters used',
      '${inputLength} de un máximo de ${maxInputLength} caracteres usados',
    ),
  },
  freeTextSearchContent: {
    exampleSearchText: t('Back pain after lifting a box', 'Dolor de espalda después de levantar una caja'),
    moreExamples: t('More Examples', 'Más ejemplos'),
    searchExample: t('For example:', 'Por ejemplo:'),
  },
  freeTextSearchFeedback: {
    answerTextPlaceHolder: t('Your answer', 'Su respuesta'),
    cancel: t('Cancel', 'Cancelar'),
    feedbackDescription: t(
      'Your answers help us improve the search. Please leave out personal health details.',
      'Sus respuestas nos ayudan a mejorar la búsqueda. No incluya datos personales de salud.',
    ),
    feedbackSubTitle: t('How did the new search work for you?', '¿Qué le pareció la nueva búsqueda?'),
    feedbackquestion1: t('Did you find what you were looking for?', '¿Encontró lo que buscaba?'),
    feedbackquestion2: t('What did you like or dislike about it?', '¿Qué le gustó o no le gustó?'),
    feedbackquestion3: t('What should we change?', '¿Qué deberíamos cambiar?'),
    no: 'No',
    send: t('Send', 'Enviar'),
    title: t('Search Feedback', 'Opinión sobre la búsqueda'),
    yes: t('Yes', 'Sí'),
  },
  freeTextSearchMoreExamples: {
    moreExamples: examples(t),
    ok: 'OK',
    searchExamplesTitle: t('Search Examples', 'Ejemplos de búsqueda'),
  },
  freeTextSearchSimilarSearches: { title: t('Similar Searches', 'Búsquedas similares') },
  freeTextSearchSuggestions: {
    noSuggestions: `${t(
      'No suggestions yet. Add a few more words.',
      'Aún no hay sugerencias. Agregue algunas palabras más.',
    )} ${emergency(t)}`,
  },
  searchCriteriaSuggestions: {
    betaFeedback: t('Give Feedback on This Search', 'Opinar sobre esta búsqueda'),
    viewSimilarSearches: t('View Similar Searches', 'Ver búsquedas similares'),
    yourSearch: t('You searched for:', 'Usted buscó:'),
  },
  searchHeader: {
    freeTextSearch: { placeholder: t('Describe the care you need', '¿Qué atención necesita?') },
  },
  tryBetaButton: {
    switchBack: t('Switch Back to Standard Search', 'Volver a la búsqueda estándar'),
    trySearchBeta: t('Try Our New Search (Beta)', 'Pruebe la nueva búsqueda (beta)'),
  },
  useFreeTextSearch: {
    error: t(
      'The search did not go through. Please try again.',
      'No se pudo realizar la búsqueda. Inténtelo de nuevo.',
    ),
    noMatch: `${t(
      'We could not match your words to any care. Try other words.',
      'No encontramos atención que corresponda a sus palabras. Pruebe con otras.',
    )} ${emergency(t)}`,
  },
});
