/*
 * Runs tables of sample input through the registration rules for user names, identity values,
 * caregiver details and security answers, without rendering a screen. The rules take their labels
 * and messages from the English default content, so an expected caregiver message is named by its
 * key there and a change of wording breaks no test.
 */
import { Auth } from '@core/models';

import { defaultContent } from '../../content';
import { caregiverRegistrationSchema } from '../CaregiverRegistration/caregiverRegistrationSchema';
import { getUsernameValidationItems } from '../CreateAccount/usernameRules';
import { validateIdentity } from '../IdentityVerification/identityMethods';
import { securityQuestionsSchema } from '../RegistrationSecurityQuestions/securityQuestionsSchema';

const { caregiver, createAccount, register } = defaultContent.EN;
const { EMPLOYEE_ID, MEMBER_ID, PHONE } = Auth.Registration.IdentityVerificationMethods;

// The columns hold the result with the optional rules off, then on: 'ab123456' passes only while
// they are off.
test.each([
  ['priya.raman', true, true],
  ['priya', false, false],
  ['priya raman', false, false],
  ['priya#raman', false, false],
  ['ab123456', true, false],
  ['priya.raman.', true, false],
  ['1priya', true, false],
])('the user name %s: allowed %s, under the optional rules %s', (name, basic, strict) => {
  // The stub gives one answer for whichever feature is asked about, and a name passes only if
  // every item is valid.
  const passes = (isOn: boolean) =>
    getUsernameValidationItems(createAccount.memberFields.usernameValidations, name, { isEnabled: () => isOn }).every(
      ({ valid }) => valid,
    );
  expect([passes(false), passes(true)]).toEqual([basic, strict]);
});

// Twenty characters is the longest member ID accepted; a hyphen is refused there but allowed in an
// employee ID.
test.each([
  [MEMBER_ID, 'A'.repeat(20), true],
  [MEMBER_ID, 'A'.repeat(21), false],
  [MEMBER_ID, 'A-1', false],
  [EMPLOYEE_ID, 'A-1', true],
  [EMPLOYEE_ID, 'A 1', false],
  [PHONE, '(916) 555-0177', true],
  [PHONE, '1165550177', false],
])('identity by %s: %s is accepted: %s', (type, identity, isValid) => {
  expect(validateIdentity(register.identityVerification, type).safeParse({ identity }).success).toBe(isValid);
});

// The first row changes nothing and must pass, which ties each later failure to its one change.
test.each([
  [{}, {}, undefined],
  [{ dateOfBirth: '02/30/1986' }, {}, 'dateOfBirthInvalid'],
  [{ dateOfBirth: '04/09/2986' }, {}, 'dateOfBirthInvalid'],
  [{ dateOfBirth: '04/09/986' }, {}, 'dateOfBirthInvalid'],
  [{ phoneNumber: '(512) 055-0168' }, {}, 'phoneNumberInvalid'],
  [{}, { zipCode: '7870A' }, 'zipCodeInvalid'],
  [{}, { zipCode: '' }, 'zipCodeRequired'],
  [{}, { streetAddress1: '  ' }, 'addressRequired'],
] as const)('a caregiver with %j at %j is told %s', (changes, addressChanges, message) => {
  const { formErrors } = caregiver.registration;
  const address = {
    city: 'Austin',
    state: 'TX',
    streetAddress1: '610 Live Oak Road',
    streetAddress2: '',
    zipCode: '78702',
    ...addressChanges,
  };
  const values = {
    address,
    dateOfBirth: '04/09/1986',
    firstName: 'Dana',
    lastName: 'Warren',
    phoneNumber: '(512) 555-0168',
    ...changes,
  };
  // Without an expected message this compares with undefined, which is what a successful parse
  // yields.
  expect(caregiverRegistrationSchema(formErrors).safeParse(values).error?.issues[0]?.message).toBe(
    message && formErrors[message],
  );
});

test('a repeated security answer is marked where it repeats', () => {
  const entries = ['Pepper', 'Tucson', 'Pepper'].map((answer, index) => ({ answer, question: `Question ${index}` }));
  const { error } = securityQuestionsSchema(register.securityQuestions.formErrors).safeParse({ entries });
  // Entries 0 and 2 are both 'Pepper', so only index 2 is marked.
  expect(error?.issues.map(({ path }) => path)).toEqual([['entries', 2, 'answer']]);
});
