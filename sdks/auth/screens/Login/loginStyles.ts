/*
 * Builds the login screen's style sheet from the host's theme. Text and icons scale with the
 * theme, while touch targets keep their unscaled minimum, so a small scale shrinks an icon but not
 * the area that takes the press. The content column fills the width up to its maximum and then
 * stays centred, and inside it the hero grows to take the free height.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { FontFamily, MIN_TOUCH_TARGET } from '@ui';

/**
 * The menu button's background appends an alpha byte to the theme's white: 1F is 31 of 255, about
 * 12 percent opacity, so the theme has to give that color as six hex digits. The tagline reserves
 * 44 units, two lines of 22, so a one-line text takes the same height as a two-line one.
 */
export const loginStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.secondary, flex: 1, overflow: 'hidden' },
    fill: { flex: 1 },
    untouchable: { pointerEvents: 'none' },
    dimmed: { opacity: 0.5 },
    scroll: { backgroundColor: 'transparent' },
    content: {
      alignSelf: 'center',
      flexGrow: 1,
      maxWidth: 480 * scale,
      overflow: 'hidden',
      paddingBottom: 16 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 12 * scale,
      width: '100%',
    },
    topBar: { alignItems: 'flex-end', minHeight: MIN_TOUCH_TARGET },
    menuButton: {
      alignItems: 'center',
      backgroundColor: `${colorScheme.white}1F`,
      borderRadius: MIN_TOUCH_TARGET,
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    menuIcon: { color: colorScheme.white, height: 22 * scale, width: 22 * scale },
    updateDot: {
      backgroundColor: colorScheme.dataVis9,
      borderRadius: 6,
      height: 12,
      position: 'absolute',
      right: 0,
      top: 0,
      width: 12,
    },
    hero: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', paddingBottom: 32 * scale },
    logo: { height: 91 * scale, pointerEvents: 'none', width: 91 * scale },
    player: { height: '100%', width: '100%' },
    heroTexts: { alignItems: 'center', alignSelf: 'stretch', marginTop: 18 * scale },
    wordmark: {
      color: colorScheme.white,
      fontFamily: FontFamily.ComfortaaBold,
      fontSize: 32 * scale,
      lineHeight: 40 * scale,
      marginBottom: 8 * scale,
      textAlign: 'center',
    },
    tagline: {
      color: colorScheme.utility5,
      lineHeight: 22 * scale,
      maxWidth: 270 * scale,
      minHeight: 44 * scale,
      textAlign: 'center',
    },
    idCardLink: {
      alignItems: 'center',
      alignSelf: 'center',
      flexDirection: 'row',
      gap: 10 * scale,
      minHeight: MIN_TOUCH_TARGET,
    },
    idCard: { height: 22 * scale, width: 33 * scale },
    linkText: { color: colorScheme.white, flexShrink: 1, textAlign: 'center' },
  });
