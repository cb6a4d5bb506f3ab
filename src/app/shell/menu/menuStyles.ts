/*
 * Builds the one style sheet that the menu's components share, from the colours, layout and scale
 * of a theme. Components call menuStyles(theme) on each render and get the same sheet back for the
 * same theme object. Most sizes are multiplied by the scale, while hairlines and border widths
 * stay fixed.
 */
import { StyleSheet } from 'react-native';

import { FontFamily, MIN_TOUCH_TARGET } from '@ui';

import { oncePerTheme } from '../oncePerTheme';

/**
 * The cache goes by the identity of the theme object. A theme changed in place would keep its old
 * sheet, so a new look needs a new object.
 */
export const menuStyles = oncePerTheme(({ colorScheme, layout, scale }) => {
  // The const assertion keeps 'center' and 'row' as literal types; widened to string, they would
  // not fit the style types where the row is spread.
  const row = { alignItems: 'center', flexDirection: 'row', gap: 12 * scale } as const;
  // Width and height are equal and scaled here, so callers pass the bare size: icon(20, white) at
  // a scale of 1.5 gives 30 by 30.
  const icon = (size: number, color: string) => ({ color, height: size * scale, width: size * scale });
  const { white } = colorScheme;
  // Circle, column width and arrow height share this size, which centres the arrow on the circles
  // and not on the names below. At scale 1 it is 46, with a radius of 23.
  const avatarSize = 46 * scale;

  // Two hex digits appended to a colour are its opacity: 33 is 51 of 255, or 20 percent, and 40 is
  // 64 of 255, about 25 percent. This works only while black and white are six-digit hex values.
  // scrollContent and spacer both grow, so in a short menu the spacer takes the free height and
  // pushes the footer down; in a long one it keeps its minimum.
  return StyleSheet.create({
    background: { backgroundColor: colorScheme.primary, flex: 1 },
    // White text needs a darker ground than the light end of some brands' gradients.
    scrim: { ...StyleSheet.absoluteFill, backgroundColor: `${colorScheme.black}33` },
    header: { ...row, paddingBottom: 12 * scale, paddingHorizontal: layout.paddingHorizontal, paddingTop: 20 * scale },
    titles: { flex: 1 },
    title: { color: white, fontFamily: FontFamily.ComfortaaBold, fontSize: 36 * scale, lineHeight: 44 * scale },
    whiteText: { color: white },
    closeButton: {
      alignItems: 'flex-end',
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    closeIcon: icon(28, white),
    divider: { backgroundColor: `${white}40`, height: 1, marginHorizontal: layout.paddingHorizontal },
    scrollContent: { flexGrow: 1, paddingBottom: 24 * scale, paddingHorizontal: layout.paddingHorizontal },
    spacer: { flexGrow: 1, minHeight: 20 * scale },
    version: { color: white, marginTop: 16 * scale, textAlign: 'center' },

    avatars: {
      alignSelf: 'flex-start',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 10 * scale,
      marginTop: 16 * scale,
    },
    avatar: { gap: 4 * scale, width: avatarSize },
    avatarCircle: {
      alignItems: 'center',
      borderColor: white,
      borderRadius: avatarSize / 2,
      borderWidth: 1.5,
      height: avatarSize,
      justifyContent: 'center',
    },
    openAvatarCircle: { backgroundColor: white },
    openInitials: { color: colorScheme.primary },
    avatarLabel: { color: white, textAlign: 'center' },
    avatarArrow: { height: avatarSize, justifyContent: 'center' },
    arrowIcon: icon(13, white),

    sectionHeader: { ...row, marginTop: 8 * scale, minHeight: 48 * scale, paddingVertical: 6 * scale },
    sectionIcon: icon(20, white),
    sectionTitle: { color: white, flex: 1 },
    card: { backgroundColor: white, borderRadius: 16 * scale, overflow: 'hidden' },
    item: { ...row, minHeight: 54 * scale, paddingHorizontal: 16 * scale, paddingVertical: 14 * scale },
    itemRule: { borderTopColor: colorScheme.lightGray, borderTopWidth: 1 },
    itemIcon: icon(22, colorScheme.primary),
    itemTexts: { flex: 1, gap: 2 * scale },
    subLabel: { color: colorScheme.darkGray },
    chevron: icon(18, colorScheme.primary),

    signOut: {
      ...row,
      borderColor: white,
      borderRadius: 24 * scale,
      borderWidth: 1.5,
      justifyContent: 'center',
      minHeight: 48 * scale,
    },
  });
});
