/*
 * Turns a flat palette into the color tree that the components' sheets read. Named shades go into
 * `fendraNativeGenericColors`, `makeColorScheme` assigns them to parts of components, and
 * `TavrinComponents` lays an app's overrides over the finished tree. Overrides therefore act on
 * single leaves and do not spread: a new `primary` at the top leaves `button.background` and
 * `slider.thumb` at `#286ce2`. To recolor these too, each has to be overridden by its own path.
 */
import { lightenColor } from '@ui';

/**
 * `makeColorScheme` takes the red for alerts and input errors, the forest green for success and
 * the golden rod for the reward decorator, so changing one of them here recolors those parts.
 */
const dataVisualization = {
  dataVisualizationAquaMarine: '#00d795',
  dataVisulaizationLightGreen: '#3bb273',
  dataVisualizationForestGreen: '#108808',
  dataVisulaizationAqua: '#bff5e4',
  dataVisulaizationDarkCyan: '#005555',
  dataVisulaizationPurple: '#511284',
  dataVisulaizationRed: '#cb0042',
  dataVisulaizationLightPurple: '#cb2a73',
  dataVisulaizationCoral: '#ff4d61',
  dataVisulaizationGoldenRod: '#f2bc35',
};

/**
 * Some of these values are repeated as literals in the palette: `text` equals `grayDark` and
 * `mutedText` equals `grayMediumDark`, yet changing a gray here does not change the text.
 */
const grays = {
  grayDark: '#333333',
  grayMediumDarkDark: '#4a4a4a',
  grayMediumDark: '#666666',
  grayMediumDarkFaded: '#949494',
  grayMedium: '#cccccc',
  grayMediumLightFaded: '#e4e4e4',
  grayMediumLight: '#eeeeee',
  grayMediumLightLight: '#f7f7f7',
  grayLight: '#f9f9f9',
};

/**
 * Declared before the palette, which reads two of them while it is built: `emphasizedText` takes
 * `#003389` and `currentValue` takes `#2453a6`. Through these, a change here reaches headings,
 * links and current values.
 */
const utilityBlues = {
  utilityDarkBlue: '#003389',
  utilityMidnightBlue: '#113966',
  utilityDarkSlateBlue: '#2453a6',
  utilitySlateBlue: '#bed2f6',
  utilityLightSlateBlue: '#e6efff',
  utilityLightSkyBlue: '#4bb6ff',
  utilitySkyBlue: '#0899ff',
  utilityDarkSkyBlue: '#4399fa',
  utilityTerquoise: '#00e5fb',
};

/** The palette that the color tree is made of. */
export const fendraNativeGenericColors = {
  blackBackground: '#000',
  darkBackground: '#222',
  lightBackground: '#fff',
  primary: '#286ce2',
  secondary: '#bed2f6',
  inactive: '#bed2f6',
  text: '#333333',
  mutedText: '#666666',
  emphasizedText: utilityBlues.utilityDarkBlue,
  currentValue: utilityBlues.utilityDarkSlateBlue,
  textOnPrimary: '#fff',
  textOnInactive: '#fff',
  ...dataVisualization,
  ...grays,
  ...utilityBlues,
};

