/*
 * Serves health news, dental and care manager articles, recipes, search and saved items out of
 * fixed lists of topics. A request for one item resolves its id through known, while lists are cut
 * by pageOf and shaped by toWire. What changes at run time here is the map of opinions per person:
 * updateItems writes it, and most answers mix it in. The order of that map matters, because
 * savedItems derives its own order from it. Interests only affect the order of the categories.
 */
import { html, raw } from 'hono/html';
import { z } from 'zod';

import type { ArticleAnswer, RecipeAnswer } from '@sdks/engagement/clients/ActivityContentApi';
import type { TopicRecord } from '@sdks/engagement/clients/HealthNewsApi';
import { categoryNames } from '@sdks/myhealthdashboard/content/news';
import { MyHealthDashboardFeatures as Flag } from '@sdks/myhealthdashboard/contract';
import { ThumbStatus } from '@sdks/myhealthdashboard/services/news/types';
import type {
  ArticleResponse,
  CategoriesResponse,
  DentalArticleResponse,
  DentalSearchResponse,
  RecipeResponse,
  SavedItemsResponse,
  SearchResponse,
  TopicDTO,
  TopicsResponse,
} from '@sdks/myhealthdashboard/services/news/wire';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { findSession } from '../../backend/sessions';
import { isAdult } from '../../members';
import { rememberFor } from '../../state';
import { page } from '../../web/page';
import { outsideAddress } from '../benefits/summary';
import { sayIn } from '../portal/language';
import { planArticle } from '../wellness/planContent';
import { withLinks } from './careManagerArticle';
import { categoriesOfInterest, getInterests, updateInterests } from './interests';
import { PICTURES, pictureRoutes, WITHOUT_LIST_PICTURE } from './pictures';
import { recipes } from './recipes';
import { articleHtml, careManagerTopics, dentalTopics, findTopic, newsTopics, type Topic } from './topics';

const VIDEO = 'media.tavrin.example/onboarding/welcome.mp4';

/**
 * Both fields are optional so that saving and rating stay independent: a change that names one of
 * them leaves the other as it was.
 */
interface Opinion {
  isSaved?: boolean;
  thumbStatus?: ThumbStatus;
}

/** What each person thinks of an item, by its id. The newest comes last. */
const opinionsOf = rememberFor(() => new Map<string, Opinion>([['sleep-2', { isSaved: true }]]));

/**
 * Turns a failed lookup into a 404, so callers can take the topic apart without a check. A missing
 * id is accepted and handed to findTopic, since it often comes straight from the parameters.
 */
function known(id: string | undefined): Topic {
  const topic = findTopic(id);
  if (!topic) throw new HttpError(404, 'There is no such item.');
  return topic;
}

/**
 * A category that has no translated name is shown by its id.
 */
const categoryName = ({ translate }: Call, category: string) => categoryNames(translate)[category] ?? category;

/**
 * The list form of a topic. The opinion is spread first, so the topic's own fields win if names
 * ever coincide, and a person without an opinion adds nothing. Only dental topics carry an image
 * here, and only those by one author a link to the publisher.
 */
function toWire(call: Call, topic: Topic): TopicDTO & TopicRecord {
  const { author, category, id, title, type } = topic;
  return {
    ...opinionsOf(call.person).get(id),
    author,
    category: { id: category, name: categoryName(call, category) },
    contentType: type,
    image: topic.isDental ? `${call.url.origin}${PICTURES}/${id}` : undefined,
    title: call.say(...title),
    topicId: id,
    url: author === 'Quellan' ? `https://www.quellan.example/articles/${id}` : undefined,
  };
}

/** One page of a list, by the `page` and `limit` of the request. */
function pageOf(call: Call, topics: Topic[]): TopicsResponse {
  // Parameters arrive as text, so they are converted before the arithmetic. Pages count from 1.
  const [limit, currentPage] = [Number(call.params.limit ?? 10), Number(call.params.page ?? 1)];
  // The end is computed first, and the start follows from it. With 23 topics and a limit of 10,
  // page 2 ends at 20 and takes items 10 to 19; page 3 ends at 30, and slice returns the remaining
  // three.
  const end = currentPage * limit;
  // The nextPage key is left out altogether on the last page: with 20 topics and a limit of 10,
  // page 2 has end 20, which is not below 20. The total counts the whole list, not the page.
  return {
    pagination: { currentPage, total: topics.length, ...(end < topics.length && { nextPage: currentPage + 1 }) },
    topics: topics.slice(end - limit, end).map((topic) => toWire(call, topic)),
  };
}

