/*
 * Takes one member through the health news: categories, an article, saved items and searches, then
 * a recipe, a video and an article from the care manager. The news page is opened by its link, so
 * a stop can return to it from wherever the last one ended. A search has no link of its own and
 * needs the search page to be open.
 */
import type { App } from '../support/App';
import type { TourWalk } from './types';

const openNews = (app: App) => app.link('/healthdashboard/newsfeed');

/**
 * Returns the `go` of a stop for the given words. Filling replaces the old words, so "zebra" can
 * be searched for right after "sleep" in the same field, and Enter sends the search.
 */
const search = (query: string) => async (app: App) => {
  const field = app.byId('healthNewsSearchInput.searchInput');
  await field.fill(query);
  await field.press('Enter');
};

export const healthNews: TourWalk[] = [
  {
    name: 'health news',
    member: 'maria.alvarez',
    exceptions: [
      { finding: /^News: 2 are called alike: link/, reason: 'What is recommended also stands in its category.' },
    ],
    stops: [
      { screen: 'Dashboard', go: (app) => app.menu(app.say('My Health Dashboard', 'Mi Panel de salud')) },
      { screen: 'News', go: openNews },
      { screen: 'Interests', go: (app) => app.pressId('healthNewsRecommended.updateInterestsButton') },
      {
        screen: 'Category',
        async go(app) {
          // Closes the interests first. The label may go on after the first word, so its start is
          // matched.
          await app.press(/^(Close|Cerrar)/);
          await app.pressId('healthNews.category.HEALTHY_EATING');
        },
      },
      { screen: 'Article', go: (app) => app.pressId('healthNews.item') },
      {
        screen: 'Saved items',
        async go(app) {
          await openNews(app);
          await app.press(app.say('Saved', 'Guardado'));
        },
      },
      { screen: 'Give up a saved item', go: (app) => app.page.getByRole('switch').first().click() },
      {
        screen: 'Search',
        async go(app) {
          // Giving up a saved item leaves something open over the page. Escape puts it away, so
          // that the search in the header can be pressed.
          await app.page.keyboard.press('Escape');
          await app.pressId('healthNews.headerSearch');
        },
      },
      { screen: 'Search results', go: search('sleep') },
      { screen: 'No results', go: search('zebra') },
    ],
  },
  {
    name: 'health news, recipes and videos',
    member: 'maria.alvarez',
    stops: [
      // The dashboard lies beneath the others, and what fails there shows there.
      { screen: 'Dashboard', go: (app) => app.link('/healthdashboard') },
      {
        screen: 'Recipe',
        async go(app) {
          await openNews(app);
          await app.press(app.say('Overnight oats with berries', 'Avena de la noche con frutos rojos'));
        },
      },
      {
        screen: 'Dental video',
        async go(app) {
          await openNews(app);
          await app.press(app.say('Brush the right way', 'Cepíllese de la forma correcta'));
        },
      },
      { screen: 'Video player', go: (app) => app.pressId('healthNews.video.preview') },
      {
        screen: 'Care manager’s article',
        async go(app) {
          // The player is closed before the link is followed, so the video does not stay over the
          // news.
          await app.press(/^(Close the video|Cerrar el video)/);
          await openNews(app);
          await app.press(app.say('After your hospital stay', 'Después de su hospitalización'));
        },
      },
    ],
  },
];
