/*
 * Walks through the claim screens as a member would and checks what is shown, where the member
 * ends up, what the service was asked and what the claims state holds. `open` puts a state in
 * place, mounts the navigator at one screen with canned answers and returns a `state()` that reads
 * the newest state. `resume` builds on it and stops at the form of a saved draft. The steps of a
 * test depend on their order, because most helpers wait for the screen that the step before has
 * brought up.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { useLayoutEffect } from 'react';

import { LongForm } from '@core/forms';
import { announceChange } from '@core/lifecycle';
import { AddressType, Claims } from '@core/models';
import { accessibility } from '@platform/accessibility';
import type { MultipartForm } from '@platform/http';
import { pickers } from '@platform/pickers';
import { fakeDevice } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { useClaimsContextOnly } from './ClaimsContext';
import { ClaimsNavigator } from './ClaimsNavigator';
import { defaultContent } from './content';
import { ClaimsFeatures as Flag, Screen } from './contract';
import { draft } from './mocks/draft';
import { questionsFor } from './mocks/questionnaire';
import type { ClaimsState } from './state';
import { steps } from './utils/formSteps';

const { COVID, LAB } = Claims.OnlineClaimType;
/**
 * On in each test unless it names them in `without`, which is applied after `flags` has been added
 * and so wins over both lists.
 */
const features = [
  Flag.CLAIMS_MODERNIZATION,
  Flag.CLAIMS_SUBMISSION_DME,
  Flag.CLAIMS_SUBMISSION_GRENDAL,
  Flag.COVID_CLAIM_SUBMISSION,
];

/** What an earlier test-kit claim has left behind. */
const leftovers: Partial<ClaimsState> = {
  deletedClaimLines: [{ deletedClaimLine: { id: 'old' }, index: 0 }],
  documentType: COVID,
  onlineClaimFormValues: { otherInsuranceIndicator: true, testKitFlow: true },
};

/**
 * `held` takes the place of the leftovers as a whole and is not merged with them, so `held: {}`
 * starts a test without the remains of a test-kit claim. A test that leaves it out gets them.
 */
interface Start {
  flags?: Flag[];
  held?: Partial<ClaimsState>;
  params?: object;
  without?: Flag[];
}

async function open(
  name: Screen,
  answers: CannedAnswers = {},
  { flags = [], held = leftovers, params, without = [] }: Start = {},
) {
  // Keeps each state that a commit brings, so the last call holds the newest one.
  const seen = jest.fn<void, [ClaimsState]>();
  // Sits around the navigator because the context can be reached only from a component inside the
  // provider.
  function Stack() {
    const { setState, state } = useClaimsContextOnly();
    // Depends on `setState` alone. If it ran again whenever the state changed, it would put the
    // held values back over what the test has entered since.
    useLayoutEffect(() => setState(held), [setState]);
    useLayoutEffect(() => seen(state), [state]);
    return <ClaimsNavigator />;
  }
  // The name and the params of the screen are nested in the way React Navigation addresses a
  // screen inside a navigator.
  const view = await renderScreen(<Stack />, {
    answers,
    features: [...features, ...flags].filter((flag) => !without.includes(flag)),
    hosted: true,
    params: { screen: name, params },
  });
  // `state` is a function so that a test can take it out of the result once and still read the
  // current state after each step. It gives undefined until a first state has been seen.
  return { ...view, state: () => seen.mock.lastCall?.[0] };
}

/**
 * Waits for the element, so a press also waits for the screen that carries it. It fails if two
 * elements share the role and the name; such cases are pressed by test id or by index.
 */
