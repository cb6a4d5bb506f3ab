/*
 * Builds the care guide's styles from the theme, multiplying most lengths by its scale and leaving
 * the hairlines at 1. Plain nested objects serve UI components that take a group of styles, while
 * StyleSheet.create holds the single styles given to views and texts.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

// So that the footer sits at the bottom of a short level.
const filled = { scrollContentContainer: { flexGrow: 1 } };

/**
 * The container grows and the footer has an automatic top margin, so spare height collects above
 * the button. That works only while the modal's scroll content grows too, which the filled entries
 * under modal provide. At a scale of 1.5, a margin of 14 becomes 21.
 */
export const careGuideSheets = ({ colorScheme, scale }: Theme) => ({
  digitalCareGuide: {
    contentRenderer: {
      h2: { marginBottom: 14 * scale },
      text: { marginBottom: 14 * scale },
      bulletContainer: { marginBottom: 4 * scale },
      bulletItemContainer: { marginBottom: 10 * scale },
    },
    helpLink: { container: { paddingVertical: 10 * scale }, icon: { color: colorScheme.primary } },
    modal: { levelOne: filled, levelTwo: filled },
    ...StyleSheet.create({
      alert: { marginBottom: 14 * scale, marginHorizontal: -20 * scale },
      container: { flexGrow: 1, minHeight: 400 * scale },
      progressText: { color: colorScheme.darkGray, marginBottom: 8 * scale, textTransform: 'uppercase' },
      picture: { alignItems: 'center', marginBottom: 20 * scale, marginTop: 6 * scale },
      footer: { marginTop: 'auto', paddingTop: 20 * scale },
      provider: {
        borderColor: colorScheme.lightGray,
        borderRadius: 12 * scale,
        borderWidth: 1,
        marginTop: 6 * scale,
        paddingHorizontal: 16 * scale,
        paddingTop: 16 * scale,
      },
      providerLabel: { color: colorScheme.darkGray, marginBottom: 8 * scale, textTransform: 'uppercase' },
      phone: { alignItems: 'flex-start', marginTop: 4 * scale },
      divider: { backgroundColor: colorScheme.lightGray, height: 1, marginTop: 12 * scale },
      video: { marginBottom: 10 * scale },
    }),
  },
});
