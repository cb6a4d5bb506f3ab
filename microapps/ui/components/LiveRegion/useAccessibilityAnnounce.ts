import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { system } from '@platform/system';

interface AnnounceOptions {
  enabled?: boolean;
  politeness?: 'assertive' | 'polite';
}

/** What makes a container announce its text. */
export function useAccessibilityAnnounce(text: string, { enabled = true, politeness }: AnnounceOptions = {}) {
  const liveRegion = useAnnouncement(text, { politeness: enabled ? politeness : 'off' });
  // On iOS the region would become one element, whose buttons nobody could reach.
  return { accessible: !system.isIOS, role: 'alert', ...liveRegion } as const;
}
