import { BehaviorSubject } from '@core/events';
import { onMemberChange } from '@core/lifecycle';

export type Start = 'failed' | 'started' | 'waiting';

/** Whether the wellness area runs for the present member. */
export const startState = new BehaviorSubject<Start>('waiting');

onMemberChange(() => startState.next('waiting'));
