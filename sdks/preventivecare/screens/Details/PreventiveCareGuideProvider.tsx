import { View } from 'react-native';

import { Icon, PreventiveCareGuide } from '@core/models';
import { Circle, Text, Touchable } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { usePreventiveCareGuideProvider } from './usePreventiveCareGuideProvider';

const { MARK_AS_DONE, PENDING } = PreventiveCareGuide.ServiceStatusCode;

/** The band with the service's status and the way to find care. */
export function PreventiveCareGuideProvider({ careSummary }: { careSummary: PreventiveCareSummary }) {
  const { content, styles, theme } = usePreventiveCareGuideContext();
  const { onMarkAsDonePress, providerButton } = usePreventiveCareGuideProvider(careSummary.code);
  const { dataVis2, primary, utility4 } = theme.colorScheme;
  const status = careSummary.serviceStatusCode;

  const look =
    status === MARK_AS_DONE
      ? { color: primary, icon: Icon.OK, onPress: onMarkAsDonePress }
      : status === PENDING
        ? { color: utility4, icon: Icon.PAST }
        : { color: dataVis2, icon: Icon.OK };

  return (
    <View style={styles.preventiveCareGuideProvider.band}>
      <Column {...look} title={content.serviceStatus[status]} />
      {providerButton && <Column {...providerButton} color={primary} />}
    </View>
  );
}

function Column({ color, icon, onPress, title }: { color: string; icon: Icon; onPress?: () => void; title: string }) {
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
