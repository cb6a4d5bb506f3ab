/*
 * Shows a header, a watch image, a text and a button that navigates to the route for adding a
 * device. The dark mode flag changes more than the styles: the image, the body text and the button
 * type depend on it too. Nothing is loaded or stored here.
 */
import { BodyCopy, Button, ButtonType, H3 } from '@components';
import { View } from 'react-native';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavigate, useStyles, useSvgs } from '../../core/hooks';

const stretch = { stretchGuard: { flex: 0 } };

/** Invites a member without a device to link one. */
export function LinkDeviceView({ darkMode = false }: { darkMode?: boolean }) {
  const { deviceIntegration: labels } = useContent();
  const { progressGraph, progressGraphDarkMode } = useStyles().devices;
  // One variable stands for either style set, so an entry read below has to exist in both.
  const styles = darkMode ? progressGraphDarkMode : progressGraph;
  const navigate = useNavigate();
  // Watch is drawn in dark mode and WatchBlack in light mode.
  const { Watch, WatchBlack } = useSvgs();

  return (
    <View style={styles.linkDeviceContainer}>
      <H3 styleOverrides={{ h3: styles.metricHeader }} testID="Sync Your Stats">
        {labels.syncYourStats}
      </H3>
      <View style={styles.linkDeviceRow}>
        {darkMode ? <Watch height={40} width={40} /> : <WatchBlack height={40} width={40} />}
        <BodyCopy style={styles.linkDeviceBodyCopy}>
          {darkMode ? labels.linkDeviceBodyInActionPlan : labels.linkDeviceBody}
        </BodyCopy>
      </View>
      <Button
        buttonText={labels.linkDeviceButton}
        onPress={() => navigate(EngagementRoutes.MANAGE_DEVICE_ADD)}
        styleOverrides={stretch}
        testID="engagement.activityTracking.linkDevice"
        type={darkMode ? ButtonType.LARGE_SECONDARY_WHITE : ButtonType.LARGE_SECONDARY_ACTIVE}
      />
    </View>
  );
}
