/*
 * Builds the sheet of a section's bar and its heading; `h6` has to keep that name, because `H6`
 * looks it up.
 */
import type { ColorScheme } from '../theming/colors';
import type { Texts, Views } from '../theming/types';

export const defaultSubsectionHeaderStyles = ({ header }: ColorScheme): Views<'container'> & Texts<'h6'> => ({
  container: {
    backgroundColor: header.subsection.background,
    justifyContent: 'center',
    minHeight: 54,
    paddingHorizontal: 20,
  },
  h6: { color: header.subsection.text },
});