const press = async (role: 'button' | 'link' | 'radio', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));
/** Of an earlier month, since this one may have just begun. */
const pickDay = async (day: string) => {
  await press('button', /^Open the calendar/);
  await press('button', 'Earlier dates');
  // The day is matched at the end of the test id, so it must be given with two digits: '02' finds
  // an id that ends in `-02`. Of several matches the first is pressed.
  await userEvent.press((await screen.findAllByTestId(new RegExp(`^datePicker\\.day\\..*-${day}$`)))[0]!);
};
/**
 * Returns all fields with this suffix in the order of the tree, so `[0]` is the topmost. It does
 * not wait and throws when there is none, so the form must be on the screen before it is called.
 */
const field = (suffix: string) => screen.getAllByTestId(`claims.onlineClaimsSubmissionMedicalClaimForm.${suffix}`);

/**
 * Returns only when the form of the draft is shown, which lets callers use `field` straight away.
 */
async function resume(answers: CannedAnswers) {
  const view = await open(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE, answers);
  await press('button', /Finish your saved claim/);
  await press('button', 'Continue');
  await screen.findByText('Check what we read');
  return view;
}

const receipt = { name: 'receipt.pdf', size: 10, type: 'application/pdf', uri: 'file:///receipt.pdf' };

test('a new claim inherits nothing from the one before', async () => {
  const { state } = await open(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE);
  await press('radio', /^Medical care/);
  await pickDay('01');
  await press('button', 'Next');

  expect(state()).toMatchObject({ deletedClaimLines: undefined, documentType: undefined });
  // toEqual also fails on a key too many, so an `otherInsuranceIndicator` left by the earlier
  // claim would be caught here, where toMatchObject would let it pass.
  expect(state()?.onlineClaimFormValues).toEqual({ dateOfService: expect.stringMatching(/-01$/), testKitFlow: false });
});

test('a date of service that a later step corrects stays so when the member goes back to the first, and on', async () => {
  // With this flag off, the step after the first is the one that asks for the date again.
  const { navigation, state } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE,
    {},
    { without: [Flag.CLAIMS_MODERNIZATION] },
  );
  await press('radio', /^Medical care/);
  await pickDay('01');
  await press('button', 'Next');
  await screen.findByText('About your care');
  await pickDay('02');
  await act(async () => navigation.goBack());
  // Nothing is chosen anew in the first step. If it wrote its own earlier choice again, the 02
  // picked in the later step would turn back into 01.
  await press('button', 'Next');
  await screen.findByText('About your care');
  expect(state()?.onlineClaimFormValues.dateOfService).toMatch(/-02$/);
});

test('another date in the first step counts in the later one that asks for it again', async () => {
  const form = new LongForm();
  // Fills in the later step without visiting it, with a date whose day is 01.
  steps.moreAnswers.hold(form, { dateOfService: '12/01/2026', injuryIndicator: true, providerState: 'CA' });
  const options = { held: { form }, params: { isSubmissionCenter: true } };
  await open(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE, {}, options);
  await pickDay('02');
  await press('button', 'Next');
  // The later step holds its date with slashes, so a 02 between two of them shows both that the
  // new day has arrived and that it was put into that form. The other two answers have to outlast
  // the change.
  const dateOfService = expect.stringMatching(/\/02\//);
  expect(steps.moreAnswers.read(form)).toEqual({ dateOfService, injuryIndicator: true, providerState: 'CA' });
});

test('a shortcut that asks no questions does not take over the kind of the claim before', async () => {
  // Takes the submission type out of each question and leaves the rest as it is, so that no
  // question can be tied to a type.
  const questions = questionsFor((english) => english, {}).map(({ submissionType: _none, ...question }) => question);
  const { state } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_LANDING,
    { GET_CLAIM_QUESTIONNAIRE: { questions } },
    { flags: [Flag.CLAIMS_SUBMISSION_CENTER] },
  );
  await userEvent.press(await screen.findByTestId('claims.submissionCenter.MEDICAL'));
  // The leftovers say COVID here, so undefined means that the shortcut has cleared it and not that
  // it was never set.
  expect(state()?.documentType).toBeUndefined();
});

