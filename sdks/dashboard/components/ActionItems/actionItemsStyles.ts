import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { centered } from '@ui';

export const actionItemSheets = ({ colorScheme, scale }: Theme) => ({
  actionItem: StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row' },
    separator: { borderTopColor: colorScheme.lightGray, borderTopWidth: 1 },
    link: { alignItems: 'center', columnGap: 12 * scale, flex: 1, flexDirection: 'row', paddingVertical: 14 * scale },
    iconContainer: {
      ...centered,
      backgroundColor: colorScheme.utility5,
      borderRadius: 20 * scale,
      height: 40 * scale,
      width: 40 * scale,
    },
    icon: { color: colorScheme.primary, height: 22 * scale, width: 22 * scale },
    texts: { flex: 1, rowGap: 3 * scale },
    body: { color: colorScheme.darkGray },
    callToAction: { color: colorScheme.primary },
    chevron: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    remove: { ...centered, height: 44, marginRight: -12 * scale, width: 44 },
    removeIcon: { color: colorScheme.darkGray, height: 18 * scale, width: 18 * scale },
  }),
  actionItemsDrawer: {
    ...StyleSheet.create({ manageAllItemsContainer: { flexGrow: 1, rowGap: 4 * scale } }),
    errorBoundary: { height: 174 * scale },
  },
  actionItemsPaginationLoader: StyleSheet.create({ buttonContainer: { marginTop: 10 * scale } }),
  noActionItemsMessage: StyleSheet.create({
    container: { alignItems: 'center', paddingVertical: 28 * scale, rowGap: 8 * scale },
    icon: { height: 60 * scale, marginBottom: 4 * scale, width: 60 * scale },
    title: { fontSize: 18 * scale, marginBottom: 0, textAlign: 'center' },
    subtitle: { color: colorScheme.darkGray, textAlign: 'center' },
  }),
  widgetActionItems: StyleSheet.create({
    card: { marginBottom: 12 * scale, paddingHorizontal: 14 * scale, paddingVertical: 0, shadowOpacity: 0.08 },
  }),
});
