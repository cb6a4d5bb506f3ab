/*
 * Styles the select box, the wheel's drop-down and its header. The two platforms' boxes share a
 * base and differ in padding and alignment, and only the text colour comes from the scheme.
 */
import type { ColorScheme } from '../theming/colors';
import type { Texts, Views } from '../theming/types';

type SelectListSheet = Views<
  | 'dropDownContainer'
  | 'dropDownHeader'
  | 'dropDownHeaderLeftIcon'
  | 'dropDownHeaderRightIcon'
  | 'expandIcon'
  | 'expandIconAndroid'
  | 'pickerAndroid'
  | 'pickerIos'
  | 'rootContainer'
  | 'selectBoxContainer'
  | 'selectBoxContainerAndroid'
  | 'selectBoxContainerFocused'
> &
  Texts<'dropDownHeaderClose' | 'placeholder' | 'selectBoxText'>;

export function defaultStyles({ textInput }: ColorScheme): SelectListSheet {
  // as const keeps words such as 'center' and 'row' from widening to string, which the sheet's
  // type would refuse.
  const box = {
    alignItems: 'center',
    borderBottomColor: '#cccccc',
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 5,
    // With large text the box grows.
    minHeight: 40,
  } as const;
  // The Android box aligns its content to the top, so its icon is moved down: 15 plus half of 10
  // is 20, the middle of a box 40 high. The iOS box centres its icon by itself.
  const expandIcon = { height: 10, width: 20 };

  // The drop-down's height is fixed and has to fit the header and the wheel together. Its margin
  // of -2 draws it over the lower edge of the box.
  return {
    dropDownContainer: { borderColor: '#dfdfdf', borderWidth: 1, height: 265, marginTop: -2 },
    dropDownHeader: {
      alignItems: 'center',
      backgroundColor: '#fafafa',
      borderBottomColor: '#dfdfdf',
      borderBottomWidth: 1,
      flexDirection: 'row',
      paddingHorizontal: 10,
    },
    dropDownHeaderClose: { color: '#026aea' },
    dropDownHeaderLeftIcon: { height: 20, marginHorizontal: 18, width: 10 },
    dropDownHeaderRightIcon: { height: 20, marginHorizontal: 18, width: 10 },
    expandIcon,
    expandIconAndroid: { ...expandIcon, top: 15 },
    pickerAndroid: { alignSelf: 'stretch', backgroundColor: 'transparent', width: '90%' },
    pickerIos: { backgroundColor: '#ffffff', width: '100%' },
    placeholder: { color: '#666' },
    rootContainer: {},
    selectBoxContainer: { ...box, paddingHorizontal: 10, paddingVertical: 5 },
    selectBoxContainerAndroid: { ...box, alignItems: 'flex-start' },
    selectBoxContainerFocused: { borderBottomColor: '#0899ff' },
    selectBoxText: { color: textInput.color, lineHeight: 18 },
  };
}
