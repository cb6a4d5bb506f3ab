/*
 * Drives the health records screens through the rendered wrapper, with canned service answers in
 * place of a back end. Most checks concern lab results: how values are drawn, when a report is
 * new, favorites and the history graph. The rest cover retrying after failures and switching
 * between members. Helpers build the answers and open the lab screen; checks that something is
 * absent mostly come after a wait for content that proves the screen has loaded.
 */
import { screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { DateTime } from 'luxon';

import { MyHealthRecordsWrapper } from '@app/features/myhealthrecords/MyHealthRecordsWrapper';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { MyHealthRecordsFeatures, Screen } from './contract';
import { mockLabReport, mockObservation } from './mocks';
import type { LabReportWire, ObservationWire } from './services/wire';

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));

/**
 * One report whose observations are the mock with the given fields replaced. Ids are the positions
 * '0', '1' and so on, unless a field overrides them; `report` is spread last and can replace
 * anything, the observations included.
 */
const reports = (observations: Partial<ObservationWire>[], report?: Partial<LabReportWire>): CannedAnswers => ({
  GET_DIAGNOSTIC_REPORTS: {
    data: {
      diagnosticReports: {
        entries: [
          {
            ...mockLabReport,
            observations: observations.map((each, index) => ({ ...mockObservation, id: `${index}`, ...each })),
            ...report,
          },
        ],
      },
    },
  },
});

/**
 * Opens the screen at the mock report's id, so a `report` override should leave the id alone.
 */
const openLabs = (answers: CannedAnswers, member?: object) =>
  renderScreen(<MyHealthRecordsWrapper />, {
    answers,
    member,
    params: { params: { diagnosticReport: mockLabReport.id }, screen: Screen.LAB_RESULTS_LANDING },
  });

// Without an interpretation the verdict comes from the value: 5 gives none, 5.7 gives 'High'. The
// pointer needs both a plain number and a range, so '>500' is 'High' but has no pointer. Text in
// any letter case that means not applicable is read out as N/A, as is a missing value.
test.each<[Partial<ObservationWire>, spoken: string, verdict: string | null, hasPointer: boolean]>([
  [{ interpretation: null, value: '5' }, 'Hemoglobin A1c: 5 %', null, true],
  [{ interpretation: null, value: '5.7' }, 'Hemoglobin A1c: 5.7 %', 'High', true],
  [{ interpretation: 'L', value: '0' }, 'Hemoglobin A1c: 0 %', 'Low', true],
  [{ interpretation: null, range: null, value: '5' }, 'Hemoglobin A1c: 5 %', null, false],
  [{ interpretation: null, value: '>500' }, 'Hemoglobin A1c: >500 %', 'High', false],
  [{ interpretation: null, unit: null, value: '1:160' }, 'Hemoglobin A1c: 1:160', null, false],
  [{ interpretation: null, unit: null, value: 'not APPLICABLE' }, 'Hemoglobin A1c: N/A', null, false],
  [{ interpretation: 'N', value: null }, 'Hemoglobin A1c: N/A', null, false],
])('%j is drawn and read out as "%s"', async (wire, spoken, verdict, hasPointer) => {
  await openLabs(reports([wire]));
  expect(await screen.findByRole('img', { name: spoken })).toBeVisible();
  // A missing element and one without text both become null, which is what the table states for no
  // verdict.
  expect(screen.queryByTestId('myHealthRecords.observation.interpretation')?.props.children ?? null).toBe(verdict);
  expect(screen.queryAllByTestId('myHealthRecords.observation.pointer')).toHaveLength(hasPointer ? 1 : 0);
  // The graph icon is looser than the pointer: '>500' has the icon, while '1:160', text and null
  // have neither.
  expect(screen.queryAllByTestId('myHealthRecords.labResults.graphIcon')).toHaveLength(
    typeof wire.value === 'string' && /^>?[\d.]+$/.test(wire.value) ? 1 : 0,
  );
});

test('a report is new for one calendar month', async () => {
  // The limit is a calendar month, not 30 days. On May 15 a report of April 15 is no longer new,
  // but one of April 16 still is.
  const lastMonth = DateTime.now().minus({ months: 1 });
  await openLabs(reports([{}], { date: lastMonth.toISODate() }));
  // Waits for the report itself; otherwise the absence of 'New' would also hold on a screen that
  // is still loading.
  await screen.findByText('Priya Raman', { exact: false });
  expect(screen.queryByText('New')).toBeNull();
  await screen.unmount();

  await openLabs(reports([{}], { date: lastMonth.plus({ days: 1 }).toISODate() }));
  expect(await screen.findByText('New')).toBeVisible();
});

