/*
 * Builds the styles of the program pages, the recommendation tiles and their rows, and the web
 * view and app link screens. Both detail pages start from one shared set of parts and add their
 * own, and the lists of recommendations share one row style that is matched to the padding of the
 * tiles. programStyles gathers it all from a single theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Fills the parent and centres its children on both axes. It does not depend on the theme, so one
 * constant serves several sheets.
 */
const centered = { alignItems: 'center', flex: 1, justifyContent: 'center' } as const;

/** What the page of a program and that of a partner's program share. */
const detailParts = ({ colorScheme, scale }: Theme) =>
  ({
    buttonContainer: { marginTop: 10 * scale },
    contactSection: { marginBottom: 20 * scale, rowGap: 5 * scale },
    container: {},
    headerImage: { backgroundColor: colorScheme.lightGray, height: 200 * scale, width: '100%' },
    hoursLabel: { color: colorScheme.darkestGray, fontWeight: '500' },
    hoursValue: { color: colorScheme.darkGray, textAlign: 'right' },
    section: { marginBottom: 20 * scale },
    sectionBody: { color: colorScheme.darkGray },
    sectionHeading: { color: colorScheme.utility1, marginBottom: 5 * scale },
    title: { color: colorScheme.secondary },
  }) as const;

/**
 * Label and value stand at opposite ends, and the value drops to the next line when both do not
 * fit. The gap is a fixed 15.
 */
const hoursRow = { columnGap: 15, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' } as const;

/**
 * The shared parts are spread first, so a key repeated below them would replace the shared one for
 * this page alone.
 */
const programDetailStyles = (theme: Theme) =>
  StyleSheet.create({
    ...detailParts(theme),
    bulletList: { marginTop: 5 * theme.scale },
    footNote: { color: theme.colorScheme.darkGray, fontSize: 14, marginTop: 10 * theme.scale },
    hoursContainer: hoursRow,
  });

/**
 * Uses the same hours row under another key than the program page does, so the two sets are not
 * interchangeable.
 */
const vendorProgramDetailStyles = (theme: Theme) =>
  StyleSheet.create({
    ...detailParts(theme),
    contactHeading: { color: theme.colorScheme.utility1, marginBottom: 5 * theme.scale },
    contactItem: { marginBottom: 10 * theme.scale },
    hoursRow,
    phoneLink: { marginBottom: 5 * theme.scale },
  });

/**
 * Two tiles fill a row: each needs at least 45%, so two take 90% and a third would need 135% and
 * wraps. They then grow up to the 50% limit, which also keeps a lone last tile at half width. The
 * wholeWidth style lifts both limits and must come after container.
 */
const recommendationTileStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    container: { flex: 1, maxWidth: '50%', minWidth: '45%', padding: 10 * scale },
    illustration: { aspectRatio: undefined, height: '100%' },
    // The height, so that a browser does not draw a picture in its own.
    image: {
      aspectRatio: 16 / 9,
      backgroundColor: colorScheme.lightGray,
      borderRadius: 10 * scale,
      height: 'auto',
      marginBottom: 10 * scale,
      width: '100%',
    },
    noImageContainer: {
      aspectRatio: 57 / 43,
      backgroundColor: colorScheme.gray,
      borderRadius: 10 * scale,
      marginBottom: 10 * scale,
      overflow: 'hidden',
      width: '100%',
    },
    wholeWidth: { maxWidth: '100%', minWidth: '100%' },
  }),
  // Neighbours are equally tall.
  card: { container: { flexGrow: 1 } },
});

/**
 * Offsets the padding of 10 times scale around each tile, so the outer tiles line up with the text
 * above. Change both values together.
 */
const recommendationRow = (scale: number) =>
  ({ flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -10 * scale }) as const;

/**
 * The program row alone is raised by a zIndex, so that what overflows it is drawn above siblings
 * that follow.
 */
export const programStyles = (theme: Theme) => ({
  hraSsoWebview: StyleSheet.create({ container: centered }),
  larkAppLink: StyleSheet.create({ container: centered }),
  programDetail: programDetailStyles(theme),
  programsSsoWebview: StyleSheet.create({ center: centered, container: { flex: 1 } }),
  recommendationTile: recommendationTileStyles(theme),
  recommendedActionPlans: StyleSheet.create({ container: recommendationRow(theme.scale) }),
  recommendedArticles: StyleSheet.create({ container: recommendationRow(theme.scale) }),
  recommendedPrograms: StyleSheet.create({ container: { ...recommendationRow(theme.scale), zIndex: 1 } }),
  vendorProgramDetail: vendorProgramDetailStyles(theme),
});
