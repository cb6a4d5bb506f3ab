/*
 * Runs the main claim paths, from a new claim through a resumed draft to an upload, with
 * ClaimsNavigator inside ClaimsProviders. `open` puts the leftovers of a test-kit claim into the
 * state and starts at a given screen, so each test also begins with remains that it must cope
 * with. `resume` goes on from there to the form of a saved draft. Assertions read the screen, the
 * recorded calls and the newest state.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';

import { RemoteLogQueue } from '@app/logging/RemoteLogQueue';
import { Claims } from '@core/models';
import { pickers } from '@platform/pickers';
import { ClaimsProviders } from '@testing/claims';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { useClaimsContextOnly } from './ClaimsContext';
import { ClaimsNavigator } from './ClaimsNavigator';
import type { ClaimsState } from './claimsState';
import { ClaimsFeatures as Flag, Screen } from './contract';
import { draft } from './mocks/draft';

const { COVID, LAB } = Claims.OnlineClaimType;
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

async function open(name: Screen, answers: CannedAnswers = {}) {
  const seen = jest.fn<void, [ClaimsState]>();
  function Stack() {
    const { setState, state } = useClaimsContextOnly();
    // Runs once as long as `setState` stays the same function, so the leftovers are not put back
    // over later input.
    useLayoutEffect(() => setState(leftovers), [setState]);
    useLayoutEffect(() => seen(state), [state]);
    return <ClaimsNavigator initialRouteName={name} />;
  }
  const view = await renderScreen(
    <ClaimsProviders>
      <Stack />
    </ClaimsProviders>,
    { answers, features },
  );
  // Reads the mock when called, so a test sees the state as it is after its latest step.
  return { ...view, state: () => seen.mock.lastCall?.[0] };
}

const press = async (role: 'button' | 'link' | 'radio', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));
/**
 * Does not wait, which is why `resume` looks for the heading of the form first.
 */
const field = (suffix: string) => screen.getAllByTestId(`claims.onlineClaimsSubmissionMedicalClaimForm.${suffix}`);

async function resume(answers: CannedAnswers) {
  const view = await open(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE, answers);
  await press('button', /Finish your saved claim/);
  await press('button', 'Continue');
  await screen.findByText('Check what we read');
  return view;
}

// Replaced on the prototype, which covers each queue that inherits the method, whenever it is
// created. It has to be done before each test, because the restoring below undoes it.
beforeEach(() => void jest.spyOn(RemoteLogQueue.prototype, 'add').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test('a new claim inherits nothing from the one before', async () => {
  const { state } = await open(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE);
  await press('radio', /^Medical care/);
  await press('button', /^Open the calendar/);
  await userEvent.press((await screen.findAllByTestId(/^datePicker\.day\..*-01$/))[0]!);
  await press('button', 'Next');

  expect(state()).toMatchObject({ deletedClaimLines: undefined, documentType: undefined });
  // An exact comparison: the old `otherInsuranceIndicator` must be gone, and `testKitFlow` has
  // turned from true to false.
  expect(state()?.onlineClaimFormValues).toEqual({ dateOfService: expect.stringMatching(/-01$/), testKitFlow: false });
});

test('a resumed lab claim is itself, asks for its prescriber, and goes to the vendor when the lookup fails', async () => {
  const { state } = await resume({
    GET_CLAIM_DRAFT: { ...draft, documentType: LAB, extractDataFlags: { isIndependentLabWork: true } },
    GRENDAL_LOOK_UP: httpError(500),
  });
  expect(state()).toMatchObject({ deletedClaimLines: undefined, documentType: LAB });
  expect(state()?.onlineClaimFormValues).toEqual({ testKitFlow: false });

  // Only the postal code is filled in, so Next finds two required fields empty and the step stays
  // open. The failed lookup is recorded in the draft nevertheless.
  await fireEvent.changeText(field('zipCodeInput')[0]!, '95817');
  await press('button', 'Next');
  expect(await screen.findAllByText('This is required.')).toHaveLength(2);
  expect(state()?.claimDraft.forceRouteToVendor).toBe(true);
});

test('a code whose check failed can be checked again', async () => {
  // The first check is rejected and later ones succeed, so the notice about the expired code can
  // come only from a repeated check.
  const VALIDATE_PROCEDURE_CODE = jest
    .fn()
    .mockRejectedValueOnce(httpError(500))
    .mockResolvedValue({ validProcedureCodes: [{ isExpired: true, procedureCode: '99201' }] });
  await resume({ GET_CLAIM_DRAFT: draft, VALIDATE_PROCEDURE_CODE });

  await fireEvent.changeText(field('procedureCodeInput')[0]!, '9920');
  await fireEvent.changeText(field('procedureCodeInput')[0]!, '99201');
  await press('button', 'Check the procedure code again');
  expect(await screen.findByText(/no longer in use/)).toBeVisible();
  // One call for the complete 99201 and one for the button; the four digits typed before have not
  // been sent.
  expect(VALIDATE_PROCEDURE_CODE).toHaveBeenCalledTimes(2);
});

test('a file that is attached twice holds the upload back, and a failed upload keeps the files', async () => {
  const receipt = { name: 'receipt.pdf', size: 10, type: 'application/pdf', uri: 'file:///receipt.pdf' };
  jest.spyOn(pickers, 'pickDocuments').mockResolvedValue([receipt, receipt]);
  const { calls } = await open(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE, { SUBMIT_CLAIM_FILES: httpError(500) });
  await press('button', 'Attach a file');
  await press('link', 'Choose a file');
  // The message stands at both copies, and removing one of them is enough to free the Next button.
  expect(await screen.findAllByText(/attached twice/)).toHaveLength(2);
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();

  await userEvent.press(screen.getAllByRole('button', { name: 'Remove receipt.pdf' })[0]!);
  await press('button', 'Next');
  await press('button', 'Try again');
  expect(screen.getByText('receipt.pdf')).toBeVisible();
  // After the failure, Try again shows the files once more without sending them, so the count
  // stays at one.
  expect(calls('SUBMIT_CLAIM_FILES')).toHaveLength(1);
});
