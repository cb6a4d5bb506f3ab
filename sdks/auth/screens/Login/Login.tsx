/*
 * Lays out the login screen: menu, animated logo with its texts, the way to sign in, and the links
 * below. useLogin decides what is offered, useLoginFlow tells whether a login is running, and
 * useLoginAnimation moves and fades the parts. Either the stored accounts or the choice of plan
 * fills the middle. A running login affects the whole screen at once: the container stops taking
 * input, the logo changes its animation, the tagline gives way to a progress text and the choices
 * are dimmed.
 */
import { Animated, View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable, useHasLargeText } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { useLoginFlow } from '../../hooks/useLoginFlow';
import { AuthIllustrationAsset } from '../../illustrations';
import { Container } from './Container';
import { LoginSelect } from './LoginSelect';
import { LogoAnimated } from './LogoAnimated';
import { StoredAccounts } from './StoredAccounts';
import { useLogin } from './useLogin';
import { useLoginAnimation } from './useLoginAnimation';

/**
 * Moves a block by a transform, which leaves the layout of its neighbours alone while the
 * animation runs.
 */
const slideIn = (translateY: Animated.Value) => ({ transform: [{ translateY }] });

export function Login() {
  // Renamed because the links below take styles from the loginSelect sheet as well as from the
  // login one.
  const { appUpdateAvailable, content, getIcon, getIllustration, styles: sheets } = useAuthContextOnly();
  const {
    choicesTitle,
    isReady,
    onAnotherAccountPress,
    onForgotPress,
    onMenuPress,
    onOfflineIdCardPress,
    onRegisterPress,
    onSavedAccountsPress,
    pressGuard,
    showStoredAccounts,
  } = useLogin();
  // The same login flow drives the busy state here and is handed to StoredAccounts, so a biometric
  // login started from the list shows up in the logo and the tagline.
  const { isLoggingIn, runBiometricLogin } = useLoginFlow();
  // LogoAnimated reports the end of its animation through onLogoAnimationFinish. With isStill it
  // shows the finished logo straight away and does not play the intro.
  const { animatedValues, isStill, onLogoAnimationFinish, tavrinTextOpacity } = useLoginAnimation();
  // At large text the tagline would push the way in off the screen.
  const hasRoom = !useHasLargeText();
  const labels = content.login;
  const styles = sheets.login;

  // Until isReady is true the middle stays empty, so neither choice flashes up before it is known
  // which one applies. Both choices attach the same title ref, which therefore points at whichever
  // is mounted. The progress text ignores the lack of room: at large text the tagline is hidden,
  // but the signing-in message still appears.
  return (
    <Container disableUserInteraction={isLoggingIn}>
      <View style={styles.topBar}>
        <Touchable
          aria-label={appUpdateAvailable ? labels.menuWithUpdate : labels.menu}
          onPress={onMenuPress}
          style={styles.menuButton}
          testID="auth.login.menu"
        >
          {getIcon(Icon.MENU, { style: styles.menuIcon })}
          {appUpdateAvailable && <View style={styles.updateDot} />}
        </Touchable>
      </View>

      <View style={styles.hero}>
        <LogoAnimated loading={isLoggingIn} onAnimationFinish={onLogoAnimationFinish} still={isStill} />
        <Animated.View style={[styles.heroTexts, { opacity: tavrinTextOpacity }]}>
          <Text h1 maxFontSizeMultiplier={1.15} role="heading" style={styles.wordmark}>
            {labels.productName}
          </Text>
          {(hasRoom || isLoggingIn) && (
            <Text aria-live="polite" body style={styles.tagline}>
              {isLoggingIn ? labels.signingIn : labels.tagline}
            </Text>
          )}
        </Animated.View>
      </View>

      <Animated.View style={[slideIn(animatedValues.choices), isLoggingIn && styles.dimmed]}>
        {isReady &&
          (showStoredAccounts ? (
            <StoredAccounts
              onAnotherAccountPress={onAnotherAccountPress}
              runBiometricLogin={runBiometricLogin}
              titleRef={choicesTitle}
            />
          ) : (
            <LoginSelect onSavedAccountsPress={onSavedAccountsPress} titleRef={choicesTitle} />
          ))}
      </Animated.View>

      <Animated.View style={slideIn(animatedValues.links)}>
        <Touchable onPress={onForgotPress} role="link" style={sheets.loginSelect.link} testID="auth.login.forgot">
          <Text h5 style={styles.linkText}>
            {labels.forgot}
          </Text>
        </Touchable>
        <Touchable onPress={onRegisterPress} role="link" style={sheets.loginSelect.link} testID="auth.login.register">
          <Text h5 style={styles.linkText}>
            {labels.register}
          </Text>
        </Touchable>
        {onOfflineIdCardPress && (
          <Touchable
            onPress={onOfflineIdCardPress}
            role="link"
            style={styles.idCardLink}
            testID="auth.login.offlineIdCard"
          >
            {getIllustration(AuthIllustrationAsset.VIEW_OFFLINE_IDCARD, { style: styles.idCard })}
            <Text h5 style={styles.linkText}>
              {labels.savedIdCard}
            </Text>
          </Touchable>
        )}
      </Animated.View>
      {pressGuard}
    </Container>
  );
}
