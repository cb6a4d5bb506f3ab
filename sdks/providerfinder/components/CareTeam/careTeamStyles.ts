/*
 * Builds the styles of the care team components from the host's theme, as one object with a group
 * per component. The colours, the horizontal page padding and the scale factor come from the
 * theme, so a new theme needs a new call. Most distances are written as a base number times the
 * scale, while border widths stay as they are. Flat groups go through StyleSheet.create, and
 * groups that nest styles for the inner parts of a component stay plain objects, because
 * StyleSheet.create takes one level of named styles. Some groups combine both by spreading the
 * created sheet into the plain object.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { square } from '@ui';

/**
 * Base radius before scaling: with a scale of 1.5 the corners of planButtonBorder get 15. The
 * border width beside it is a plain 1 and does not grow.
 */
const PLAN_BUTTON_RADIUS = 10;

/** The people of a care team, and what lists, explains and changes them. */
export function careTeamPeopleStyles({ colorScheme, layout, scale }: Theme) {
  // Only colours used under their own name are taken out here; the others, such as lightGray,
  // secondary and utility1, are read from colorScheme where they are needed.
  const { darkGray, error, gray, midDarkGray, primary, white } = colorScheme;
  // The look that careTeamAdvocates and careTeamItem share, so a change here shows in both. Each
  // spreads it and then adds its own keys; a key added there with a name from this object would
  // replace the whole entry, since a spread does not merge nested styles. The empty description
  // keeps that key present for whoever reads it. The distances follow the scale: at 1.5 the row
  // padding of 14 becomes 21 and the gap of 10 becomes 15.
  const card = {
    addressText: { color: darkGray },
    cardRow: { columnGap: 10 * scale, flexDirection: 'row', padding: 14 * scale },
    container: { marginBottom: 0, padding: 0 },
    content: { flex: 1, rowGap: 4 * scale },
    description: {},
    footer: { paddingBottom: 10 * scale, paddingHorizontal: 14 * scale, rowGap: 8 * scale },
    image: square(44),
    phoneLink: { minHeight: 24 * scale },
    tag: { alignSelf: 'flex-start' },
  } as const;

  // The keys are the contract with the components, so renaming one needs the same change where it
  // is read. In careTeamHeader and the other mixed groups the created sheet is spread last and
  // would win over a plain entry of the same name. The negative bottom margin of careTeamlink
  // pulls what follows up by 12 times the scale. paddingTop10 follows the page's horizontal
  // padding, not a fixed 10. In myCareTeam the overlay fills its parent and has a zIndex of 1,
  // which puts it above siblings without one, and its white background hides them.
  return {
    addCareTeamButton: {
      added: { width: '100%' },
      careTeamlink: { alignSelf: 'flex-start', marginBottom: -12 * scale },
      drawerButton: { marginTop: 30 * scale },
      // With large text each takes a line of its own.
      multipleButtons: { flexGrow: 1, marginBottom: 0 },
      singleButton: { marginBottom: 0, minWidth: '50%' },
    },
    careTeamAdvocates: { ...card, name: { color: primary } },
    careTeamDetailsDrawer: StyleSheet.create({
      section: { marginBottom: 16 * scale },
      sectionHeader: { marginBottom: 6 * scale },
    }),
    careTeamHeader: {
      userToggleInverted: {
        container: {
          borderBottomColor: primary,
          borderBottomWidth: 1,
          paddingBottom: 5 * scale,
          paddingHorizontal: layout.paddingHorizontal,
          paddingTop: 20 * scale,
        },
        moreIcon: { color: white },
        selectedMemberNameText: { color: white },
        userAvatar: {
          initialsText: { color: white },
          selected: { initialsText: { color: primary }, user: { backgroundColor: white, borderColor: white } },
          user: { backgroundColor: primary, borderColor: white },
        },
      },
      ...StyleSheet.create({
        buttonIcon: { color: white, ...square(24) },
        buttonLabel: { color: white, flexShrink: 1 },
        container: { backgroundColor: primary, paddingBottom: 14 * scale },
        paddingTop10: { paddingTop: layout.paddingHorizontal },
        planButton: { backgroundColor: colorScheme.utility1, borderColor: colorScheme.utility1 },
        planButtonBorder: {
          alignItems: 'center',
          borderRadius: PLAN_BUTTON_RADIUS * scale,
          borderWidth: 1,
          columnGap: 10 * scale,
          flexDirection: 'row',
          marginHorizontal: layout.paddingHorizontal,
          paddingHorizontal: 12 * scale,
          paddingVertical: 13 * scale,
        },
      }),
    },
    careTeamItem: {
      ...card,
      enabledMemberName: { color: primary },
      healthSystemLink: { container: { alignSelf: 'flex-start', marginBottom: 0 } },
    },
    careTeamList: {
      action: { marginBottom: 0 },
      removeIcon: { color: error },
      removeLink: { color: error },
      ...StyleSheet.create({
        careTeamListContainer: { backgroundColor: colorScheme.lightGray, padding: 20 * scale, rowGap: 20 * scale },
        entries: { rowGap: 10 * scale },
        section: { rowGap: 10 * scale },
      }),
    },
    careTeamMembers: {
      infoCardContainer: { alignItems: 'center', marginBottom: 0, rowGap: 10 * scale },
      ...StyleSheet.create({
        container: { marginVertical: 14 * scale, rowGap: 10 * scale },
        infoCardDescription: { textAlign: 'center' },
        infoCardIcon: { color: midDarkGray, ...square(64) },
        moreInfoLink: { alignSelf: 'flex-start', marginBottom: 0 },
        title: { textTransform: 'uppercase' },
        viewCareTeamButton: { marginBottom: 0 },
      }),
    },
    careTeamPhoneLink: StyleSheet.create({ container: {}, contactInstructions: { marginBottom: 6 * scale } }),
    editCareTeam: {
      scrollView: {
        container: { backgroundColor: colorScheme.secondary },
        contentContainer: { backgroundColor: colorScheme.lightGray, flexGrow: 1 },
      },
    },
    healthSystemLink: { navigationLink: { container: { paddingVertical: 15 * scale } } },
    healthSystemProvider: {
      mainCardHeaderText: { color: colorScheme.secondary, lineHeight: 22 * scale, marginTop: 16 * scale },
      navigationLink: { container: { paddingVertical: 15 * scale } },
    },
    healthSystemsInfo: {
      button: { container: { marginTop: 'auto' } },
      ...StyleSheet.create({
        callButton: { color: primary },
        cardHeaderText: { flexShrink: 1 },
        content: { flexGrow: 1 },
        mainCardHeaderText: { color: colorScheme.secondary, marginTop: 16 * scale },
        memberServicesContainer: {
          alignItems: 'center',
          borderBottomColor: gray,
          borderBottomWidth: 0.5,
          columnGap: 10 * scale,
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          paddingBottom: 16 * scale,
        },
      }),
    },
    myCareTeam: StyleSheet.create({
      editCareteamOverlay: { ...StyleSheet.absoluteFill, backgroundColor: white, zIndex: 1 },
      content: { backgroundColor: colorScheme.lightGray, flexGrow: 1 },
      infoSection: {
        backgroundColor: white,
        paddingHorizontal: layout.paddingHorizontal,
        paddingVertical: 20 * scale,
        rowGap: 6 * scale,
      },
      link: { alignSelf: 'flex-start', marginBottom: 0 },
      screen: { flex: 1 },
    }),
    renameProviderDrawer: StyleSheet.create({ name: { marginBottom: 14 * scale } }),
    pcpInfoDrawer: StyleSheet.create({
      descriptionOne: { marginBottom: 10 * scale },
      listItem: { marginBottom: 10 * scale },
      searchForPcp: { marginTop: 10 * scale },
      subTitle: { marginBottom: 10 * scale, marginTop: 16 * scale },
    }),
  } as const;
}
