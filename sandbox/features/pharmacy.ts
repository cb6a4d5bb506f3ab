/*
 * Serves the pharmacy pages: prescriptions and orders by date, a search for drugs, a search for
 * prescribers, and prices. Drugs, prescriptions and orders come from shared mocks, while
 * prescribers come from the directory that the provider search uses, so both features name the
 * same doctors. The mocks' dates are replaced with days counted back from today, which keeps them
 * recent whenever the sandbox runs.
 */
import { z } from 'zod';

import { Pharmacy } from '@core/models';
import { PharmacyFeatures, type PrescriberSearchResult } from '@sdks/pharmacy/contract';
import { drugs } from '@sdks/pharmacy/mocks/catalog';
import { memberPrescriptions, orders } from '@sdks/pharmacy/mocks/records';
import type { Prescriber } from '@sdks/pharmacy/services/types';
import type { AllPrescriptionsResponse, DrugPriceResponse, OrdersResponse } from '@sdks/pharmacy/services/wire';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';
import { dayFromNow } from '../clock';
import { directoryFor } from './providerFinder/directory/directory';
import { kinds } from './providerFinder/directory/kinds';
import { splitName } from './providerFinder/directory/people';
import type { DirectoryProvider } from './providerFinder/directory/types';
import { npiOf } from './providerFinder/records';

/**
 * Ignores case and outer spaces in the part, so " Ali" finds "Khalil". A part made only of spaces
 * matches any text.
 */
const contains = (text: string, part: string) => text.toLowerCase().includes(part.trim().toLowerCase());

const MOST_PRESCRIBERS = 20;

/**
 * Gives a list of one or of none, so that flatMap drops a provider whose first office lacks a
 * street or town. The fax number is made from the phone number by changing the first 555 to 556.
 */
function toPrescriber({ say }: Call, provider: DirectoryProvider): Prescriber[] {
  const { kind, name, offices } = provider;
  const [{ phone, street, town }] = offices;
  if (!street || !town) return [];
  const { city, state, zipCode } = town;
  return [
    {
      ...splitName(name),
      address: { city, state, street, zipCode },
      faxNumber: phone.replace('555', '556'),
      npi: npiOf(provider),
      phoneNumber: phone,
      specialty: say(...kinds[kind].names),
    },
  ];
}

/** The doctors whom the provider search knows, those in the member's town first. */
function findPrescribers(call: Call): PrescriberSearchResult {
  const query = call.parse(z.object({ firstName: z.string(), lastName: z.string() }));
  // A number instead of a boolean, so that the sort can subtract: 1 for the member's own city, 0
  // elsewhere.
  const isNear = ({ offices }: DirectoryProvider) => Number(offices[0].town?.city === call.account.address.city);
  // The sort is stable, so doctors keep the directory's order within the near and the far group.
  // The whole result is kept here because the count decides below whether more are available: of
  // 21 found, 20 are sent with the flag set.
  const found = [...directoryFor(call.account).values()]
    .filter(({ kind, name }) => {
      const { firstName, lastName } = splitName(name);
      return kinds[kind].title === 'MD' && contains(firstName, query.firstName) && contains(lastName, query.lastName);
    })
    .sort((a, b) => isNear(b) - isNear(a))
    .flatMap((provider) => toPrescriber(call, provider));
  return {
    additionalPrescribersAvailable: found.length > MOST_PRESCRIBERS,
    prescriberList: found.slice(0, MOST_PRESCRIBERS),
  };
}

/**
 * Matched to the mock orders by position; an order beyond the end of the list is dated today.
 */
const ORDERED_DAYS_AGO = [98, 8, 26];
const LAST_FILLED_DAYS_AGO = [20, 75];

/**
 * Compares the days as text, both ends included. This gives the right order only while dates are
 * written year first with padded months and days.
 */
const isWithin = (day: string, { endDate = '', startDate = '' }: Partial<Record<string, string>>) =>
  startDate <= day && day <= endDate;

const priceRequest = z.object({
  name: z.string(),
  pharmacies: z.array(z.object({ id: z.string(), name: z.string() })),
});

export const pharmacy: SandboxFeature = {
  flags: ({ traits }) => {
    // A supplement to Medicare covers no medicines.
    if (traits.includes('inactive') || traits.includes('medicareSupplement')) return [];
    return [traits.includes('carveOuts') ? PharmacyFeatures.PHARMACY_CARVEOUT : PharmacyFeatures.PHARMACY];
  },
  operations: {
    // The filter reads the index in the full list, which is what ties a prescription to its own
    // number of days.
    GET_PHARMACY_ALL_PRESCRIPTIONS: ({ params }): AllPrescriptionsResponse => ({
      memberPrescriptions: memberPrescriptions.filter((_, index) =>
        isWithin(dayFromNow(-(LAST_FILLED_DAYS_AGO[index] ?? 0)), params),
      ),
    }),
    // Dates are set before the filter runs; afterwards the positions would have shifted, and
    // orders would get each other's dates.
    GET_PHARMACY_ORDERS: ({ params }): OrdersResponse => ({
      orders: orders
        .map((order, index) => ({ ...order, orderDate: dayFromNow(-(ORDERED_DAYS_AGO[index] ?? 0)) }))
        .filter(({ orderDate }) => isWithin(orderDate, params)),
    }),
    SEARCH_DRUGS: ({ params }) => {
      const found = drugs.filter(({ text }) => contains(text, params.drugName ?? ''));
      if (found.length === 0) throw new HttpError(404, 'No drug has that name.');
      return found;
    },
    SEARCH_PRESCRIBERS: findPrescribers,
    DRUG_PRICE: (call): DrugPriceResponse => {
      const request = call.parse(priceRequest);
      // Decides status, price and authorization together. Prices rise by 4.5 with each place in
      // the request: 8, 12.5 and 17 for an ordinary drug, 85, 89.5 and 94 for a restricted one.
      // The first pharmacy is always given as the mail-order one, so the order sent matters.
      const isRestricted = contains(request.name, 'semaglutide');
      return {
        pharmacies: request.pharmacies.map(({ id, name }, index) => ({
          drugStatus: isRestricted ? Pharmacy.DrugStatus.COVERED_WITH_RESTRICTIONS : Pharmacy.DrugStatus.COVERED,
          id,
          memberCost: (isRestricted ? 85 : 8) + index * 4.5,
          name,
          pharmacyType: index === 0 ? Pharmacy.PharmacyType.MAIL : Pharmacy.PharmacyType.RETAIL,
          priorAuthorizationRequired: isRestricted,
        })),
      };
    },
  },
};
