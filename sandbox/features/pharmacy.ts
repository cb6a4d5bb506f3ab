import { z } from 'zod';

import { Pharmacy } from '@core/models';
import { PharmacyFeatures, type PrescriberSearchResult } from '@sdks/pharmacy/contract';
import { drugs, prescribers } from '@sdks/pharmacy/mocks/catalog';
import { memberPrescriptions, orders } from '@sdks/pharmacy/mocks/records';
import type { AllPrescriptionsResponse, DrugPriceResponse, OrdersResponse } from '@sdks/pharmacy/services/wire';

import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';
import { dayFromNow } from '../clock';

const contains = (text: string, part: string) => text.toLowerCase().includes(part.trim().toLowerCase());

const SPANISH_SPECIALTIES: Record<string, string> = {
  Endocrinology: 'Endocrinología',
  'Family Medicine': 'Medicina familiar',
  'Internal Medicine': 'Medicina interna',
  Pediatrics: 'Pediatría',
};

const ORDERED_DAYS_AGO = [98, 8, 26];
const LAST_FILLED_DAYS_AGO = [20, 75];

const isWithin = (day: string, { endDate = '', startDate = '' }: Partial<Record<string, string>>) =>
  startDate <= day && day <= endDate;

const priceRequest = z.object({
  name: z.string(),
  pharmacies: z.array(z.object({ id: z.string(), name: z.string() })),
});

export const pharmacy: SandboxFeature = {
  flags: ({ traits }) => {
    if (traits.includes('inactive')) return [];
    return [traits.includes('carveOuts') ? PharmacyFeatures.PHARMACY_CARVEOUT : PharmacyFeatures.PHARMACY];
  },
  operations: {
    GET_PHARMACY_ALL_PRESCRIPTIONS: ({ params }): AllPrescriptionsResponse => ({
      memberPrescriptions: memberPrescriptions.filter((_, index) =>
        isWithin(dayFromNow(-(LAST_FILLED_DAYS_AGO[index] ?? 0)), params),
      ),
    }),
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
    SEARCH_PRESCRIBERS: (call): PrescriberSearchResult => {
      const query = call.parse(z.object({ firstName: z.string(), lastName: z.string() }));
      const prescriberList = prescribers
        .filter(({ firstName, lastName }) => contains(firstName, query.firstName) && contains(lastName, query.lastName))
        .map(({ specialty = '', ...rest }) => ({
          ...rest,
          specialty: call.say(specialty, SPANISH_SPECIALTIES[specialty] ?? specialty),
        }));
      return { additionalPrescribersAvailable: false, prescriberList };
    },
    DRUG_PRICE: (call): DrugPriceResponse => {
      const request = call.parse(priceRequest);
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
