/*
 * Takes members through what can be typed into the search for care, and through the programs,
 * clinics, procedures and notices around it. The first walk types three times into the same field:
 * a specialty, a service that is arranged elsewhere, and a whole question. The question leads to
 * results and to feedback on them. In the other walks most stops close what the one before opened,
 * then press the next thing on the screen beneath.
 */
import { AppUrl } from '@core/models';

import type { TourWalk } from './types';

/**
 * The first exception names two stops, "Matches" and "Suggestions", at the start of its pattern.
 * Renaming either of them means changing the pattern too.
 */
export const finderSearch: TourWalk[] = [
  {
    name: 'find care, what is typed',
    member: 'owen.castell',
    exceptions: [
      {
        finding: /^(Matches|Suggestions): cut off: "Buscar atención" in app\.screen\.title/,
        pass: 'narrow',
        reason: 'The header folds away behind the clock while the member types, to make room for the matches.',
      },
      {
        finding: /GET_CARE_PROVIDER_RULES failed: offers no retry/,
        pass: 'shape faults',
        reason: 'An answer without a rule is how the back end says that the plan has none.',
      },
    ],
    stops: [
      {
        screen: 'Matches',
        async go(app) {
          await app.link(AppUrl.FIND_CARE_SEARCH);
          // The start of a word is enough to get matches. The wait is for a provider among them,
          // whichever comes first.
          await app.byId('lookupSearch.query').fill('derm');
          await app
            .byId(/^lookup-provider-/)
            .first()
            .waitFor();
        },
      },
      {
        screen: 'Rides are arranged elsewhere',
        async go(app) {
          // Filling replaces what is in the field, so "derm" need not be cleared. "transp" begins
          // both "transportation" and "transporte", which is why it is not given in two languages.
          await app.byId('lookupSearch.query').fill('transp');
          await app.pressId('lookupSearch.result.252');
          await app.byId('informationDrawer.drawer').waitFor();
        },
      },
      {
        screen: 'Examples of questions',
        async go(app) {
          // The drawer about rides is still open and covers the search.
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('tryBetaButton.button');
          await app.pressId('freeTextSearchContent.moreExamples');
        },
      },
      {
        screen: 'Suggestions',
        async go(app) {
          await app.pressId('providerFinder.freeTextSearchMoreExamples.ok');
          // The question has to be in the language of the page, so it is put together here and
          // then typed. The first suggestion is waited for because the next stop presses it.
          const question = app.say('physical therapy in Oakland', 'terapia física en Oakland');
          await app.byId('lookupSearch.query').fill(question);
          await app.byId('freeTextSearchSuggestions.suggestion0').waitFor();
        },
      },
      {
        screen: 'Similar searches',
        async go(app) {
          await app.pressId('freeTextSearchSuggestions.suggestion0');
          // Taking the suggestion starts a search, and its results are turned to the list before
          // the similar searches are opened.
          await app.pressId('viewList');
          await app.pressId('searchCriteriaSuggestions.viewSimilarSearches');
        },
      },
      {
        screen: 'Feedback on the search',
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('searchCriteriaSuggestions.betaFeedback');
          // The next stop writes into this field, so the feedback form must have come up.
          await app.byId('suggestionFeedback').waitFor();
        },
      },
      {
        screen: 'Feedback sent',
        async go(app) {
          await app.byId('suggestionFeedback').fill('More doctors nearby');
          await app.pressId('app.screen.rightIcon');
        },
      },
    ],
  },
  {
    name: 'find care, programs and procedures',
    member: 'owen.castell',
    stops: [
      { screen: 'Find care', go: (app) => app.link(AppUrl.FIND_CARE_SEARCH) },
      {
        screen: 'Get care now',
        go: (app) => app.press(/^(Get Care Now|Reciba atención ahora)/),
      },
      {
        screen: 'Footnotes',
        go: (app) => app.pressId('getCareNow.footNotes'),
      },
      {
        screen: 'Clinic at work',
        async go(app) {
          // The footnotes lie over "Get care now", which itself was opened from find care. Closing
          // the one and going back from the other leads to the employee clinic.
          await app.press(app.say('Close', 'Cerrar'));
          await app.back();
          // Both names need only begin this way, so the Spanish one may go on after "Empleados".
          await app.press(/^(Riverbend Employee Clinic|Clínica para Empleados)/);
        },
      },
      {
        screen: 'Programs',
        async go(app) {
          // Closes the clinic, to reach the button that shows all programs.
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('programs.viewAll');
        },
      },
      {
        screen: 'Another clinic',
        go: (app) => app.press(/^(Riverbend Depot Clinic|Clínica del Depósito)/),
      },
      {
        screen: 'Procedures',
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          await app.link(AppUrl.VELTRACE_TUNDREL_PROCEDURES);
          // The card is waited for by its feedback button, which the next stop presses.
          await app.byId('tundrelProceduresCard.feedback.mri').waitFor();
        },
      },
      { screen: 'Is it of interest', go: (app) => app.pressId('tundrelProceduresCard.feedback.mri') },
      {
        screen: 'Why not',
        async go(app) {
          // "No" is the same word in both languages. The reasons come after it, so the order of
          // these two presses matters.
          await app.press('No');
          await app.press(app.say('Another reason', 'Otro motivo'));
        },
      },
    ],
  },
  {
    name: 'find care, notices',
    member: 'devon.pike',
    stops: [
      { screen: 'Find care', go: (app) => app.link(AppUrl.FIND_CARE_SEARCH) },
      { screen: 'Notices', go: (app) => app.pressId('view-all-alerts') },
      { screen: 'Messages', go: (app) => app.tab(app.say('Messages', 'Mensajes')) },
    ],
  },
];
