/*
 * Sample answers for the community resources endpoints, grouped by line of business and typed
 * against the real endpoints.
 */
import { mocksOf } from '@core/service';

import type { communityResourcesEndpoints } from '../services/endpoints';
import type { ProgramDTO } from '../services/wire';

/**
 * The office has hours for Monday and Thursday only, so the other days have no entry. Tests look
 * for this program by its name and copy it with another id to make a second one.
 */
export const mockProgram: ProgramDTO = {
  description: 'Free groceries once a week, with no appointment.',
  id: 'program-1',
  name: 'Neighborhood Food Pantry',
  offices: [
    {
      address1: '120 Alder Street',
      city: 'Sacramento',
      distance: 0.8,
      hours: { monday: { close: '17:00', open: '08:30' }, thursday: { close: '19:00', open: '12:00' } },
      location: { latitude: 38.585, longitude: -121.49 },
      phone_number: '9165550160',
      postal: '95814',
      state: 'CA',
    },
  ],
  provider_id: 'provider-1',
  provider_name: 'Full Basket Alliance',
  service_tags: ['food pantry'],
};

/**
 * The two groups name a category differently: commercial sends label, tolva sends name. The count
 * of 1 matches the single program, so no further page is expected.
 */
export const communityResourcesMocks = mocksOf<typeof communityResourcesEndpoints>({
  commercial: {
    GET_COMMUNITY_RESOURCES_CATEGORIES: { categories: [{ label: 'Food', subCategories: ['food pantry', 'meals'] }] },
    GET_COMMUNITY_RESOURCES_OTHER_PROGRAMS: {
      programs: [{ name: 'Summer Meals', website_url: 'https://www.fullbasket.example/summer' }],
    },
    GET_COMMUNITY_RESOURCES_PROGRAMS: {
      attribute_groups: [{ attributes: ['Children', 'Seniors'], name: 'Age' }],
      count: 1,
      programs: [mockProgram],
    },
  },
  tolva: {
    GET_COMMUNITY_RESOURCES_CATEGORIES: { categories: [{ name: 'food', subCategories: ['food pantry', 'meals'] }] },
  },
});
