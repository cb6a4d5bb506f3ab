/*
 * Four walks through health questionnaires, from the card on My Health to the pages, the questions
 * on leaving and the recommendations. `take` opens a card, and `start`, `next` and `submit` move
 * through the form behind it. The stops depend on the answers and pages that earlier ones left, so
 * their order is fixed.
 */
import type { App } from '../support/App';
import type { TourWalk } from './types';

const openDashboard = (app: App) => app.tab(app.say('My Health', 'Mi salud'));

/** Presses the button of a card. */
const take = (english: RegExp, spanish: RegExp) => async (app: App) => {
  // The cards are on My Health, so each `take` goes there first and can follow a stop that ended
  // elsewhere.
  await openDashboard(app);
  await app.press(app.say(english, spanish));
};
/**
 * Tied at both ends, so it matches a button that says just "Continue" but not a card such as
 * "Continue, Post…". Either wording will do, so it serves a new questionnaire and one already
 * begun.
 */
const start = (app: App) => app.press(app.say(/^(Start Now|Continue)$/, /^(Comenzar ahora|Continuar)$/));
const next = (app: App) => app.press(app.say('Next', 'Siguiente'));
const submit = (app: App) => app.press(app.say('Submit', 'Enviar'));

export const questionnaires: TourWalk[] = [
  {
    name: 'questionnaires, by category',
    forms: ['engagement/welcomeViewScreen'],
    member: 'ruth.okafor',
    exceptions: [
      {
        finding: /leaves "Scroll to bottom" behind the keyboard/,
        pass: 'keyboard',
        reason: 'It floats over the questions, which scroll without it too.',
      },
    ],
    stops: [
      { screen: 'Welcome', go: take(/^Get Started, My Health Check-in/, /^Comenzar, Mi registro de salud/) },
      { screen: 'Notice', go: start },
      { screen: 'Categories', go: (app) => app.press(app.say('I Agree', 'Acepto')) },
      { screen: 'Category', go: (app) => app.press(app.say(/Your Habits/, /Sus hábitos/)) },
      {
        screen: 'Save before leaving',
        async go(app) {
          // An answer is given first, so that leaving with "Exit" has something to save.
          await app.press(app.say(/^Yes/, /^Sí/));
          await app.press(app.say('Exit', 'Salir'));
        },
      },
    ],
  },
  {
    name: 'questionnaires, page by page',
    forms: ['engagement/welcomeViewScreen'],
    member: 'ruth.okafor',
    stops: [
      { screen: 'Post-discharge', go: take(/^Continue, Post/, /^Continuar, Cuestionario posterior/) },
      { screen: 'Resumed', go: start },
      {
        screen: 'Last page',
        async go(app) {
          // Two presses, because the questionnaire resumes two pages before its last. If the demo
          // data resumed it elsewhere, "Submit" in the next stop would not be found.
          await next(app);
          await next(app);
        },
      },
      { screen: 'Open questions', go: submit },
      {
        screen: 'Do not show again',
        async go(app) {
          // `take` only builds the step, so the result is called with `app` here. The same card is
          // opened a second time to reach the choice of hiding it.
          await take(/^Continue, Post/, /^Continuar, Cuestionario posterior/)(app);
          await app.press(app.say(/^Don’t show this again/, /^No volver a mostrar/));
        },
      },
      {
        screen: 'Recommendations',
        async go(app) {
          // Answers the question that the stop before raised. Until then it stands in the way of
          // the tab that `take` presses.
          await app.press(app.say('Keep It', 'Conservarlo'));
          await take(/^View Recommendations, /, /^Ver recomendaciones, /)(app);
        },
      },
    ],
  },
  {
    name: 'questionnaires, medicare',
    forms: ['engagement/welcomeViewScreen'],
    member: 'walter.brandt',
    stops: [
      { screen: 'Completed', go: take(/^View Completed, /, /^Ver completadas, /) },
      {
        screen: 'Take again',
        async go(app) {
          // Closing the completed list uncovers My Health with its cards, so the card is pressed
          // directly and not through `take`.
          await app.press(app.say('Close', 'Cerrar'));
          await app.press(app.say(/^View Recommendations, /, /^Ver recomendaciones, /));
        },
      },
      { screen: 'Medicare assessment', go: (app) => app.press('Retake assessment') },
    ],
  },
  {
    name: 'questionnaires, tolva',
    forms: ['engagement/welcomeViewScreen'],
    member: 'tanya.brooks',
    stops: [
      { screen: 'Welcome, Tolva', go: take(/^Get Started, Post/, /^Comenzar, Cuestionario posterior/) },
      { screen: 'First page, Tolva', go: start },
    ],
  },
];
