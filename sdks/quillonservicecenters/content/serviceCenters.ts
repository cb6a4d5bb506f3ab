/*
 * Supplies the centers, grouped by borough, that the landing screen, the list and the map display.
 * Each center is written as a compact row, which the borough helper turns into an object with
 * named fields. A borough's title is more than a label: it travels as the route parameter and is
 * matched again by useQuillonBorough, so it has to be unique.
 */
import type { Coordinates } from '@core/host';

import type { TransitIconKey } from '../utils/transit';

export interface ServiceCenter {
  /**
   * Shown as text, while directions are opened from location, so the two have to be changed
   * together.
   */
  address: string;
  location: Coordinates;
  phoneNumber: string;
  /** Unique within its borough. */
  title: string;
  /**
   * Drawn in this order on the card, where the key is also the React key, so it must not repeat
   * within a center.
   */
  transit: TransitIconKey[];
}

/**
 * Latitude comes before longitude, and since both are plain numbers the compiler accepts them
 * swapped. Fordham has 40.8621, then -73.8942.
 */
type Row = [
  title: string,
  address: string,
  phoneNumber: string,
  latitude: number,
  longitude: number,
  transit: TransitIconKey[],
];

/**
 * The center's title is bound to name, which keeps it apart from the borough's title in the
 * enclosing scope.
 */
const borough = (title: string, rows: Row[]) => ({
  title,
  serviceCenters: rows.map(([name, address, phoneNumber, latitude, longitude, transit]): ServiceCenter => ({
    address,
    location: { latitude, longitude },
    phoneNumber,
    title: name,
    transit,
  })),
});

/** Sample centers, which an operator replaces. Their names are the same in both languages. */
export const serviceCenters = [
  borough('Bronx', [
    [
      'Fordham',
      '212 Larkspur Avenue, Bronx, NY 10458',
      '718-555-0111',
      40.8621,
      -73.8942,
      ['SUBWAY_4', 'SUBWAY_D', 'BUS'],
    ],
    ['Mott Haven', '48 Tanner Street, Bronx, NY 10454', '718-555-0112', 40.8091, -73.9229, ['SUBWAY_6', 'BUS']],
  ]),
  borough('Brooklyn', [
    ['Flatbush', '930 Corwin Avenue, Brooklyn, NY 11226', '718-555-0121', 40.6466, -73.9568, ['SUBWAY_2', 'BUS']],
    [
      'Sunset Park',
      '517 Harrow Street, Brooklyn, NY 11220',
      '718-555-0122',
      40.6453,
      -74.0124,
      ['SUBWAY_D', 'BUS', 'FERRY'],
    ],
    [
      'Bedford-Stuyvesant',
      '76 Quill Place, Brooklyn, NY 11216',
      '718-555-0123',
      40.6805,
      -73.9493,
      ['SUBWAY_A', 'BUS'],
    ],
  ]),
  borough('Manhattan', [
    [
      'Lower East Side',
      '33 Pellam Street, New York, NY 10002',
      '212-555-0131',
      40.7154,
      -73.9867,
      ['SUBWAY_F', 'FERRY'],
    ],
    [
      'Washington Heights',
      '604 Overlook Row, New York, NY 10033',
      '212-555-0132',
      40.8496,
      -73.9353,
      ['SUBWAY_1', 'SUBWAY_A', 'BUS'],
    ],
  ]),
  borough('Queens', [
    [
      'Flushing',
      '41-18 Linnet Street, Flushing, NY 11355',
      '718-555-0141',
      40.7577,
      -73.8291,
      ['SUBWAY_7', 'SUBWAY_7_EXPRESS', 'BUS'],
    ],
    [
      'Jackson Heights',
      '76-05 Marlow Avenue, Jackson Heights, NY 11372',
      '718-555-0142',
      40.7488,
      -73.8891,
      ['SUBWAY_7', 'SUBWAY_E', 'SUBWAY_F'],
    ],
    ['Jamaica', '160-22 Ashby Road, Jamaica, NY 11432', '718-555-0143', 40.7034, -73.7992, ['SUBWAY_E', 'BUS']],
  ]),
  borough('Staten Island', [
    ['St. George', '15 Wharfside Lane, Staten Island, NY 10301', '718-555-0151', 40.6427, -74.0776, ['BUS', 'FERRY']],
  ]),
];
