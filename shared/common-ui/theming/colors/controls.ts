import { fendraColors as colors, nonFendraColors, type Gradient } from '../palette';

const buttonBase = { border: colors.PRIMARY, background: colors.PRIMARY, icon: colors.WHITE, text: colors.WHITE };

const textInputBase = {
  input: colors.GRAY_333333,
  inputBorder: nonFendraColors.GRAY_LIGHT_BORDER,
  inputFocusedBorder: colors.BLUE_0899FF,
  inputDisabledBorder: colors.GRAY_666666,
  inputErrorBorder: colors.ACCENT_CB0042,
  placeholderText: colors.GRAY_666666,
  icon: colors.PRIMARY,
};

const fieldColors = {
  base: {
    accessoryIcon: colors.PRIMARY,
    label: colors.GRAY_333333,
    checkboxGroup: { borderColor: colors.GRAY_CCCCCC },
  },
  inverted: { label: colors.WHITE, checkboxGroup: { borderColor: colors.GRAY_EEEEEE } },
};

const textInputColors = {
  base: textInputBase,
  inverted: {
    ...textInputBase,
    input: colors.WHITE,
    placeholderText: colors.WHITE,
    inputBorder: colors.WHITE,
    inputFocusedBorder: colors.WHITE,
    inputErrorBorder: colors.WHITE,
    icon: colors.WHITE,
  },
};

const textSelectColors = {
  item: { background: colors.WHITE, border: colors.PRIMARY },
  selectedItem: { background: colors.PRIMARY, border: colors.PRIMARY },
  disabledItem: { background: colors.GRAY_EEEEEE, border: colors.GRAY_CCCCCC },
  label: { text: colors.PRIMARY },
  selectedLabel: { text: colors.WHITE },
  disabledLabel: { text: colors.GRAY_949494 },
};

const selectorColors = {
  item: { background: colors.GRAY_EEEEEE },
  selectedItem: { background: colors.PRIMARY },
  label: { text: colors.GRAY_666666 },
  selectedLabel: { text: colors.WHITE },
};

const radioColors = {
  base: { itemContainer: { borderColor: nonFendraColors.GRAY_LIGHT_BORDER }, itemLabel: colors.GRAY_333333 },
};

const dotColors = {
  base: {
    dotOuter: { borderColor: colors.PRIMARY },
    dotInner: { backgroundColor: colors.PRIMARY },
    disabledDotOuter: { borderColor: nonFendraColors.GRAY_LIGHT_BORDER },
    disabledDotInner: { backgroundColor: nonFendraColors.GRAY_LIGHT_BORDER },
  },
};

const specialToggleColors = {
  selected: {
    background: colors.PRIMARY,
    circleBorder: 'transparent',
    circleBackground: colors.BLUE_003389,
    checkMark: colors.WHITE,
    label: colors.WHITE,
  },
  unselected: {
    background: colors.GRAY_F9F9F9,
    circleBackground: colors.GRAY_E4E4E4,
    circleBorder: colors.GRAY_949494,
    label: colors.GRAY_666666,
  },
  disabled: { opacity: 0.5 },
  shadow: `${colors.BLACK}20`,
};

const specialToggleGroupColors = { border: colors.GRAY_CCCCCC };

const toggleOptionColors = { labelText: colors.GRAY_333333 };

const toggleOptionGroupColors = { groupLabelText: colors.GRAY_4A4A4A, toggleOptionBorder: colors.GRAY_CCCCCC };

const toggleSwitchColors = {
  activeTrackColor: colors.PRIMARY,
  inactiveTrackColor: colors.GRAY_666666,
  disabledTrackColor: colors.GRAY_E4E4E4,
  thumbColor: colors.WHITE,
  thumbBorderColor: colors.GRAY_949494,
  darkBackgroundActiveColor: colors.ACCENT_108808,
};

const validationDropdownColors = {
  invalid: colors.ACCENT_CB0042,
  valid: colors.ACCENT_108808,
  inputEmpty: colors.BLACK,
};

const searchSuggestionsColors = {
  background: colors.WHITE,
  rightIcon: colors.PRIMARY,
  suggestionText: colors.GRAY_333333,
  suggestionDivider: colors.GRAY_CCCCCC,
};

const timePickerColors = { overlaySelected: { border: colors.GRAY_CCCCCC } };

const wheelPickerColors = {
  itemText: { text: colors.GRAY_333333 },
  itemTextDisabled: { text: colors.GRAY_CCCCCC },
  overlaySelected: { border: colors.GRAY_CCCCCC },
  fadeGradient: [`${colors.WHITE}FF`, `${colors.WHITE}66`] as Gradient,
};

