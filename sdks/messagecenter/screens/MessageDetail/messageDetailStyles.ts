/*
 * Builds the style sheets for the message screen from the theme: one for the entries and
 * attachments, one for the icon bar and one for the care opportunity card. Each is a function of
 * the theme, so colors and sizes follow it when it is called again. Spacing and icon sizes are
 * multiplied by the scale, whereas hairlines, shadows and the minimum touch target stay fixed.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The avatar's radius must stay half its width and height: at scale 1.5 it is 30 for a box of 60,
 * still a circle. The download cell uses the touch minimum unscaled, so a small scale cannot
 * shrink it below that.
 */
export const messageDetailStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    entry: {
      borderTopColor: colorScheme.lightGray,
      borderTopWidth: 1,
      paddingVertical: 16 * scale,
      rowGap: 12 * scale,
    },
    entryHeader: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row' },
    avatar: {
      alignItems: 'center',
      backgroundColor: colorScheme.utility5,
      borderRadius: 20 * scale,
      height: 40 * scale,
      justifyContent: 'center',
      width: 40 * scale,
    },
    avatarIcon: { color: colorScheme.utility1, height: 22 * scale, width: 22 * scale },
    grow: { flex: 1 },
    reply: { marginBottom: 10 * scale, marginTop: 6 * scale },
    attachment: {
      alignItems: 'center',
      backgroundColor: colorScheme.lightestGray,
      borderRadius: 10 * scale,
      flexDirection: 'row',
      minHeight: 56 * scale,
      paddingLeft: 14 * scale,
      paddingRight: 4 * scale,
      paddingVertical: 6 * scale,
    },
    download: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    docIcon: { color: colorScheme.primary, height: 24 * scale, width: 24 * scale },
    docIconDisabled: { color: colorScheme.midLightGray },
  });

/**
 * The appended 1A is a hex alpha of 26/255, about 10 percent, which requires the theme's black to
 * be a six-digit hex color. The shadow's negative offset throws it upwards, over the content above
 * the bar. Buttons grow to share a row and wrap when their titles need more room.
 */
export const messageDetailIconBarStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', flexWrap: 'wrap' },
    fixedBar: { backgroundColor: colorScheme.white, boxShadow: `0 -2px 6px ${colorScheme.black}1A` },
    button: {
      alignItems: 'center',
      flexGrow: 1,
      justifyContent: 'center',
      minHeight: 70 * scale,
      paddingHorizontal: 8 * scale,
      rowGap: 2 * scale,
    },
    icon: { color: colorScheme.midDarkGray, height: 26 * scale, width: 26 * scale },
    flaggedIcon: { color: colorScheme.secondary },
    title: { color: colorScheme.darkGray, textAlign: 'center' },
  });

/**
 * The text column takes the free width beside the illustration but at most 80 percent of the row.
 * Answers wrap onto further lines when they do not fit side by side.
 */
export const careGapDispositionStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    card: { marginBottom: 0 },
    doNow: { alignItems: 'center', columnGap: 14 * scale, flexDirection: 'row', minHeight: MIN_TOUCH_TARGET },
    stacked: { rowGap: 8 * scale },
    illustration: { color: colorScheme.primary, height: 40 * scale, width: 40 * scale },
    texts: { flex: 1, maxWidth: '80%' },
    title: { color: colorScheme.utility1 },
    details: { color: colorScheme.darkGray },
    contact: { textAlign: 'center' },
    answers: { columnGap: 24 * scale, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  });
