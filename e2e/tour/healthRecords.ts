/*
 * Takes members through their health records: the cards of the landing page, lab results and
 * favorites, the download, and records that are still empty. Two members see the same three lists,
 * which are therefore kept once and spread into both walks. The lab results walk changes what it
 * works on: a favorite is added, looked up and then removed, so its stops hold in this order
 * alone.
 */
import type { App } from '../support/App';
import type { TourWalk } from './types';

/**
 * Returns the `go` of a stop that opens one card: `card('medications')` presses
 * `myHealthRecords.landing.medications`. Escape comes first to put away what an earlier stop may
 * have left open, and the link then leads back to the landing page. Stops made this way can
 * therefore stand in any order.
 */
const card = (name: string) => async (app: App) => {
  await app.page.keyboard.press('Escape');
  await app.link('/myhealthrecords');
  await app.pressId(`myHealthRecords.landing.${name}`);
};

/**
 * Does not go to the landing page itself, so the caller has to be there already. The download is
 * offered after the share button has been pressed, which fixes the order of the two.
 */
const openDownload = async (app: App) => {
  await app.pressId('myHealthRecords.landing.shareButton');
  await app.pressId('myHealthRecords.landing.downloadRecords');
};

/**
 * A list added here becomes a stop in both walks that spread this array, so both members must have
 * that card.
 */
const lists = [
  { screen: 'Health conditions', go: card('healthConditions') },
  { screen: 'Medications', go: card('medications') },
  { screen: 'Immunizations', go: card('immunizations') },
];

export const healthRecords: TourWalk[] = [
  {
    name: 'health records, commercial',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Health records', go: (app) => app.menu(app.say('My Health Records', 'Mi historia médica')) },
      { screen: 'Visit', go: (app) => app.pressId('myHealthRecords.landing.visit') },
      ...lists,
      {
        screen: 'Practitioner',
        async go(app) {
          // The lists before this end with the immunizations, so the medications are opened again
          // for the practitioner. `card` gives back a function, which is called here with the app.
          await card('medications')(app);
          await app.pressId('myHealthRecords.practitioner');
        },
      },
      { screen: 'Import records', go: card('importRecords') },
    ],
  },
  {
    name: 'health records, lab results',
    member: 'maria.alvarez',
    stops: [
      {
        screen: 'Lab results',
        async go(app) {
          await app.link('/myhealthrecords');
          await app.pressId('myHealthRecords.viewDetails');
        },
      },
      { screen: 'Add a favorite', go: (app) => app.pressId('myHealthRecords.labResults.unfavorite') },
      {
        screen: 'Favorite added',
        go: (app) => app.press(app.say('Add to favorites', 'Agregar a favoritos')),
      },
      {
        screen: 'Result over time',
        async go(app) {
          // Puts away what adding the favorite left open, so that the graph can be pressed.
          await app.page.keyboard.press('Escape');
          await app.pressId('myHealthRecords.labResults.graphIcon');
        },
      },
      {
        screen: 'Favorites',
        async go(app) {
          await app.page.keyboard.press('Escape');
          await app.pressId('myHealthRecords.tab.FAVORITES');
        },
      },
      {
        screen: 'Favorite removed',
        async go(app) {
          // The stop before left the favorites open. The result is opened from the lab results
          // again, and the favorite added earlier is removed from its graph.
          await app.pressId('myHealthRecords.tab.LAB_RESULTS');
          await app.pressId('myHealthRecords.labResults.graphIcon');
          await app.pressId('myHealthRecords.remove.favoriteIcon');
        },
      },
    ],
  },
  {
    name: 'health records, download',
    member: 'maria.alvarez',
    stops: [
      {
        screen: 'Download health records',
        async go(app) {
          await app.link('/myhealthrecords');
          await openDownload(app);
        },
      },
      {
        screen: 'Pick a date',
        async go(app) {
          // The start of the label is matched, as it may go on after these words. Choosing one's
          // own dates comes first because the start date is pressed next.
          await app.press(app.say(/^Choose dates/, /^Elegir fechas/));
          await app.pressId('myHealthRecords.download.start');
        },
      },
    ],
  },
  {
    name: 'health records, Tolva',
    member: 'tanya.brooks',
    stops: [
      { screen: 'Health records', go: (app) => app.menu(app.say('My Health Records', 'Mi historia médica')) },
      ...lists,
      {
        screen: 'Family record',
        go: (app) => app.menu(app.say('My Family Health Record', 'Mi historia médica familiar')),
      },
      { screen: 'Family report', go: (app) => app.press(app.say('Download as PDF', 'Descargar en PDF')) },
    ],
  },
  {
    name: 'health records, none yet',
    member: 'nora.lindqvist',
    stops: [
      { screen: 'No lab results', go: card('labResults') },
      { screen: 'No favorites', go: (app) => app.pressId('myHealthRecords.tab.FAVORITES') },
      { screen: 'Family record as a web page', go: (app) => app.link('/healthrecords') },
    ],
  },
];
