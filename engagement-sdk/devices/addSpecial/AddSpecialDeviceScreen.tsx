/*
 * Draws the steps of connecting the phone's health store, as the view model's status dictates. A
 * hook passes the device type from the route to the view model, which then moves between loading,
 * asking for confirmation and reporting declined permissions. Buttons only call the view model,
 * and the next state decides what is drawn.
 */
import { BodyCopy, Button, ButtonType, ComponentLoadingIndicator, H2 } from '@components';
import { useEffect } from 'react';
import { View } from 'react-native';

import { getStringProp } from '@core/utils';
import { InlineAlert, ScrollView } from '@ui';

import { useContent, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';

type ScreenProps = Parameters<typeof useNavigationParams>[0];

const stretch = { stretchGuard: { flex: 0 } };

function useAddSpecialDevice(props: ScreenProps) {
  const [viewModel, state] = useViewModel('addSpecialDevice');
  const deviceType = getStringProp(useNavigationParams(props), 'deviceType');
  // Starts over when the link names another device or when the view model itself is replaced. A
  // missing parameter becomes an empty text, for which initialize falls back to the first device.
  useEffect(() => {
    viewModel.initialize(deviceType ?? '');
  }, [deviceType, viewModel]);
  return { state, viewModel };
}

/** Connects the phone's own health store. */
export function AddSpecialDeviceScreen(props: ScreenProps) {
  const { state, viewModel } = useAddSpecialDevice(props);
  const { deviceIntegration: labels } = useContent();
  const { landing: styles } = useStyles().devices;

  // Shared by the buttons below. The labels and handlers differ, while the look comes from the
  // type.
  const button = (text: string, type: ButtonType, onPress: () => void) => (
    <Button buttonText={text} onPress={onPress} styleOverrides={stretch} type={type} />
  );
  // The two loading states return early, which leaves TypeScript just the confirmation and the
  // declined permissions to tell apart below.
  if (state.status === 'loading') return <ComponentLoadingIndicator isVisible />;
  if (state.status === 'loadingHistoricData')
    return <ComponentLoadingIndicator isVisible loadingText={labels.loadingHistory} />;

  // Read after the loading returns on purpose: the view model starts as 'loading' and leaves that
  // state only once initialize has run and set the device type that the name is looked up by. For
  // a representative the connect button below looks inactive, and connect also refuses by itself.
  const name = viewModel.deviceName;
  return (
    <ScrollView>
      <View style={styles.stack}>
        <H2>{name}</H2>
        {state.status === 'awaitingConfirmation' ? (
          <>
            {state.error && <InlineAlert type="error">{state.error}</InlineAlert>}
            <BodyCopy>{state.descriptionText}</BodyCopy>
            {button(
              state.connectButtonText,
              viewModel.isEmulatedUser ? ButtonType.LARGE_PRIMARY_INACTIVE : ButtonType.LARGE_PRIMARY_ACTIVE,
              () => void viewModel.connect(),
            )}
          </>
        ) : (
          <>
            <InlineAlert type="info">{state.description}</InlineAlert>
            {state.hasAny
              ? button(labels.continueButton, ButtonType.LARGE_PRIMARY_ACTIVE, () => void viewModel.finish())
              : button(labels.tryAgain, ButtonType.LARGE_PRIMARY_ACTIVE, () => void viewModel.connect())}
            {button(sprintf(labels.openSettings, name), ButtonType.LARGE_SECONDARY_ACTIVE, () =>
              viewModel.openSettings(),
            )}
          </>
        )}
      </View>
    </ScrollView>
  );
}
