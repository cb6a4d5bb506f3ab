/*
 * Builds two style sheets from the theme, one for the compose form and one for rows of
 * prescribers. Spacing is multiplied by `scale`, and colors come from the scheme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const composeMessageStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    emergency: { color: colorScheme.darkGray, marginBottom: 16 * scale },
    prescriptionField: { marginBottom: 0 },
    prices: { marginBottom: 0, rowGap: 8 * scale },
    priorAuthorizationTitle: { marginTop: 10 * scale, textTransform: 'uppercase' },
    prescriber: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginBottom: 0,
    },
  });

/**
 * The texts start at 170 scaled units and may grow or shrink, so in a narrow row what stands
 * beside them wraps below.
 */
export const prescriberSearchDrawerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 12 * scale,
      paddingVertical: 12 * scale,
    },
    texts: { flexBasis: 170 * scale, flexGrow: 1, flexShrink: 1 },
    secondary: { color: colorScheme.darkGray },
  });
