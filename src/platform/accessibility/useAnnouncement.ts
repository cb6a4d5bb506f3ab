import { useState } from 'react';

import { system } from '../system';
import type { AnnouncementOptions } from './types';
import { useSpokenText } from './useSpokenText';

/**
 * Lets a screen reader say `text` when it appears and whenever it changes. The element that shows the text takes what this
 * returns. iOS has no live regions, so there the text is announced.
 */
export function useAnnouncement(
  text: string,
  { onlyChanges = false, politeness = 'polite' }: AnnouncementOptions = {},
) {
  const [opening, setOpening] = useState(onlyChanges ? text : undefined);
  if (opening !== undefined && opening !== text) setOpening(undefined);
  const isNews = opening === undefined && politeness !== 'off';
  useSpokenText(isNews && system.isIOS ? text : '');

  // Android reads a live region when it appears, too. Texts have no `aria-live` there.
  return isNews ? ({ accessibilityLiveRegion: politeness } as const) : undefined;
}
