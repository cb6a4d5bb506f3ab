import { useIsMobile } from '@microapps/runtime/device';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Button, type ButtonProps } from '../Button/Button';

interface ActionButtonsProps extends Pick<ViewProps, 'onLayout' | 'style'> {
  actions: readonly ButtonProps[];
}

/** The buttons at the foot of a dialog or a sheet. The last one is the main one, and on a phone it comes first. */
export function ActionButtons({ actions, onLayout, style }: ActionButtonsProps) {
  const isMobile = useIsMobile();
  return (
    <View onLayout={onLayout} style={[isMobile ? styles.stacked : styles.row, style]}>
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
