/*
 * Turns the theme's colors into the sheets of the inline, page and banner alerts. The inline and
 * page sheets hold a full base look with the info icon, and named layers that list only what
 * differs from it. The exported name lists type those layers, and PageAlert hands its list to
 * applyLayers to choose among them. The banner has one look and so no layers.
 */
import { StyleSheet, type Insets, type ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ErrorIcon, InfoIcon, SuccessIcon, WarningIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import {
  centered,
  closeHitSlop,
  closeIconSize,
  MIN_TOUCH_TARGET,
  scaled,
  spacing,
  square,
} from '../../theming/metrics';
import type { IconStyle, Layered, TextPart } from '../../theming/types';

/**
 * InlineAlertSheet takes its layer names from this list, so a new name belongs both here and in
 * the sheet. `endsInLink` and `stacked` both set the content's `paddingBottom`, so the result for
 * an alert with both depends on which is applied last.
 */
export const inlineAlertVariants = ['error', 'success', 'endsInLink', 'stacked'] as const;
/**
 * There is no 'info' here because the base styles are already its look: the flag `{ info: true }`
 * from PageAlert matches no layer.
 */
export const pageAlertVariants = ['error', 'success', 'warning'] as const;

/**
 * The parts keep the same names in all three sheets. PageAlert passes its whole sheet to
 * AlertCloseButton, so a part renamed in one sheet only would no longer fit there.
 */
export interface CloseParts {
  closeButton: ViewStyle;
  closeHitSlop: Insets;
  closeIcon: IconStyle;
}

type InlineAlertSheet = Layered<
  CloseParts & {
    /**
     * A component rather than a style, so that a layer can change the drawing together with its
     * color.
     */
    AlertIcon: IconComponent;
    colorBar: ViewStyle;
    container: ViewStyle;
    contentContainer: ViewStyle;
    icon: IconStyle;
    offlineBody: TextPart;
    offlineTitle: TextPart;
  },
  (typeof inlineAlertVariants)[number]
>;

type PageAlertSheet = Layered<
  CloseParts & {
    AlertIcon: IconComponent;
    alertIcon: IconStyle;
    /**
     * A view of its own, since its low opacity would fade the icon and the texts too if it were
     * set on `container`.
     */
    background: ViewStyle;
    bodyText: TextPart;
    container: ViewStyle;
    infoContainer: ViewStyle;
    /** Under `container`, when the alert stands within a page's side padding. */
    inset: ViewStyle;
    titleText: TextPart;
  },
  (typeof pageAlertVariants)[number]
>;

interface BannerAlertSheet extends CloseParts {
  backdrop: ViewStyle;
  bodyText: TextPart;
  headlineContainer: ViewStyle;
  headlineText: TextPart;
  icon: IconStyle;
  tooltipContainer: ViewStyle;
}

/**
 * The touch area is sized apart from the icon centered in it. Where a sheet adds negative margins,
 * the area reaches into the padding around it and takes less room in the layout than it offers to
 * a finger.
 */
const closeTarget = { ...centered, height: MIN_TOUCH_TARGET, width: MIN_TOUCH_TARGET };

export function makeInlineAlertStyles({ inlineAlert: { base, error, success } }: ComponentsColors): {
  inlineAlert: InlineAlertSheet;
} {
  // Gives only the icon and two colors; the icon's size and position stay in the base. `typeof
  // error` requires the success colors to have the same shape.
  const variant = ({ colorbar, iconFill }: typeof error, AlertIcon: IconComponent) => ({
    AlertIcon,
    colorBar: { backgroundColor: colorbar },
    icon: { color: iconFill },
  });

  // The icon and the color bar are positioned absolutely, so the content's left margin of
  // `scaled(45)` is what keeps the text clear of them. `overflow: 'hidden'` cuts the bar's square
  // corners to the container's rounding. In `stacked` the side margin shrinks and a top padding of
  // `scaled(50)` makes the room instead.
  return {
    inlineAlert: {
      AlertIcon: InfoIcon,
      closeButton: { ...closeTarget, marginLeft: -spacing.u10, marginRight: spacing.u5, marginTop: scaled(8) },
      closeHitSlop,
      closeIcon: { ...closeIconSize, color: base.closeIconFill },
      colorBar: { backgroundColor: base.colorbar, bottom: 0, left: 0, position: 'absolute', top: 0, width: spacing.u5 },
      container: {
        backgroundColor: base.background,
        borderColor: base.border,
        borderRadius: scaled(8),
        borderWidth: 1,
        flexDirection: 'row',
        marginBottom: spacing.u30,
        overflow: 'hidden',
      },
      contentContainer: { flex: 1, marginLeft: scaled(45), paddingRight: spacing.u20, paddingVertical: spacing.u20 },
      icon: { ...square(20), color: base.iconFill, left: spacing.u15, position: 'absolute', top: spacing.u20 },
      offlineBody: { marginBottom: spacing.u10 },
      offlineTitle: { marginBottom: scaled(4) },
      error: variant(error, ErrorIcon),
      success: variant(success, SuccessIcon),
      // A link has room of its own around its label.
      endsInLink: { contentContainer: { paddingBottom: scaled(8) } },
      // Large text needs the whole width, and goes below the icon and the close button.
      stacked: {
        closeButton: { position: 'absolute', right: 0, top: 0 },
        contentContainer: {
          marginLeft: spacing.u15,
          paddingBottom: spacing.u20,
          paddingRight: spacing.u10,
          paddingTop: scaled(50),
        },
      },
    },
  };
}

export function makePageAlertStyles({ pageAlert: { base, error, success, warning } }: ComponentsColors): {
  pageAlert: PageAlertSheet;
} {
  // Unlike the inline variant, this colors the whole background. It gives no opacity, which has to
  // come from the base.
  const variant = ({ background, iconFill }: typeof error, AlertIcon: IconComponent) => ({
    AlertIcon,
    alertIcon: { color: iconFill },
    background: { backgroundColor: background },
  });

  // The `background` part lies over the container's own color at an opacity of 0.05, so a strong
  // theme color shows as a light tint. `inset` needs `overflow: 'hidden'` because that tint fills
  // the alert to its square corners.
  return {
    pageAlert: {
      AlertIcon: InfoIcon,
      alertIcon: { ...square(24), color: base.iconFill },
      background: { ...StyleSheet.absoluteFill, backgroundColor: base.background, opacity: 0.05 },
      bodyText: {},
      closeButton: { ...closeTarget, marginLeft: spacing.u5, marginRight: -spacing.u10, marginVertical: -spacing.u10 },
      closeHitSlop,
      closeIcon: { ...closeIconSize, color: base.closeIconFill },
      container: {
        alignItems: 'flex-start',
        backgroundColor: base.container,
        flexDirection: 'row',
        padding: spacing.u20,
      },
      infoContainer: { flex: 1, marginLeft: spacing.u10, paddingTop: scaled(3), rowGap: spacing.u5 },
      inset: { borderRadius: scaled(12), marginBottom: spacing.u15, overflow: 'hidden' },
      titleText: { marginBottom: 0 },
      error: variant(error, ErrorIcon),
      success: variant(success, SuccessIcon),
      warning: variant(warning, WarningIcon),
    },
  };
}

/**
 * The shadow color must be a six-digit hex value, because `33` is appended as its alpha: `#000000`
 * becomes `#00000033`, and hex 33 is 51 of 255, or 20%. The wider `paddingRight` wins over
 * `padding` on that side and keeps the text from running under the close button, which is out of
 * the layout flow.
 */
export const makeBannerAlertStyles = ({
  bannerAlert: colors,
}: ComponentsColors): { bannerAlert: BannerAlertSheet } => ({
  bannerAlert: {
    backdrop: { backgroundColor: colors.backdrop, flex: 1 },
    bodyText: { color: colors.bodyText },
    closeButton: { ...closeTarget, position: 'absolute', right: 0, top: 0 },
    closeHitSlop,
    closeIcon: { ...square(16), color: colors.iconFill },
    headlineContainer: { alignItems: 'center', flexDirection: 'row', marginBottom: spacing.u10 },
    headlineText: { color: colors.headlineText, flexShrink: 1, letterSpacing: 0, marginBottom: 0 },
    icon: { ...square(20), color: colors.iconFill, marginRight: spacing.u10 },
    tooltipContainer: {
      backgroundColor: colors.tooltipBackground,
      borderRadius: spacing.u10,
      bottom: scaled(35),
      boxShadow: `0 2px 8px ${colors.tooltipShadow}33`,
      left: spacing.u20,
      padding: spacing.u20,
      paddingRight: scaled(45),
      position: 'absolute',
      right: spacing.u20,
      zIndex: 1,
    },
  },
});
