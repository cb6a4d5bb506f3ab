import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { square } from '@ui';

const LIST_PADDING = 10;

/** The list of appointments, one appointment, and what leads to both. */
export function manageAppointmentsStyles({ colorScheme, layout, scale }: Theme) {
  const { primary, white } = colorScheme;
  const padding = LIST_PADDING * scale;

  return {
    appointmentDetails: {
      cancelButton: { backgroundColor: white, borderColor: primary, borderWidth: 1 },
      cancelButtonText: { color: primary },
      primaryButton: { marginBottom: 0 },
      ...StyleSheet.create({
        actionsContainer: { marginTop: 10 * scale, rowGap: 12 * scale },
        container: { paddingBottom: 30 * scale },
        drawerConfirmationMessage: { textAlign: 'center' },
        drawerContent: { paddingBottom: 10 * scale, rowGap: 10 * scale },
        drawerDateTime: { textAlign: 'center' },
        drawerDateTimeStrikethrough: { textAlign: 'center', textDecorationLine: 'line-through' },
        drawerReasonLabel: { marginTop: 16 * scale },
        drawerSuccessContent: { alignItems: 'center', marginBottom: 40 * scale, rowGap: 10 * scale },
        drawerSuccessTitle: { textAlign: 'center' },
      }),
    },
    appointmentDetailSection: StyleSheet.create({
      line: { backgroundColor: colorScheme.lightGray, height: 1, marginVertical: 14 * scale },
      sectionLabel: { marginBottom: 4 * scale },
      sectionValue: {},
    }),
    manageAppointmentCard: StyleSheet.create({ container: { marginBottom: 20 * scale } }),
    manageAppointmentItem: StyleSheet.create({
      cardContent: { alignItems: 'center', columnGap: 10 * scale, flexDirection: 'row', padding },
      chevron: { color: primary, ...square(24) },
      contentColumn: { flex: 1, rowGap: 8 * scale },
      details: { rowGap: 2 * scale },
      detailText: {},
      header: {
        alignItems: 'center',
        columnGap: 10 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        rowGap: 6 * scale,
      },
      providerInfo: { rowGap: 2 * scale },
      providerName: { color: primary },
      timeslotTypeContainer: { alignItems: 'center', columnGap: 8 * scale, flexDirection: 'row', flexGrow: 1 },
      timeslotTypeIconWrapper: {
        alignItems: 'center',
        backgroundColor: colorScheme.utility5,
        borderRadius: 12 * scale,
        justifyContent: 'center',
        ...square(24),
      },
      timeslotTypeText: { flexShrink: 1 },
      userMaleCirlce: { color: primary, ...square(14) },
    }),
    manageAppointments: {
      ...StyleSheet.create({
        contentContainer: { flexGrow: 1, paddingHorizontal: padding, paddingTop: padding },
        emptyContentContainer: { flexGrow: 1, justifyContent: 'center', padding },
        emptyList: { backgroundColor: colorScheme.lighterGray },
        footer: {
          backgroundColor: colorScheme.lighterGray,
          flexGrow: 1,
          marginHorizontal: -padding,
          marginTop: padding,
        },
        footerBottomSpacer: { height: 40 * scale },
        footerDivider: { backgroundColor: colorScheme.gray, height: 1 },
        list: { flex: 1 },
        mainContainer: { backgroundColor: white, flex: 1 },
        tabContainer: { minHeight: 55 * scale },
      }),
      userToggleInverted: {
        container: {
          backgroundColor: primary,
          paddingBottom: 12 * scale,
          paddingHorizontal: layout.paddingHorizontal,
          paddingTop: 16 * scale,
        },
        moreIcon: { color: white },
        selectedMemberNameText: { color: white },
        userAvatar: {
          initialsText: { color: white },
          selected: { initialsText: { color: primary }, user: { backgroundColor: white, borderColor: white } },
          user: { backgroundColor: 'transparent', borderColor: white, borderWidth: 1 },
        },
      },
    },
    manageAppointmentsListFooter: {
      buttonContainer: { marginBottom: 0, width: '80%' },
      buttonText: { color: white },
      ...StyleSheet.create({
        container: { alignItems: 'center', paddingVertical: 24 * scale, rowGap: 10 * scale },
        description: { marginBottom: 8 * scale, textAlign: 'center' },
        icon: { color: colorScheme.midDarkGray, ...square(40) },
        outerContainer: { backgroundColor: colorScheme.lighterGray, padding },
        title: { textAlign: 'center' },
      }),
    },
  } as const;
}
