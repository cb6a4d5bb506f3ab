/*
 * Draws a drawer that explains the request for earlier health data and has one button to send it.
 * The parent owns whether the drawer is shown, and sending ends by calling the parent's close
 * handler.
 */
import { BodyCopy, BottomDrawer, Button, ButtonType } from '@components';
import { View } from 'react-native';

import { useContent, useEngagementSdk, useStyles } from '../../core/hooks';
import { getAllSpecialDevices } from '../special/specialDevices';

interface HistoricDataDrawerProps {
  drawerShown: boolean;
  onClosePressed: () => void;
}

const stretch = { stretchGuard: { flex: 0 } };

/** Asks the phone's health store for what it recorded earlier. */
export function HistoricDataDrawer({ drawerShown, onClosePressed }: HistoricDataDrawerProps) {
  const { deviceIntegration: labels } = useContent();
  const { historicalData: styles } = useStyles().devices;
  const engagement = useEngagementSdk();

  const onSend = () => {
    // The requests are started together and not awaited, so the drawer closes at once and reports
    // no outcome here. Closing the drawer without the button sends nothing.
    for (const device of getAllSpecialDevices(engagement)) void device.fetchHistoricData();
    onClosePressed();
  };

  return (
    <BottomDrawer onClosePressed={onClosePressed} showing={drawerShown} showTavrin title={labels.deviceHistoryTitle}>
      <View style={styles.container}>
        <BodyCopy>{labels.deviceHistoryMessage}</BodyCopy>
        <Button
          buttonText={labels.deviceHistoryButton}
          onPress={onSend}
          styleOverrides={stretch}
          type={ButtonType.SMALL_PRIMARY_ACTIVE}
        />
      </View>
    </BottomDrawer>
  );
}
