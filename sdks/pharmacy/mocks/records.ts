/*
 * Provides sample prescriptions and orders in the wire format, before any mapping by a service.
 * Both sets describe the same family, and small helpers and shared objects keep the repeated drug
 * data consistent.
 */
import { Pharmacy } from '@core/models';

import type { AllPrescriptionsResponse, OrderDTO, PrescriptionDetailDTO } from '../services/wire';

const { OrderType, StatusCode } = Pharmacy;

/**
 * Leaving out `refillsLeft` drops `refillInformation` altogether, while 0 is kept as `{
 * refillsLeft: 0 }`. The samples use both, so "unknown" and "none left" stay distinguishable.
 */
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
/**
 * Copies the patient and order type from the entry above and overrides the drug and its number.
 */
const levothyroxine = { ...atorvastatin, drugName: 'LEVOTHYROXINE 50MCG', rxNumber: '7104519' };

export const memberPrescriptions: AllPrescriptionsResponse['memberPrescriptions'] = [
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
];

/**
 * The dates run February, May, April, so the list is sorted in neither direction and a date sort
 * visibly changes it. One prescription appears in two orders, which means `rxNumber` is unique
 * within an order but not across them.
 */
export const orders: OrderDTO[] = [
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
];
