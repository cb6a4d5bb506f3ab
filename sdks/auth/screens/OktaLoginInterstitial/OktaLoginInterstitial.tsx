/*
 * Explains why a login failed and offers the ways on. The route's failure value picks the texts,
 * the icon and the main button: an outdated app gets an update button, and the other failures get
 * a retry. During a biometric retry the waiting view takes the page's place.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { AppEvent, eventBus } from '@core/events';
import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { Button, Link, Text } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { useLoginFlow } from '../../hooks/useLoginFlow';
import { Screen, type AuthParamList } from '../../navigation/routes';
import { AUTH_TAGS } from '../../tags';
import { LoginWaiting } from './LoginWaiting';

export function OktaLoginInterstitial() {
  const { content, getIcon, navigation, styles: sheets } = useAuthContext();
  const { failure, isBiometric, username } =
    useRoute<RouteProp<AuthParamList, Screen.OKTA_LOGIN_INTERSTITIAL>>().params;
  // The failure goes along with the event, so the causes can be told apart in analytics.
  useAnalyticsOnFocus({ tag: AUTH_TAGS.STATES.LOGIN_ERROR, data: { failure } });

  const { isLoggingIn, runBiometricLogin } = useLoginFlow();
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (isLoggingIn) return <LoginWaiting />;

  const labels = content.oktaLoginInterstitial;
  const styles = sheets.oktaLoginInterstitial;
  const { body, title } = labels.failures[failure];

  // A biometric login is repeated only after a connection failure and with a known user name. In
  // the other cases, such as a failed verification, the user goes to the hosted page, and replace
  // takes this error page off the stack so that going back does not lead to it.
  function tryAgain() {
    if (isBiometric && username && failure === 'connection') void runBiometricLogin(username);
    else navigation.replace(Screen.OKTA_LOGIN, { username });
  }

  // The help desk link appears only for 'other' and 'verification'.
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.container} testID="auth.loginError">
      <View style={styles.spacer} />
      <View style={styles.main}>
        {getIcon(failure === 'verification' ? Icon.LOCK : Icon.ERROR_CLOUD, { style: styles.errorIcon })}
        <View role="alert" style={styles.texts}>
          <Text h2 role="heading" style={styles.text}>
            {title}
          </Text>
          <Text body style={styles.text}>
            {body}
          </Text>
        </View>
        {(failure === 'other' || failure === 'verification') && (
          <Link
            label={formatLabel(labels.call, { number: content.helpDeskNumber })}
            onPress={() => callPhoneNumber(content.helpDeskNumber)}
            styles={{ container: styles.call, label: styles.text }}
          />
        )}
      </View>
      {failure === 'outdatedApp' ? (
        <Button onPress={() => eventBus.emit(AppEvent.UPDATE_APP)} title={labels.updateApp} />
      ) : (
        <Button onPress={tryAgain} title={labels.tryAgain} />
      )}
      <Button inverted onPress={() => navigation.popToTop()} title={labels.back} />
    </ScrollView>
  );
}