test('a claim begins without the title of the one that was left', async () => {
  const form = new LongForm();
  // The flow lives in the form, so holding this form is enough to make it look as if an
  // international claim had been left.
  steps.flow.hold(form, Claims.OnlineClaimsSubmissionFlowType.INTERNATIONAL);
  const { navigation } = await open(
    Screen.ONLINE_CLAIMS,
    {},
    { flags: [Flag.INTERNATIONAL_CLAIM_SUBMISSION], held: { form }, without: [Flag.COVID_CLAIM_SUBMISSION] },
  );
  // The landing is entered from another screen, after the held form is in the state, and not
  // opened as the first one.
  await act(async () => navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_LANDING));
  expect(navigation.getCurrentOptions()).toMatchObject({ title: 'Submit a Claim' });
});

test('who comes with a supplemental claim is told when its patients cannot be looked up', async () => {
  const { SUPPLEMENTAL_CLAIMS_CRITICAL_ILLNESS: submissionType } = Claims.SubmissionType;
  // The lookup itself succeeds but names nobody, so an empty list has to lead to the message just
  // as a failure would.
  await open(
    Screen.ONLINE_CLAIM_SUBMISSION_LANDING,
    { GET_SUPPLEMENTAL_PATIENTS: { patients: [] } },
    { flags: [Flag.CLAIMS_SUBMISSION_CENTER], params: { submissionType } },
  );
  expect(await screen.findByText('We couldn’t find who has this benefit')).toBeOnTheScreen();
});

test('who comes to claim something else is asked first about the claim in progress', async () => {
  const { navigation, state } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_LANDING,
    {},
    { flags: [Flag.CLAIMS_SUBMISSION_CENTER], held: {} },
  );
  // Puts another step on top, so that the landing is covered when the member comes back to it with
  // a new wish.
  await act(async () => navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE));
  const form = state()?.form;
  // Marks the form as answered by hand, which spares the test from filling in a step.
  await act(async () => form?.hasAnswers.next(true));
  const { DENTAL_CLAIMS: submissionType } = Claims.SubmissionType;
  const comeAgain = () =>
    act(async () => navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_LANDING, { submissionType }));
  // The window belongs to the covered screen.
  const answer = async (text: string) =>
    userEvent.press(await screen.findByText(text, { includeHiddenElements: true }));

  await comeAgain();
  await answer('Keep writing');
  expect(navigation.getCurrentRoute()?.name).toBe(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE);
  // Compared by identity, because the SDK tells one claim from another by its form object:
  // `isInProgress` uses `===`.
  expect(state()?.form).toBe(form);

  await comeAgain();
  await answer('Discard');
  // Discarding lets the new wish go through: the dental type leads on to the redirection screen,
  // and the state gets another form.
  expect(navigation.getCurrentRoute()?.name).toBe(Screen.MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION);
  expect(state()?.form).not.toBe(form);
});

test('who looks for a claim among those submitted is asked before they begin another one instead', async () => {
  const { calls, navigation, state } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_LANDING,
    {},
    { flags: [Flag.CLAIMS_SUBMISSION_CENTER], held: {} },
  );
  await act(async () => navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE));
  // Without answers there would be nothing to lose, and so nothing to ask about at the end.
  await act(async () => state()?.form.hasAnswers.next(true));
  const result = { isSuccess: false, isUnsettled: true, step: 7 };
  await act(async () => navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_RESULT, result));
  // Looks at the list, goes back to the result and looks again. The two recorded calls show that
  // the second look asks the service anew and does not reuse the first list.
  await press('button', 'View submitted claims');
  await act(async () => navigation.goBack());
  await press('button', 'View submitted claims');
  // The first look may have come too early.
  expect(calls('ONLINE_SUBMITTED_CLAIMS')).toHaveLength(2);
  await press('button', 'Submit an Out-of-Network Claim');
  // The window belongs to the covered screen.
  await userEvent.press(await screen.findByText('Keep writing', { includeHiddenElements: true }));
  expect(navigation.getCurrentRoute()?.name).toBe(Screen.ONLINE_CLAIMS);
  // Keeping the claim leaves both the route and the answers as they were, so the member can still
  // return to it.
  expect(state()?.form.hasAnswers.getValue()).toBe(true);
});

