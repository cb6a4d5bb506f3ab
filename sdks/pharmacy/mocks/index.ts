/*
 * Gives the commercial pharmacy endpoints canned responses, with the larger record sets imported
 * from the neighbouring modules. The type argument ties the mocks to the real endpoint
 * definitions, which are imported as a type and so add no runtime dependency.
 */
import { Pharmacy } from '@core/models';
import { mocksOf } from '@core/service';

import type { pharmacyEndpoints } from '../services/endpoints';
import { drugs, prescribers } from './catalog';
import { memberPrescriptions, orders } from './records';

const { DrugStatus, PharmacyType } = Pharmacy;

/**
 * Spread into both price entries, so they differ in pharmacy and cost but not in coverage.
 */
const covered = { drugStatus: DrugStatus.COVERED, priorAuthorizationRequired: false };

/**
 * The pharmacy numbers '0551201' and '0551202' occur in both the price and the preferred pharmacy
 * responses; change them together.
 */
export const pharmacyMocks = mocksOf<typeof pharmacyEndpoints>({
  commercial: {
    DRUG_PRICE: {
      pharmacies: [
        { ...covered, id: '0551201', memberCost: 8, name: 'Home Delivery Pharmacy', pharmacyType: PharmacyType.MAIL },
        { ...covered, id: '0551202', memberCost: 12.5, name: 'Cornerstone Drugs', pharmacyType: PharmacyType.RETAIL },
      ],
    },
    GET_OPPORTUNITIES: { memberOpportunities: [{ opportunities: [{ type: 'TRANSFER_TO_HOME_DELIVERY' }] }] },
    GET_PHARMACY_ALL_PRESCRIPTIONS: {
      memberPrescriptions,
    },
    GET_PHARMACY_ORDERS: {
      orders,
    },
    GET_PREFERRED_PHARMACIES: {
      pharmacies: [
        { pharmacyName: 'Home Delivery Pharmacy', pharmacyNumber: '0551201', state: 'CA' },
        { pharmacyName: 'Cornerstone Drugs', pharmacyNumber: '0551202', state: 'CA' },
      ],
    },
    PHARMACY_ELIGIBILITY: { ensureRxPlans: [{ planId: 'RX-1500' }] },
    SEARCH_DRUGS: drugs,
    SEARCH_PRESCRIBERS: { additionalPrescribersAvailable: false, prescriberList: prescribers },
  },
});
