import { Pharmacy } from '@core/models';
import { mocksOf } from '@core/service';

import type { pharmacyEndpoints } from '../services/endpoints';
import type { PrescriptionDetailDTO } from '../services/wire';
import { drugs, prescribers } from './catalog';

const { DrugStatus, OrderType, PharmacyType, StatusCode } = Pharmacy;

const covered = { drugStatus: DrugStatus.COVERED, priorAuthorizationRequired: false };

const prescription = (
  name: string,
  person: string,
  prescriberName: string,
  refillsLeft?: number,
): PrescriptionDetailDTO => ({
  drug: { detail: { name, refillInformation: refillsLeft === undefined ? undefined : { refillsLeft } } },
  person,
  prescriberName,
});

const atorvastatin = {
  drugName: 'ATORVASTATIN 20MG',
  orderType: OrderType.REFILL,
  patientName: 'MARIA ALVAREZ',
  rxNumber: '7104482',
};
const levothyroxine = { ...atorvastatin, drugName: 'LEVOTHYROXINE 50MCG', rxNumber: '7104519' };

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
      memberPrescriptions: [
        {
          dateOfBirth: '1984-03-12',
          patientName: 'MARIA ALVAREZ',
          prescriptions: [
            {
              fulfilledBy: 'Norvix Home Delivery',
              prescriptionDetails: [
                prescription('ATORVASTATIN 20MG', 'Subscriber', 'Anita Rao', 2),
                prescription('LEVOTHYROXINE 50MCG', 'Subscriber', 'Anita Ramsey', 0),
              ],
            },
          ],
        },
        {
          dateOfBirth: '2019-09-17',
          patientName: 'MATEO ALVAREZ',
          prescriptions: [
            {
              fulfilledBy: 'Cornerstone Drugs',
              prescriptionDetails: [prescription('AMOXICILLIN 12.5MG/5ML', 'Child', 'Elena Marsh')],
            },
          ],
        },
      ],
    },
    GET_PHARMACY_ORDERS: {
      orders: [
        {
          orderDate: '2022-02-08',
          orderNumber: '48201177',
          prescriptions: [atorvastatin, levothyroxine],
          shipMethod: 'B',
          statusCode: StatusCode.SHIPPED,
          trackingUrl: 'https://parcels.example/track/48201177',
        },
        {
          orderDate: '2022-05-09',
          orderNumber: '48266035',
          prescriptions: [atorvastatin],
          statusCode: StatusCode.IN_PROGRESS,
          statusReasonCode: '54',
        },
        {
          orderDate: '2022-04-21',
          orderNumber: '48251902',
          prescriptions: [
            { drugName: 'AMOXICILLIN 12.5MG/5ML', orderType: 'New', patientName: 'MATEO ALVAREZ', rxNumber: '7109930' },
          ],
          statusCode: StatusCode.PICKED,
        },
      ],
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