/**
 * Groups the news by category, each with its first topics. The page and limit of the request apply
 * to every category alike, because pageOf reads them from the same call.
 */
function categories(call: Call): CategoriesResponse {
  const { categoryId } = call.params;
  const interests = categoriesOfInterest(call);
  // The Set drops repeats and keeps the order in which categories first appear in newsTopics.
  const ids = [...new Set(newsTopics.map(({ category }) => category))];
  // With a categoryId at most one category is left. Otherwise those of interest come first: the
  // difference is negative when only a is of interest, positive when only b is, and 0 for two
  // alike, which the stable sort leaves in place. From a, b, c with an interest in c the result is
  // c, a, b.
  const shown = categoryId
    ? ids.filter((id) => id === categoryId)
    : [...ids].sort((a, b) => Number(interests.has(b)) - Number(interests.has(a)));
  // Only an unknown categoryId can get here as long as newsTopics has entries, since sorting
  // removes nothing.
  if (shown.length === 0) throw new HttpError(404, 'There is no such category.');
  // displayOrder is the position after sorting, so it differs between people with different
  // interests.
  return {
    categories: shown.map((id, displayOrder) => ({
      categoryId: id,
      categoryNm: categoryName(call, id),
      displayOrder,
      ...pageOf(
        call,
        newsTopics.filter(({ category }) => category === id),
      ),
    })),
  };
}

/** The first of each category, and then the second. */
const latest = newsTopics.filter(({ index }) => index < 2).sort((a, b) => a.index - b.index);

/**
 * Picks the list by tag: "provider" gives everything by one author, "trending" the latest in
 * reverse, and any other tag, or none, the latest as they are.
 */
function topics(call: Call): TopicsResponse {
  const { author, tag } = call.params;
  if (tag === 'provider')
    return pageOf(
      call,
      newsTopics.filter((topic) => topic.author === author),
    );
  // toReversed makes a copy. latest is shared by all requests, and reversing it in place would
  // flip the order for each one that follows.
  return pageOf(call, tag === 'trending' ? latest.toReversed() : latest);
}

/** What a step of an action plan has the member read or watch. */
function ofActionPlan({ params: { articleId = '' }, say, url }: Call): ArticleResponse | undefined {
  // An id that belongs to no plan gives undefined, which tells article to go on to the ordinary
  // topics.
  const planned = planArticle(articleId, say);
  if (!planned) return undefined;
  // The ending of the id alone decides between video and article, and for a video the same id also
  // goes out as the videoId.
  const isVideo = articleId.endsWith('t1a2');
  return {
    contentType: isVideo ? 'video' : 'article',
    images: [
      { imageCrops: { classic: { medium: { height: 338, uri: `${url.origin}${PICTURES}/mind-body-1`, width: 600 } } } },
    ],
    textWithHtml: `<p>${planned.text}</p>`,
    title: planned.title,
    ...(isVideo && { cmsContent: { videoId: articleId } }),
  };
}

/**
 * Answers for news, care manager topics and action plans alike, which is why its result satisfies
 * two response types and three operations use it.
 */
