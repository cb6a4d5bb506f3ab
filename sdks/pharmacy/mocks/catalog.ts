/*
 * Supplies sample drugs and prescribers for the search mocks. Compact tuples hold what differs
 * between entries, and a `map` over each table fills in the fields that are constant or can be
 * derived.
 */
import type { DrugSuggestion, Prescriber } from '../services/types';

const DRUGS: [text: string, ndcId: string, quantity: number, daysSupply: number][] = [
  ['Albuterol HFA 90 mcg inhaler', '90001010101', 1, 30],
  ['Amlodipine 5 mg tablet', '90001020201', 30, 30],
  ['Amoxicillin 250 mg/5 mL suspension', '90001030301', 150, 10],
  ['Amoxicillin 500 mg capsule', '90001030401', 30, 10],
  ['Atorvastatin 20 mg tablet', '90001040501', 30, 30],
  ['Levothyroxine 50 mcg tablet', '90001050601', 30, 30],
  ['Lisinopril 10 mg tablet', '90001060701', 30, 30],
  ['Metformin 500 mg tablet', '90001070801', 60, 30],
  ['Semaglutide 0.5 mg pen', '90001080901', 1, 28],
  ['Sertraline 50 mg tablet', '90001091001', 30, 30],
];

/**
 * Dropping the first four digits of the 11-digit `ndcId` and adding a fixed ending gives a
 * 14-digit code: '90001010101' becomes '1010101' and then '10101010000310'.
 */
export const drugs: DrugSuggestion[] = DRUGS.map(([text, ndcId, commonDispensedQuantity, daysSupply]) => ({
  commonDispensedQuantity,
  daysSupply,
  frequency: 'DAILY',
  genericProductIdentifierCode: `${ndcId.slice(4)}0000310`,
  ndcId,
  text,
}));

const PRESCRIBERS: [firstName: string, lastName: string, specialty: string, street: string][] = [
  ['Anita', 'Rao', 'Family Medicine', '1200 Alder Street'],
  ['Anita', 'Ramsey', 'Endocrinology', '88 Capitol Court'],
  ['James', 'Whitfield', 'Internal Medicine', '415 Riverbend Drive'],
  ['Elena', 'Marsh', 'Pediatrics', '2750 Orchard Avenue'],
];

/**
 * The row index is the last digit of the fax, phone and `npi` values, which keeps them distinct
 * and ten digits long. An eleventh row would have index 10 and make them a digit too long.
 */
export const prescribers: Prescriber[] = PRESCRIBERS.map(([firstName, lastName, specialty, street], index) => ({
  address: { city: 'Sacramento', state: 'CA', street, zipCode: '95814' },
  faxNumber: `916555018${index}`,
  firstName,
  lastName,
  npi: `190000010${index}`,
  phoneNumber: `916555017${index}`,
  specialty,
}));
