import { useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { AppEvent, eventBus } from '@core/events';
import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { Button, Link, Text } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { Screen, type AuthParamList } from '../../navigation/routes';
import { AUTH_TAGS } from '../../tags';

export function OktaLoginInterstitial() {
  const { content, getIcon, navigation, styles: sheets } = useAuthContext();
  const { failure, username } = useRoute<RouteProp<AuthParamList, Screen.OKTA_LOGIN_INTERSTITIAL>>().params;
  useAnalyticsOnFocus({ tag: AUTH_TAGS.STATES.LOGIN_ERROR, data: { failure } });

  const labels = content.oktaLoginInterstitial;
  const styles = sheets.oktaLoginInterstitial;
  const { body, title } = labels.failures[failure];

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
        <Button onPress={() => navigation.replace(Screen.OKTA_LOGIN, { username })} title={labels.tryAgain} />
      )}
      <Button inverted onPress={() => navigation.popToTop()} title={labels.back} />
    </ScrollView>
  );
}
