/*
 * Holds the fixed starting values of the component tokens: sizes, gaps, text styles and some
 * colors. Values shared by the variants of a component are kept in small constants above the table
 * and spread or referenced inside it. Names such as "labelLarge" are keys of the typography table.
 * Colors are read from the default palette once, when the module loads, so they are plain strings
 * that don't follow a brand by themselves. That is why brand() in themes.ts sets the tokens of
 * emptyState, screenError and stepper again with the brand's own colors.
 */
import type { TokenSets } from '@models/lib/common/theme';

import type { DeepPartial } from '@core/utils';

import { colors } from './colors';

/**
 * Spread first in each variant, so that what follows it wins: compact ends with a border of 0,
 * while multilevel keeps 1 and adds its radius. With the spread last, compact would get its border
 * back.
 */
const accordion = { borderWidth: 1 };

/**
 * The base spreads these values, and the five variants from elevated to tonal all point to this
 * one object, so a change made to one of them in place would show in the others. Transparent is
 * only the starting color: theme.test.ts expects the filled variant of a built theme to have the
 * primary color. "as const" keeps the typography key a literal, where it would otherwise widen to
 * any string.
 */
const button = {
  backgroundColor: colors.transparent,
  paddingHorizontal: 20,
  paddingVertical: 10,
  typographyKey: 'labelLarge',
} as const;

/**
 * The base and the outlined variant both start from these values. Outlined then sets its border to
 * 1, and the paddings of 12 and 6 stay the same, so a change of padding here reaches every kind of
 * chip.
 */
const chip = { borderWidth: 0, paddingHorizontal: 12, paddingVertical: 6 };
/**
 * Kept apart from the plain chip because only the flat variant may have a transparent border
 * color. Put into the shared values, it would also reach the outlined chip, whose border of 1
 * would then be given an invisible color.
 */
const flatChip = { ...chip, borderColor: colors.transparent };

/**
 * Used in seven places: spread into the base, and referenced as it is by the six kinds from error
 * to success. A kind that needs a value of its own should get a spread copy, as the chips do,
 * since editing the shared object changes them all.
 */
const status = { gap: 4, iconSize: 16, typographyKey: 'bodyMedium' } as const;

/**
 * Names the palette entry once for the border and the icon background of the info alert, so the
 * two stay equal. Its text takes a different entry. As a constant it keeps its literal type, so
 * the lookup in the palette is still checked.
 */
const alertBlue = 'Extended Colors/Alert/Blue';

