/*
 * Checks the name formatting and the commercial service from request to adapted result. The
 * service runs against canned answers, keyed by endpoint name, and the recorded calls show what
 * would have been sent. Each test builds its own service, so neither cached answers nor calls
 * carry over between tests.
 */
import { buildService } from '@testing/service';

import { formatDrugName, formatName } from './adapters/names';
import { CommercialPharmacyService } from './CommercialPharmacyService';

const build = (answers: Record<string, object>) => buildService(CommercialPharmacyService, { answers });

// The apostrophe goes without leaving a gap, while a hyphen, a comma or a capital after small
// letters starts a new word, hence "Mc Donald". Accents are stripped, and an ordinal such as 3RD
// stays in one piece.
test.each([
  ["O'BRIEN, MARY-KATE", 'Obrien Mary Kate'],
  ['McDONALD', 'Mc Donald'],
  ['JOSÉ MUÑOZ 3RD', 'Jose Munoz 3rd'],
])('the name %s reads %s', (name, expected) => expect(formatName(name)).toBe(expected));

// Parts with a digit, and units standing alone such as MG or UNITS/ML, keep their spelling. The
// other parts are formatted like names, so the hyphen in LISINOPRIL-HCTZ becomes a space but the
// one in 20-12.5 stays.
test.each([
  ['AMOXICILLIN 12.5MG/5ML', 'Amoxicillin 12.5MG/5ML'],
  ['HYDROCORTISONE 2.5% CREAM', 'Hydrocortisone 2.5% Cream'],
  ['LISINOPRIL-HCTZ 20-12.5 MG', 'Lisinopril Hctz 20-12.5 MG'],
  ['INSULIN 100 UNITS/ML', 'Insulin 100 UNITS/ML'],
])('the drug %s keeps its strength', (name, expected) => expect(formatDrugName(name)).toBe(expected));

test('prescriptions are read once, and come as one record for each member', async () => {
  const detail = { drug: { detail: { name: 'SERTRALINE 50MG' } }, person: 'Subscriber', prescriberName: 'A RAO' };
  const { calls, service } = build({
    GET_PHARMACY_ALL_PRESCRIPTIONS: {
      memberPrescriptions: [
        {
          dateOfBirth: '1985-03-07',
          patientName: 'DANA RIVERS',
          prescriptions: [{ fulfilledBy: 'Cornerstone Drugs', prescriptionDetails: [detail] }],
        },
        { dateOfBirth: 'unknown', patientName: 'SAM RIVERS', prescriptions: [] },
      ],
    },
  });
  // The first result is ignored on purpose: the second call has to return the full data while the
  // service is asked just once.
  await service.getPharmacyPrescriptions();
  // The empty refillInformation matches because toEqual treats a key set to undefined like a
  // missing one; the adapter yields refillsLeft: undefined here.
  const prescriptionDetails = [{ ...detail, drug: { detail: { name: 'Sertraline 50MG', refillInformation: {} } } }];
  expect(await service.getPharmacyPrescriptions()).toEqual([
    {
      memberPrescriptions: [
        {
          dateOfBirth: '(03/07/85)',
          patientName: 'Dana Rivers',
          prescriptions: [{ fulfilledBy: 'Cornerstone', prescriptionDetails }],
        },
      ],
    },
    { memberPrescriptions: [{ dateOfBirth: '', patientName: 'Sam Rivers', prescriptions: [] }] },
  ]);
  expect(calls).toHaveLength(1);
});

test('prescriptions and orders are asked for up to today', async () => {
  // Months count from 0, so this is 3 February 2027, at noon local time.
  jest.useFakeTimers({ now: new Date(2027, 1, 3, 12) });
  const { calls, service } = build({
    GET_PHARMACY_ALL_PRESCRIPTIONS: { memberPrescriptions: [] },
    GET_PHARMACY_ORDERS: { orders: [] },
  });
  await service.getPharmacyPrescriptions();
  await service.getOrders();
  jest.useRealTimers();
  // toMatchObject looks at the dates alone and lets the other parameters, such as locale, pass.
  expect(calls.map(({ params }) => params)).toMatchObject([
    { endDate: '2027-02-03', startDate: '2025-02-03' },
    { endDate: '2027-02-03', startDate: '2026-01-01' },
  ]);
});

// A member with an empty list doesn't count; a single entry for one member is enough, whatever it
// contains.
test.each([
  [[[], []], false],
  [[[], [{}]], true],
])('opportunities %j count as %s', async (lists, expected) => {
  const { service } = build({
    GET_OPPORTUNITIES: { memberOpportunities: lists.map((opportunities) => ({ opportunities })) },
  });
  expect(await service.getOpportunities()).toBe(expected);
});

test('requests leave out what is incomplete, and never name another member', async () => {
  const { calls, service } = build({
    DRUG_PRICE: {},
    GET_PREFERRED_PHARMACIES: { pharmacies: [] },
    SEARCH_PRESCRIBERS: {},
  });
  const name = { firstName: 'Anita', lastName: 'Rao' };
  const drug = { commonDispensedQuantity: 1, daysSupply: 1, frequency: '', genericProductIdentifierCode: '', name: '' };
  // The calls are checked by position below, so these four have to stay in this order.
  await service.getPreferredPharmacies('plan');
  await service.getPreferredPharmacies('');
  await service.drugPrice({ ...drug, pharmacies: [], planId: '' }, { ndcId: '1', selectedMbrUid: 'someone-else' });
  // A city without a state is dropped, and so is the empty zip code, which leaves just the two
  // names in the body.
  await service.searchPrescribers({ ...name, city: 'Austin', state: '', zipCode: '' });

  expect(calls.slice(0, 3).map(({ params }) => params)).toEqual([
    { mbrUid: 'member-1', planId: 'plan' },
    { mbrUid: 'member-1' },
    { ndcId: '1', selectedMbrUid: 'member-1' },
  ]);
  expect(calls[3]?.body).toEqual(name);
});
