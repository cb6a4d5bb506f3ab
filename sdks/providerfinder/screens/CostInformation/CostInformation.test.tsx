/*
 * Drives the cost screen through its radio buttons against a faked back end, checking that a late
 * answer cannot replace a newer one and that failures keep the last good costs.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';
import { httpError } from '@testing/service';

import type { ProviderCostInfoResponse } from '../../services/wire';
import { CostInformation } from './CostInformation';

const params = {
  addrKey: 'a',
  memberCriteria: { mbrUid: 'member-1' },
  officeVisitCostInfo: { estimatedBill: 200 },
  procedureCode: '99214',
  providerKey: 'p',
  serviceNames: ['Visit', 'Lab Tests', 'Vaccination'],
};
const choose = async (name: string) => userEvent.press(await screen.findByRole('radio', { name: new RegExp(name) }));

test('the last service that was chosen counts, and a failed one leaves the costs as they were', async () => {
  // The no-op satisfies the type until the promise below hands over its resolve function.
  let answerLate: (answer: ProviderCostInfoResponse) => void = () => undefined;
  const late = new Promise<ProviderCostInfoResponse>((resolve) => (answerLate = resolve));
  const answers = { GET_CARE_COST_DETAIL: (): unknown => late };
  const { calls } = await renderScreen(<CostInformation />, { answers, hosted: true, params });
  await choose('Lab Tests');

  // Swapped while the first request is still pending, so Vaccination is answered before Lab Tests.
  answers.GET_CARE_COST_DETAIL = () => ({ costInfo: { estimatedBill: 260 } });
  await choose('Vaccination');
  expect(await screen.findByText('$260.00')).toBeVisible();
  answerLate({ costInfo: { estimatedBill: 285 } });
  await waitFor(() => expect(calls('GET_CARE_COST_DETAIL')).toHaveLength(2));
  // The space is expected as %20 in the body, although the screen passes on the plain name.
  expect(calls('GET_CARE_COST_DETAIL')[0]?.body).toMatchObject({
    procedureCodeCriteria: { billingType: 'CPT', code: '99214', modifierCd: 'NA', posCd: '11' },
    serviceName: 'Lab%20Tests',
  });

  // A rejected call and a bill of 0 must both show the error and leave $260.00 standing.
  for (const answer of [httpError(500), { costInfo: { estimatedBill: 0 } }]) {
    answers.GET_CARE_COST_DETAIL = () => answer;
    await choose('Visit');
    expect(await screen.findByText(/could not estimate/)).toBeVisible();
    expect(screen.getByText('$260.00')).toBeVisible();
    await choose('Lab Tests');
  }
});
