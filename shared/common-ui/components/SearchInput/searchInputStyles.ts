/*
 * Builds the search input's sheet from its theme colors: the base parts and a focused layer that
 * is laid over them while the input has the focus. The list of states is both a runtime value for
 * applying the layers and the source of the layer names in the type, so the two cannot drift
 * apart.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides } from '../../theming/types';
import { FontFamily } from '../../theming/typography';
import { noOutline, type InputPart } from '../Input/textInputStyles';
import type { LinkSheet } from '../Link/linkStyles';

/**
 * The const assertion keeps the literal name; with a plain string array the sheet's type would
 * accept a layer of any name.
 */
export const searchInputStates = ['focused'] as const;

export type SearchInputSheet = Layered<
  {
    container: ViewStyle;
    field: ViewStyle;
    searchIcon: IconStyle;
    /**
     * Holds native input props beside the styles, which the component separates before drawing.
     */
    input: InputPart;
    accessoryEndButton: ViewStyle;
    rightIcon: IconStyle;
    /**
     * Overrides for the Link's own sheet, handed on as its styles.
     */
    link: Overrides<LinkSheet>;
  },
  (typeof searchInputStates)[number]
>;

/**
 * Before scaling, the input's 46 and two borders of 1 make a field 48 high, and the radius of 24
 * rounds its ends fully. The focus outline is 2 wide with an offset of -1, so it covers the border
 * of 1 and reaches 1 beyond it, and nothing moves because an outline takes no room in the layout.
 * minWidth 0 lets the input shrink beside the icons.
 */
export const makeSearchInputStyles = ({
  searchInput: search,
}: ComponentsColors): { searchInput: SearchInputSheet } => ({
  searchInput: {
    container: { alignItems: 'center', columnGap: scaled(12), flexDirection: 'row', marginBottom: spacing.u10 },
    field: {
      alignItems: 'center',
      backgroundColor: search.background,
      borderColor: search.border,
      borderRadius: scaled(24),
      borderWidth: 1,
      flex: 1,
      flexDirection: 'row',
      paddingLeft: scaled(14),
    },
    searchIcon: { ...square(20), color: search.searchIcon },
    input: {
      ...noOutline,
      color: search.text,
      flex: 1,
      fontFamily: FontFamily.SFProTextRegular,
      fontSize: scaled(16),
      maxFontSizeMultiplier: 2,
      minHeight: scaled(46),
      minWidth: 0,
      paddingHorizontal: spacing.u10,
      placeholderTextColor: search.placeholderText,
    },
    accessoryEndButton: { ...centered, height: MIN_TOUCH_TARGET, width: MIN_TOUCH_TARGET },
    rightIcon: { ...square(18), color: search.rightIcon },
    link: { container: { maxWidth: '45%' } },
    focused: {
      field: {
        borderColor: search.focused.border,
        outlineColor: search.focused.searchIcon,
        outlineOffset: -1,
        outlineStyle: 'solid',
        outlineWidth: 2,
      },
      searchIcon: { color: search.focused.searchIcon },
      rightIcon: { color: search.focused.rightIcon },
    },
  },
});
