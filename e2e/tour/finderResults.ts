/*
 * Takes members through the results of a search: list and map, sorting, filters, a search that
 * finds nobody, and a comparison of two providers. Searches start from a link that carries the
 * specialty, so nothing has to be typed. The filters open level by level, and the later stops go
 * back through the same levels before they apply what was picked. Two exceptions are kept as
 * constants because more than one walk needs them.
 */
import { AppUrl } from '@core/models';

import { comesToRest } from '../support/activity';
import type { App } from '../support/App';
import type { Exception, TourWalk } from './types';

/**
 * The query is what follows the question mark: `specialtyCode=25` becomes the find care address
 * with `?specialtyCode=25` behind it. It ends when the count of results shows. The stop "Nobody
 * found" follows such a link by itself instead, as it waits for the message that there are no
 * matches.
 */
const search = async (app: App, query: string) => {
  await app.link(`${AppUrl.FIND_CARE_SEARCH}?${query}`);
  await app.byId('searchResultsContent.count').waitFor();
};

/**
 * Needed by each walk that calls `search`, since such a walk arrives through a link.
 */
const TITLE_OF_LINK: Exception = {
  finding: /GET_CARE_FILTERS_SPECIALTIES failed: offers no retry/,
  reason: 'A link’s search only takes its title from there, and has a general one without.',
};

/**
 * The quotes are part of the pattern, so only these exact labels are matched, in English or
 * Spanish: "List" is, "List of plans" would not be. `pass` keeps the exception to the keyboard
 * pass.
 */
const CONTROL_OF_RESULTS: Exception = {
  finding: /leaves "(List|Map|Cancel|Lista|Mapa|Cancelar)" behind the keyboard/,
  pass: 'keyboard',
  reason: 'It belongs to the results, which come once the member has finished typing.',
};

export const finderResults: TourWalk[] = [
  {
    name: 'find care, results',
    member: 'walter.brandt',
    exceptions: [
      CONTROL_OF_RESULTS,
      TITLE_OF_LINK,
      {
        finding: /nobody says "Search This Area"/,
        reason: 'It follows the part of the map that is in view. The list has everything for those who go by ear.',
      },
      {
        finding: /\(searchResults\.notch\): nobody says "(List|Map)"/,
        reason: 'The button keeps the focus, and from then on goes by the name of the other view.',
      },
    ],
    stops: [
      { screen: 'Results', go: (app) => search(app, 'specialtyCode=25') },
      { screen: 'List', go: (app) => app.pressId('viewList') },
      { screen: 'Sort', go: (app) => app.pressId('searchResultsContent.sort') },
      { screen: 'About the sorting', go: (app) => app.press(app.say('Learn More', 'Más información')) },
      {
        screen: 'Filters',
        async go(app) {
          // Two things are open, the explanation and the sorting under it. Closing the one and
          // going back from the other leads to the results, where the filters are.
          await app.press(app.say('Close', 'Cerrar'));
          await app.back();
          await app.pressId('searchResultsContent.filters');
        },
      },
      { screen: 'Languages', go: (app) => app.pressId('languageCodes') },
      {
        screen: 'Filters to apply',
        async go(app) {
          await app.press(app.say('Spanish', 'Español'));
          // Goes back from the languages to the filters with Spanish chosen. The second filter is
          // added there, and nothing is applied until the stop "Narrowed results".
          await app.back();
          await app.pressId('acceptsNewPatients');
        },
      },
      { screen: 'All filters', go: (app) => app.pressId('viewAllButton') },
      { screen: 'Hospitals', go: (app) => app.pressId('hospitalAffiliation') },
      {
        screen: 'Narrowed results',
        async go(app) {
          // One step back for each of the two levels opened by the stops before: from the
          // hospitals to all filters, and from there to the first set with the apply button.
          await app.back();
          await app.back();
          await app.pressId('applyButton');
          await app.byId('searchResultsContent.count').waitFor();
        },
      },
      {
        screen: 'Disclaimer',
        async go(app) {
          // Applying the filters brings new results, so the list is asked for again before its
          // disclaimer is pressed.
          await app.pressId('viewList');
          await app.pressId('disclaimer-link');
        },
      },
      {
        screen: 'Nobody found',
        async go(app) {
          await app.back();
          await app.link(`${AppUrl.FIND_CARE_SEARCH}?specialtyCode=41`);
          await app.text(app.say('No Close Matches', 'Sin resultados cercanos')).waitFor();
        },
      },
    ],
  },
  {
    name: 'find care, medical group',
    member: 'carla.reyes',
    exceptions: [TITLE_OF_LINK],
    stops: [
      {
        screen: 'Medical group',
        async go(app) {
          await app.link(AppUrl.FIND_CARE_SEARCH);
          // The search link names a specialty but no member, so Ana is chosen before it is
          // followed.
          await app.press(/Ana Reyes/);
          await search(app, 'specialtyCode=25');
          await app.pressId('searchResultsContent.filters');
          await app.pressId('viewAllButton');
          await app.pressId('primeGroupFilter');
        },
      },
    ],
  },
  {
    name: 'find care, comparison',
    member: 'devon.pike',
    exceptions: [CONTROL_OF_RESULTS, TITLE_OF_LINK],
    stops: [
      {
        screen: 'Pick two',
        async go(app) {
          await search(app, 'specialtyCode=43');
          await app.pressId('viewList');
          // Changing to the list sets the page in motion. Comparing starts after that has settled,
          // so that the press does not land on something still moving.
          await comesToRest(app.page);
          await app.pressId('searchResultsContent.compare');
          // Picks the first card. The next stop takes index 2, which is the third match, counted
          // from zero.
          await app
            .byId(/^providerCard\.PR/)
            .nth(0)
            .click();
        },
      },
      {
        screen: 'Two providers',
        async go(app) {
          await app
            .byId(/^providerCard\.PR/)
            .nth(2)
            .click();
          // The comparison is there once a selected provider shows. Until then the page may still
          // be the list.
          await app
            .byId(/^compareSelectedProvider/)
            .first()
            .waitFor();
        },
      },
      {
        screen: 'Recognition',
        go: (app) => app.press(app.say('Quality Care Recognition', 'Reconocimiento a la calidad')),
      },
      {
        screen: 'Where they are',
        async go(app) {
          // The recognition text covers the comparison, and the map is opened from the latter.
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('viewMap');
        },
      },
      {
        screen: 'Their plans',
        async go(app) {
          await app.pressId('hideMap');
          await app.pressId('compareProviderInfo.plans-0');
        },
      },
    ],
  },
];
