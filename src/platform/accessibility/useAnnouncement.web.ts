import type { AnnouncementOptions } from './types';

/** A browser says what changes in a live region that is there already, and an alert also when it appears. */
export const useAnnouncement = (_text: string, { politeness = 'polite' }: AnnouncementOptions = {}) =>
  politeness === 'off' ? undefined : ({ 'aria-live': politeness } as const);