function article(call: Call): ArticleResponse & ArticleAnswer {
  // The plan has to be asked before known, which would throw a 404 for an id that only a plan has.
  const planned = ofActionPlan(call);
  if (planned) return { ...planned, id: call.params.articleId ?? '' };
  const topic = known(call.params.articleId);
  const { author, category, id, title, type } = topic;
  const uri = `${call.url.origin}${PICTURES}/${id}`;
  // One picture serves every crop. It goes out as the wide one for each topic, and additionally as
  // the classic one for a single id.
  const crop = { height: 338, uri, width: 600 };
  // Videos alternate between two ways of delivery, so both can be tried: index 0 gives a direct
  // mp4 address, index 1 a videoId to be resolved by the video host, index 2 an mp4 again. For
  // articles the value has no effect.
  const isHosted = topic.index % 2 === 1;
  return {
    ...opinionsOf(call.person).get(id),
    categoryId: category,
    contentProvider: author,
    contentType: type,
    id,
    images: [
      { id, imageCrops: { ...(id === WITHOUT_LIST_PICTURE && { classic: { medium: crop } }), wide: { large: crop } } },
    ],
    textWithHtml: articleHtml(topic, call.say),
    title: call.say(...title),
    ...(type === 'video' &&
      (isHosted ? { cmsContent: { videoId: id } } : { sources: { mp4: outsideAddress(call, VIDEO) } })),
  };
}

/**
 * Combines the topic, which holds title and category, with the entry in recipes under the same id,
 * which holds ingredients, steps and minutes.
 */
function recipe(call: Call): RecipeAnswer & RecipeResponse {
  const { category, id, title } = known(call.params.recipeId);
  // A topic without an entry still gets an answer, with empty lists and a total of 10 minutes. An
  // entry whose minutes are undefined is different: its total time stays undefined.
  const { ingredients, minutes, steps } = recipes[id] ?? { ingredients: [], minutes: 0, steps: [] };
  const { say } = call;
  const crop = { height: 338, uri: `${call.url.origin}${PICTURES}/${id}`, width: 600 };
  // "1 1/2" is one and a half.
  const toNumber = (amount: string) =>
    amount.split(' ').reduce((sum, part) => {
      // A whole number has no slash, so its denominator defaults to 1: "2" gives 2 / 1, and "3/4"
      // gives 0.75. Amounts may hold only numbers and fractions separated by single spaces,
      // because a word would turn the sum into NaN.
      const [numerator, denominator = 1] = part.split('/').map(Number);
      return sum + Number(numerator) / denominator;
    }, 0);
  // The 10 minutes of activeTime are part of totalTime, so an entry with 25 minutes reports 35.
  // The two have to be changed together.
  return {
    ...opinionsOf(call.person).get(id),
    activeTime: 10,
    categoryId: category,
    description: say('Little work, and enough for tomorrow.', 'Poco trabajo, y alcanza para mañana.'),
    id,
    images: [{ id, imageCrops: { classic: { medium: crop }, wide: { large: crop } } }],
    ingredientGroups: [
      {
        ingredients: ingredients.map(([amount, ...words]) => ({
          item: say(...words),
          quantity: { high: toNumber(amount) },
        })),
      },
    ],
    instructions: steps.map((words) => ({ text: say(...words) })),
    nutrition: [
      { title: say('Calories', 'Calorías'), value: '310' },
      { title: say('Fiber, 9 g', 'Fibra, 9 g'), value: '32%' },
      { title: say('Sodium, 180 mg', 'Sodio, 180 mg'), value: '8%' },
      { title: say('Protein, 12 g', 'Proteína, 12 g'), value: '-' },
    ],
    servings: 4,
    title: say(...title),
    totalTime: minutes === undefined ? undefined : 10 + minutes,
  };
}

/**
 * The dental form of an article: the category is a list, the images have no crops and the text is
 * called pageHtml. A video always gets a direct source here, whatever its index.
 */
function dentalArticle(call: Call): DentalArticleResponse {
  const topic = known(call.params.articleId);
  return {
    ...opinionsOf(call.person).get(topic.id),
    category: [{ id: topic.category }],
    contentType: topic.type,
    images: [{ height: 338, uri: `${call.url.origin}${PICTURES}/${topic.id}`, width: 600 }],
    pageHtml: articleHtml(topic, call.say),
    source: topic.type === 'video' ? outsideAddress(call, VIDEO) : undefined,
    title: call.say(...topic.title),
    topicId: topic.id,
  };
}

/**
 * Pages by offset instead of by page number: lastTopicIndex is the position at which the next
 * slice starts, so 10 with a limit of 10 gives items 10 to 19.
 */
