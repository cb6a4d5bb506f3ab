import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { useIsOnTop } from './useIsOnTop';

/** Says a screen's own title when it comes into view, where the header's is none or the same for all steps of a flow. */
export const useSpokenTitle = (title = '') => useSpokenText(useIsOnTop() ? title : '');
