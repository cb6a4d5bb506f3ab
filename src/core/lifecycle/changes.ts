import { Emitter } from '../events/Emitter';

/** What several rooms or services keep answers about, each in caches of its own. */
export const SHARED_TOPICS = [
  'appointments',
  'badges',
  'careTeam',
  'claims',
  'communicationPreferences',
  'contactDetails',
] as const;

export type SharedTopic = (typeof SHARED_TOPICS)[number];

export interface Change {
  /** Nobody knows whether anything has changed: what is on screen may still be true. */
  isUncertain?: boolean;
}

const changes = new Emitter<Record<SharedTopic, Change>>();

/** For whoever learns of a change. A service that makes one itself uses `refreshAfter`. */
export function announceChange(topic: SharedTopic, change: Change = {}): void {
  changes.emit(topic, change);
}

/** Runs a write, and then `drop`, whatever the end: a failed one may have gone through, and only its answer was lost. */
export async function afterChange<T>(write: () => Promise<T>, drop: (change: Change) => void): Promise<T> {
  let isUncertain = true;
  try {
    const answer = await write();
    isUncertain = false;
    return answer;
  } finally {
    drop({ isUncertain });
  }
}

/** For whoever keeps answers that a change makes stale. Gives the function that ends the listening. */
export function onChange(topic: SharedTopic, dropAnswers: (change: Change) => void): () => void {
  return changes.on(topic, dropAnswers).remove;
}