const chipColors = {
  label: colors.PRIMARY,
  background: colors.WHITE,
  iconBackground: colors.PRIMARY,
  shadow: `${colors.BLACK}33`,
};

const tabsColors = {
  fullWidth: {
    activeText: colors.PRIMARY,
    inactiveText: colors.PRIMARY,
    activeBorder: colors.PRIMARY,
    inactiveBorder: 'transparent',
  },
  inline: {
    activeText: colors.WHITE,
    activeBackground: colors.PRIMARY,
    inactiveText: colors.GRAY_666666,
    inactiveBackground: colors.GRAY_EEEEEE,
  },
  inlineDark: {
    activeText: colors.WHITE,
    activeBackground: colors.PRIMARY,
    inactiveText: colors.BLUE_BED2F6,
    inactiveBackground: colors.BLUE_2453A6,
  },
};

const buttonColors = {
  base: buttonBase,
  baseDisabled: { border: colors.BLUE_BED2F6, background: colors.BLUE_BED2F6, icon: colors.WHITE, text: colors.WHITE },
  inverted: { ...buttonBase, background: colors.WHITE, icon: colors.PRIMARY, text: colors.PRIMARY },
  invertedDisabled: {
    ...buttonBase,
    background: colors.WHITE,
    border: colors.BLUE_BED2F6,
    icon: colors.BLUE_BED2F6,
    text: colors.BLUE_BED2F6,
  },
  transparent: { background: 'transparent', border: colors.WHITE, icon: colors.WHITE, text: colors.WHITE },
  transparentDisabled: {
    background: `${colors.WHITE}a0`,
    border: colors.WHITE,
    icon: colors.WHITE,
    text: colors.WHITE,
  },
};

const checkboxColors = {
  base: {
    border: colors.PRIMARY,
    background: colors.WHITE,
    iconFill: colors.WHITE,
    checked: { background: colors.PRIMARY },
  },
  inverted: {
    border: colors.WHITE,
    background: colors.WHITE,
    iconFill: colors.PRIMARY,
    checked: { background: colors.WHITE },
  },
};

const attachmentColors = {
  background: colors.GRAY_F7F7F7,
  label: colors.GRAY_333333,
  subtitle: colors.GRAY_666666,
  rightIcon: colors.GRAY_949494,
  error: { label: colors.GRAY_333333, subtitle: colors.GRAY_666666, rightIcon: colors.ACCENT_CB0042 },
  inverted: { background: colors.PRIMARY, label: colors.WHITE },
};

const datePickerColors = {};

const fieldErrorColors = { base: { label: colors.ACCENT_CB0042 }, inverted: { label: colors.WHITE } };

const searchInputColors = {
  border: colors.GRAY_CCCCCC,
  background: colors.WHITE,
  searchIcon: colors.PRIMARY,
  text: colors.GRAY_333333,
  rightIcon: colors.PRIMARY,
  placeholderText: colors.GRAY_666666,
  focused: { border: colors.GRAY_CCCCCC, searchIcon: colors.PRIMARY, rightIcon: colors.PRIMARY },
};

const selectColors = {
  inputIcon: { fill: colors.PRIMARY, fillError: colors.ACCENT_CB0042, fillDisabled: colors.GRAY_CCCCCC },
  modalContainer: { background: colors.WHITE },
  modalHeaderContainer: { background: colors.PRIMARY },
  modalHeaderText: { text: colors.WHITE },
  modalButtonDoneText: { text: colors.PRIMARY },
  wheelPicker: { overlaySelected: { border: colors.BLUE_4BB6FF } },
};

export const controlColors = {
  attachment: attachmentColors,
  button: buttonColors,
  checkbox: checkboxColors,
  chip: chipColors,
  datePicker: datePickerColors,
  dot: dotColors,
  field: fieldColors,
  fieldError: fieldErrorColors,
  radio: radioColors,
  searchInput: searchInputColors,
  searchSuggestions: searchSuggestionsColors,
  select: selectColors,
  selector: selectorColors,
  specialToggle: specialToggleColors,
  specialToggleGroup: specialToggleGroupColors,
  tabs: tabsColors,
  textInput: textInputColors,
  textSelect: textSelectColors,
  timePicker: timePickerColors,
  toggleOption: toggleOptionColors,
  toggleOptionGroup: toggleOptionGroupColors,
  toggleSwitch: toggleSwitchColors,
  validationDropdown: validationDropdownColors,
  wheelPicker: wheelPickerColors,
};