/** What is read as text, or is text's ground, keeps a contrast of 4.5 to its counterpart. */
export function makeColorScheme(colors: typeof fendraNativeGenericColors) {
  // One object for check boxes and radio buttons, so both look alike by default. They can still be
  // overridden apart, each by its own path, as `merge` changes neither of its inputs.
  const choice = {
    backgroundSelected: colors.primary,
    borderSelected: colors.primary,
    backgroundUnselected: colors.lightBackground,
    borderUnselected: colors.grayMediumDark,
  };

  // The overlay of the illustration card appends `99` to a shade, giving `#11396699`. This reads
  // as alpha only after a six-digit hex color, so `utilityMidnightBlue` must keep that form; 0x99
  // is 153 of 255, an opacity of 0.6. The error and success alerts derive their ground from the
  // same shade as their icon, so the two change together.
  return {
    primary: colors.primary,
    shadow: colors.grayMedium,
    horizontalSeparators: colors.grayMedium,
    typography: {
      h1: colors.emphasizedText,
      h2: colors.emphasizedText,
      h3: colors.text,
      h4: colors.text,
      h5: colors.text,
      h6: colors.mutedText,
      bodyCopy: colors.text,
      caption: colors.mutedText,
      displayText2: colors.text,
      mutedText: colors.mutedText,
      headerEmphasized: colors.emphasizedText,
    },
    links: { bodyLink: { text: colors.currentValue, icon: colors.currentValue } },
    header: { subsection: { text: colors.emphasizedText, background: colors.utilityLightSlateBlue } },
    button: {
      background: colors.primary,
      text: colors.textOnPrimary,
      emphasis: colors.currentValue,
      inactiveBackground: colors.grayMediumLight,
      inactiveBorder: colors.grayMedium,
      inactiveText: colors.mutedText,
      white: colors.lightBackground,
    },
    activityCard: {
      background: colors.lightBackground,
      currentValue: colors.currentValue,
      goalValue: colors.mutedText,
      metric: colors.text,
    },
    accordion: { iconColor: colors.currentValue },
    barChart: {
      onLight: {
        axisLabel: colors.mutedText,
        barGradientStart: colors.utilitySkyBlue,
        barGradientEnd: colors.utilityDarkSlateBlue,
        gridLine: colors.grayMediumLightFaded,
        stackedBar: colors.utilitySlateBlue,
      },
      onDark: { axisLabel: colors.lightBackground, gridLine: colors.utilityDarkSlateBlue },
    },
    lineChart: { onLight: colors.primary, onDark: colors.utilityLightSkyBlue },
    checkBox: choice,
    radioButton: choice,
    specialToggle: {
      backgroundSelected: colors.utilityLightSlateBlue,
      backgroundUnselected: colors.lightBackground,
      selectedText: colors.emphasizedText,
      unselectedText: colors.text,
    },
    datepicker: {
      background: colors.lightBackground,
      closeIcon: colors.emphasizedText,
      monthText: colors.emphasizedText,
      selectedDay: colors.primary,
      selectedText: colors.textOnPrimary,
      textDay: colors.text,
      titleText: colors.mutedText,
      todayText: colors.currentValue,
    },
    heroImage: { headerIcon: colors.lightBackground, headerText: colors.lightBackground },
    illustrationCard: {
      background: colors.utilityMidnightBlue,
      overlay: `${colors.utilityMidnightBlue}99`,
      text: colors.lightBackground,
    },
    mediaCard: {
      background: colors.lightBackground,
      bookmark: colors.currentValue,
      placeholder: colors.utilityLightSlateBlue,
      placeholderDrawing: colors.utilityDarkSkyBlue,
    },
    loadingIndicator: { color: colors.primary },
    pageAlert: {
      error: { background: lightenColor(colors.dataVisulaizationRed, 0.9), icon: colors.dataVisulaizationRed },
      info: { background: colors.utilityLightSlateBlue, icon: colors.currentValue },
      success: {
        background: lightenColor(colors.dataVisualizationForestGreen, 0.9),
        icon: colors.dataVisualizationForestGreen,
      },
    },
    progressBar: {
      unfilled: colors.grayMediumLightFaded,
      filledGradient: { dark: colors.utilityDarkSlateBlue, light: colors.utilityLightSkyBlue },
    },
    slider: {
      filledTrack: colors.primary,
      unfilledTrack: colors.utilitySlateBlue,
      thumb: colors.primary,
      thumbLabel: colors.textOnPrimary,
      tick: colors.grayMediumDark,
    },
    textInput: {
      text: colors.text,
      color: colors.text,
      borderBottomColor: colors.grayMediumDarkFaded,
      focusBorderBottomColor: colors.primary,
      errorBorderBottomColor: colors.dataVisulaizationRed,
    },
    toggleableIcon: {
      selected: { background: colors.primary, icon: colors.textOnPrimary },
      unselected: { background: colors.lightBackground, icon: colors.primary },
      rewardDecorator: colors.dataVisulaizationGoldenRod,
    },
    tooltip: { title: colors.emphasizedText, close: colors.mutedText },
  };
}

/**
 * Taken from the returned tree, so a new leaf is at once part of the type. The leaves are plain
 * strings, which lets an override use another color notation, such as `red`.
 */
export type ColorScheme = ReturnType<typeof makeColorScheme>;

/**
 * Built once when the module loads, and the base of every later merge: `updateStyles` starts from
 * this and not from the last published scheme. Nothing may write to it, or the defaults would
 * shift for all later updates.
 */
export const defaultComponentsColors: ColorScheme = makeColorScheme(fendraNativeGenericColors);