test('what the member typed for a bill that could not be read is kept, less a diagnosis that nobody knows', async () => {
  const { state } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE,
    {
      GET_CLAIM_DRAFT: { ...draft, status: Claims.ClaimDraftStatusCode.FAILED_EXTRACTION },
      VALIDATE_DIAGNOSIS_CODE: { validDiagnosisCodes: [{ diagnosisCode: 'M54.5', isExpired: true }] },
      VALIDATE_PROCEDURE_CODE: httpError(500),
    },
    { held: {}, params: { submissionId: draft.submissionId } },
  );
  await screen.findByText('We’ve read your document');
  await press('button', 'Next');
  await screen.findByText('Check what we read');
  // Two codes in one field. The service knows only M54.5, so `xyz` is dropped, while `m54.5` stays
  // in the spelling of the service, even though it has expired.
  await fireEvent.changeText(field('diagnosisCodeInput')[0]!, 'xyz, m54.5');
  // As typed on a phone whose region writes a comma.
  await fireEvent.changeText(field('amountInput')[0]!, '180,10');
  await press('button', 'Next');
  // Answers each question with No. The word boundary keeps out names that merely begin with these
  // letters, such as None.
  for (const no of await screen.findAllByRole('radio', { name: /^No\b/ })) await userEvent.press(no);
  await userEvent.press(screen.getByTestId('claims.additionalPatientInfo.next'));
  await screen.findByText('Contact and reimbursement');

  // The comma is read as a decimal sign, so '180,10' becomes 180.1, and the total follows: 180.1 +
  // 45.5 + 20 = 245.6. The failed check of the procedure codes neither stops the claim nor sends
  // it to the vendor.
  expect(state()?.claimDraft).toMatchObject({
    claimDraftDetails: [{ billAmount: 180.1 }, { billAmount: 45.5 }, { billAmount: 20 }],
    diagnosisArea: { diagnosisCodes: [{ diagnosisCode: 'M54.5', isExpired: true }] },
    forceRouteToVendor: undefined,
    totalAmount: 245.6,
  });
});

test('a member whose bill takes long to read is told that there is no need to wait', async () => {
  // The answer never settles, so the screen stays in its waiting state. The submission is set one
  // minute back, which brings up the longer notice without the test having to wait that long.
  const { unmount } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE,
    { GET_CLAIM_DRAFT: () => new Promise(() => {}) },
    { held: { submittedAt: Date.now() - 60_000 }, params: { submissionId: draft.submissionId } },
  );
  expect(await screen.findByText(defaultContent.EN.extendedClaimProcessingInfo.title)).toBeOnTheScreen();
  await unmount();
});

test('a resumed lab claim is itself, asks for its prescriber, and goes to the vendor when the lookup fails', async () => {
  // The draft says LAB while the leftovers say COVID, so the type that the state ends up with
  // shows which of them won.
  const { state } = await resume({
    GET_CLAIM_DRAFT: { ...draft, documentType: LAB, extractDataFlags: { isIndependentLabWork: true } },
    GRENDAL_LOOK_UP: httpError(500),
  });
  expect(state()).toMatchObject({ deletedClaimLines: undefined, documentType: LAB });
  expect(state()?.onlineClaimFormValues).toEqual({ testKitFlow: false });

  await fireEvent.changeText(field('zipCodeInput')[0]!, '95817');
  await press('button', 'Next');
  expect(await screen.findAllByText('This is required.')).toHaveLength(2);
  // Two required fields are still empty, yet the failed lookup has already left its mark on the
  // draft.
  expect(state()?.claimDraft.forceRouteToVendor).toBe(true);
});

