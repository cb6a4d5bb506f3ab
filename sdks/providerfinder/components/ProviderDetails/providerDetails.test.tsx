/*
 * Checks the rules behind the provider details and the pages around them: kind of provider,
 * network status, costs, texts, reviews and reports of wrong data. Most tests call plain functions
 * with small inputs. Two render a component, since what they check depends on hooks. One mock
 * provider, transformed once, serves several tests, which spread it into new objects rather than
 * change it.
 */
import { screen } from '@testing-library/react-native';

import { GenderCode, ProviderFinder } from '@core/models';
import { renderScreen } from '@testing/render';
import { Text } from '@ui';

import { defaultContent } from '../../content';
import { useNetworkStatus } from '../../hooks/useNetworkStatus';
import { mockProviderDetail } from '../../mocks/provider';
import { canSend } from '../../screens/AddReview/useAddReview';
import { extractDescription } from '../../screens/ProviderInformation/extractDescription';
import { readSpecialty } from '../../screens/ProviderInformation/SpecialtyDetails';
import { transformProviderDetails } from '../../services/adapters/provider';
import type { ProviderDetails } from '../../services/types';
import type { WireProviderDetail } from '../../services/wire';
import { describeProvider } from '../../utils/describeProvider';
import { formatOfficeHours } from '../../utils/officeHours';
import { getProviderDetailsType } from '../../utils/providerDetailsType';
import { getGenderRace, getProviderAddress, getProviderPhone, getSpecialtyName } from '../../utils/providerFacts';
import { getFormattedPrice } from '../ProviderCosts/CostEstimateItem';
import { validateCorrectedProviderData } from '../ReportIncorrectData/reportSchema';
import { ProviderDetailsContextProvider } from './ProviderDetailsContext';
import { ProviderGeneralInfo } from './ProviderGeneralInfo';
import { hasCostEstimate } from './useProviderDetailsTabs';

const { ProviderCategoryCode, ProviderTypeCode, QuestionType, SearchScenario } = ProviderFinder;
const { BEHAVIORAL_HEALTH, DOCTOR_PROFESSIONAL, HOSPITAL, PHARMACY } = ProviderTypeCode;
const details = transformProviderDetails(mockProviderDetail, 'https://care.example/');

// The rows fix the order of precedence. Virtual beats a doctor's type code, a doctor's code beats
// a pharmacy's even when listed second, and an individual counts as a doctor without that code. A
// provider with no codes at all falls back to FACILITY.
test.each([
  [{ typeCodes: [DOCTOR_PROFESSIONAL], virtualProvider: true }, 'VIRTUAL'],
  [{ typeCodes: [PHARMACY, DOCTOR_PROFESSIONAL] }, 'DOCTOR'],
  [{ categoryCode: ProviderCategoryCode.INDIVIDUAL_PROVIDER, typeCodes: [BEHAVIORAL_HEALTH] }, 'DOCTOR'],
  [{ typeCodes: [PHARMACY] }, 'PHARMACY'],
  [{ typeCodes: [HOSPITAL] }, 'FACILITY'],
  [{}, 'FACILITY'],
])('the details of %j are those of a %s', (provider, type) => expect(getProviderDetailsType(provider)).toBe(type));

// An end date is written out only if there is one, and a status that isn't known reads as out of
// network rather than as covered.
test.each([
  [{ effectiveDate: '2027-01-31', status: 'TP_UNTIL' }, 'In Your Medical Plan’s Network until 01/31/2027'],
  [{ status: 'TP_UNTIL' }, 'In Your Medical Plan’s Network'],
  [{ status: 'TP_ASOF' }, 'Out of Your Plan’s Network'],
  [{ status: 'SOMETHING_NEW' }, 'Out of Your Plan’s Network'],
])('the network status %j reads: %s', async (networkStatus, text) => {
  // The cast lets through rows that the wire type may not allow, such as SOMETHING_NEW.
  const provider = transformProviderDetails({ ...mockProviderDetail, networkStatus } as WireProviderDetail, '');
  // The hook can run only inside a component, so a small one prints what it returns.
  const Status = () => <Text>{useNetworkStatus()(provider)}</Text>;
  await renderScreen(<Status />, { hosted: true });
  expect(await screen.findByText(text)).toBeVisible();
});

