/*
 * Builds the styles of these steps from the theme, taking border colours from `colorScheme` and
 * multiplying spacing by `scale`. The result is grouped by the screen or component that reads it,
 * such as `pcpStep` for the buttons. Flat styles go through `StyleSheet.create`, while sets nested
 * by part, such as `container`, stay plain objects.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/** The steps of a change of primary doctor, and what starts it. */
export function assignPcpStyles({ colorScheme, scale }: Theme) {
  // Shared by the member and plan steps, so that their alerts keep the same distance. With a
  // `scale` of 1.5 the margin is 21.
  const inlineAlert = { container: { marginVertical: 14 * scale } };

  // The closing `as const` keeps values such as 'row' as literal types, which style props need. In
  // `buttonEven`, two bases of 40% leave a fifth of the row for the gap, and `flexGrow` shares out
  // what remains.
  return {
    assignPcpModal: {
      contentRenderer: { linkContainer: { width: '100%' } },
      multipleButtons: { flexGrow: 1, marginBottom: 0 },
    },
    assignPcpStack: { container: { flex: 1 } },
    memberPcpInfo: StyleSheet.create({
      capitalize: { textTransform: 'capitalize' },
      container: { flexShrink: 1 },
    }),
    pcpSelectChangeReason: StyleSheet.create({ container: { rowGap: 10 * scale } }),
    pcpSelectMember: {
      inlineAlert,
      ...StyleSheet.create({
        lineBreakContainer: {
          borderBottomColor: colorScheme.lightGray,
          borderBottomWidth: 1 * scale,
          paddingVertical: 14 * scale,
        },
      }),
    },
    pcpSelectPcpId: StyleSheet.create({
      planName: { marginTop: 6 * scale },
      radioLabelContainer: { flex: 1 },
      subContainer: { marginTop: 20 * scale, rowGap: 6 * scale },
    }),
    pcpSelectPlan: { contentRenderer: { container: { marginBottom: -25 * scale } }, inlineAlert },
    pcpStep: {
      button: { container: { flexGrow: 1, marginBottom: 0, minWidth: 120 * scale } },
      buttonEven: { container: { flexBasis: '40%' as const, flexGrow: 1, marginBottom: 0 } },
      buttonContainer: {
        columnGap: 10 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        paddingBottom: 20 * scale,
        paddingTop: 24 * scale,
        rowGap: 10 * scale,
      },
    },
    providerActions: {
      container: {
        columnGap: 10 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        marginVertical: 14 * scale,
        rowGap: 10 * scale,
      },
    },
    reviewPcpUpdate: StyleSheet.create({
      lineBreakContainer: { borderTopColor: colorScheme.lightGray, borderTopWidth: 1 },
      planName: {},
      selectedMember: { textTransform: 'capitalize' },
      subContainer: { paddingVertical: 14 * scale, rowGap: 4 * scale },
    }),
  } as const;
}
