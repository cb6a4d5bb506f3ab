import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useMemo } from 'react';

import type {
  HeaderIconControls,
  InternalHeaderOptions,
  InternalScreenOptions,
  LandingHeaderOptions,
  ThemeHeaders,
} from '@core/host';

import { HeaderBackButton, HeaderButton } from './HeaderButton';
import { InternalHeader } from './InternalHeader';
import { LandingHeader } from './LandingHeader';
import type { HeaderContext } from './types';

// The headers are our own components: the native bar cannot take a title band, and they look the same everywhere.
// Each also names the color of the clock and the battery above it, for which iOS asks nobody but the screen.

function backControl(context: HeaderContext): InternalScreenOptions['headerLeft'] {
  return function BackControl({ onPress }) {
    return <HeaderBackButton context={context} onPress={onPress} />;
  };
}

function getInternalScreenHeaderOptions(
  context: HeaderContext,
  options: InternalHeaderOptions = {},
): InternalScreenOptions {
  return {
    contentStyle: { backgroundColor: context.colorScheme.white },
    header: (props) => <InternalHeader back={props.back} context={context} options={props.options} />,
    headerShown: true,
    statusBarStyle: 'light',
    ...options,
    headerLeft: options.headerLeft ?? backControl(context),
  };
}

function getTransparentScreenHeaderOptions(
  context: HeaderContext,
  options: InternalHeaderOptions = {},
): InternalScreenOptions {
  return getInternalScreenHeaderOptions(context, { ...options, headerTransparent: true });
}

function getLandingScreenHeaderOptions(
  context: HeaderContext,
  options: LandingHeaderOptions = {},
): NativeStackNavigationOptions {
  return {
    contentStyle: { backgroundColor: context.colorScheme.white },
    header: (props) => <LandingHeader context={context} options={props.options} />,
    headerShown: true,
    statusBarStyle: 'dark',
    ...options,
  };
}

function useHeaderIcons(context: HeaderContext): HeaderIconControls {
  const navigation = useNavigation();
  return useMemo(
    () => ({
      setLeftIcon: (icon, options) =>
        navigation.setOptions({ headerLeft: () => <HeaderBackButton {...options} context={context} icon={icon} /> }),
      resetLeftIcon: () => navigation.setOptions({ headerLeft: backControl(context) }),
      setRightIcon: (icon, options) =>
        navigation.setOptions({
          headerRight: () => <HeaderButton {...options} context={context} icon={icon} testID="app.screen.rightIcon" />,
        }),
    }),
    [context, navigation],
  );
}

export function createHeaders(context: HeaderContext): ThemeHeaders {
  return {
    internal: (options) => getInternalScreenHeaderOptions(context, options),
    landing: (options) => getLandingScreenHeaderOptions(context, options),
    transparent: (options) => getTransparentScreenHeaderOptions(context, options),
    useSetHeaderIcons: function useSetHeaderIcons() {
      return useHeaderIcons(context);
    },
  };
}
