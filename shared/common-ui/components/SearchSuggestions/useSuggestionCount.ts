import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { useContent } from '../../theming/ComponentsContext';
import { template } from '../../utils/template';

/** Tells a screen reader, whose focus stays in the search field, how many suggestions there are for what was typed. */
export function useSuggestionCount(count: number) {
  const { countAnnouncement } = useContent('searchSuggestions');
  useSpokenText(count > 0 ? template(countAnnouncement, { count }) : '');
}
