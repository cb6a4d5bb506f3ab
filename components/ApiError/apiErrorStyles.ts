/*
 * Default look of the error box: a softly shadowed column, with the reference number in smaller
 * type.
 */
import { softShadow } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

export const defaultStyles = (): Views<'errorContainer'> & Texts<'refNumContainer'> => ({
  errorContainer: { ...softShadow('#cccccc', 0.26, 2), borderRadius: 10, flexDirection: 'column', gap: 8 },
  refNumContainer: { fontSize: 14, lineHeight: 18 },
});
