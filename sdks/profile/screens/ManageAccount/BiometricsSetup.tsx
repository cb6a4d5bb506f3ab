import { View } from 'react-native';

import { BiometryType } from '@core/host';
import { useUnknownSdkContext } from '@core/sdk';
import { Card, InlineAlert, LoadingIndicator, SubsectionHeader, Text, ToggleOption } from '@ui';

import { useBiometricLoginContext } from '../../components/Biometrics/BiometricLoginContext';
import { biometricsSetupStyles } from './manageAccountStyles';

export function BiometricsSetup() {
  const { biometricLoginEnabled, content, formatBiometryLabel, ...biometrics } = useBiometricLoginContext();
  const styles = biometricsSetupStyles(useUnknownSdkContext().theme);
  const texts = content.biometricsSetup;
  // The only reason for which a device counts as unsupported is a missing sensor.
  const biometricsUnavailableReason = biometrics.biometricsUnavailableReason ? texts.noSensor : texts.unknownError;

  return (
    <>
      <SubsectionHeader testID="manageAccount.biometricsSetup.header" title={texts.header} />
      <View style={styles.section}>
        {biometrics.biometricsSupported ? (
          <>
            <Text>{texts.description[biometrics.supportedBiometryType ?? BiometryType.Biometrics]}</Text>
            <Card styles={{ container: styles.card }}>
              {biometricLoginEnabled === undefined ? (
                <LoadingIndicator size="small" />
              ) : (
                <ToggleOption
                  disabled={biometrics.enablingBiometricLogin}
                  label={formatBiometryLabel(texts.toggleLabel)}
                  onValueChange={biometrics.onBiometricLoginToggle}
                  styles={{ container: styles.toggle }}
                  testID="manageAccount.biometricsSetup.toggle"
                  value={biometricLoginEnabled}
                />
              )}
            </Card>
          </>
        ) : (
          <InlineAlert networkRelated={false} type="info">
            {formatBiometryLabel(texts.biometricLoginNotAvailableReason, { biometricsUnavailableReason })}
          </InlineAlert>
        )}
      </View>
    </>
  );
}
