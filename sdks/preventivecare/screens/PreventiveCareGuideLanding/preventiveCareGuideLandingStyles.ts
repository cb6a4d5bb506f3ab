/*
 * Builds the style sheets of the landing screen from the host theme. Gaps, paddings and icon sizes
 * grow with scale, apart from the horizontal page padding, which is taken from the theme as it is.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { legibleColor, MIN_TOUCH_TARGET } from '@ui';

/**
 * Headings and member texts are white, so the background colour goes through legibleColor first.
 * The member row wraps, which puts the age below a long name.
 */
export const preventiveCareGuideHeaderStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: {
      backgroundColor: legibleColor(colorScheme.secondary),
      gap: 8 * scale,
      paddingBottom: 24 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 8 * scale,
    },
    picture: { alignSelf: 'center' },
    heading: { color: colorScheme.white, marginBottom: 0, textAlign: 'center' },
    member: {
      alignItems: 'baseline',
      columnGap: 10 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginTop: 12 * scale,
    },
    text: { color: colorScheme.white },
  });

/**
 * Also used outside the cards: paragraphs spaces the texts of the accordion.
 */
export const preventiveCareGuideCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    summary: { alignItems: 'center', flexDirection: 'row', gap: 14 * scale },
    icon: { color: colorScheme.primary, height: 30 * scale, width: 30 * scale },
    details: { flex: 1, gap: 6 * scale },
    description: { color: colorScheme.darkestGray },
    arrow: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    paragraphs: { gap: 10 * scale },
  });

/**
 * At scale 1 two paddings of 10 and an icon of 20 give a height of 40, and minHeight raises the
 * strip to MIN_TOUCH_TARGET if that is more. The done background is the same theme colour as the
 * progress bar.
 */
export const preventiveCareGuideCardStatusButtonsStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    strip: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: 8 * scale,
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      padding: 10 * scale,
    },
    icon: { height: 20 * scale, width: 20 * scale },
    text: { flexShrink: 1 },
    done: { backgroundColor: colorScheme.dataVis2 },
    pendingClaim: { backgroundColor: colorScheme.utility4 },
    markAsDone: { borderTopColor: colorScheme.gray, borderTopWidth: StyleSheet.hairlineWidth },
  });

/**
 * The texts take the width left beside the icon.
 */
export const whatsNewCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { marginTop: 20 * scale },
    icon: { color: colorScheme.white, height: 36 * scale, margin: 6 * scale, width: 36 * scale },
    texts: { flex: 1, gap: 2 * scale, marginLeft: 10 * scale },
  });
