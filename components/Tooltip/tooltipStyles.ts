/*
 * Builds the default sheet of the tooltip card. The close button is placed absolutely and takes no
 * room in the column, so the title's right margin has to keep its text clear of it.
 */
import type { ColorScheme } from '../theming/colors';
import { shadowDownRight } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

export const defaultFendraTooltipStyles = ({
  tooltip,
}: ColorScheme): Views<'closeContainer' | 'container'> & Texts<'close' | 'title'> => ({
  close: { color: tooltip.close },
  closeContainer: { position: 'absolute', right: 12, top: 12 },
  container: {
    ...shadowDownRight(0.3),
    backgroundColor: 'white',
    borderRadius: 10,
    gap: 8,
    minHeight: 102,
    padding: 20,
  },
  title: { color: tooltip.title, marginRight: 20 },
});
