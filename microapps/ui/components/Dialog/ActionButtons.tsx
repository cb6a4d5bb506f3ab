import { useIsMobile } from '@microapps/runtime/device';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Button, type ButtonProps } from '../Button/Button';

interface ActionButtonsProps {
  actions: readonly ButtonProps[];
  style?: StyleProp<ViewStyle>;
}

/** The buttons at the foot of a dialog or a sheet. The last one is the main one, and on a phone it comes first. */
export function ActionButtons({ actions, style }: ActionButtonsProps) {
  const isMobile = useIsMobile();
  return (
    <View style={[isMobile ? styles.stacked : styles.row, style]}>
      {actions.map((action, index) => (
        <Button
          expand={isMobile}
          key={action.label}
          variant={index === actions.length - 1 ? 'filled' : 'outlined'}
          {...action}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  stacked: { flexDirection: 'column-reverse' },
});
