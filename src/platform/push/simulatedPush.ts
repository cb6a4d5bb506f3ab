import { createEmitter } from '../emitter';
import type { PushNotification } from './types';

/** Notifications that a journey or a test sends in place of the push service. */
export const simulatedPush = createEmitter<PushNotification>();
