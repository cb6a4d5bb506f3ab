import { useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';

import { Button, Text, usePageAlert, useStep, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { FormScreen } from '../../components/FormScreen';
import { AuthIllustrationAsset } from '../../illustrations';
import { EmailUsername } from './EmailUsername';
import { NewPassword } from './NewPassword';
import { useAccountRecoveryForgotPassword } from './useAccountRecoveryForgotPassword';

/** The end of a recovery: the user name, and the choice of a new password. */
export const AccountRecoveryForgotPassword = withPageAlert(function AccountRecoveryForgotPassword() {
  const { getIllustration } = useAuthContextOnly();
  const { labels, offersEmail, onSignInPress, setStep, step, styles, username } = useAccountRecoveryForgotPassword();
  const { clearAlerts } = usePageAlert();
  const headingRef = useRef<HostInstance>(null);
  const pressGuard = useStep(step, headingRef);
  // The first step is a new screen, which says its heading by itself. Those that take its place get the focus instead,
  // because nothing else tells a screen reader of them.
  const [firstStep] = useState(step);
  const ledTo = step === firstStep ? undefined : headingRef;

  if (step === 'password') {
    return (
      <>
        <NewPassword headingRef={ledTo} onChanged={() => setStep('changed')} />
        {pressGuard}
      </>
    );
  }

  const isChanged = step === 'changed';
  const footer = (
    <>
      <Button onPress={onSignInPress} testID="auth.accountRecovery.signIn" title={labels.signInButton} />
      {!isChanged && (
        <Button
          inverted
          onPress={() => {
            // What is said of the username would take the next step's focus.
            clearAlerts();
            setStep('password');
          }}
          testID="auth.accountRecovery.resetPassword"
          title={labels.resetPasswordButton}
        />
      )}
    </>
  );

  return (
    <>
      <FormScreen
        footer={footer}
        headingRef={ledTo}
        heading={isChanged ? labels.doneHeader : labels.usernameHeader}
        subheader={isChanged ? labels.doneMessage : labels.usernameMessage}
        testID="auth.accountRecovery.closing"
      >
        {getIllustration(AuthIllustrationAsset.ENCIRCLED_HEART, { style: styles.illustration })}
        <View style={styles.card}>
          <Text bodySmall style={styles.cardLabel}>
            {labels.usernameLabel}
          </Text>
          <Text
            h2
            maxFontSizeMultiplier={1.3}
            selectable
            style={styles.username}
            testID="auth.accountRecovery.username"
          >
            {username}
          </Text>
        </View>
        {offersEmail && <EmailUsername />}
      </FormScreen>
      {pressGuard}
    </>
  );
});
