import { useState } from 'react';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Business } from '@core/models';
import { Button, Text, withPageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { FormScreen } from '../../components/FormScreen';
import { AccountRecoveryOptions } from '../../constants';
import { useRecovery } from '../../hooks/useRecovery';
import { AuthIllustrationAsset } from '../../illustrations';
import { Screen } from '../../navigation/routes';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';
import { EmailUsername } from './EmailUsername';
import { NewPassword } from './NewPassword';

/** The end of a recovery: the user name, and the choice of a new password. */
export const AccountRecoveryForgotPassword = withPageAlert(function AccountRecoveryForgotPassword() {
  const { content, getIllustration, metrics, navigation, state, styles: sheets } = useAuthContext();
  const {
    flow,
    memberInfo: { username },
  } = useRecovery();
  const [step, setStep] = useState<'username' | 'password' | 'changed'>(
    flow === AccountRecoveryOptions.FORGOT_PASSWORD ? 'password' : 'username',
  );
  useAnalyticsOnFocus({ tag: ACCOUNT_RECOVERY_TAGS.STATES.CLOSING });

  if (step === 'password') return <NewPassword onChanged={() => setStep('changed')} />;

  function onSignInPress() {
    metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.SIGN_IN_BUTTON);
    navigation.replace(Screen.OKTA_LOGIN, { username });
  }

  const labels = content.accountRecovery.closing;
  const styles = sheets.accountRecoveryForgotPassword;
  const isChanged = step === 'changed';
  const footer = (
    <>
      <Button onPress={onSignInPress} testID="auth.accountRecovery.signIn" title={labels.signInButton} />
      {!isChanged && (
        <Button
          inverted
          onPress={() => setStep('password')}
          testID="auth.accountRecovery.resetPassword"
          title={labels.resetPasswordButton}
        />
      )}
    </>
  );

  return (
    <FormScreen
      footer={footer}
      heading={isChanged ? labels.doneHeader : labels.usernameHeader}
      subheader={isChanged ? labels.doneMessage : labels.usernameMessage}
      testID="auth.accountRecovery.closing"
    >
      {getIllustration(AuthIllustrationAsset.ENCIRCLED_HEART, { style: styles.illustration })}
      <View style={styles.card}>
        <Text bodySmall style={styles.cardLabel}>
          {labels.usernameLabel}
        </Text>
        <Text h2 maxFontSizeMultiplier={1.3} selectable style={styles.username} testID="auth.accountRecovery.username">
          {username}
        </Text>
      </View>
      {!isChanged && state.business === Business.COMMERCIAL && <EmailUsername />}
    </FormScreen>
  );
});
