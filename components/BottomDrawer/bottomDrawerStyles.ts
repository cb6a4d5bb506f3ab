/*
 * Builds the default sheet of the drawer from the header and typography colours of the scheme. The
 * container covers the screen and pushes the dialog to its lower edge; its translucent background
 * is taken out by the drawer and used for the backdrop.
 */
import { StyleSheet } from 'react-native';

import type { ColorScheme } from '../theming/colors';
import { FontFamily, FontWeight } from '../theming/fonts';
import type { Texts, Views } from '../theming/types';

type BottomDrawerSheet = Views<'closeButton' | 'container' | 'dialog' | 'titleContainer'> &
  Texts<'bodyText' | 'closeIcon' | 'titleText' | 'titleTextSmall' | 'tooltipBody' | 'tooltipHeader'>;

/**
 * The close button is positioned absolutely and takes no room in the title row, so the right
 * margin of 55 on both titles keeps their text clear of it. The row's minimum height of 44 equals
 * the mascot's, so a title of one line at normal text size takes the same height with or without
 * it.
 */
export function defaultBottomDrawerStyle({ header, typography }: ColorScheme): BottomDrawerSheet {
  // The base of the tooltip texts too, so a new size here reaches all three entries.
  const bodyText = { color: typography.bodyCopy, fontSize: 16, lineHeight: 20 };
  return {
    bodyText,
    closeButton: { position: 'absolute', right: 20, top: 29 },
    closeIcon: { color: header.subsection.text, fontSize: 20 },
    container: { ...StyleSheet.absoluteFill, backgroundColor: '#00000033', justifyContent: 'flex-end' },
    dialog: {
      backgroundColor: 'white',
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      elevation: 3,
      padding: 20,
      shadowColor: 'black',
      shadowOffset: { height: -3, width: 3 },
      shadowOpacity: 0.3,
      shadowRadius: 6,
      width: '100%',
    },
    titleContainer: { alignItems: 'center', flexDirection: 'row', gap: 10, marginBottom: 12, minHeight: 44 },
    titleText: {
      color: '#333333',
      flexShrink: 1,
      fontFamily: FontFamily.ComfortaaRegular,
      fontSize: 30,
      lineHeight: 36,
      marginRight: 55,
    },
    titleTextSmall: {
      color: typography.mutedText,
      flexShrink: 1,
      fontFamily: FontFamily.SFProTextRegular,
      fontSize: 16,
      fontWeight: FontWeight.Bold,
      lineHeight: 20,
      marginRight: 55,
    },
    tooltipBody: { ...bodyText, marginBottom: 20 },
    tooltipHeader: { ...bodyText, fontWeight: FontWeight.Bold, marginBottom: 11 },
  };
}
