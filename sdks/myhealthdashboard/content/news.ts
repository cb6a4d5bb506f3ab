import type { Translate } from '@core/content';
import { Engagement } from '@core/models';

const { TopicCategory, TopicPseudoCategory } = Engagement;

/** By category id. The back end can name a category that this version does not know. */
export const categoryNames = (t: Translate): Partial<Record<string, string>> => ({
  [TopicCategory.ARTHRITIS]: t('Arthritis', 'Artritis'),
  [TopicCategory.DENTAL_CONDITIONS]: t('Dental conditions', 'Afecciones dentales'),
  [TopicCategory.DENTAL_PROCEDURES]: t('Dental procedures', 'Procedimientos dentales'),
  [TopicCategory.EXERCISE]: t('Exercise', 'Ejercicio'),
  [TopicCategory.FAMILY_HEALTH]: t('Family health', 'Salud familiar'),
  [TopicCategory.HEALTHY_BABY]: t('Healthy baby', 'Bebé sano'),
  [TopicCategory.HEALTHY_EATING]: t('Healthy eating', 'Comer sano'),
  [TopicCategory.MIND_BODY]: t('Mind and body', 'Mente y cuerpo'),
  [TopicCategory.NEW]: t('What’s new', 'Novedades'),
  [TopicCategory.ORAL_CARE_PREVENTION]: t('Oral care and prevention', 'Cuidado oral y prevención'),
  [TopicCategory.ORAL_HEALTH_AGE_STAGE]: t('Oral health by age', 'Salud oral por edad'),
  [TopicCategory.ORAL_HEALTH_MEDICAL_CONDITIONS]: t('Oral health and illness', 'Salud oral y enfermedades'),
  [TopicCategory.ORAL_HEALTH_RISKS]: t('Risks to oral health', 'Riesgos para la salud oral'),
  [TopicCategory.PAIN]: t('Pain', 'Dolor'),
  [TopicCategory.RESPIRATORY_CARE]: t('Breathing', 'Respiración'),
  [TopicCategory.SLEEP]: t('Sleep', 'Sueño'),
  [TopicCategory.SPINAL_CARE]: t('Back care', 'Cuidado de la espalda'),
  [TopicPseudoCategory.CARE_MANAGER]: t('From your care manager', 'De quien coordina su atención'),
  [TopicPseudoCategory.COVID19]: t('COVID-19', 'COVID-19'),
  [TopicPseudoCategory.DENTAL]: t('Dental health', 'Salud dental'),
  [TopicPseudoCategory.MORE]: t('Health news', 'Noticias de salud'),
  [TopicPseudoCategory.OTHER]: t('Other topics', 'Otros temas'),
  [TopicPseudoCategory.TRENDING]: t('Trending', 'Tendencias'),
});

const listTexts = (t: Translate) => ({
  healthNewsCategory: {
    careManagerHeader: t('From your care manager', 'De quien coordina su atención'),
    categoryName: categoryNames(t),
    loadMore: t('Load more', 'Cargar más'),
  },
  healthNewsCategorySummary: { categoryName: categoryNames(t), seeAll: t('See all', 'Ver todo') },
  healthNewsExploreCategories: { categoryName: categoryNames(t), header: t('Explore topics', 'Explore los temas') },
  healthNewsItemTile: { categoryName: categoryNames(t) },
  healthNewsModule: { more: t('More health news', 'Más noticias de salud') },
  healthNewsRecommended: {
    recommendedHeader: t('Recommended for you', 'Elegido para usted'),
    recommendedSubtitle: t(
      'News and tips chosen by what matters to you.',
      'Noticias y consejos elegidos según lo que le importa.',
    ),
    updateInterests: t('Update your interests', 'Actualice sus intereses'),
  },
  healthNewsSaved: {
    loadMore: t('Load more', 'Cargar más'),
    savedDescription: t('What you have saved to read or watch later.', 'Lo que guardó para leer o ver después.'),
    savedHelp: t(
      'You have not saved anything yet. Press the ribbon of an article, a recipe or a video to keep it here.',
      'Aún no ha guardado nada. Presione la cinta de un artículo, una receta o un video para guardarlo aquí.',
    ),
    viewArticles: t('View articles', 'Ver artículos'),
  },
  myHealthNews: {
    forYouTab: t('For you', 'Para usted'),
    savedTab: t('Saved', 'Guardado'),
    title: t('My Health News', 'Mis noticias de salud'),
  },
  scrollToTop: { accessibilityLabel: t('Back to the top', 'Volver arriba') },
  updateInterestsDrawer: { save: t('Save', 'Guardar'), title: t('Your health interests', 'Sus intereses de salud') },
});

