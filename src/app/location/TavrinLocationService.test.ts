import { sandboxForTests } from '@testing/sandbox';

import { LocationAdapter } from './adapters';
import { TavrinLocationService } from './TavrinLocationService';

const GEOCODER = '/web/maps.example/maps/api/geocode/json';

const sandbox = sandboxForTests();
beforeEach(() => sandbox.reset());

function createService({ apiKey = 'test-key', rows = [] as unknown } = {}) {
  const serviceProvider = { callService: jest.fn().mockResolvedValue(rows) };
  return new TavrinLocationService({ apiKey, url: sandbox.url + GEOCODER }, { serviceProvider });
}

test('an address, a ZIP code and a position each lead to their place', async () => {
  const service = createService();
  const places = await Promise.all([
    service.getLocationFromAddress({ streetAddress1: '1 Elm St', county: 'Denver', state: 'CO' }),
    service.getLocationFromZipCode('80202'),
    service.getLocationFromGeolocation({ latitude: 39.7, longitude: -105 }),
  ]);
  for (const place of places) expect(place).toMatchObject({ city: 'Denver', state: 'CO', zipCode: '80202' });
});

test('a city without a state stays out of the question, which is asked only once', async () => {
  const service = createService();
  const address = { streetAddress1: '1 Elm St', city: 'Tampa', zipCode: '80202' };
  await service.getLocationFromAddress(address);
  await service.getLocationFromAddress({ ...address });
  expect(await sandbox.requests(GEOCODER)).toMatchObject([{ query: { address: '1 Elm St  80202', key: 'test-key' } }]);
});

test('no match is an empty search and a failed look-up', async () => {
  const service = createService();
  expect(await service.searchLocation('Atlantis')).toEqual([]);
  await expect(service.getLocationFromZipCode('00000')).rejects.toThrow('no results found');
  await expect(service.getLocationFromZipCode('Denver')).rejects.toThrow('not found with provided zipcode - Denver');
});

test('without a key, the geocoder is left alone', async () => {
  await expect(createService({ apiKey: '' }).searchLocation('Denver')).rejects.toThrow('no geocoder');
  expect(await sandbox.requests(GEOCODER)).toEqual([]);
});

test('an error status is a failure, not an empty result', async () => {
  const denied = { results: [], status: 'REQUEST_DENIED' };
  await sandbox.fail({ kind: 'status', status: 200, operation: GEOCODER, body: denied });
  await expect(createService().searchLocation('Denver')).rejects.toThrow('REQUEST_DENIED');
  await sandbox.heal();
  await sandbox.fail({ kind: 'status', status: 500, operation: GEOCODER, body: { results: [] } });
  await expect(createService().searchLocation('Denver')).rejects.toThrow('500');
});

test('only a five-digit city of the back end becomes a ZIP code', async () => {
  const rows = ['80202', '8020', 'Denver'].map((city) => ({ city, stateCd: 'CO' }));
  expect(await createService({ rows }).searchAllLocations('any')).toEqual([
    { zipCode: '80202', state: 'CO' },
    { city: '8020', state: 'CO' },
    { city: 'Denver', state: 'CO' },
  ]);
});

test('a neighbourhood stands in for a missing locality, and a foreign region gives no state', () => {
  const address_components = [
    { long_name: 'Annex', short_name: 'Annex', types: ['neighborhood'] },
    { long_name: 'Ontario', short_name: 'ON', types: ['administrative_area_level_1'] },
  ];
  const place = new LocationAdapter().transformResult({
    address_components,
    geometry: { location: { lat: 1, lng: 2 } },
  });
  expect(place).toEqual({ city: 'Annex', latitude: 1, longitude: 2 });
});
