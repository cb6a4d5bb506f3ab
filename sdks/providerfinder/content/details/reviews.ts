/*
 * Builds the texts a member sees when writing, sorting and reading provider reviews, in English
 * and Spanish. The one exported builder receives t and calls it with the English wording first and
 * the Spanish second, so a single object literal serves both languages. Labels and messages are
 * plain strings, while the terms of use are a list of content blocks made with h2, body and
 * bullets. The wording for a review whose fate is uncertain comes from cannotTell and
 * cannotTellYet, which are handed the word for reviews in both languages. The result depends on t
 * alone.
 */
import { body, bullets, cannotTell, cannotTellYet, h2, type Translate } from '@core/content';
import { ProviderFinder } from '@core/models';

/**
 * The enum is needed at run time because its values become the keys of sortOptions, so a type-only
 * import of ProviderFinder would not do here. The label of a chosen SortOption is then found by a
 * direct lookup.
 */
const { SortOption } = ProviderFinder;

/**
 * Placeholders such as ${count} sit in ordinary quotes, so they stay literal text to be filled
 * later: with 12 left, the line would read "12 characters left" or "Quedan 12 caracteres". In
 * backticks, TypeScript would look for a variable named count instead. Keep a placeholder's name
 * the same in both languages. 'No' skips t because both languages spell it alike. The late texts
 * are for a member who has left the form, so they ask for the review to be written again, whereas
 * addReview.failed says that the answers are still there.
 */
export const reviews = (t: Translate) => ({
  addReview: {
    acceptTerms: t('I accept the terms of use for ratings', 'Acepto los términos de uso de las calificaciones'),
    charactersLeft: t('${count} characters left', 'Quedan ${count} caracteres'),
    done: t('Done', 'Listo'),
    failed: t(
      'Your review could not be sent. Your answers are still here: try again in a moment.',
      'No se pudo enviar su opinión. Sus respuestas siguen aquí: inténtelo de nuevo en un momento.',
    ),
    late: {
      failed: {
        message: t(
          'Something went wrong after you left. Please write your review again.',
          'Algo falló después de que usted salió. Escriba su opinión de nuevo.',
        ),
        title: t('Your Review Was Not Sent', 'Su opinión no se envió'),
      },
      unsettled: {
        message: cannotTell(t, 'Reviews', 'Opiniones'),
        title: t('Was Your Review Sent?', '¿Se envió su opinión?'),
      },
    },
    notAllowed: {
      body: t(
        'Members can review a provider after a visit that we have a claim for. Once yours has reached us, come back and tell others about it.',
        'Los miembros pueden opinar sobre un proveedor después de una visita de la que tengamos una reclamación. Cuando recibamos la suya, vuelva y cuénteselo a otros.',
      ),
      title: t('You Can’t Review This Provider Yet', 'Aún no puede opinar sobre este proveedor'),
    },
    send: t('Send Review', 'Enviar opinión'),
    sent: {
      body: t(
        'Your review helps other members choose. It may take a moment to appear.',
        'Su opinión ayuda a otros miembros a elegir. Puede tardar un momento en aparecer.',
      ),
      title: t('Thank You for Your Review', 'Gracias por su opinión'),
    },
    title: t('Add a Review', 'Agregar una opinión'),
    unsettled: cannotTellYet(t, 'Reviews', 'Opiniones'),
    viewTerms: t('Read the Terms of Use', 'Leer los términos de uso'),
  },
  providerReviews: {
    overallRating: t('Overall Rating', 'Calificación general'),
    review: t('review', 'opinión'),
    reviews: t('reviews', 'opiniones'),
    sortBy: t('Sort By:', 'Ordenar por:'),
    sortOptions: {
      [SortOption.NEWEST]: t('Newest First', 'Más recientes'),
      [SortOption.OLDEST]: t('Oldest First', 'Más antiguas'),
    },
    sortTitle: t('Sort Reviews', 'Ordenar opiniones'),
    title: t('Reviews', 'Opiniones'),
  },
  ratingsTermsOfUse: { title: t('Terms of Use for Ratings', 'Términos de uso de las calificaciones') },
  recommendedButtons: { no: 'No', yes: t('Yes', 'Sí') },
  reviewCard: {
    allAnswers: t('All Answers', 'Todas las respuestas'),
    more: t('More', 'Más'),
    no: 'No',
    rating: t('Rating', 'Calificación'),
    recommended: t('Recommended', 'Recomendado'),
    yes: t('Yes', 'Sí'),
  },
  termsOfUseContent: [
    h2(t('Writing a Review', 'Escribir una opinión')),
    body(
      t(
        'Reviews are written by members about their own visits. By sending one, you agree to the following:',
        'Los miembros escriben las opiniones sobre sus propias visitas. Al enviar una, usted acepta lo siguiente:',
      ),
    ),
    bullets(
      body(t('You describe a visit of your own.', 'Describe una visita propia.')),
      body(
        t(
          'You name no other patient and share no one’s health information but what you choose to say of yours.',
          'No nombra a otros pacientes ni comparte información de salud de nadie, salvo la suya que usted decida contar.',
        ),
      ),
      body(t('You use no offensive language.', 'No usa lenguaje ofensivo.')),
      body(t('You have received nothing in return for your review.', 'No ha recibido nada a cambio de su opinión.')),
    ),
    h2(t('Reading Reviews', 'Leer opiniones')),
    body(
      t(
        'A review is one member’s view. It is not medical advice, and we do not check what it says. We may remove a review that breaks these terms.',
        'Una opinión es el punto de vista de un miembro. No es un consejo médico y no verificamos lo que dice. Podemos retirar una opinión que incumpla estos términos.',
      ),
    ),
  ],
});