/** What no theme entry decides. */
export const tokens: DeepPartial<TokenSets> = {
  accordion: {
    ...accordion,
    compact: { ...accordion, borderWidth: 0 },
    multilevel: { ...accordion, borderRadius: 12 },
  },
  accountsNavItem: {
    accountTypeVariant: 'titleMedium',
    backgroundColor: colors.transparent,
    balanceAmountVariant: 'titleMediumEmphasis',
    balanceLabelVariant: 'bodySmall',
    dateRangeVariant: 'bodySmall',
    vendorNameVariant: 'bodyMedium',
  },
  alert: {
    borderBottomWidth: 1,
    borderRadius: 12,
    containerBackgroundColor: colors['Schemes/Surface Container Lowest'],
    iconSize: 20,
    paddingHorizontal: 12,
    paddingVertical: 12,
    textVariant: 'bodyMedium',
    info: {
      borderColor: colors[alertBlue],
      iconBackgroundColor: colors[alertBlue],
      textColor: colors['Extended Colors/Alert/On Blue Container'],
    },
    success: {
      borderColor: colors['Extended Colors/Alert/Green'],
      iconBackgroundColor: colors['Extended Colors/Alert/Green'],
    },
    urgent: { iconBackgroundColor: colors['Extended Colors/Alert/Orange'] },
  },
  bottomSheet: {
    backgroundColor: colors['Schemes/Surface Container Lowest'],
    contentPaddingBottom: 24,
    dragHandlerColor: colors['Schemes/Outline'],
    dragHandlerHeight: 4,
    dragHandlerWidth: 32,
    footerBackgroundColor: colors['Schemes/Surface Container Lowest'],
  },
  button: {
    ...button,
    desktopMaxWidth: 320,
    elevated: button,
    filled: button,
    outlined: button,
    text: button,
    tonal: button,
    xs: { iconSize: 16, paddingHorizontal: 12, paddingVertical: 6, typographyKey: 'labelMedium' },
    sm: { iconSize: 18, paddingHorizontal: 16, paddingVertical: 10, typographyKey: 'labelLarge' },
    md: { iconSize: 20, paddingHorizontal: 20, paddingVertical: 12, typographyKey: 'titleMedium' },
    lg: { iconSize: 24, paddingHorizontal: 28, paddingVertical: 16, typographyKey: 'titleLarge' },
    xl: { iconSize: 28, paddingHorizontal: 36, paddingVertical: 20, typographyKey: 'titleLarge' },
  },
  card: {
    mediaHeight: 180,
    paddingVertical: 16,
    subtitleVariant: 'bodyMedium',
    titleVariant: 'titleMedium',
    elevated: { elevation: 2, shadowOffset: { height: 1, width: 0 }, shadowOpacity: 0.16, shadowRadius: 4 },
    outlined: { borderWidth: 1 },
  },
  chip: {
    ...chip,
    disabled: { opacity: 0.5 },
    flat: { ...flatChip, disabled: { opacity: 0.5 } },
    outlined: { ...chip, borderWidth: 1, disabled: { opacity: 0.5 } },
  },
  dialog: {
    actionsGap: 8,
    actionsPaddingBottom: 20,
    actionsPaddingTop: 16,
    contentPaddingVertical: 8,
    marginHorizontal: 20,
    paddingHorizontal: 20,
    titleGap: 12,
  },
  dropdown: {
    borderRadius: 8,
    disabledTextColor: '#33333361',
    helperTextVariant: 'bodySmall',
    itemPaddingHorizontal: 16,
    itemPaddingVertical: 12,
    labelVariant: 'bodySmall',
    menuMaxHeight: 280,
    textVariant: 'bodyLarge',
  },
  emptyState: { iconColor: colors['Schemes/Secondary'], shapeColor: colors['Schemes/Primary Container'] },
  expandableAction: { textVariant: 'labelLarge' },
  iconButton: {
    xs: { containerSize: 44, iconSize: 18 },
    sm: { containerSize: 44, iconSize: 22 },
    md: { containerSize: 48, iconSize: 24 },
    lg: { containerSize: 56, iconSize: 28 },
    xl: { containerSize: 64, iconSize: 32 },
  },
  linearProgress: {
    gapSize: 4,
    stopSize: 4,
    thickBorderRadius: 4,
    thickHeight: 8,
    thinBorderRadius: 2,
    thinHeight: 4,
  },
  markdownRenderer: { contentGap: 12 },
  note: { backgroundColor: colors['Schemes/Surface Container'], paddingHorizontal: 16, paddingVertical: 12 },
  radio: { containerGap: 8, textContainerGap: 2 },
  screenError: {
    containerPadding: 24,
    gap: 8,
    ghostBackgroundColor: colors['Schemes/Primary Container'],
    iconColor: colors['Schemes/Secondary'],
    illustrationMarginBottom: 16,
    messageColor: colors['Schemes/On Surface Variant'],
    messageMarginBottom: 8,
    messageVariant: 'labelLarge',
    retryButtonMarginTop: 16,
    titleColor: colors['Schemes/On Surface'],
    titleMarginBottom: 8,
    titleVariant: 'titleLarge',
  },
  searchBar: {
    borderRadius: 24,
    borderWidth: 1,
    elevation: 0,
    height: 48,
    inputMarginLeft: 8,
    inputPaddingHorizontal: 8,
  },
  sideNavigation: {
    activeSubItemTextColor: colors['Schemes/On Surface'],
    groupHeaderMinHeight: 56,
    iconSize: 24,
    iconWrapperSize: 32,
    subItemBorderWidth: 3,
    subItemFontSize: 14,
    subItemHeight: 48,
  },
  slider: {
    stopSize: 4,
    trackBorderRadius: 8,
    sizes: {
      xxSmall: { handleHeight: 20, trackHeight: 4 },
      xSmall: { handleHeight: 28, trackHeight: 8 },
      small: { handleHeight: 36, trackHeight: 16 },
      medium: { handleHeight: 44, trackHeight: 24 },
      large: { handleHeight: 60, trackHeight: 40 },
      xLarge: { handleHeight: 76, trackHeight: 56 },
    },
  },
  snackbar: { iconSize: 22, maxWidth: 560, textVariant: 'bodyMedium' },
  status: {
    ...status,
    error: status,
    future: status,
    inactive: status,
    pending: status,
    regular: status,
    success: status,
  },
  stepper: { backgroundColor: colors.transparent, currentActiveBlue: colors['Schemes/Primary'] },
  tabs: {
    indicatorBorderRadius: 3,
    indicatorHeight: 3,
    minimumTouchTarget: 48,
    minTabWidth: 64,
    paddingHorizontal: 12,
    paddingVertical: 12,
    scrollPaddingLeft: 0,
    tabSpacing: 4,
    textVariant: 'titleSmall',
  },
  textLink: { textVariant: 'bodyMedium', underline: true },
  textList: { itemSpacing: 8, markerSpacing: 8, textVariant: 'bodyMedium' },
};