test('a code whose check failed can be checked again', async () => {
  // Fails once and succeeds from then on, so the outcome depends on how often the code is checked.
  const VALIDATE_PROCEDURE_CODE = jest
    .fn()
    .mockRejectedValueOnce(httpError(500))
    .mockResolvedValue({ validProcedureCodes: [{ isExpired: true, procedureCode: '99201' }] });
  await resume({ GET_CLAIM_DRAFT: draft, VALIDATE_PROCEDURE_CODE });

  // Typed in two stages. Only two calls are counted in the end, the one that failed and the one
  // from the button, so the unfinished 9920 has caused none.
  await fireEvent.changeText(field('procedureCodeInput')[0]!, '9920');
  await fireEvent.changeText(field('procedureCodeInput')[0]!, '99201');
  await press('button', 'Check the procedure code again');
  expect(await screen.findByText(/no longer in use/)).toBeVisible();
  expect(VALIDATE_PROCEDURE_CODE).toHaveBeenCalledTimes(2);
});

test('an iPhone says once that a file is attached', async () => {
  fakeDevice.os = 'ios';
  jest.spyOn(pickers, 'pickDocuments').mockResolvedValue([receipt]);
  // Watches the focus without replacing it, since spyOn still calls the real method.
  const focus = jest.spyOn(accessibility, 'focus');
  await open(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE);
  await press('button', 'Attach a file');
  await press('link', 'Choose a file');
  await screen.findByText('receipt.pdf was added to your claim.');
  // A ref that is read before its view is mounted holds null, so a truthy target means that the
  // focus has reached something real.
  await waitFor(() => expect(focus.mock.lastCall?.[0]).toBeTruthy());
  // As long as an announcement waits.
  await new Promise((resolve) => setTimeout(resolve, 600));
  // The focus reads the rest.
  expect(fakeDevice.announcements).toEqual(['Attach your receipt']);
});

test('a file that is attached twice holds the upload back, and a failed upload keeps the files', async () => {
  // One selection returns the same file twice, which is enough to make a duplicate.
  jest.spyOn(pickers, 'pickDocuments').mockResolvedValue([receipt, receipt]);
  const { calls } = await open(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE, { SUBMIT_CLAIM_FILES: httpError(500) });
  await press('button', 'Attach a file');
  await press('link', 'Choose a file');
  // Both copies carry the message, not just the second. Removing either of them settles it for the
  // other, and Next can be pressed again.
  expect(await screen.findAllByText(/attached twice/)).toHaveLength(2);
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();

  await userEvent.press(screen.getAllByRole('button', { name: 'Remove receipt.pdf' })[0]!);
  await press('button', 'Next');
  // Watched only from here on, so that focus moves from attaching and removing files cannot pass
  // for the one after the failure.
  const focus = jest.spyOn(accessibility, 'focus');
  await press('button', 'Try again');
  expect(screen.getByText('receipt.pdf')).toBeVisible();
  const header = { props: { testID: 'claims.onlineClaimsSubmissionAttachClaimFile.header' } };
  await waitFor(() => expect(focus.mock.lastCall?.[0]).toMatchObject(header));
  // Trying again leads back to the files and sends nothing by itself; a second upload would have
  // made this two.
  expect(calls('SUBMIT_CLAIM_FILES')).toHaveLength(1);
});

// The last column is the number of attachments expected on the screen, and it also picks what to
// wait for: 1 waits for the attachment, 0 for the error text.
test.each([
  ['is shown', '%PDF-1.7', 1],
  ['behind a password is not, since that would end the app', '%PDF-1.7 trailer << /Encrypt 5 0 R >>', 0],
])('an attached PDF %s', async (_case, text, shown) => {
  fakeDevice.files.set('/receipt.pdf', Buffer.from(text));
  const file = { fileCopyUri: receipt.uri, id: 1, name: receipt.name, type: receipt.type };
  await open(Screen.VIEW_ATTACHMENT, {}, { params: { file } });
  const { loadErrorBody } = defaultContent.EN.viewAttachment;
  await (shown ? screen.findByTestId('claims.viewAttachment.attachment') : screen.findByText(loadErrorBody));
  // Counted with queryAll, since the locked file must yield none and a get or find would throw on
  // that.
  expect(screen.queryAllByTestId('claims.viewAttachment.attachment')).toHaveLength(shown);
});

