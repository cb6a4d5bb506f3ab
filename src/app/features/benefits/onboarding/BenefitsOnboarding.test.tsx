/*
 * Renders the onboarding drawer's content with canned answers and checks which parts survive
 * missing or failing data.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';
import { InlineBoundary } from '@ui';

import { BenefitsOnboarding } from './BenefitsOnboarding';

/**
 * This outer boundary catches errors that the content throws outside the video's own boundary.
 */
const open = (answers: CannedAnswers) =>
  renderScreen(
    <InlineBoundary>
      <BenefitsOnboarding onOnboardingClose={jest.fn()} />
    </InlineBoundary>,
    { answers, hosted: true },
  );

test('a member without a contract is not asked for costs', async () => {
  const { calls } = await open({ GET_BENEFITS_ELIGIBILITY: { eligibility: [] } });
  expect(await screen.findByText(/try again$/i)).toBeVisible();
  // Without a contract there is nothing to ask costs for, so the retry message must appear without
  // that request having been sent.
  expect(calls('GET_ONBOARDING_BENEFIT_SUMMARY')).toHaveLength(0);
});

test('a failed video leaves the plan and its costs standing', async () => {
  await open({ GET_WELCOME_VIDEO_URL: httpError(500) });
  // The retry message and the costs are on screen together, which shows that the video's failure
  // stayed within its block.
  expect(await screen.findByText(/try again$/i)).toBeVisible();
  expect(screen.getByText('Your Costs')).toBeVisible();
});

test('a plan without cost shares shows no costs', async () => {
  await open({
    GET_ONBOARDING_BENEFIT_SUMMARY: {
      costShares: [],
      programs: [],
      services: [{ costShares: [], serviceNm: 'Visit' }],
    },
  });
  expect(await screen.findByText('Your Plan')).toBeVisible();
  // The one service has no cost shares either, so even the heading must go.
  expect(screen.queryByText('Your Costs')).toBeNull();
});
