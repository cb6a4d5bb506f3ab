import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { Button, LoadingIndicator, ScrollView, Text, usePageAlert, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { ErrorPopup } from '../../components/ErrorPopup';
import { useAccountRecovery } from './useAccountRecovery';

export const AccountRecovery = withPageAlert(function AccountRecovery() {
  const { styles: sheets, theme } = useAuthContextOnly();
  const { isLoading, labels, onForgotPasswordPress, onForgotUsernamePress, popupParams, styles } = useAccountRecovery();
  const { renderAlerts } = usePageAlert();
  const { primary, white } = theme.colorScheme;

  if (isLoading) {
    return (
      <View style={styles.loading} testID="auth.accountRecovery.loading">
        {!popupParams.isVisible && <LoadingIndicator size="large" />}
        <ErrorPopup params={popupParams} />
      </View>
    );
  }
  return (
    <View style={sheets.formScreen.container}>
      <ScrollView contentContainerStyle={sheets.formScreen.content} pinned={renderAlerts()}>
        <View style={styles.main}>
          <View aria-hidden style={styles.logo} testID="accountRecovery.appLogo">
            <Svg height="100%" viewBox="0 0 100 100" width="100%">
              <Rect fill={primary} height={100} rx={29} width={100} />
              <Path
                d="M19 52h16l10-23 12 44 9-21h15"
                fill="none"
                stroke={white}
                strokeLinecap="round"
                strokeLinejoin="round"
                strokeWidth={7.5}
              />
            </Svg>
          </View>
          <Text h1 role="heading" style={styles.header} testID="auth.accountRecovery.forgotMessageLabel">
            {labels.header}
          </Text>
        </View>
        <Button
          onPress={onForgotUsernamePress}
          testID="accountRecovery.forgotUsername.button"
          title={labels.forgotUsernameButton}
        />
        <Button
          inverted
          onPress={onForgotPasswordPress}
          testID="accountRecovery.forgotPassword.button"
          title={labels.forgotPasswordButton}
        />
      </ScrollView>
    </View>
  );
});
