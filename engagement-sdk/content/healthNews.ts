/*
 * Holds the texts of the health news area in English and Spanish: the dashboard teaser, the
 * article details, the personal feed, browsing and search, recipes, saved items and the landing
 * page of a topic. The texts are grouped by screen, and a wording that several screens use, such
 * as "Load More", is repeated in each group, so a change in one group does not reach the others.
 * Some texts are templates with a slot that has to be filled before they are shown.
 */
import { inBothLanguages } from '@core/content';

/**
 * A %s marks the place of a value, and each template here has exactly one: with 20, the duration
 * reads "Ready in: 20 minutes" and in Spanish "Lista en: 20 minutos". A translation has to keep
 * the slot, but may move it within the sentence. The percent sign in "% Daily Value" is plain text
 * and no slot, so that heading should not go through the same filling step. The description under
 * forYou ends in a comma because updateyourinterests completes the sentence, so the two have to be
 * shown together and in this order. An empty search (noResults) and an empty list of saved items
 * (savedList.empty) have separate texts, since the first asks for other words and the second
 * explains how to save.
 */
export const healthNews = inBothLanguages((t) => ({
  dashboard: { title: t('Health News', 'Noticias de salud'), viewAll: t('View All', 'Ver todo') },
  details: {
    accCloseLabel: t('close Icon', 'cerrar icono'),
    byLine: t('By %s', 'de %s'),
    challengeModal: {
      body: t(
        'This is just a sneak peek on what’s in store. Once you begin a challenge, you’ll have access to what’s inside.',
        'Esto es solo un adelanto de lo que nos espera. Una vez que comiences un desafío, tendrás acceso a lo que hay dentro.',
      ),
      primaryButton: t('Try This Challenge', 'Prueba Esto Desafío'),
      secondaryButton: t('I’ll Do It Later', 'Lo haré después'),
      title: t('Start this challenge to explore this content!', '¡Comienza este desafío para explorar este contenido!'),
    },
    more: t('More %s', 'Más %s'),
    nextStep: t('Next Step', 'Próximo paso'),
  },
  forYou: {
    careManagerMore: t('More From Your Care Manager', 'Más de quien coordina su atención'),
    careManagerTitle: t('From Your Care Manager', 'De quien coordina su atención'),
    categoryMore: t('More %s', 'Más %s'),
    description: t(
      'Discover medical tips and health news based on your interests and the articles you read. To change the content and programs displayed,',
      'Descubra consejos médicos y noticias de salud según sus intereses y los artículos que lee. Para cambiar el contenido y los programas que se muestran,',
    ),
    loadMoreButton: t('Load More', 'Carga más'),
    recommendedForYou: t('Recommended for You', 'Recomendado para ti'),
    updateyourinterests: t('Update your interests', 'Actualiza tus intereses'),
    whatNew: t("What's New", 'Qué hay de nuevo'),
  },
  healthNews: {
    aroundWebTitle: t('From Around the Web', 'De la web'),
    bookmark: t('What this activity earns', 'Lo que se gana con esta actividad'),
    clearSearch: t('Clear the search', 'Borrar la búsqueda'),
    dislike: t('Not for me', 'No es para mí'),
    exploreSearch: t('Search health news', 'Buscar noticias de salud'),
    exploreTitle: t('Browse by Topic', 'Explorar por tema'),
    forYou: t('For You', 'Para usted'),
    like: t('I like this', 'Me gusta'),
    moreAroundWeb: t('More From Around the Web', 'Más de la web'),
    noResults: t(
      'We found nothing for these words. Try others, or fewer.',
      'No encontramos nada con estas palabras. Pruebe con otras, o con menos.',
    ),
    save: t('Save for later', 'Guardar para después'),
    saved: t('Saved', 'Guardados'),
    tryAgain: t('Try Again', 'Vuelve a Intentarlo'),
    unsaveModalContent: t(
      'You can always find it again and save it anew.',
      'Siempre puede volver a buscarlo y guardarlo de nuevo.',
    ),
    unsaveModalNo: 'No',
    unsaveModalTitle: t('Remove this from your saved items?', '¿Quitar esto de sus guardados?'),
    unsaveModalYes: t('Yes', 'Sí'),
  },
  recipe: {
    calories: t('Calories: %s', 'Calorías: %s'),
    directionsHeader: t('Directions', 'Direcciones'),
    duration: t('Ready in: %s minutes', 'Lista en: %s minutos'),
    ingredientsHeader: t('Ingredients', 'Ingredientes'),
    nutritionInformationSubtitle: t('Amount per Serving', 'Cantidad por Porcion'),
    nutritionInformationSubtitleValue: t('% Daily Value', '% Valor Diario'),
    nutritionInformationTitle: t('Nutrition Information', 'Información Nutricional'),
    servings: t('Makes %s servings', 'Rinde %s porciones'),
  },
  savedList: {
    browse: t('Browse Health News', 'Ver noticias de salud'),
    empty: t(
      'Save an article, a recipe or a video with its bookmark, and find it here.',
      'Guarde un artículo, una receta o un video con su marcador y encuéntrelo aquí.',
    ),
  },
  topicLandingPage: {
    loadMoreButton: t('Load More', 'Carga más'),
    noArticleText: t(
      'There are no active recommendations right now, check with your care manager or come back later.',
      'No hay recomendaciones activas en este momento. Consulta con tu administrador de cuidado médico o regresa más tarde.',
    ),
  },
}));
