/*
 * Sizes the header image: full width, two thirds as high.
 */
import type { Views } from '../theming/types';

export const defaultStyles = (): Views<'headerImage'> => ({ headerImage: { aspectRatio: 1.5, width: '100%' } });
