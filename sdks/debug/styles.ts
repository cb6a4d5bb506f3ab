import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

const iconButton = {
  alignItems: 'center',
  height: MIN_TOUCH_TARGET,
  justifyContent: 'center',
  width: MIN_TOUCH_TARGET,
} as const;

const analyticsLogStyles = ({ scale }: Theme) => StyleSheet.create({ instructions: { marginBottom: 20 * scale } });

const debugStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    buildInfoRow: {
      columnGap: 16 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginBottom: 8 * scale,
    },
    cardButton: { marginBottom: 0, marginTop: 10 * scale },
    environmentLabel: { flexWrap: 'wrap', justifyContent: 'space-between' },
    featureFlagRow: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: layout.paddingHorizontal },
    flagName: { fontSize: 13 * scale },
    flagToggle: { flex: 1, marginBottom: 0 },
    lineContainer: { backgroundColor: colorScheme.gray, height: 1 },
    overridenIcon: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    overrideMarker: iconButton,
    search: { marginBottom: 0 },
    section: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 16 * scale },
    sectionCard: { marginBottom: 0 },
    toggleOption: { marginBottom: 0 },
  });

const logsStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    deleteIcon: { color: colorScheme.error, height: 22 * scale, width: 22 * scale },
    filter: { flex: 1 },
    headerButton: iconButton,
    logContainer: {
      borderTopColor: colorScheme.gray,
      borderTopWidth: StyleSheet.hairlineWidth,
      gap: 4 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 10 * scale,
    },
    logHeader: { alignItems: 'center', flexDirection: 'row', gap: 10 * scale, justifyContent: 'space-between' },
    logTitle: { flex: 1, minWidth: 0 },
    secondary: { color: colorScheme.darkerGray },
    shareIcon: { color: colorScheme.primary, height: 22 * scale, width: 22 * scale },
    toolbar: { gap: 10 * scale, paddingHorizontal: layout.paddingHorizontal, paddingVertical: 12 * scale },
    toolbarRow: { alignItems: 'center', flexDirection: 'row', gap: 4 * scale },
  });

const requestLogDetailStyles = ({ layout, scale }: Theme) =>
  StyleSheet.create({
    logDetailsMain: { gap: 8 * scale, paddingHorizontal: layout.paddingHorizontal, paddingVertical: 16 * scale },
    page: { paddingHorizontal: 0, paddingTop: 0 },
  });

export const defaultStyles = (theme: Theme) => ({
  analyticsLog: analyticsLogStyles(theme),
  debug: debugStyles(theme),
  logs: logsStyles(theme),
  requestLogDetail: requestLogDetailStyles(theme),
});

export type DebugStyles = ReturnType<typeof defaultStyles>;
