/*
 * Builds the style sheets of the details screen from the host theme, one factory per part of the
 * screen. Colours and the horizontal page padding come straight from the theme, while gaps, icon
 * sizes and the other paddings are multiplied by scale: at scale 1.5 a padding of 22 becomes 33.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const preventiveCareGuideStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    header: {
      alignItems: 'center',
      backgroundColor: colorScheme.primary,
      justifyContent: 'center',
      overflow: 'hidden',
    },
    section: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 22 * scale },
    text: { color: colorScheme.black },
  });

export const preventiveCareGuideProviderStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    band: {
      backgroundColor: colorScheme.lightGray,
      flexDirection: 'row',
      gap: 12 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 24 * scale,
    },
    column: { alignItems: 'center', flex: 1, gap: 10 * scale },
    icon: { color: colorScheme.white, height: 35 * scale, width: 35 * scale },
    label: { textAlign: 'center' },
  });

/**
 * The line takes the height left in its column through flex and stays 1 wide at every scale. The
 * texts start at 55% of the row and grow, so a sibling that does not fit beside them wraps below.
 */
export const serviceDetailsHistoryStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    item: { flexDirection: 'row', gap: 12 * scale },
    title: { marginBottom: 12 * scale },
    timeline: { alignItems: 'center' },
    check: { color: colorScheme.white, height: 14 * scale, width: 14 * scale },
    line: { backgroundColor: colorScheme.gray, flex: 1, width: 1 },
    body: {
      alignItems: 'flex-start',
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 8 * scale,
      paddingBottom: 12 * scale,
    },
    rule: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: StyleSheet.hairlineWidth,
      marginBottom: 12 * scale,
    },
    texts: { flexBasis: '55%', flexGrow: 1, gap: 2 * scale },
  });

/**
 * D, DUE and UPCOMING are looked up by status value in ServiceStatusLabel, so a renamed key loses
 * its background.
 */
export const serviceStatusLabelStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    box: { borderRadius: 5 * scale, maxWidth: '100%', paddingHorizontal: 8 * scale, paddingVertical: 3 * scale },
    D: { backgroundColor: colorScheme.success },
    DUE: { backgroundColor: colorScheme.error },
    UPCOMING: { backgroundColor: colorScheme.pending },
    labelText: { color: colorScheme.white, fontWeight: '600', textTransform: 'uppercase' },
  });
