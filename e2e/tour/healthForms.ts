/*
 * Takes members through health questionnaires and health programs. The questionnaire walk leaves
 * one form with questions open, completes a second and resumes a third, with small helpers for the
 * buttons that the forms have in common. Answers are saved as drafts along the way, which is what
 * most of its exceptions are about. The program walk goes from link to link, so apart from the
 * partner's page its stops do not lean on one another.
 */
import type { App } from '../support/App';
import { MAILBOX_REFUSED } from './exceptions';
import type { TourWalk } from './types';

/** Presses a card's first button. */
const take = (english: string, spanish: string) => async (app: App) => {
  // Goes to the dashboard first, as the cards are there, so `take` can follow a stop that ended
  // inside a questionnaire.
  await app.link('/healthdashboard');
  // The verb on the button changes with how far the member has come: not begun, begun or
  // completed. In English, "Improve My Smile" is thus found as "Get started: Improve My Smile" and
  // as "Continue: Improve My Smile". The start of a title is enough, since the pattern has no end
  // mark. The title goes in as it is, so signs such as brackets or a question mark would be read
  // as part of the pattern.
  await app.press(
    new RegExp(
      `^(Get started|Continue|Take it again|Comenzar|Continuar|Responder de nuevo): ${app.say(english, spanish)}`,
    ),
  );
};
/**
 * Like `submit` below, this takes the app and returns the press, so it can stand as the `go` of a
 * stop without a wrapper.
 */
const start = (app: App) => app.press(app.say('Start the questionnaire', 'Comenzar el cuestionario'));
const submit = (app: App) => app.press(app.say('Submit', 'Enviar'));
const next = (app: App) => app.press(app.say('Next', 'Siguiente'));

/**
 * Two exceptions are tied to the stop "Unanswered" by name, and their patterns have to change
 * along with it.
 */
export const healthForms: TourWalk[] = [
  {
    name: 'health questionnaires',
    pagedForms: ['QUESTIONNAIRE_DETAIL'],
    member: 'maria.alvarez',
    exceptions: [
      {
        // With questions open, "Submit" sends nothing itself.
        finding:
          /SAVE_QUESTIONNAIRE failed: after "(Next|Take it again: .*)" no failure|^Unanswered: SAVE_QUESTIONNAIRE failed: after "Submit"/,
        reason: 'A draft is tried again until it is saved, and the page tells when that last worked.',
      },
      {
        finding: /^Unanswered: link "(Go to the first one|Ir a la primera)".*does nothing/,
        reason: 'Submitting has brought that question into view already.',
      },
      {
        finding: /^Sent: SAVE_QUESTIONNAIRE: is sent|(has|lacks) Last saved at/,
        pass: 'returns',
        reason: 'A draft is saved by itself.',
      },
      {
        finding: /(adds|lacks) "Last saved at  [AP]M"/,
        pass: 'nulls',
        reason: 'A draft is saved by itself, now before the stop is read and now after.',
      },
    ],
    stops: [
      { screen: 'Questionnaires', go: (app) => app.link('/healthdashboard') },
      {
        screen: 'Completions',
        go: (app) => app.press(app.say(/^When completed/, /^Cuándo se completó/)),
      },
      {
        screen: 'Recommendations',
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          await app.press(app.say(/^Ideas for you:/, /^Ideas para usted:/));
        },
      },
      {
        screen: 'Notice',
        async go(app) {
          await app.link('/healthdashboard');
          // Names one verb where `take` allows several, so the check-in must not have been begun
          // before this stop.
          await app.press(app.say('Get started: My Health Check-in', 'Comenzar: Mi registro de salud'));
        },
      },
      { screen: 'Check-in', go: (app) => app.press(app.say('Accept', 'Aceptar')) },
      {
        screen: 'Last page',
        async go(app) {
          // One answer is given, and then two pages are turned without another. That leaves
          // questions open for the next stop, which submits and so gets to "Unanswered".
          await app.press(app.say(/^Good/, /^Buena/));
          await next(app);
          await next(app);
        },
      },
      { screen: 'Unanswered', go: submit },
      { screen: 'Dental welcome', go: take('Improve My Smile', 'Mejorar mi sonrisa') },
      { screen: 'Dental questionnaire', go: start },
      {
        screen: 'Completed',
        async go(app) {
          // Answers come before submitting here. With a question left open the stop would not get
          // to "Completed".
          await app.press(app.say(/^Once a day/, /^Una vez al día/));
          await app.press(app.say(/^Never/, /^Nunca/));
          await submit(app);
        },
      },
      {
        screen: 'Sections, resumed',
        async go(app) {
          // `take` returns a function and presses nothing until that is called with the app, hence
          // the second pair of brackets.
          await take('Post-Discharge', 'Cuestionario posterior')(app);
          await start(app);
        },
      },
    ],
  },
  {
    name: 'a call from the care manager',
    member: 'felix.duarte',
    exceptions: [MAILBOX_REFUSED],
    stops: [
      {
        screen: 'Instead of questionnaires',
        async go(app) {
          await app.link('/healthdashboard');
          // Scrolling waits for the text to be there first, so no wait of its own is needed.
          await app.text(app.say(/^Your care manager will/, /^Quien coordina su atención/)).scrollIntoViewIfNeeded();
        },
      },
    ],
  },
  {
    name: 'health programs',
    member: 'maria.alvarez',
    exceptions: [
      {
        finding: /GET_CHAT_HOURS failed: offers no retry/,
        pass: 'shape faults',
        reason: 'An answer without topics means that the chat has no set hours.',
      },
    ],
    stops: [
      { screen: 'Health dashboard', go: (app) => app.link('/healthdashboard') },
      { screen: 'Program', go: (app) => app.link('/programs/details?programId=CNDCR') },
      { screen: 'House calls', go: (app) => app.link('/programs/details?programId=HCP') },
      { screen: 'Partner', go: (app) => app.link('/programs/details?programId=EWBR') },
      { screen: 'Partner page', go: (app) => app.press(app.say('Find support', 'Buscar apoyo')) },
      { screen: 'Nurse line', go: (app) => app.link('/programs/details?programId=247NRSLN') },
      { screen: 'Vendor', go: (app) => app.link('/programs/details?programId=MOVECLUB') },
      { screen: 'Care plan', go: (app) => app.link('/healthdashboard/careevolution?programId=YCP') },
    ],
  },
];
