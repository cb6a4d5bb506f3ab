import { useEffect } from 'react';

import { accessibility } from '@platform/accessibility';
import { system } from '@platform/system';

interface AnnounceOptions {
  enabled?: boolean;
  politeness?: 'assertive' | 'polite';
}

// Spoken at once, the text would be cut off by what the system says about the new screen.
const ANNOUNCEMENT_DELAY_MS = 500;

/** What makes a container announce its text. iOS has no live regions, so there the text is spoken when it changes. */
export function useAccessibilityAnnounce(
  text: string,
  { enabled = true, politeness = 'polite' }: AnnounceOptions = {},
) {
  const spoken = enabled && system.isIOS ? text : '';
  useEffect(() => {
    if (!spoken) return undefined;
    const timer = setTimeout(() => accessibility.announce(spoken), ANNOUNCEMENT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [spoken]);

  // On iOS the region would become one element, whose buttons nobody could reach.
  return { accessible: !system.isIOS, 'aria-live': politeness, role: 'alert' } as const;
}
