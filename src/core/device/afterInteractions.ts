import { delay } from '../utils/timing';

// Native transitions run off the script thread and can't be observed from here; none of ours takes longer than this.
const TRANSITION_DURATION = 350;

/** Resolves once a closing drawer, modal or screen has gone. iOS drops a modal that opens while another closes. */
export function afterInteractions(): Promise<void> {
  return delay(TRANSITION_DURATION);
}
