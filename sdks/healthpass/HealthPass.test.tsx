/*
 * Drives the health pass from its landing screen with canned service answers, as a member would by
 * pressing buttons. One test covers the dates of doses and a refused visibility change, the other
 * an upload that outlives the review it was started from.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { HealthPassWrapper } from '@app/features/healthpass/HealthPassWrapper';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { HealthPassFeatures } from './contract';
import { mockVaccineCard } from './mocks';

const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

/**
 * The three presses must come in this order, as each button is looked for only after the one
 * before it was pressed.
 */
async function openEditScreen(answers: CannedAnswers) {
  const rendered = await renderScreen(<HealthPassWrapper />, {
    answers,
    features: [HealthPassFeatures.HEALTHPASS_SELF_REPORT],
  });
  await press('Next');
  await press('Not now');
  await press('Edit health pass');
  return rendered;
}

test('a dose keeps its date in any time zone, and a refused change leaves the details shown', async () => {
  // In UTC this moment is 10:30 on 8 April, so converting it to most local zones would show the
  // day before. The test expects the date as written, 04/09/2021.
  const claimsReported = { doses: [{ date: '2021-04-09T00:30:00+14:00' }], verified: 'CORRECT' };
  await openEditScreen({
    GET_COVID_19_HEALTH_PASS: { data: { healthPasses: { vaccineCards: [{ ...mockVaccineCard, claimsReported }] } } },
    TOGGLE_DETAIL_VISIBILITY: httpError(500),
  });
  await userEvent.press(await screen.findByRole('switch'));

  expect(await screen.findByText('We couldn’t save your change')).toBeVisible();
  expect(screen.getByText('Dose 1 · 04/09/2021', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('an upload that ends after its review was closed leaves the next photo alone', async () => {
  // Held open by the test, so that the upload is still running when the review is closed.
  const upload = Promise.withResolvers<object>();
  const { calls } = await openEditScreen({ UPLOAD_HEALTH_PASS_IMAGE: () => upload.promise });
  // The back is sent without a check of its text, so the upload starts as soon as it is added.
  await press('Update the photo of the back');
  await press('I agree');
  await screen.findByTestId('cameraView.camera');
  await userEvent.press(screen.getByTestId('cameraView.capture'));
  await press('Add to Health Pass');
  await press('Close');
  // No second agreement is pressed here, since the first one was remembered.
  await press('Update the photo of the front');
  await screen.findByText('Front of your card');

  await act(async () => upload.resolve({ back: { upload: true } }));
  // A finished upload asks for a refresh even after its review was closed, and this count of loads
  // includes it.
  expect(calls('GET_COVID_19_HEALTH_PASS')).toHaveLength(3);
  expect(screen.getByText('Front of your card')).toBeVisible();
});
