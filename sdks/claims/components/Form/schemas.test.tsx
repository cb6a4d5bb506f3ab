/*
 * Checks the claim forms through the same schemas and conversions that the forms use. The table
 * lays one change over a set of filled-in values and compares the first message. The other tests
 * cover amounts, the person made from a patient form and the contact details read from a record.
 */
import type { z } from 'zod';

import { ID } from '@core/models';

import { defaultContent } from '../../content';
import { getBillingInformationValidationSchema } from '../../screens/SubmissionWizard/BillingInformation/billingSchema';
import { getContactInformationValidationSchema, getContactOnRecord } from '../Contact/contactForm';
import { emptyPatientForm, getPatientInformationValidationSchema, toPatient } from '../Patient/patientForm';
import { isValidCurrency } from './rules';

const content = defaultContent.EN;
/**
 * Keeps the `memberUid` of the empty form, which stands for a new patient, so the rules for name,
 * birth date and gender apply.
 */
const newPatient = { ...emptyPatientForm, dateOfBirth: '03/15/1980', firstName: 'Ana', gender: 'F', lastName: 'Reyes' };
const contact = {
  addressSelected: 'home',
  alternatePhoneNumber: '',
  city: 'Davis',
  email: 'ana@example.com',
  isContactInformationSaved: false,
  primaryPhoneNumber: '9165550142',
  state: 'CA',
  streetAddress: '1 Oak St #2',
  zipCode: '95616',
};
const forms: Record<'bill' | 'contact' | 'patient', [z.ZodType, object]> = {
  bill: [
    getBillingInformationValidationSchema(content, { name: true, taxId: true }),
    { billItem: true, providerName: 'Riverbend', providerTaxId: '941234567' },
  ],
  contact: [getContactInformationValidationSchema(content), contact],
  patient: [getPatientInformationValidationSchema(content), newPatient],
};

// An undefined message means that the form accepts the values. The row with `memberUid: 'covered'`
// passes despite two '!' and an empty gender, because the fields of a new patient and of other
// insurance are blanked before the rules run.
test.each<[keyof typeof forms, object, string | undefined]>([
  ['patient', { firstName: 'Maximilianuses' }, 'This is too long.'],
  ['patient', { middleInitial: '1' }, 'Leave out accents and special characters.'],
  ['patient', { lastName: '' }, 'Enter the last name.'],
  ['patient', { otherInsuranceIndicator: true }, 'Enter the insurance company.'],
  ['patient', { firstName: '!', gender: '', memberUid: 'covered', otherGroupNumber: '!' }, undefined],
  ['contact', { zipCode: '95616-1234' }, undefined],
  ['contact', { primaryPhoneNumber: '' }, 'Enter a phone number.'],
  ['contact', { primaryPhoneNumber: '1165550142' }, 'Enter a valid ten-digit phone number.'],
  ['contact', { email: 'ana@example' }, 'Enter a valid email address.'],
  ['bill', { providerName: 'clinic.example' }, 'Use letters and numbers only, without periods or accents.'],
  ['bill', { providerTaxId: '94-1234567' }, 'Enter the nine digits of the tax ID.'],
])('the %s form with %j says %s', (form, change, message) => {
  const [schema, values] = forms[form];
  // Without an error the chain ends in undefined, which is what the accepted rows expect.
  expect(schema.safeParse({ ...values, ...change }).error?.issues[0]?.message).toBe(message);
});

test('an amount is above zero and has at most two decimals', () => {
  const amounts = ['10.5', '0.25', '007', '0', '', '-3', '1.234', '1e3', 'ten'];
  // '007' passes because the number 7 made from it is what the currency pattern sees. '1e3' would
  // be 1000 as a number, but its text is refused first for the letter.
  expect(amounts.filter((amount) => isValidCurrency(amount))).toEqual(['10.5', '0.25', '007']);
  expect(amounts.filter((amount) => isValidCurrency(amount, true))).toEqual(['10.5', '0.25', '007', '0', '']);
});

test('a covered member keeps the name on record, and a new patient the one entered', () => {
  const members = { m1: { firstName: 'Maria', ids: { [ID.MEMBER_ID]: 'm1' } } };
  expect(toPatient({ ...newPatient, memberUid: 'm1' }, members)).toEqual(members.m1);
  expect(toPatient(newPatient, members)).toMatchObject({ dateOfBirth: '1980-03-15', firstName: 'Ana' });
});

test('contact details that are not on record are empty', () => {
  const details = getContactOnRecord({
    emailAddresses: {},
    members: {},
    phoneNumbers: { SECONDARY: '+1 (916) 555-0142' },
  });
  // Joining all the values shows at once that the country code and punctuation are gone and that
  // no other detail holds any text.
  expect(Object.values(details).join('')).toBe('9165550142');
});
