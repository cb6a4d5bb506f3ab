/*
 * Sizes the icon at 40 and sets it against the container's end.
 */
import { square } from '../theming/shapes';
import type { Views } from '../theming/types';

export const defaultStyles = (): Views<'icon' | 'rootContainer'> => ({
  icon: square(40),
  rootContainer: { alignItems: 'flex-end' },
});