const searchTexts = (t: Translate) => ({
  healthNewsHeaderSearchButton: { accessibilityLabel: t('Search health news', 'Buscar noticias de salud') },
  healthNewsSearch: { title: t('Search', 'Buscar') },
  healthNewsSearchInput: {
    clear: t('Clear the search', 'Borrar la búsqueda'),
    placeholder: t('Search health news', 'Buscar noticias de salud'),
  },
  healthNewsSearchResults: {
    loadMore: t('Load more', 'Cargar más'),
    noResults: t('No results', 'Sin resultados'),
    results: '${count} ${results}',
    resultsPlural: t('results', 'resultados'),
    resultsSingular: t('result', 'resultado'),
    suggestions: t(
      ['Check the spelling.', 'Try fewer or other words.', 'Choose one of the topics below.'],
      ['Revise la ortografía.', 'Pruebe con menos palabras o con otras.', 'Elija uno de los temas de abajo.'],
    ),
    suggestionsHeader: t('We found nothing for your search', 'No encontramos nada para su búsqueda'),
  },
});

const pageTexts = (t: Translate) => ({
  healthNewsContent: {
    titles: {
      article: t('Article', 'Artículo'),
      recipe: t('Recipe', 'Receta'),
      video: t('Video', 'Video'),
    },
  },
  healthNewsArticle: {
    by: t('By ${author}', 'Por ${author}'),
    nextStep: t('Next step', 'Siguiente paso'),
    watched: t(
      'You have watched this video. Take the next step when you are ready.',
      'Ya vio este video. Dé el siguiente paso cuando quiera.',
    ),
  },
  healthNewsFloatingButtons: {
    articleBookmarkAccessibilityLabel: t('Save', 'Guardar'),
    articleDislikeAccessibilityLabel: t('Not helpful', 'No es útil'),
    articleLikeAccessibilityLabel: t('Helpful', 'Es útil'),
    contentTypes: {
      article: t('article', 'el artículo'),
      recipe: t('recipe', 'la receta'),
      video: t('video', 'el video'),
    },
    unsaveConfirmButton: t('Remove', 'Quitar'),
    unsaveDismissButton: t('Keep it', 'Conservar'),
    unsavePopupBody: t('You can save it again at any time.', 'Puede volver a guardarlo cuando quiera.'),
    unsavePopupTitle: t('Remove this ${contentType} from your saved items?', '¿Quitar ${contentType} de lo guardado?'),
  },
  healthNewsHeader: { categoryName: categoryNames(t) },
  healthNewsRecipe: {
    activeTime: t('Preparation', 'Preparación previa'),
    directions: t('Directions', 'Preparación'),
    ingredients: t('Ingredients', 'Ingredientes'),
    minutes: t('${count} min', '${count} min'),
    servings: t('Serves ${count}', 'Para ${count} personas'),
    totalTime: t('Ready in', 'Lista en'),
  },
  healthNewsVideo: {
    close: t('Close the video', 'Cerrar el video'),
    play: t('Play video: ${title}', 'Reproducir video: ${title}'),
  },
});

export const newsTexts = (t: Translate) => ({ ...listTexts(t), ...searchTexts(t), ...pageTexts(t) });