test('a file beyond the limit is not announced as added', async () => {
  // A billion bytes in name only: the size given by the picker counts here, and no file of that
  // size is needed.
  jest.spyOn(pickers, 'pickDocuments').mockResolvedValue([{ ...receipt, size: 1e9 }]);
  await open(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE);
  await press('button', 'Attach a file');
  await press('link', 'Choose a file');
  expect(await screen.findByText(/^Together these files are larger/)).toBeVisible();
  // The file can be in the list all the same; AttachFile merely holds back the success alert while
  // the total is too large.
  expect(screen.queryByText(/was added/)).toBeNull();
});

test.each([
  [true, 'COVID'],
  [false, 'MEDICAL'],
])('an upload that skipped the questions has a document type (test kit: %s)', async (testKitFlow, documentType) => {
  jest.spyOn(pickers, 'pickDocuments').mockResolvedValue([receipt]);
  // Names no document type, so the one in the upload has to be derived from `testKitFlow`: true
  // gives COVID and false gives MEDICAL.
  const held = {
    onlineClaimFormValues: { testKitFlow },
    onlineClaimPatientFormValues: { memberDetails: { firstName: 'Ada' } },
  };
  const { calls } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE,
    { SUBMIT_CLAIM_FILES: httpError(500) },
    { held },
  );
  await press('button', 'Attach a file');
  await press('link', 'Choose a file');
  await screen.findByText('receipt.pdf');
  await press('button', 'Next');
  // The request is recorded although it fails. toMatchObject wants arrays of equal length, so one
  // file makes exactly two parts; the details travel as text, hence the search for a piece of it.
  expect(calls('SUBMIT_CLAIM_FILES')[0]?.body).toMatchObject<MultipartForm>({
    parts: [
      expect.objectContaining({ name: 'memberFiles' }),
      { name: 'memberDetails', value: expect.stringContaining(`"documentType":"${documentType}"`) },
    ],
  });
});

/**
 * An answer of the demographics service with a single default address, in which only the street
 * differs between tests.
 */
const onRecord = (addressLineOne: string) => ({
  address: [
    {
      addressLineOne,
      addressTypeCd: { code: AddressType.DEFAULT },
      city: 'Sacramento',
      stateCd: { code: 'CA' },
      zipCd: '95814',
    },
  ],
  emailId: 'ana@example.com',
  homePhn: '9165550142',
  member: [],
});
const contactStep = { params: { step: 6 } };

test('an address on record that a claim cannot hold says so before anyone has touched it', async () => {
  // The apostrophe in O'Hara is what the claim cannot hold. Nothing is typed or left before the
  // message is expected.
  await open(
    Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_INFORMATION,
    { GET_CLAIMS_MEMBER_DEMOGRAPHICS: onRecord("903 O'Hara Court") },
    contactStep,
  );
  expect(await screen.findByText('Leave out accents and special characters.')).toBeOnTheScreen();

  // Its last ten digits would pass for a number of this country.
  const phone = screen.getByLabelText('Phone');
  await userEvent.clear(phone);
  // Thirteen digits, the last ten of which are 5512345678. The field has to stop early and must
  // not show those as a complete number.
  await userEvent.type(phone, '+52 1 55 1234 5678');
  expect(phone).toHaveDisplayValue('(5');
});

