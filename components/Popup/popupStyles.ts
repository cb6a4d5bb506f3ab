/*
 * Styles the popup's white card and its contents, with the scheme's primary colour for the title.
 */
import type { ColorScheme } from '../theming/colors';
import { shadowDownRight } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

/**
 * On a screen 360 wide the stage's padding of 20 a side leaves 320, so maxWidth narrows the card
 * from 335 to 320.
 */
export const defaultPopupStyles = ({
  primary,
}: ColorScheme): Views<'buttonContainer' | 'container'> & Texts<'body' | 'title'> => ({
  body: { textAlign: 'center' },
  buttonContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, justifyContent: 'space-evenly' },
  container: {
    ...shadowDownRight(0.3),
    backgroundColor: 'white',
    borderRadius: 20,
    gap: 12,
    maxWidth: '100%',
    padding: 20,
    width: 335,
  },
  title: { color: primary, fontSize: 20, textAlign: 'center' },
});
