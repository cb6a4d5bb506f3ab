/*
 * Gives the titled card a sheet with fixed colors; it takes no color scheme, so a color override
 * does not reach it.
 */
import { centered } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

export const defaultStyles = (): Views<'contentContainer' | 'titleContainer'> & Texts<'titleText'> => ({
  contentContainer: { alignSelf: 'flex-start', borderRadius: 10, overflow: 'hidden' },
  titleContainer: { ...centered, backgroundColor: '#286ce2', padding: 10 },
  titleText: { color: '#ffffff', fontSize: 16, textAlign: 'center' },
});
