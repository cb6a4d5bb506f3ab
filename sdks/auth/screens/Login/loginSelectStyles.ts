/*
 * Builds the style sheet for the plan choice from the theme's colors and scale. Base styles such
 * as option, dot and box are meant to be combined with their chosen or checked variants, which
 * hold only what differs and must come after the base.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * Two hex digits after a color set its opacity, which works only if the theme gives six-digit hex
 * colors: 1F is 31 of 255, about 12 percent. Most sizes grow with the scale, so at 1.25 an option
 * is at least 70 high, but MIN_TOUCH_TARGET is used as it is. A chosen dot keeps its size of 22
 * and thickens its border to 7, which leaves a hole of 8 in the middle.
 */
export const loginSelectStyles = ({ colorScheme: { black, primary, secondary, utility1, white }, scale }: Theme) =>
  StyleSheet.create({
    title: { color: white, marginBottom: 16 * scale, textAlign: 'center' },
    options: { gap: 10 * scale },
    option: {
      alignItems: 'center',
      backgroundColor: `${black}1F`,
      borderColor: `${white}47`,
      borderRadius: 16 * scale,
      borderWidth: 1,
      flexDirection: 'row',
      gap: 12 * scale,
      minHeight: 56 * scale,
      paddingHorizontal: 16 * scale,
      paddingVertical: 10 * scale,
    },
    chosenOption: { backgroundColor: white, borderColor: white },
    optionText: { color: white, flex: 1 },
    icon: { color: white, height: 22 * scale, width: 22 * scale },
    onChosen: { color: secondary },
    dot: { borderColor: white, borderRadius: 11 * scale, borderWidth: 1.5, height: 22 * scale, width: 22 * scale },
    chosenDot: { borderColor: primary, borderWidth: 7 * scale },
    state: { marginTop: 10 * scale },
    remember: {
      alignItems: 'center',
      alignSelf: 'center',
      flexDirection: 'row',
      gap: 10 * scale,
      marginVertical: 10 * scale,
      minHeight: MIN_TOUCH_TARGET,
    },
    box: {
      alignItems: 'center',
      borderColor: white,
      borderRadius: 6 * scale,
      borderWidth: 1.5,
      justifyContent: 'center',
      minHeight: 20 * scale,
      minWidth: 20 * scale,
    },
    checkedBox: { backgroundColor: white },
    checkmark: { color: secondary, height: 14 * scale, width: 14 * scale },
    signIn: {
      backgroundColor: utility1,
      borderColor: utility1,
      borderRadius: 27 * scale,
      marginBottom: 8 * scale,
      minHeight: 54 * scale,
    },
    signInDisabled: { backgroundColor: `${utility1}B2`, borderColor: 'transparent' },
    signInDisabledText: { color: `${white}99` },
    link: { alignSelf: 'center', justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, paddingVertical: 8 * scale },
    linkText: { color: white, flexShrink: 1 },
  });