function savedItems(call: Call): SavedItemsResponse {
  const lastTopicIndex = Number(call.params.lastTopicIndex ?? 0);
  // A Map iterates in insertion order, so reversing puts the latest saved item first. Items that
  // are only rated, or no longer saved, are filtered out.
  const saved = [...opinionsOf(call.person)].filter(([, { isSaved }]) => isSaved).toReversed();
  // The back end has no empty list.
  if (saved.length === 0) throw new HttpError(404, 'Nothing is saved.');
  // The total is taken before slicing, so the client can tell from it whether more items follow.
  return {
    pagination: { lastTopicIndex, total: saved.length },
    topics: saved.slice(lastTopicIndex, lastTopicIndex + Number(call.params.limit ?? 10)).map(([id]) => {
      // Saved items mix news and dental topics in one list, so each one states which kind it is.
      const topic = known(id);
      return { ...toWire(call, topic), isDental: topic.isDental };
    }),
  };
}

/**
 * NFD splits an accented letter into the letter and its mark, and the marks are then removed:
 * "Estrés" becomes "estres". Query and text both pass through here, so accents and case never
 * decide a match.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/**
 * A topic matches if every word of the query occurs somewhere in it, in any order and also inside
 * a longer word: "sle" finds "sleep".
 */
const matching = (list: Topic[], query = '') => {
  // Splitting a blank query, or one with spaces at its ends, yields empty strings, and those are
  // contained in every text. Filtering them leaves a blank query with no words at all.
  const words = plain(query).split(/\s+/).filter(Boolean);
  return list.filter((topic) => {
    // Both languages are searched whatever the member reads, and underscores become spaces so that
    // a category of several words can be found by each of them.
    const text = plain([...topic.title, topic.category.replaceAll('_', ' ')].join(' '));
    // The length check is needed because every is true for an empty list; without it a blank query
    // would return all topics.
    return words.length > 0 && words.every((word) => text.includes(word));
  });
};

/**
 * Here the page is given by skip and top, which count items: skip 5 and top 5 give the second
 * five.
 */
function search(call: Call): SearchResponse {
  const [skip, top] = [Number(call.params.skip ?? 0), Number(call.params.top ?? 5)];
  // Recipes are removed before the slice and the count, so the pages stay full and the count
  // agrees with what can be reached.
  const found = matching(newsTopics, call.params.q).filter(({ type }) => type !== 'recipe');
  // Both titles go out side by side, so the choice of language is left to the client, unlike in
  // the dental search.
  return {
    items: found.slice(skip, skip + top).map(({ id, title: [english, spanish] }) => ({
      data: {
        id,
        thumbnail: `${call.url.origin}${PICTURES}/${id}`,
        title: { consumer: { 'en-us': english, 'es-us': spanish } },
      },
    })),
    pagination: { count: found.length, skip, top },
  };
}

/**
 * Returns all matches at once, without pages.
 */
const searchDental = (call: Call): DentalSearchResponse => ({
  items: matching(dentalTopics, call.params.searchkeyword).map(({ author, id, title, type }) => ({
    data: { author, id, title: call.say(...title), type },
  })),
});

/**
 * A field that is left out means no change, which differs from isSaved: false, the way to remove
 * an item from the saved ones.
 */
const updates = z.object({
  contents: z.array(
    z.object({ isSaved: z.boolean().optional(), thumbStatus: z.enum(ThumbStatus).optional(), topicId: z.string() }),
  ),
});

/**
 * Applies the changes one by one in the order of the request. An unknown topicId throws a 404 at
 * its turn, and the changes before it stay in effect.
 */
function updateItems(call: Call): void {
  const opinions = opinionsOf(call.person);
  for (const { topicId, ...change } of call.parse(updates).contents) {
    // Merges the change over the earlier opinion: rating an item that is saved keeps it saved. The
    // old opinion has to be read before the delete below, or it would be lost.
    const opinion = { ...opinions.get(known(topicId).id), ...change };
    // Setting a key that a Map already has keeps its old position. Deleting it first moves the
    // item to the end, which savedItems shows at the top; rating or unsaving leaves the position
    // alone.
    if (change.isSaved) opinions.delete(topicId);
    opinions.set(topicId, opinion);
  }
}

