/*
 * Checks that a tracked tag posts a reward activity when it is a known tag and the rewards flag is
 * on, and posts nothing otherwise.
 */
import { useEffect } from 'react';

import { BENEFITS_TAGS } from '@sdks/benefits/contract';
import { IncentivesFeatures } from '@sdks/incentives/contract';
import { renderScreen } from '@testing/render';

import { useIncentivesMetrics } from './incentivesMetrics';

function Tracker({ tag }: { tag: string }) {
  const metrics = useIncentivesMetrics();
  // The metrics are a dependency, so a new metrics object would track again and show up below as a
  // second post.
  useEffect(() => metrics.trackAction(tag), [metrics, tag]);
  return null;
}

const { BENEFITS_HUB_VIEW } = BENEFITS_TAGS.STATES;

test.each([
  [
    BENEFITS_HUB_VIEW,
    [IncentivesFeatures.SMART_REWARDS],
    [{ activityId: 'UNDERSTAND_PLAN', activityName: 'UNDERSTAND_PLAN' }],
  ],
  [BENEFITS_HUB_VIEW, [], []],
  ['Another tag', [IncentivesFeatures.SMART_REWARDS], []],
])('"%s" with the flags %j posts %j', async (tag, features, expected) => {
  const { calls } = await renderScreen(<Tracker tag={tag} />, { features, hosted: true });
  expect(calls('UPDATE_INCENTIVE_ACTIVITY').map(({ body }) => body)).toEqual(expected);
});
