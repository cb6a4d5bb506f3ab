/*
 * Default look of the accordion's parts, of which only the icon and edit text colour and the
 * section's shadow depend on the colour scheme.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import { shadowStyles } from '../theming/shadowStyles';
import type { Texts, Views } from '../theming/types';

/**
 * The padding belongs to the header, which lies inside the touchable, so a press near the edge of
 * the row counts as well.
 */
export const defaultAccordionStyles = (
  colors: ColorScheme,
): Views<'accordion' | 'body' | 'header' | 'section' | 'toggleButton'> & Texts<'editIcon' | 'icon'> => ({
  accordion: { gap: 10, width: '100%' },
  body: { borderTopColor: '#cccccc', borderTopWidth: 1, flexGrow: 1 },
  editIcon: {
    color: colors.accordion.iconColor,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 13,
    letterSpacing: 1.4,
    lineHeight: 18,
  },
  header: { alignItems: 'center', flexDirection: 'row', gap: 10, justifyContent: 'space-between', padding: 13 },
  icon: { color: colors.accordion.iconColor },
  section: { backgroundColor: '#fff', ...shadowStyles(colors) },
  toggleButton: { width: '100%' },
});
