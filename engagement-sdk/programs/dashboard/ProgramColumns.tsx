import { Children, type ReactNode } from 'react';
import { View } from 'react-native';

import { useHasLargeText } from '@ui';

import { useStyles } from '../../core/hooks';

/** Tiles side by side, or one under the other when the text is large. */
export function ProgramColumns({ children }: { children: ReactNode }) {
  const { nonPrimaryProgramColumn, nonPrimaryProgramContainer } = useStyles().programs.programDashboard;
  const hasLargeText = useHasLargeText();
  return (
    <View style={nonPrimaryProgramColumn}>
      {Children.map(children, (tile) => (
        <View style={[nonPrimaryProgramContainer, hasLargeText && wholeRow]}>{tile}</View>
      ))}
    </View>
  );
}

const wholeRow = { width: '100%' } as const;
