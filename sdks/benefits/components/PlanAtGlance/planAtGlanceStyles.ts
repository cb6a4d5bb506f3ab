import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const planAtGlanceStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    costShareCardContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 * scale },
  });

export const costShareCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    circleIcon: { color: colorScheme.white, height: 18 * scale, width: 18 * scale },
    container: {
      alignItems: 'center',
      borderColor: colorScheme.gray,
      borderRadius: 12 * scale,
      borderWidth: 1,
      paddingHorizontal: 6 * scale,
      paddingVertical: 12 * scale,
      rowGap: 8 * scale,
    },
    divided: { borderTopColor: colorScheme.gray, borderTopWidth: 1, paddingTop: 16 * scale },
    lineContainer: { marginBottom: 16 * scale, rowGap: 12 * scale },
  });

export const progressIndicatorStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    completedDot: { backgroundColor: colorScheme.utility7 },
    currentDot: { backgroundColor: colorScheme.white, borderColor: colorScheme.utility7, borderWidth: 2 },
    dot: { backgroundColor: colorScheme.gray, borderRadius: 6 * scale, height: 12 * scale, width: 12 * scale },
    completedLine: { borderColor: colorScheme.utility7 },
    container: { columnGap: 12 * scale, flexDirection: 'row' },
    inProgressLine: { borderColor: colorScheme.gray },
    subContainer: { alignItems: 'center', top: 4 * scale },
    textContainer: { flex: 1, paddingBottom: 16 * scale, rowGap: 6 * scale },
    verticalLine: { borderLeftWidth: 2 * scale, flexGrow: 1 },
    youAreHereContainer: {
      backgroundColor: colorScheme.primary,
      borderRadius: 28 * scale,
      paddingHorizontal: 10 * scale,
      paddingVertical: 2 * scale,
    },
    youAreHereText: { color: colorScheme.white, textTransform: 'uppercase' },
  });
