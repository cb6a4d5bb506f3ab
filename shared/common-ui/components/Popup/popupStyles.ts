/*
 * Builds the popup's sheet from the theme's backdrop and popup colors. The card and its content
 * area may both shrink, so a long message gives up height and scrolls, while the scroll view does
 * not grow, so a short message leaves the card small.
 */
import { Dimensions, type ColorValue, type ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled, spacing } from '../../theming/metrics';
import type { Overrides, TextPart } from '../../theming/types';
import type { ButtonSheet } from '../Button/buttonStyles';

interface PopupSheet {
  backdropColor: ColorValue;
  /**
   * Overrides for the answers' own button sheet. The buttons share the row by growing and
   * shrinking, and the minimum width in `compact` makes them wrap when two do not fit.
   */
  button: Overrides<ButtonSheet>;
  /**
   * The negative side margin cancels the buttons' own, so the outer ones line up with the card's
   * content. `wrap-reverse` stacks later lines above earlier ones: of two answers that do not fit
   * side by side, the second ends up on top.
   */
  buttonsContainer: ViewStyle;
  /**
   * The height limit is worked out when the sheet is made: a window 800 high gives 480.
   */
  contentContainer: ViewStyle;
  horizontalRule: ViewStyle;
  messageText: TextPart;
  modalContentContainer: ViewStyle;
  popupContainer: ViewStyle;
  scrollContainer: ViewStyle;
  titleText: TextPart;
}

export const makePopupStyles = ({ backdrop, popup }: ComponentsColors): { popup: PopupSheet } => ({
  popup: {
    backdropColor: backdrop.backdrop,
    button: {
      container: { flexGrow: 1, flexShrink: 1, marginBottom: 0, marginHorizontal: spacing.u5, marginTop: spacing.u10 },
      compact: { container: { minWidth: scaled(120) } },
    },
    buttonsContainer: { flexDirection: 'row', flexWrap: 'wrap-reverse', marginHorizontal: -spacing.u5 },
    contentContainer: { flexShrink: 1, maxHeight: 0.6 * Dimensions.get('window').height },
    horizontalRule: { borderTopColor: popup.buttonsContainer, borderTopWidth: 1, marginBottom: spacing.u5 },
    messageText: { color: popup.messageText, letterSpacing: 0.07, marginBottom: spacing.u10, textAlign: 'center' },
    modalContentContainer: { ...centered, flex: 1, margin: 0, padding: spacing.u20 },
    popupContainer: {
      backgroundColor: popup.popupContainer.popupBackgroundColor,
      borderRadius: scaled(16),
      boxShadow: `0 -8px 24px ${popup.popupContainer.popupShadowColor}`,
      flexShrink: 1,
      justifyContent: 'center',
      maxWidth: scaled(400),
      padding: spacing.u20,
      paddingBottom: scaled(23),
      width: '100%',
    },
    scrollContainer: { flexGrow: 0 },
    titleText: { color: popup.titleText, letterSpacing: 0.07, marginBottom: spacing.u10, textAlign: 'center' },
  },
});
