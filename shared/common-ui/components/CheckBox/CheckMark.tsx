import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import { checkBoxStates, checkBoxVariants } from './checkBoxStyles';

/** The mark of a `CheckBox`, for a row that takes the press itself. Where only one can be chosen, a `Dot` stands there. */
export function CheckMark({ checked }: { checked: boolean }) {
  const styles = applyLayers(useStyles('checkbox'), {
    params: { checked },
    states: checkBoxStates,
    variants: checkBoxVariants,
  });
  return <View style={styles.container}>{checked && <styles.CheckIcon style={styles.icon} />}</View>;
}
