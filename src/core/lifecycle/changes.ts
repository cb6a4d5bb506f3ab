import { Emitter } from '../events/Emitter';

/** What several rooms or services keep answers about, each in caches of its own. */
export const SHARED_TOPICS = ['badges', 'claims', 'communicationPreferences'] as const;

export type SharedTopic = (typeof SHARED_TOPICS)[number];

const changes = new Emitter<Record<SharedTopic, undefined>>();

/** For whoever changes something, once the back end has taken it. */
export function announceChange(topic: SharedTopic): void {
  changes.emit(topic);
}

/** For whoever keeps answers that a change makes stale. Gives the function that ends the listening. */
export function onChange(topic: SharedTopic, dropAnswers: () => void): () => void {
  return changes.on(topic, dropAnswers).remove;
}
