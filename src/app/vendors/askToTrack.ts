import type { Metrics } from '@core/host';
import { appState } from '@platform/appState';
import { trackingPermission } from '@platform/tracking';

const APP_FLYER_TRACKING_STATUS = {
  ACTIONS: {
    ALLOW_TRACK_ACTIVITY: 'Front Door - Alert - Allow Tavrin Health to Track Activity - Allow Button',
    NOT_TO_TRACK_ACTIVITY: 'Front Door - Alert - Allow Tavrin Health to Track Activity - Ask App Not to Track Button',
  },
  STATES: { ALLOW_TAVRIN_TO_TRACK_ACTIVITY: 'tavrin | alerts | allow tavrin to track activity' },
} as const;

/** Asks, once, whether the attribution SDK may track the member. The SDK reads the answer from the system. */
export async function askToTrack(metrics: Metrics): Promise<void> {
  const { ACTIONS, STATES } = APP_FLYER_TRACKING_STATUS;
  // The system shows its alert only to an app in the foreground.
  if (appState.current() !== 'active' || !(await trackingPermission.canAsk())) return;

  metrics.trackState(STATES.ALLOW_TAVRIN_TO_TRACK_ACTIVITY);
  const answer = await trackingPermission.request();
  if (answer === 'undetermined') return;
  metrics.trackAction(answer === 'granted' ? ACTIONS.ALLOW_TRACK_ACTIVITY : ACTIONS.NOT_TO_TRACK_ACTIVITY);
}