// Without a scenario, a procedure code and a suitable kind of provider are both needed. Under
// PROCEDURE_V1 only showPricingTab counts: true shows costs without a code, and false hides them
// in spite of 'mri'.
test.each<
  [shown: boolean, provider: Partial<ProviderDetails>, code?: string, scenario?: ProviderFinder.SearchScenario]
>([
  [true, {}, 'mri', undefined],
  [false, {}, undefined, undefined],
  [false, { typeCodes: [PHARMACY] }, 'mri', undefined],
  [false, { isRecordFromSPFI: true }, 'mri', undefined],
  [true, { visibilityRules: { showPricingTab: true } }, undefined, SearchScenario.PROCEDURE_V1],
  [false, { visibilityRules: { showPricingTab: false } }, 'mri', SearchScenario.PROCEDURE_V1],
])('costs are shown: %s, for %j found by %s', (shown, more, procedureCode, searchScenario) => {
  // The same object stands for the listed provider and for the loaded details, so isRecordFromSPFI
  // and visibilityRules are each found where hasCostEstimate looks for them.
  const provider = { ...details, ...more };
  const params = { costEstimateInfo: { procedureCode }, provider, searchScenario };
  // Procedure search is switched on in every row, which leaves the scenario to decide which rule
  // applies.
  expect(hasCostEstimate(params, provider, true)).toBe(shown);
});

test('a PCP id is shown without its group, too', async () => {
  await renderScreen(
    <ProviderDetailsContextProvider providerDetails={details}>
      <ProviderGeneralInfo />
    </ProviderDetailsContextProvider>,
    { hosted: true },
  );
  // A string has to match the whole text, so an id followed by a group would not be found.
  expect(await screen.findByText('PCP ID: P1')).toBeVisible();
});

// Missing parts must not leave stray commas or spaces: an address with nothing but its id becomes
// an empty string.
test('only what is known of a provider becomes text', () => {
  // Single quotes keep the placeholders as plain text for the formatter to fill in.
  const template = '${streetAddress}, ${city}, ${state} ${zipCode}';
  const address = { addressId: 'a', city: 'OAKLAND', state: 'CA', streetAddress1: '1 Main St', zipCode: '94607' };
  const genders = { female: 'Female', male: 'Male' };
  expect(getProviderAddress({ address }, template)).toBe('1 Main St, Oakland, CA 94607');
  expect(getProviderAddress({ address: { addressId: 'a' } }, template)).toBe('');
  expect(getProviderPhone({ phone: { number: '8005550161' } })).toBe('800-555-0161');
  // Ethnicities are joined by a bare comma, whereas a comma and a space part them from the gender.
  expect(getGenderRace({ ethnicities: ['Asian', 'White'], gender: GenderCode.FEMALE }, genders)).toBe(
    'Female, Asian,White',
  );
  expect(getGenderRace({ gender: undefined }, genders)).toBe('');
  const taxonomy = { boardCertificationCode: 'Board Certified', code: 'x', name: 'Cardiology' };
  expect(getSpecialtyName({ specialty: { taxonomies: [taxonomy] } })).toBe('Cardiology (Board Certified)');
});

test('a shared provider is a line for each known fact', () => {
  const content = defaultContent.EN;
  const formatHours = (hours: readonly string[], open24Hours?: boolean) =>
    formatOfficeHours(hours, open24Hours, content.providerOverview);
  const lines = describeProvider(details, content, { acceptsNewPatients: true, formatHours }).split('\n');
  // Further lines may be present and the order is free. Only these four have to be among them.
  expect(lines).toEqual(
    expect.arrayContaining([
      'Name: Priya Raman, MD',
      'Address: 1200 Wellness Way, Sacramento, CA 95814',
      'Phone: 800-555-0161',
      'Accepting New Patient: Yes',
    ]),
  );
  // Joining with commas puts one behind each line but the last. A label without a value then shows
  // up as ": ," in the middle or as ": " at the end, and the pattern catches both.
  expect(lines.join()).not.toMatch(/undefined|: (,|$)/);
});

