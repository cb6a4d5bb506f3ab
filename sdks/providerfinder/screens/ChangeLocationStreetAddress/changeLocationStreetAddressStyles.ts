/*
 * Builds the address screen's styles from the theme with scaled spacing. The city search field
 * keeps only a bottom border, and one icon style serves it both focused and unfocused.
 */
import type { Theme } from '@core/host';

export const changeLocationStreetAddressStyles = ({ colorScheme, scale }: Theme) => {
  const searchIcon = { color: colorScheme.midDarkGray };
  return {
    container: { paddingTop: 20 * scale, rowGap: 10 * scale },
    continueButton: { container: { marginTop: 20 * scale } },
    searchInput: {
      field: { borderRadius: 0, borderWidth: 0, borderBottomWidth: 1, paddingLeft: 0 },
      focused: { field: { outlineWidth: 0 }, searchIcon },
      searchIcon,
    },
  };
};
