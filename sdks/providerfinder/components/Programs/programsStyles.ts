/*
 * Builds the theme-dependent styles for the clinic drawer, the program cards and the list of all
 * programs. Margins and gaps follow `scale`, so 10 becomes 15 at a scale of 1.5.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const programsStyles = ({ colorScheme, scale }: Theme) => {
  // Kept out of `StyleSheet.create` because it is a map of part styles, one level deeper than
  // `container` and `header`. Without `as const`, values such as 'hidden' would widen to `string`.
  const imageLink = {
    imageContainer: { maxWidth: '30%', overflow: 'hidden' },
    rightIcon: { display: 'none' },
    titleText: { color: colorScheme.secondary },
  } as const;
  return {
    onsiteClinicsProgramDrawer: {
      accordion: {
        container: { borderBottomWidth: 0, borderTopWidth: 0 },
        contentContainer: { backgroundColor: '#ffffff', borderTopWidth: 0, paddingTop: 0 },
      },
      h5Text: { marginBottom: 0 },
    },
    programs: {
      imageLink,
      ...StyleSheet.create({
        container: { marginTop: 10 * scale },
        header: {
          alignItems: 'center',
          columnGap: 10 * scale,
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          marginBottom: 10 * scale,
        },
      }),
    },
    viewAllPrograms: {},
  };
};
