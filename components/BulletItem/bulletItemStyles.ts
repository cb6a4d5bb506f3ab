/*
 * Supplies the default sheet of a bullet point. The text container may shrink, so long text wraps
 * within the row instead of running past its edge.
 */
import type { ColorScheme } from '../theming/colors';
import type { Texts, Views } from '../theming/types';

export const defaultStyles = ({
  typography,
}: ColorScheme): Views<'bulletContainer' | 'bulletTextContainer' | 'rootContainer'> & Texts<'bullet'> => ({
  bullet: { color: typography.bodyCopy, fontSize: 6, marginRight: 8, marginTop: 10 },
  bulletContainer: {},
  bulletTextContainer: { flexShrink: 1 },
  rootContainer: { flexDirection: 'row', marginVertical: 5 },
});