test('an address that is typed for want of one on record stays when the record can be read after all', async () => {
  // Kept in a variable because the test swaps the answer later, while the screen is open.
  const answers: CannedAnswers = { GET_CLAIMS_MEMBER_DEMOGRAPHICS: httpError(500) };
  await open(Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_REIMBURSEMENT, answers);
  await userEvent.type(await screen.findByLabelText('Street address'), '3 Typed Road');
  answers.GET_CLAIMS_MEMBER_DEMOGRAPHICS = onRecord('1 Old Road');
  // Makes the open step read the record again, this time with success.
  await act(async () => announceChange('contactDetails', { isUncertain: true }));
  expect(screen.getByDisplayValue('3 Typed Road')).toBeOnTheScreen();
  // Cancelling brings up the address on record. This proves that the second reading had arrived,
  // so the typed street did not stay merely for lack of another.
  await press('link', 'Cancel');
  expect(await screen.findByText(/1 Old Road/)).toBeOnTheScreen();
});

test('a claim follows an address that is corrected while it is open, and goes out with another only if it was typed there', async () => {
  // The first reading gives the old street and each later one the new, so the change shows only if
  // the step reads again.
  const demographics = jest.fn().mockReturnValueOnce(onRecord('1 Old Road')).mockReturnValue(onRecord('2 New Road'));
  // As the step before has left it.
  const addresses = { [AddressType.DEFAULT]: { streetAddress1: '1 Old Road' } };
  const memberDetails = { addresses, emailAddresses: {}, members: {}, phoneNumbers: {} };
  const { navigation, state } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_INFORMATION,
    { GET_CLAIMS_MEMBER_DEMOGRAPHICS: demographics },
    { ...contactStep, held: { onlineClaimFormValues: { memberDetails } } },
  );
  expect(await screen.findByDisplayValue('1 Old Road')).toBeOnTheScreen();
  await act(async () => announceChange('contactDetails'));
  const street = await screen.findByDisplayValue('2 New Road');
  await press('button', 'Next');
  // The new street came from the record and was not typed, so the claim carries no address of its
  // own.
  expect(state()?.onlineClaimFormValues.contactInformation).toBeUndefined();

  await act(async () => navigation.goBack());
  // Uses the input found before Next was pressed, which works as long as the step stays mounted
  // beneath the following one. The text is added at the end: '2 New Road' becomes '2 New Road 3'.
  await userEvent.type(street, ' 3');
  await press('button', 'Next');
  expect(state()?.onlineClaimFormValues.contactInformation).toMatchObject({ streetAddress: '2 New Road 3' });
});

test('whoever claims another bill is asked anew whether it is for an injury', async () => {
  const onlineClaimFormValues = { injuryIndicator: true, otherInsuranceIndicator: true };
  await open(Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO, {}, { held: { onlineClaimFormValues } });
  // Has to come first, since an empty list of checked answers would also be found on a screen that
  // is not there yet.
  await screen.findByText('A few more questions');
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
});

test('a date that was read as lying ahead is flagged at once, and holds the claim back', async () => {
  // Changes the first line only, so exactly one message is expected, both before and after Next.
  const claimLine = draft.claimLine?.map((line, index) => (index === 0 ? { ...line, fromDate: '2999-01-01' } : line));
  await resume({ GET_CLAIM_DRAFT: { ...draft, claimLine } });
  expect(screen.getByText(/dated in the future/)).toBeOnTheScreen();

  await press('button', 'Next');
  expect(await screen.findByText('Some answers above need correcting.')).toBeOnTheScreen();
  // The pattern covers both wordings, so a second complaint about the same date would raise the
  // count to two.
  expect(screen.getAllByText(/in the future|Invalid/)).toHaveLength(1);
});