test('a refused favorite says so and changes nothing; a representative is offered none', async () => {
  // Only the update is refused, so the reports still load and there is a result to add.
  const answers = { ...reports([{}]), UPDATE_MHR_PREFERENCES: { errors: [{ message: 'no' }] } };
  const { calls } = await openLabs(answers);
  await press('Add Hemoglobin A1c to your favorites');
  await press('Add to favorites');
  expect(await screen.findByText(/looks like something isn't working/)).toBeVisible();
  // Still the one request from opening the screen: a refused update does not load the reports
  // again.
  expect(calls('GET_DIAGNOSTIC_REPORTS')).toHaveLength(1);
  await screen.unmount();

  await openLabs(reports([{}]), { emulation: { isEmulation: true } });
  // The row has to be there before the missing favorite button proves anything.
  expect(await screen.findByTestId('myHealthRecords.labResults.graphIcon')).toBeVisible();
  expect(screen.queryByTestId('myHealthRecords.labResults.unfavorite')).toBeNull();
});

test('the history joins the numbers in the unit of the newest one, with their signs, and names the others', async () => {
  const entry = (date: string, value: string | null, unit: string) => ({ ...mockObservation, date, unit, value });
  // Newest first, as the dates show. The newest has no number, one unit differs only in letter
  // case, one differs altogether, and one value is a range.
  const entries = [
    entry('2024-05-01', null, 'mg/dL'),
    entry('2024-04-01', '0', 'mg/dL'),
    entry('2024-03-01', '42', 'mmol/L'),
    entry('2024-02-01', '>6.1', 'MG/DL'),
    entry('2024-01-01', '5-6', 'mg/dL'),
  ];
  await openLabs({ ...reports([{}]), GET_HISTORICAL_OBSERVATIONS: { data: { observations: { entries } } } });
  await press('Show Hemoglobin A1c over time');
  const graph = await screen.findByTestId('myHealthRecords.historyGraph');
  // The label runs from oldest to newest, the reverse of the entries. It keeps the '>' sign and
  // the 0, and 'MG/DL' appears as mg/dL.
  expect(within(graph).getByRole('img').props['aria-label']).toMatch(
    />6\.1 mg\/dL on Feb 1, 2024; 0 mg\/dL on Apr 1, 2024/,
  );
  expect(within(graph).getByTestId('graph.normalRange')).toBeOnTheScreen();
  // The pattern wants 42 mmol/L right after a colon and at the very end, so no other entry may
  // follow it in the list.
  expect(screen.getByText(/^Not in the graph.*: 42 mmol\/L \(03\/01\/2024\)$/)).toBeVisible();
});

test('the landing’s cards outlast a failure of results and visits, and each is asked for again', async () => {
  // Kept in a variable because the test replaces these answers in place below, and the retries
  // then get the new ones.
  const answers: CannedAnswers = { GET_DIAGNOSTIC_REPORTS: httpError(500), GET_VIRTUAL_VISITS: httpError(500) };
  await renderScreen(<MyHealthRecordsWrapper />, { answers });
  expect(await screen.findByText('We couldn’t load your past visits.')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Medications' })).toBeVisible();

  const period = { start: '2024-07-03T14:05:00' };
  answers.GET_VIRTUAL_VISITS = { data: { encounters: { entries: [{ id: '1', period }] } } };
  answers.GET_DIAGNOSTIC_REPORTS = { data: { diagnosticReports: { entries: [] } } };
  // This retries the visits alone. The results have their own retry further down, which must still
  // be on the screen after the visits have recovered.
  await userEvent.press(screen.getByRole('link', { name: 'Try again' }));
  await waitFor(() => expect(screen.queryByText('We couldn’t load your past visits.')).toBeNull());
  await userEvent.press(await screen.findByTestId('widgetError.retry'));
  expect(await screen.findByText('There are no lab results yet.')).toBeVisible();
  await press(/^Visit/);
  expect(await screen.findByText('07/03/2024 2:05 PM')).toBeVisible();
});

test('another member’s records take the place of the last one’s before they have loaded', async () => {
  const member = (mbrUid: string, firstNm: string) => ({
    member: { dob: '1990-02-03', firstNm, lastNm: 'Lee', mbrUid },
  });
  // Resolved by hand further down, so Bo's vaccines stay pending while the screen is checked.
  const late = Promise.withResolvers<object>();
  const vaccines = (name: string) => ({
    data: { immunizations: { entries: [{ name, occuranceDate: '2024-01-01' }] } },
  });
  await renderScreen(<MyHealthRecordsWrapper />, {
    answers: {
      // Tells the members apart by the request body: the signed-in member's id gets an answer at
      // once, any other id waits.
      GET_IMMUNIZATIONS: ({ body }: { body: unknown }) =>
        JSON.stringify(body).includes('member-1') ? vaccines('Mine') : late.promise,
      GET_MHR_VIEWABLE_MEMBERS: { allowedMembers: [member('member-1', 'Ann'), member('child', 'Bo')] },
    },
    features: [MyHealthRecordsFeatures.MULTIPLE_USERS],
    params: { screen: Screen.IMMUNIZATIONS_VACCINES },
  });
  expect(await screen.findByText('Mine')).toBeVisible();
  await userEvent.press(await screen.findByRole('radio', { name: 'Bo Lee' }));
  expect(screen.getByRole('heading', { name: 'Bo Lee' })).toBeVisible();
  // Checked without waiting, while Bo's request is still open: Ann's vaccine must be gone by now,
  // not only once his arrive.
  expect(screen.queryByText('Mine')).toBeNull();

  late.resolve(vaccines('Bo’s'));
  expect(await screen.findByText('Bo’s')).toBeVisible();
  await userEvent.press(screen.getByRole('radio', { name: 'Ann Lee' }));
  // `getByText` does not wait, so Ann's records must be back at once, with no loading in between.
  expect(screen.getByText('Mine')).toBeVisible();
});
