/*
 * Describes two walks through the wellness news as data: who signs in, which findings are
 * expected, and the stops with the action that leads to each. The stops form a path. An action
 * starts from the screen that the stop before it left open, so moving or removing one can break
 * those after it. Labels stand in English and Spanish, so that one walk serves both languages.
 */
import type { App } from '../support/App';
import type { Exception, TourWalk } from './types';

const openNews = (app: App) => app.link('/healthdashboard/newsfeed');

const openDashboard = (app: App) => app.link('/healthdashboard');

/**
 * Returns the action instead of running it, so that a stop can hold it with its query already
 * chosen.
 */
const search = (query: string) => async (app: App) => {
  const field = app.byId('healthNews.searchInput');
  await field.fill(query);
  await field.press('Enter');
};

/**
 * Matches two alike on screens whose name begins with "For You", so "For You, Tolva" counts too.
 * Three alike would read ": 3 are" and not match.
 */
const RECOMMENDED: Exception = {
  finding: /^For You.*: 2 are called alike/,
  reason: 'What is recommended also stands in its category.',
};

export const wellnessNews: TourWalk[] = [
  {
    name: 'wellness news',
    member: 'ruth.okafor',
    exceptions: [RECOMMENDED],
    stops: [
      // The dashboard lies beneath the others, and what fails there shows there.
      { screen: 'Dashboard', go: openDashboard },
      { screen: 'For You', go: openNews },
      {
        screen: 'Interests, from the news',
        go: (app) => app.press(app.say('Update your interests', 'Actualiza tus intereses')),
      },
      {
        screen: 'Saved',
        // The stop before opened the interests, which have to be left before the tab can be
        // pressed.
        async go(app) {
          await app.systemBack();
          await app.tab(app.say('Saved', 'Guardados'));
        },
      },
      { screen: 'Unsave', go: (app) => app.press(app.say(/^Save for later/, /^Guardar para después/)) },
      {
        screen: 'Nothing saved',
        // Answers the question that the press on the bookmark raised.
        go: (app) => app.press(app.say(/^Yes$/, /^Sí$/)),
      },
      { screen: 'Search', go: (app) => app.press(app.say('Search', 'Buscar')) },
      { screen: 'Search results', go: search('sleep') },
      { screen: 'No results', go: search('zebra') },
    ],
  },
  {
    name: 'wellness news, its kinds',
    member: 'tanya.brooks',
    exceptions: [RECOMMENDED],
    stops: [
      { screen: 'Dashboard', go: openDashboard },
      { screen: 'For You, Tolva', go: openNews },
      { screen: 'Topic', go: (app) => app.press(app.say('More Healthy eating', 'Más Comer sano')) },
      {
        screen: 'Article',
        go: (app) => app.press(app.say('How much salt is too much?', '¿Cuánta sal es demasiada?')),
      },
      {
        screen: 'Recipe',
        async go(app) {
          await app.back();
          await app.press(app.say('Overnight oats with berries', 'Avena de la noche con frutos rojos'));
        },
      },
      {
        screen: 'Nutrition',
        go: (app) => app.press(app.say('Nutrition Information', 'Información Nutricional')),
      },
      {
        screen: 'Video',
        // One step back has to reach a screen that lists the video.
        async go(app) {
          await app.back();
          await app.press(app.say('Read a food label in one minute', 'Lea una etiqueta de alimentos en un minuto'));
        },
      },
      { screen: 'Video player', go: (app) => app.press(app.say('Play', 'Reproducir')) },
    ],
  },
];
