/*
 * Supplies the default sheet of a small square card.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import type { Texts, Views } from '../theming/types';

/**
 * The aspect ratio turns the width of 107 into an equal height. Less the padding, 87 remain: a
 * text of the minimum height and the icon take 36 each, and space-between leaves the other 15
 * between them.
 */
export const defaultCardSmallStyles = ({
  typography,
}: ColorScheme): Views<'container' | 'icon' | 'textContainer'> & Texts<'text'> => ({
  container: {
    alignItems: 'center',
    aspectRatio: 1,
    backgroundColor: 'white',
    borderRadius: 10,
    elevation: 3,
    justifyContent: 'space-between',
    padding: 10,
    shadowColor: 'black',
    shadowOffset: { height: 3, width: 2 },
    shadowOpacity: 0.12,
    shadowRadius: 4,
    width: 107,
  },
  icon: { height: 36, width: 36 },
  textContainer: { justifyContent: 'center', minHeight: 36 },
  text: {
    color: typography.bodyCopy,
    flexShrink: 1,
    flexWrap: 'wrap',
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: 14,
    textAlign: 'center',
  },
});
