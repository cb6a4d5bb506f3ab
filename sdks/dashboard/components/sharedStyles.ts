/*
 * Builds the styles that dashboard widgets have in common: card frames, card headers, sections,
 * section headers and the loading container. Colours come from the theme's scheme and most sizes
 * from its scale, so a changed theme needs a new call. Widgets ask the dashboard context for
 * groups such as dashboardSection by the names used here, so renaming a group or a style means
 * changing its readers too.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The margins are meant to add up: a card alone has 24 below it, while one with inSection has 12
 * and the section's container adds 12, again 24 at a scale of 1. The minimum heights of 44 and the
 * divider's height of 1 are not scaled, so a small scale does not shrink them. ctaCard stays
 * outside StyleSheet.create because it groups styles by part of the card; the spread puts it
 * beside the flat styles in one object.
 */
export const frameSheets = ({ colorScheme, scale }: Theme) => ({
  dashboardCard: StyleSheet.create({
    card: { marginBottom: 24 * scale, shadowOpacity: 0.08 },
    // The section adds the rest of the gap.
    inSection: { marginBottom: 12 * scale },
  }),
  dashboardCardHeader: StyleSheet.create({
    title: {
      fontSize: 20 * scale,
      marginBottom: 6 * scale,
      marginTop: 6 * scale,
      textAlign: 'center',
    },
    subtitle: { color: colorScheme.darkGray, marginBottom: 14 * scale, textAlign: 'center' },
    extraSpacing: { marginHorizontal: 24 * scale },
    divider: { backgroundColor: colorScheme.gray, height: 1, marginBottom: 10 * scale, marginHorizontal: 95 * scale },
  }),
  dashboardSection: {
    ...StyleSheet.create({
      container: { marginBottom: 12 * scale },
      footer: {
        alignItems: 'center',
        backgroundColor: colorScheme.utility5,
        borderBottomLeftRadius: 12 * scale,
        borderBottomRightRadius: 12 * scale,
        columnGap: 7 * scale,
        flexDirection: 'row',
        minHeight: 44,
        paddingHorizontal: 15 * scale,
        paddingVertical: 9 * scale,
      },
      footerIcon: { color: colorScheme.utility3, height: 18 * scale, width: 18 * scale },
      footerText: { color: colorScheme.utility3, flex: 1 },
    }),
    ctaCard: {
      card: { container: { marginBottom: 12 * scale, shadowOpacity: 0.08 } },
      headerContainer: { alignItems: 'center', padding: 14 * scale },
      iconContainer: { backgroundColor: colorScheme.utility5, elevation: 0, shadowOpacity: 0 },
      icon: { color: colorScheme.primary, height: 22 * scale, width: 22 * scale },
      textContainer: { marginHorizontal: 12 * scale, rowGap: 3 * scale },
      subtitleText: { color: colorScheme.darkGray },
      rightIcon: { marginTop: 0 },
      footerContainer: { backgroundColor: colorScheme.utility5 },
      footerIcon: { color: colorScheme.utility3 },
      footerText: { color: colorScheme.utility3 },
    } as const,
  },
  dashboardSectionHeader: StyleSheet.create({
    container: {
      alignContent: 'center',
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginBottom: 4 * scale,
      minHeight: 44,
    },
    title: { color: colorScheme.secondary, flexShrink: 1, fontSize: 20 * scale, marginBottom: 0 },
    linkIcon: { color: colorScheme.midDarkGray },
    // Some brands' link color is too faint on the home screen's tint.
    linkLabel: { color: colorScheme.info },
    programsLinkIcon: { color: colorScheme.primary },
    customKestrovaRxHeader: { color: colorScheme.darkGray, marginBottom: 16 * scale },
  }),
  widgetErrorBoundary: StyleSheet.create({ loadingContainer: { justifyContent: 'center' } }),
});
