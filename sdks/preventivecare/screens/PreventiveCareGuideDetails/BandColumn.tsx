import { View } from 'react-native';

import type { Icon } from '@core/models';
import { Circle, Text, Touchable } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';

interface BandColumnProps {
  color: string;
  icon: Icon;
  onPress?: () => void;
  title: string;
}

export function BandColumn({ color, icon, onPress, title }: BandColumnProps) {
  const { getIcon, styles: sheets } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideProvider;
  const drawing = (
    <>
      <Circle color={color} innerSize={35} size={65}>
        {getIcon(icon, { style: styles.icon })}
      </Circle>
      <Text style={styles.label}>{title}</Text>
    </>
  );

  if (!onPress) return <View style={styles.column}>{drawing}</View>;
  return (
    <Touchable aria-label={title} onPress={onPress} style={styles.column}>
      {drawing}
    </Touchable>
  );
}