/**
 * Looks up several items in one request and keeps the order of the ids. A single unknown id fails
 * the whole request with a 404.
 */
const articles = (call: Call) => ({
  contentDetail: call.parse(z.object({ topicIds: z.array(z.string()) })).topicIds.map((articleId) => {
    const { title, type } = known(articleId);
    const image = { height: 338, uri: `${call.url.origin}${PICTURES}/${articleId}`, width: 600 };
    return { contentType: type, image, title: call.say(...title), topicId: articleId };
  }),
});

export const healthNews: SandboxFeature = {
  // One username gets two flags in place of the dental news, so the two variants never appear
  // together. The care manager's flag needs an adult without the medicare trait.
  flags: ({ traits, username }, person) => [
    ...(username === 'felix.duarte' ? [Flag.SHOW_COVID, Flag.SHOW_QUELLAN] : [Flag.DENTAL_HEALTH_NEWS]),
    // What care managers write, about blood pressure and hospital stays, is not for children.
    ...(traits.includes('medicare') || !isAdult(person) ? [] : [Flag.CARE_MANAGER]),
  ],
  operations: {
    GET_DENTAL_HEALTH_NEWS_ARTICLES: (call) => pageOf(call, dentalTopics),
    // An unknown category gives one category with an empty page, not the 404 that the news
    // categories answer with.
    GET_DENTAL_HEALTH_NEWS_ARTICLES_BY_CATEGORY(call): CategoriesResponse {
      const { categoryId = '' } = call.params;
      const list = dentalTopics.filter(({ category }) => category === categoryId);
      return { categories: [{ categoryId, ...pageOf(call, list) }] };
    },
    GET_DENTAL_HEALTH_NEWS_ARTICLE_DETAILS: dentalArticle,
    GET_HEALTH_INTERESTS: getInterests,
    GET_HEALTH_NEWS_ARTICLE: article,
    GET_HEALTH_NEWS_ARTICLES: articles,
    GET_HEALTH_NEWS_CARE_MANAGER_CATEGORY: (call) => pageOf(call, careManagerTopics),
    GET_HEALTH_NEWS_CATEGORIES: categories,
    GET_HEALTH_NEWS_RECIPE: recipe,
    GET_HEALTH_NEWS_SAVED_ITEMS: savedItems,
    GET_HEALTH_NEWS_TOPICS: topics,
    SEARCH_DENTAL_HEALTH_NEWS: searchDental,
    SEARCH_HEALTH_NEWS_CONTENT: search,
    UPDATE_HEALTH_INTERESTS: updateInterests,
    UPDATE_HEALTH_NEWS_ITEM: updateItems,
    activityContentControllerGetCareManagerArticle: article,
    // Lists every opinion, ratings included, with the oldest first; savedItems filters and
    // reverses the same map.
    contentHubControllerGet: ({ person }) => ({
      contents: [...opinionsOf(person)].map(([topicId, opinion]) => ({
        ...opinion,
        contentType: known(topicId).type,
        topicId,
      })),
    }),
    // article runs first, so an unknown id ends in a 404 before any links are added. withLinks
    // then changes only care manager topics and returns all other articles as they are.
    contentHubControllerGetItem: (call) => withLinks(call, article(call)),
  },
  routes(app) {
    pictureRoutes(app);
    // Account and id are accepted but have no influence: every videoId that article hands out
    // leads to the same film.
    app.get('/web/video-host.example/accounts/:account/videos/:id', (c) => c.json({ source: `https://${VIDEO}` }));
    app.get('/web/www.tavrin.example/member/care-manager-article', (c) => {
      // This is a page of its own and not an operation, so there is no Call; the session is found
      // from the request's headers and serves to choose the language.
      const session = findSession(c.req.raw.headers);
      const say = sayIn(session);
      const topic = known(c.req.query('topicId'));
      // The html template escapes what is put into it, so raw is needed to keep the article's tags
      // as markup. The last argument yields the language code of the page, by the same choice that
      // picks the text.
      return c.html(page(say(...topic.title), html`${raw(articleHtml(topic, say))}`, say('en', 'es')));
    });
  },
};
