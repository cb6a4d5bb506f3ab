/*
 * Follows filters through their whole course: groups are built from what an answer offers, the
 * choices in them are counted, and the same choices become search criteria. One shared filter
 * state serves both the count and the criteria, so a change to it shifts the expected results of
 * both tests.
 */
import { ProviderFinder } from '@core/models';

import { FilterAffiliationType } from '../constants';
import type { SearchRequest } from '../services/types';
import { noSearchFilters, type SearchFilterGroup } from '../state';
import { getAppliedFilters, getFilterGroups, insertProfileFilter, narrowSearch, noPreference } from './filterModel';

const { EVENING_HOURS } = ProviderFinder.ProviderFlag;
const { Hospital, YourMedicalGroup } = FilterAffiliationType;

/**
 * Adds an option that is not applied to each group, so a test fails if such options are counted or
 * sent.
 */
const group = (type: string, ...applied: string[]): SearchFilterGroup => ({
  options: [...applied.map((code) => ({ applied: true, code, name: code })), { applied: false, code: '-', name: '-' }],
  title: type,
  type,
});

// In the first row languageCodes has rank 5, the first above the profile's 3, so the profile goes
// in at index 1. In the second nothing ranks higher, so it goes to the end. An unknown type counts
// as having the profile's own rank and therefore stays before it.
test.each([
  [['genderCodes', 'languageCodes', 'recognitionCodes'], 1],
  [['genderCodes', 'specialtyCategoryCodes', 'taxonomyCodes', 'keyRecognitionCodes'], 4],
  [['somethingNew'], 1],
])('among %j the profile comes at %d', (types, position) => {
  const groups = types.map((type) => group(type));
  const profile = group('profile');
  expect(insertProfileFilter(groups, true, profile).indexOf(profile)).toBe(position);
  // Without the profile the very same array comes back, not a copy.
  expect(insertProfileFilter(groups, false, profile)).toBe(groups);
});

/**
 * The filled list makes the specialty category part of the search itself, so it is not offered as
 * a filter. The empty one does not do so for taxonomies.
 */
const search: SearchRequest = {
  searchCriteria: { specialtyCategoryCodes: ['25'], taxonomyCodes: [] },
};

test('an answer gives the groups, in order, without what the search is about', () => {
  const option = { code: 'es', name: 'Spanish' };
  const groups = getFilterGroups({
    current: [group('languageCodes', 'es', 'fr')],
    offered: {
      ableToServeAsPcp: [option],
      languageCodes: [option],
      profile: [option],
      specialtyCategoryCodes: [option],
      taxonomyCodes: [option],
    },
    search,
    serviceNames: ['Office visit'],
    titles: { languageCodes: 'Languages' },
  });
  // Ranks 2, 3 and 5 give the first three places, and the services are appended last. The toggle
  // ableToServeAsPcp never becomes a group.
  expect(groups.map(({ type }) => type)).toEqual(['taxonomyCodes', 'profile', 'languageCodes', 'careAndCostOptions']);
  // What was chosen before can be taken back although nobody speaks it any more.
  expect(groups[2]).toMatchObject({ options: [{ applied: true, code: 'es' }, { code: 'fr' }], title: 'Languages' });
});

/**
 * QC stands in both recognition groups and es in two unrelated ones, which tells counting by code
 * from sending by group.
 */
const filters = {
  ...noSearchFilters,
  appliedCorventaFilters: [{ code: 'CV', name: 'Heart - Care' }],
  otherSearchFilters: { [Hospital]: { id: 'h1', name: 'Valley' }, [YourMedicalGroup]: noPreference },
  searchFilters: [
    group('keyRecognitionCodes', 'QC'),
    group('languageCodes', 'es'),
    group('profile', EVENING_HOURS, 'SOMETHING_NEW'),
    group('recognitionCodes', 'QC'),
    group('visionServiceCodes', 'GLASSES', 'es'),
  ],
  searchToggleFilters: { ableToServeAsPcp: false, acceptsNewPatients: true },
  selectedCareAndCostServiceName: 'Office visit',
};

test('a choice counts once, and the wish for no group does not', () => {
  const { appliedCount, appliedToggleFilters } = getAppliedFilters(filters);
  // Five distinct codes (QC, es, the two profile flags and GLASSES), one toggle, one hospital, one
  // Corventa filter and one service make 9.
  expect(appliedCount).toBe(9);
  expect(appliedToggleFilters).toEqual(['acceptsNewPatients']);
});

test('the choices become criteria of the search, which keeps its own', () => {
  // The code es is sent for both of its groups although it counts once. The empty primeGroupId
  // must survive, as it stands for the wish for no group.
  expect(narrowSearch(search, filters).searchCriteria).toMatchObject({
    acceptingNewPatients: true,
    hospitalAffiliationId: 'h1',
    languageCodes: ['es'],
    miscFilter: {
      providerFlags: [EVENING_HOURS, 'SOMETHING_NEW'],
      recognition: { corventaCodes: ['CV_Heart - Care'] },
      recognitionCodes: ['QC'],
    },
    primeGroupId: '',
    specialtyCategoryCodes: ['25'],
    visionServiceCodes: ['GLASSES', 'es'],
  });
});
