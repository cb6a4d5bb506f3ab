/*
 * Styles for the rows of the member drawer. Rows may wrap: the name block starts from a basis of
 * 120 times the scale, so at a scale of 2 it asks for 240 and a tag beside it may move to the next
 * line.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const changeMemberDrawerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    cardContainer: {
      alignItems: 'center',
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      minHeight: 64 * scale,
      paddingVertical: 10 * scale,
    },
    cardContainerForNonEligible: { opacity: 0.5 },
    instructions: { marginBottom: 10 * scale },
    memberContentContainer: { flexBasis: 120 * scale, flexGrow: 1, flexShrink: 1 },
    memberName: { textTransform: 'capitalize' },
    notCovered: { color: colorScheme.error },
    subscriberTag: { backgroundColor: colorScheme.secondary },
  });
