/*
 * Checks the rules of the claim schemas without rendering anything. The section cases start from
 * the initial values, parse one section through getSectionReport and look at the result: undefined
 * while a rule is broken, parsed data once the rules hold. The provider cases call their schema
 * directly, because they compare the error message, which a section report leaves out.
 */
import { Claims } from '@core/models';

import { defaultContent } from '../../content';
import { SupplementalBenefitClaimFormType as Section } from '../../services/types';
import { getClaimSchema, getInitialValues, getSectionReport } from './claimForm';
import { addOnlineClaimsProviderFormValidationSchema } from './schemas';

const content = defaultContent.EN;
const { SUPPLEMENTAL_CLAIMS_ACCIDENT, SUPPLEMENTAL_CLAIMS_HOSPITAL_CARE } = Claims.SubmissionType;
const schema = getClaimSchema(content, SUPPLEMENTAL_CLAIMS_ACCIDENT);
const initial = getInitialValues(content, 'member');

/**
 * Lays the given answers over six noes and the follow-up values over blank ones, so a case names
 * just what it changes.
 */
function answersOf(yes: object, followUps: object) {
  const answers = { ...initial.generalQuestions.answers, ...yes };
  const generalQuestions = { ...initial.generalQuestions, answers, ...followUps };
  return getSectionReport(schema, { generalQuestions }, Section.GENERAL_QUESTIONS);
}

// The values fail for different reasons: blank, below 1, above 168, and not all digits.
test.each(['', '0', '169', '4x'])('%j hours of work leave the general questions incomplete', (hoursWorked) => {
  expect(answersOf({ EMPLOYMENT: true }, { hoursWorked })).toBeUndefined();
});

test('follow-up values travel inside the answer that asked for them, and only after a yes', () => {
  const followUps = { hoursWorked: '168', planName: 'Harbor', policyNumber: 'P1' };
  const others = ['MARITAL_STATUS', 'MEDICAID_CHECK', 'DISABILITY_CHECK', 'FULL_TIME_STUDENT'].map((type) => ({
    answer: false,
    type,
  }));
  // toEqual compares arrays in order, so this also fixes the order of the answers. The EMPLOYMENT
  // entry has no hoursWorked, although '168' was typed, because its answer is no.
  expect(answersOf({ ADDITIONAL_POLICY_CHECK: true }, followUps)).toEqual({
    questionAnswers: [
      { answer: true, planName: 'Harbor', policyNumber: 'P1', type: 'ADDITIONAL_POLICY_CHECK' },
      { answer: false, type: 'EMPLOYMENT' },
      ...others,
    ],
  });
});

test('a critical illness needs one chosen condition, in any category', () => {
  // The other fields are valid in both runs, so the selection alone decides. With 'none' no id
  // matches and no disease is selected.
  const reportWith = (id: string) => {
    const criticalIllness = {
      diseaseCategories: initial.criticalIllness.diseaseCategories.map(({ diseases, name }) => ({
        diseases: diseases.map((disease) => ({ ...disease, selected: disease.id === id })),
        name,
      })),
      hasPreviousSimilarCondition: false,
      instanceType: 'FIRST',
      natureOfIllness: 'Stroke',
      symptomsOccurrenceTime: '',
      treatmentDate: '03/05/2026',
    };
    return getSectionReport(schema, { criticalIllness }, Section.CRITICAL_ILLNESS_CLAIM_INFO);
  };
  expect(reportWith('none')).toBeUndefined();
  expect(reportWith('STROKE')).toBeDefined();
});

test('only a hospital stay needs a facility', () => {
  expect(getSectionReport(schema, initial, Section.FACILITY_INFORMATION)).toEqual([]);
  const stay = getClaimSchema(content, SUPPLEMENTAL_CLAIMS_HOSPITAL_CARE);
  expect(getSectionReport(stay, initial, Section.FACILITY_INFORMATION)).toBeUndefined();
});

const texts = content.onlineSupplementalClaim.careProviderInformation;
const address = { city: 'Davis', state: 'CA', streetAddress1: '1 Oak St', streetAddress2: '', zipCode: '95616' };
const provider = {
  address,
  faxNumber: '',
  name: 'Raman',
  phoneNumber: '9165550142',
  specialty: 'Bones',
  treatmentDate: '03/05/2026',
};

// An undefined message means that the changed provider must parse. A blank phone number breaks
// both the length rule and the pattern, and the first issue is the one compared.
test.each<[object, keyof typeof texts.errors | undefined]>([
  [{}, undefined],
  [{ name: '  ' }, 'name'],
  [{ phoneNumber: '' }, 'requiredField'],
  [{ phoneNumber: '1165550142' }, 'invalidPhoneNumber'],
  [{ address: { ...address, zipCode: '9561' } }, 'invalidZipCode'],
])('a provider with %j gets %s', (change, message) => {
  const { error } = addOnlineClaimsProviderFormValidationSchema(texts).safeParse({ ...provider, ...change });
  expect(error?.issues[0]?.message).toBe(message && texts.errors[message]);
});
