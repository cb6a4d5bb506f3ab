/*
 * Banner that sends the member to the login, with the ID card landing announced as the page to
 * start from. The press handler tracks the action, opens the login and then emits the event.
 */
import { View } from 'react-native';

import { eventBus, NavigationEvent } from '@core/events';
import { AppUrl, Icon } from '@core/models';
import { renderIcon, Text, Touchable } from '@ui';

import { useIDCardContext } from '../../IDCardContext';
import { ID_CARDS_TAGS } from '../../tags';

export function SignInBanner() {
  const {
    content: { coldIdCard: labels },
    getIcon,
    metrics,
    navigationHandler,
    styles: { idCardCold: styles },
  } = useIDCardContext();

  const onPress = () => {
    metrics.trackAction(ID_CARDS_TAGS.ACTIONS.COLD_STATE.PLEASE_SIGN_IN_LINK);
    navigationHandler.linkTo({ action: AppUrl.LOGIN });
    // The login link names no destination, so the landing's URL travels separately over the event
    // bus.
    eventBus.emit(NavigationEvent.SET_INITIAL_URL, { appUrl: AppUrl.IDCARD_LANDING });
  };

  // Only the arrow reacts to a press. It holds nothing but an icon, so it takes the banner's title
  // as its label for screen readers.
  return (
    <View style={styles.banner}>
      {renderIcon(getIcon(Icon.LOCK), styles.icon)}
      <View style={styles.bannerText}>
        <Text h5 role="heading">
          {labels.signInBannerTitle}
        </Text>
        <Text caption>{labels.signInBannerText}</Text>
      </View>
      <Touchable
        aria-label={labels.signInBannerTitle}
        onPress={onPress}
        style={styles.arrow}
        testID="coldstate.idcard.loginBanner.loginButton"
      >
        {renderIcon(getIcon(Icon.ANGLE_RIGHT), styles.icon)}
      </Touchable>
    </View>
  );
}
