import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';

export interface DotProps {
  disabled?: boolean;
  selected?: boolean;
  styles?: StyleOverrides<'dot'>;
}

export function Dot({ disabled, selected, styles: overrides }: DotProps) {
  const styles = useStyles('dot', overrides);

  return (
    <View style={[styles.dotOuter, disabled && styles.disabledDotOuter]}>
      {selected && <View style={[styles.dotInner, disabled && styles.disabledDotInner]} />}
    </View>
  );
}
