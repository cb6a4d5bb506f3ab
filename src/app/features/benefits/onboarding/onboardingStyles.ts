import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { useTavrinContext } from '../../../state';

const onboardingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    block: { rowGap: 8 * scale },
    container: { rowGap: 20 * scale },
    costDetailContainer: {
      borderTopColor: colorScheme.gray,
      borderTopWidth: 1,
      paddingTop: 8 * scale,
      rowGap: 4 * scale,
    },
    costItemContainer: {
      alignItems: 'center',
      columnGap: 8 * scale,
      flexDirection: 'row',
      justifyContent: 'space-between',
    },
    costTitle: { textTransform: 'uppercase' },
    costValue: { flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', justifyContent: 'flex-end' },
    heading: { color: colorScheme.secondary },
    row: { alignItems: 'center', flexDirection: 'row', marginVertical: 5 * scale },
    rowBody: { flex: 2, marginLeft: 5 * scale },
    rowTitle: { flex: 1 },
  });

export function useOnboardingStyles() {
  const { theme } = useTavrinContext().businessContext;
  return useMemo(() => onboardingStyles(theme), [theme]);
}
