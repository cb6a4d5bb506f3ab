/*
 * Builds the styles for the badge screens from the theme's colors and scale. `badgeSheets` calls
 * one builder for each part and returns the results under the names that the area's default styles
 * spread into one object. Flat styles go through `StyleSheet.create`; objects that nest a
 * component's own parts, such as `progressBar` and `accordion`, stay plain.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Shared by the landing and the about sheet, so a change here shows in both. At a scale of 1.2 the
 * margin is 18 above and below.
 */
const dividerOf = ({ colorScheme, scale }: Theme) => ({
  borderBottomColor: colorScheme.gray,
  borderBottomWidth: 1,
  marginVertical: 15 * scale,
});

/**
 * `subContainer` takes the width that the illustration leaves, and `textContainer` wraps its
 * children when they don't fit side by side.
 */
const badgeStyles = ({ scale }: Theme) => ({
  ...StyleSheet.create({
    badgeLabel: {},
    container: { alignItems: 'center', columnGap: 15 * scale, flexDirection: 'row' },
    illustration: { height: 75 * scale, width: 75 * scale },
    illustrationContainer: {},
    labelContainer: { marginLeft: 10 * scale },
    progressBarContainer: {
      alignItems: 'center',
      flexDirection: 'row',
      marginBottom: 5 * scale,
      marginTop: 14 * scale,
    },
    subContainer: { flex: 1 },
    textContainer: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    title: { marginBottom: 0 },
  }),
  progressBar: { container: { flexGrow: 1, flexShrink: 1, marginBottom: 0 } },
});

const badgesLandingStyles = (theme: Theme) =>
  StyleSheet.create({
    badgeContainer: { marginBottom: 5 * theme.scale },
    description: { margin: 0, padding: 0 },
    divider: dividerOf(theme),
    innerContainer: { flex: 1 },
    title: { color: theme.colorScheme.utility1 },
  });

const aboutBadgesStyles = (theme: Theme) =>
  StyleSheet.create({
    divider: dividerOf(theme),
    headerContainer: { marginBottom: 5 * theme.scale },
    statusColor: { color: theme.colorScheme.success },
    title: { color: theme.colorScheme.utility1 },
  });

/**
 * In `card`, `paddingVertical` wins over `padding`, so the 10 applies to the left and right only.
 */
const cardAccordionStyles = ({ colorScheme, scale }: Theme) => ({
  accordion: {
    accessoryIcon: { height: 40 * scale, width: 40 * scale },
    container: { borderBottomWidth: 0, borderTopWidth: 0 },
    contentContainer: { backgroundColor: colorScheme.white, paddingHorizontal: 0 },
    icon: {},
  },
  card: { container: { marginBottom: 20, padding: 10, paddingVertical: 0 } },
});

export const badgeSheets = (theme: Theme) => ({
  aboutBadges: aboutBadgesStyles(theme),
  badge: badgeStyles(theme),
  badgesLanding: badgesLandingStyles(theme),
  cardAccordion: cardAccordionStyles(theme),
});
