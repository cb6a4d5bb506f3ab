/*
 * Derives the native stack's header options for a wellness screen. They combine the screen's fixed
 * navigationOptions, what its getHeader makes of the route's parameters, and the parameters
 * themselves. The right button tracks and navigates through the running Engagement instance, and
 * does nothing when there is none.
 */
import { Icon } from '@components';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { getStringProp } from '@core/utils';
import { Engagement, type SdkScreen } from '@sdks/engagement';
import { MIN_TOUCH_TARGET, Touchable } from '@ui';

type RightButton = NonNullable<NonNullable<SdkScreen['navigationOptions']>['rightButton']>;

function HeaderButton({ accessibilityLabel, name, screen, tag, title }: RightButton & { title?: string }) {
  const onPress = () => {
    // The title is inserted by a function because replace() would give a meaning to signs such as
    // $& in a plain string.
    if (tag)
      Engagement.instance?.track(
        screen,
        tag.replace('{categoryName}', () => title ?? ''),
      );
    Engagement.instance?.navigate(screen);
  };
  return (
    <Touchable accessibilityLabel={accessibilityLabel} onPress={onPress} style={styles.button}>
      <Icon color="white" name={name} size={24} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MIN_TOUCH_TARGET,
    minWidth: MIN_TOUCH_TARGET,
  },
});

/** What the host's header shows for a wellness screen. A title among its parameters wins. */
export function getScreenOptions({ getHeader, navigationOptions = {}, title }: SdkScreen, params: object = {}) {
  const { gesturesEnabled = true, hasOwnHeader = false, isBackButtonHidden = false, rightButton } = navigationOptions;
  const own = getHeader?.({ ...params });
  // An empty title in the parameters falls through to getHeader's title, and then to the screen's
  // fixed one.
  const shownTitle = getStringProp(params, 'title') || (own?.title ?? title);
  // getHeader's answer counts even when it is false, so it can bring back a button that the fixed
  // options hide.
  const isBackHidden = own?.isBackButtonHidden ?? isBackButtonHidden;
  // Hiding the back button also turns off the swipe, which would otherwise still lead back.
  return {
    gestureEnabled: gesturesEnabled && !isBackHidden,
    headerBackVisible: !isBackHidden,
    headerRight: rightButton && (() => <HeaderButton {...rightButton} title={shownTitle} />),
    headerShown: !hasOwnHeader,
    title: shownTitle,
  } satisfies NativeStackNavigationOptions;
}
