/**
 * Holds the sandbox's towns and finds them by coordinates or by text. The rows become Town objects
 * once, when the module loads, and both searches read that shared array without changing it.
 */
export interface Town {
  city: string;
  county: string;
  state: string;
  zipCode: string;
  latitude: number;
  longitude: number;
}

/**
 * The order within a row must match the destructuring in towns. The order of the rows is also the
 * order in which findTowns returns its matches.
 */
const rows: [city: string, county: string, state: string, zipCode: string, latitude: number, longitude: number][] = [
  ['Sacramento', 'Sacramento', 'CA', '95814', 38.5816, -121.4944],
  ['Fresno', 'Fresno', 'CA', '93721', 36.7329, -119.7839],
  ['Los Angeles', 'Los Angeles', 'CA', '90012', 34.0614, -118.2385],
  ['Modesto', 'Stanislaus', 'CA', '95354', 37.6391, -120.9969],
  ['Oakland', 'Alameda', 'CA', '94607', 37.8044, -122.2712],
  ['San Diego', 'San Diego', 'CA', '92101', 32.7157, -117.1611],
  ['San Francisco', 'San Francisco', 'CA', '94102', 37.7793, -122.4193],
  ['San Jose', 'Santa Clara', 'CA', '95113', 37.3337, -121.8907],
  ['Denver', 'Denver', 'CO', '80202', 39.7525, -104.9995],
  ['Miami', 'Miami-Dade', 'FL', '33130', 25.7672, -80.2044],
  ['Tampa', 'Hillsborough', 'FL', '33602', 27.9506, -82.4572],
  ['Atlanta', 'Fulton', 'GA', '30303', 33.7529, -84.3925],
  ['Indianapolis', 'Marion', 'IN', '46204', 39.7713, -86.1569],
  ['Albany', 'Albany', 'NY', '12207', 42.6526, -73.7562],
  ['Brooklyn', 'Kings', 'NY', '11217', 40.6827, -73.9793],
  ['New York', 'New York', 'NY', '10001', 40.7506, -73.9972],
  ['Columbus', 'Franklin', 'OH', '43215', 39.9612, -82.9988],
  ['Austin', 'Travis', 'TX', '78702', 30.2634, -97.7145],
  ['Houston', 'Harris', 'TX', '77002', 29.7569, -95.3652],
  ['San Antonio', 'Bexar', 'TX', '78205', 29.4241, -98.4936],
];

/** Every place that the sandbox knows; each demo member lives in one of them. */
export const towns: Town[] = rows.map(([city, county, state, zipCode, latitude, longitude]) => ({
  city,
  county,
  state,
  zipCode,
  latitude,
  longitude,
}));

/**
 * Compares plain distances in degrees, which serves for ranking but is no length in miles. It
 * sorts a copy, since sort would reorder the shared array.
 */
export function nearestTown(latitude: number, longitude: number): Town | undefined {
  const distance = (town: Town) => Math.hypot(town.latitude - latitude, town.longitude - longitude);
  return [...towns].sort((a, b) => distance(a) - distance(b))[0];
}

/** The town of the ZIP code in a text; without one, the towns that the text names or begins to name. */
export function findTowns(text: string): Town[] {
  const question = text.trim().toLowerCase();
  // Only a ZIP code at the end counts: '95814-1234' gives '95814', and a text without one gives
  // undefined, which no town matches.
  const zipCode = /\b(\d{5})(-?\d{4})?$/.exec(question)?.[1];
  const byZipCode = towns.filter((town) => town.zipCode === zipCode);
  // An unknown ZIP code goes on to the names, so 'Fresno, CA 99999' still finds Fresno. Blank text
  // stops here, because each city name would begin with it.
  if (byZipCode.length > 0 || question === '') return byZipCode;
  return towns.filter(({ city }) => question.includes(city.toLowerCase()) || city.toLowerCase().startsWith(question));
}