// Zero is a real price and reads $0.00, while undefined and NaN give no text at all. A price that
// is already text passes through unchanged.
test.each([
  [undefined, undefined, undefined],
  [Number.NaN, undefined, undefined],
  [0, undefined, '$0.00'],
  [1250.5, 'a visit', '$1,250.50 a visit'],
  ['Not Available', undefined, 'Not Available'],
])('a price of %s for %s is shown as %s', (price, payPeriod, text) =>
  expect(getFormattedPrice(price, payPeriod)).toBe(text),
);

// Headings are dropped wherever they stand, and tags within a paragraph go while their words stay.
test.each([
  ['<h3 class="a">MRI</h3><p>A <b>scan</b>.</p>', 'A scan.'],
  ['<p>Two</p><h3>Rest</h3>', 'Two'],
  [undefined, ''],
])('the article %s reads: %s', (html, text) => expect(extractDescription(html)).toBe(text));

// Without blocks, the screen title is the name up to its comma. With them, the title block
// replaces the name, and the paragraphs, parted by a blank line, replace the plain description.
test('a specialty is described by its blocks where it has any', () => {
  const plain = { description: 'Plain', name: 'Cardiology, Adult' };
  expect(readSpecialty(plain)).toEqual({ description: 'Plain', screenTitle: 'Cardiology', title: 'Cardiology, Adult' });
  const blocks = [
    { text: 'Heart', type: 'title' as const },
    { text: 'One.', type: 'paragraph' as const },
    { text: 'Two.', type: 'paragraph' as const },
  ];
  expect(readSpecialty({ ...plain, structuredDescription: blocks })).toMatchObject({
    description: 'One.\n\nTwo.',
    title: 'Heart',
  });
});

// Answers are keyed by questionNumber. Zero stars count as no answer, an optional comment can't
// stand in for the required rating, and an empty list of questions can't be sent.
test('a review can be sent once every required question is answered', () => {
  const question = { questionText: '', questionType: QuestionType.STAR_RATING };
  const questions = [
    { ...question, isRequired: true, questionNumber: 1 },
    { ...question, isRequired: false, questionNumber: 2, questionType: QuestionType.TEXT_COMMENTS },
  ];
  const stars = (value: number) => ({ questionType: QuestionType.STAR_RATING, value });
  const comment = { questionType: QuestionType.TEXT_COMMENTS, value: 'Kind' };
  expect(canSend(questions, { 2: comment })).toBe(false);
  expect(canSend(questions, { 1: stars(0), 2: comment })).toBe(false);
  expect(canSend(questions, { 1: stars(4) })).toBe(true);
  expect(canSend([], {})).toBe(false);
});

// Thirteen characters pass as a first name and fourteen are too long. Accents, a curly quote,
// spaces and a digit are accepted, but a comma is not. The rejected phone number differs from the
// valid one only in its fourth digit, 1 instead of 5.
test.each([
  [{}, []],
  [{ emailAddress: 'dana@example.com', firstName: 'José O‘Neil 2', phoneNumber: ' (212) 555-0142 ' }, []],
  [{ emailAddress: 'dana@' }, ['invalidEmail']],
  [{ firstName: 'Abcdefghijklmn' }, ['tooLong']],
  [{ lastName: 'Ruiz, Ana' }, ['onlyLettersError']],
  [{ phoneNumber: '2121550142' }, ['invalidPhoneNumber']],
])('a report with %j meets the errors %j', (changes, errors) => {
  // Each message is its own key, so the issues can be compared by name and not by wording.
  const names = ['invalidEmail', 'invalidPhoneNumber', 'onlyLettersError', 'tooLong'] as const;
  const schema = validateCorrectedProviderData(
    Object.fromEntries(names.map((name) => [name, name])) as Record<(typeof names)[number], string>,
  );
  // Passes as it stands, which the first row proves, so an error in another row comes from its one
  // change. The empty email address shows that this field is optional.
  const valid = {
    correctedInformation: 'New address',
    emailAddress: '',
    firstName: 'Dana',
    lastName: 'Rivers',
    phoneNumber: '2125550142',
  };
  // safeParse reports failure instead of throwing. On success there is no error, and the fallback
  // gives the empty list that the rows expect.
  const issues = schema.safeParse({ ...valid, ...changes }).error?.issues ?? [];
  expect(issues.map(({ message }) => message)).toEqual(errors);
});