test('answers that arrive after the member cancelled neither reopen the claim nor change the draft', async () => {
  // Promises that the test settles itself, which lets both answers arrive after the member has
  // left.
  const checked = Promise.withResolvers<unknown>();
  const lookedUp = Promise.withResolvers<unknown>();
  const { state } = await resume({
    GET_CLAIM_DRAFT: draft,
    GRENDAL_LOOK_UP: () => lookedUp.promise,
    VALIDATE_DIAGNOSIS_CODE: () => checked.promise,
    VALIDATE_PROCEDURE_CODE: httpError(500),
  });
  await fireEvent.changeText(field('zipCodeInput')[0]!, '95817');
  await press('button', 'Next');
  await userEvent.press(screen.getByText('Cancel'));
  // Hidden elements are included, so the form must be gone and not merely covered by another
  // screen.
  await waitFor(() => expect(screen.queryByText('Check what we read', { includeHiddenElements: true })).toBeNull());
  // Taken after the cancellation and before the answers, as the draft that they must leave alone.
  const held = state()?.claimDraft;

  await act(async () => {
    checked.resolve({ validDiagnosisCodes: draft.diagnosisArea?.diagnosisCodes });
    lookedUp.resolve({ gdSystemIndicator: true });
  });
  // Compared by identity, so even a fresh copy with equal contents would fail.
  expect(state()?.claimDraft).toBe(held);
  expect(screen.queryByText('A few more questions')).toBeNull();
});

test('a bill of two plan years is narrowed to the services of the chosen one', async () => {
  // Out of order on purpose for the check of the indexes: 2024 has positions 0 and 2, 2025 has
  // position 1, and the line without a date comes last.
  const days = ['2024-12-30', '2025-01-02', '2024-12-31'];
  const dated = days.map((day) => ({ fromDate: DateTime.fromISO(day), id: day }));
  const claimDraftDetails = [...dated, { id: 'undated' }];
  const { state } = await open(
    Screen.ONLINE_CLAIM_SUBMISSION_MISSING_INFORMATION,
    {},
    { held: { claimDraft: { claimDraftDetails } }, params: { errorCode: Claims.WarningCode.MULTIPLE_DATE_OF_SERVICE } },
  );
  await press('radio', /^Services in 2025/);
  await press('button', 'Next');

  expect(state()?.claimDraft.dateOfService?.toISODate()).toBe('2025-01-02');
  // A line without a date belongs to neither year and is kept with the chosen ones.
  expect(state()?.claimDraft.claimDraftDetails).toMatchObject([{ id: '2025-01-02' }, { id: 'undated' }]);
  // Removed from the back, 2 before 0, so each index is still the line's place in the full list.
  // Taking out 0 first would have moved the other to 1.
  expect(state()?.deletedClaimLines).toMatchObject([{ index: 2 }, { index: 0 }]);
});

test('the duplicate warning tells only what is known of the earlier claim', async () => {
  // The earlier claim comes with an empty draft, so the date of submission is all there is to
  // tell. A plain string has to match the whole text, so a sentence with gaps for the rest would
  // not be found.
  await open(
    Screen.ONLINE_CLAIM_DUPLICATE_SUBMISSION,
    {},
    {
      params: { claim: { claimDraft: {} }, submittedDate: '03/05/2026' },
    },
  );
  expect(await screen.findByText('It matches one you submitted on 03/05/2026.')).toBeOnTheScreen();
});

test('the status of a submitted claim is drawn as text, without its scripts or another status above it', async () => {
  // The tags go and their text stays, which leaves 'We paid it.'; of the script, the content must
  // go too.
  const claimReport = [{ claimId: '1', statusDesc: '<p>We <b>paid</b> it.</p><script>steal()</script>' }];
  const submitted = {
    claimReport,
    claimType: Claims.SubmittedClaimType.MEDICAL,
    subDate: '03/05/2026',
    submissionId: 'S1',
  };
  await open(Screen.ONLINE_CLAIMS, { ONLINE_SUBMITTED_CLAIMS: { memClaimsInfoLst: [submitted] } });
  expect(await screen.findByText('We paid it.')).toBeOnTheScreen();
  expect(screen.queryByText(/steal|^Received$/)).toBeNull();
});
