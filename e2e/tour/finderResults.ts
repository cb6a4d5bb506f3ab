import { AppUrl } from '@core/models';

import type { App } from '../support/App';
import type { TourWalk } from './types';

const search = async (app: App, query: string) => {
  await app.link(`${AppUrl.FIND_CARE_SEARCH}?${query}`);
  await app.byId('searchResultsContent.count').waitFor();
};

export const finderResults: TourWalk[] = [
  {
    name: 'find care, results',
    member: 'walter.brandt',
    stops: [
      { screen: 'Results', go: (app) => search(app, 'specialtyCode=25') },
      { screen: 'List', go: (app) => app.pressId('viewList') },
      {
        screen: 'Provider on the map',
        go: (app) =>
          app
            .byId(/^providerCard\.PR10/)
            .first()
            .click(),
      },
      {
        screen: 'Sort',
        async go(app) {
          await app.pressId('viewList');
          await app.pressId('searchResultsContent.sort');
        },
      },
      {
        screen: 'Filters',
        async go(app) {
          await app.back();
          await app.pressId('searchResultsContent.filters');
        },
      },
      { screen: 'Languages', go: (app) => app.pressId('languageCodes') },
      {
        screen: 'Filters to apply',
        async go(app) {
          await app.press(app.say('Spanish', 'Español'));
          await app.back();
          await app.pressId('acceptsNewPatients');
        },
      },
      { screen: 'All filters', go: (app) => app.pressId('viewAllButton') },
      { screen: 'Hospitals', go: (app) => app.pressId('hospitalAffiliation') },
      {
        screen: 'Narrowed results',
        async go(app) {
          await app.back();
          await app.back();
          await app.pressId('applyButton');
          await app.byId('searchResultsContent.count').waitFor();
        },
      },
    ],
  },
];
