/*
 * Builds the styles of the whole booking flow from the theme of the host, so colours and most
 * sizes follow its colour scheme and scale. The result is grouped by component. The group names
 * match those that components pass to useProviderFinderContext, such as bookAppointmentButton, so
 * renaming a group or a style here has to go along with a change in the component that reads it.
 * The function keeps no state and builds new objects at each call, which makes it worth calling
 * once per theme rather than at each render.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET, square } from '@ui';

/** The button, the drawer and its steps. */
export function bookingFlowStyles({ colorScheme, scale }: Theme) {
  /** On a portrait. Its fill says how the provider stands to the network. */
  const badge = {
    alignItems: 'center',
    borderColor: colorScheme.white,
    borderRadius: 100,
    borderWidth: 1 * scale,
    justifyContent: 'center',
    position: 'absolute',
  } as const;

  // Entries with a further level, such as buttonStyle or drawer, stay outside StyleSheet.create,
  // because they hold a style for an inner part of a shared component and are not styles
  // themselves. The two iconCircleContainer entries spread badge first and then add their own size
  // and offset, which place the badge absolutely on portraits of different sizes. In the provider
  // card, the top padding and the negative margin of the avatar belong together: at a scale of 1.5
  // they are 15 and -15, so change both or neither. Round icon buttons take half of
  // MIN_TOUCH_TARGET as their radius, which keeps them circles if that size changes.
  return {
    appointmentProviderCard: {
      card: {
        container: { backgroundColor: colorScheme.lighterGray, padding: 0, paddingTop: 10 * scale, width: '100%' },
      },
      ...StyleSheet.create({
        avatar: { marginTop: -10 * scale },
        content: { alignItems: 'center', padding: 16 * scale, rowGap: 6 * scale },
        iconCircleContainer: { ...badge, ...square(17), left: 63 * scale, top: 63 * scale },
        innIcon: { color: colorScheme.white, height: 12 * scale, width: 16 * scale },
        oonIcon: { color: colorScheme.white, height: 12 * scale, marginTop: -2 * scale, width: 16 * scale },
        providerSpecialtyTitle: { color: colorScheme.darkerGray, textAlign: 'center' },
        title: { textAlign: 'center' },
      }),
    },
    appointmentTypeToggle: StyleSheet.create({ container: { marginBottom: 20 * scale } }),
    bookAppointmentButton: {
      buttonStyle: { container: { marginBottom: 0 } },
      ...StyleSheet.create({
        buttonContainer: { alignItems: 'center' },
        container: {
          backgroundColor: colorScheme.lightestGray,
          paddingHorizontal: 26 * scale,
          paddingVertical: 16 * scale,
        },
        message: { marginBottom: 47 * scale, marginTop: 16 * scale },
      }),
    },
    bookAppointmentDrawer: {
      drawer: { drawerContainer: { container: { height: '85%' } } },
      ...StyleSheet.create({
        drawerContent: { flex: 1 },
        loadingContainer: {
          alignItems: 'center',
          flex: 1,
          justifyContent: 'center',
          padding: 24 * scale,
          rowGap: 16 * scale,
        },
      }),
    },
    bookingFormScreen: StyleSheet.create({
      content: { paddingBottom: 24 * scale, paddingHorizontal: 0, paddingTop: 5 * scale },
    }),
    confirmationScreen: StyleSheet.create({
      content: { alignItems: 'center', paddingBottom: 24 * scale, paddingHorizontal: 0, rowGap: 12 * scale },
      dateTime: { textAlign: 'center' },
      illustration: square(85),
      message: { alignSelf: 'stretch' },
      textStyle: { textAlign: 'center' },
      title: { textAlign: 'center' },
    }),
    dateRangePicker: StyleSheet.create({
      calendarIcon: { color: colorScheme.primary, ...square(18) },
      container: {
        alignItems: 'center',
        columnGap: 8 * scale,
        flexDirection: 'row',
        justifyContent: 'center',
        marginBottom: 16 * scale,
      },
      dateText: { color: colorScheme.primary, flexShrink: 1, fontWeight: '600', textAlign: 'center' },
      dateTextContainer: {
        alignItems: 'center',
        columnGap: 8 * scale,
        flexDirection: 'row',
        flexShrink: 1,
        minHeight: MIN_TOUCH_TARGET,
        paddingHorizontal: 8 * scale,
      },
      iconButton: {
        alignItems: 'center',
        backgroundColor: colorScheme.lightestGray,
        borderRadius: MIN_TOUCH_TARGET / 2,
        height: MIN_TOUCH_TARGET,
        justifyContent: 'center',
        width: MIN_TOUCH_TARGET,
      },
      iconButtonDisabled: { opacity: 0.5 },
      todayButtonContainer: { alignItems: 'center', marginBottom: 10 * scale, marginTop: 10 * scale },
      weekSelectorIcon: { color: colorScheme.primary, ...square(15) },
    }),
    fhirQuestionnaireRenderer: StyleSheet.create({
      container: {},
      rescheduledContainer: { marginBottom: 20 * scale, opacity: 0.5 },
      teachingTopic: { color: colorScheme.darkGray, fontStyle: 'italic' },
    }),
    patientDropdown: StyleSheet.create({ container: { marginTop: 24 * scale } }),
    patientInfoForm: StyleSheet.create({ container: {} }),
    providerInfoHeader: {
      callLink: { container: { marginBottom: 0 } },
      ...StyleSheet.create({
        address: { color: colorScheme.darkerGray },
        avatarContainer: { alignItems: 'center', rowGap: 6 * scale, width: 64 * scale },
        iconCircleContainer: { ...badge, ...square(16), left: 30 * scale, top: 28 * scale },
        networkStatusText: { color: colorScheme.darkerGray, textAlign: 'center' },
        providerHeader: { columnGap: 12 * scale, flexDirection: 'row' },
        providerInfo: { flex: 1, rowGap: 4 * scale },
        providerName: { color: colorScheme.primary },
        specialty: {},
        stackedAvatar: { columnGap: 12 * scale, flexDirection: 'row', width: 'auto' },
        stackedHeader: { flexDirection: 'column', rowGap: 8 * scale },
        stackedInfo: { flex: 0 },
      }),
    },
    readOnlyField: StyleSheet.create({
      container: { marginBottom: 14 * scale },
      divider: { backgroundColor: colorScheme.gray, height: 1 },
      label: { color: colorScheme.darkerGray, marginBottom: 4 * scale },
      value: { marginBottom: 12 * scale },
    }),
    reviewAppointmentScreen: StyleSheet.create({
      content: { paddingBottom: 16 * scale, paddingHorizontal: 0, paddingTop: 5 * scale },
    }),
    timeSlotList: StyleSheet.create({
      container: { rowGap: 20 * scale },
      dayContainer: { rowGap: 8 * scale },
      dayHeader: {},
      emptyContainer: {
        alignItems: 'center',
        backgroundColor: colorScheme.lighterGray,
        borderRadius: 8,
        columnGap: 12 * scale,
        flexDirection: 'row',
        padding: 16 * scale,
      },
      iconStyle: { color: colorScheme.midDarkGray, ...square(24) },
      noSlotsAvailable: { flex: 1 },
    }),
  };
}
