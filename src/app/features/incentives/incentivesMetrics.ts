import { use, useMemo, useState } from 'react';

import type { Metrics } from '@core/host';
import { Incentives } from '@core/models';
import { BENEFITS_TAGS } from '@sdks/benefits/contract';
import { CLAIMS_TAGS } from '@sdks/claims/contract';
import { ID_CARDS_TAGS } from '@sdks/idcard/contract';
import { IncentivesContext, type IncentivesContextValue } from '@sdks/incentives';
import { IncentivesFeatures } from '@sdks/incentives/contract';

import { useTavrinContext } from '../../state';

const { IncentiveActivityType: Activity } = Incentives;

/** The analytics tags that count towards rewards. */
const ACTIVITIES = new Map<string, Incentives.IncentiveActivityType>([
  // One line for each feature.
  [ID_CARDS_TAGS.ACTIONS.ID_CARD_SAVE_OFFLINE_DOWNLOAD_BUTTON, Activity.DOWNLOAD_IDCARD],
  [BENEFITS_TAGS.STATES.BENEFITS_HUB_VIEW, Activity.UNDERSTAND_PLAN],
  [CLAIMS_TAGS.STATES.LANDING, Activity.VIEW_CLAIMS],
]);

function decorateIncentivesMetrics(metrics: Metrics, latest: { incentives?: IncentivesContextValue }): Metrics {
  const reporting =
    (method: 'trackAction' | 'trackState'): Metrics['trackAction'] =>
    (...args) => {
      const activity = ACTIVITIES.get(args[0]);
      const { incentives } = latest;
      if (activity && incentives?.features.isEnabled(IncentivesFeatures.SMART_REWARDS)) {
        void incentives.incentivesService.updateIncentiveActivity({ activityId: activity, activityName: activity });
      }
      metrics[method](...args);
    };
  return { ...metrics, trackAction: reporting('trackAction'), trackState: reporting('trackState') };
}

/** The `metrics` of a feature whose tags earn rewards. With a `refusal`, the incentives context is required. */
export function useIncentivesMetrics(refusal?: string): Metrics {
  const { metrics } = useTavrinContext().businessContext;
  const incentives = use(IncentivesContext);
  if (refusal && !incentives) throw new Error(refusal);
  const [latest] = useState({});
  Object.assign(latest, { incentives });
  // One object for good: a screen whose metrics change tracks its view again, which would earn the reward twice.
  return useMemo(() => decorateIncentivesMetrics(metrics, latest), [latest, metrics]);
}
