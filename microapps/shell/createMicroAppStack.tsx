import { isWebPage, useIsDesktop, useMicroAppContext } from '@microapps/runtime';
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { EndScreen } from '@core/navigation/EndScreen';
import { keysOf } from '@core/utils';
import { IsInFrontContext } from '@platform/accessibility/useSpokenText';

import { Maintenance } from './Maintenance';
import { useMicroappRemoteConfig } from './MicroappRemoteConfig';
import { MicroappRemoteConfigGate } from './MicroappRemoteConfigGate';

interface MicroAppScreen {
  /** Called when the screen is first opened. */
  getComponent: () => ComponentType;
  initialParams?: object;
  /** It reports that something is done. Once left, no way back from another screen leads to it. */
  isEnd?: boolean;
  /** The screen that the host opens, and may want to look different. */
  isLanding?: boolean;
  /** While the back end has any of these flags on, the maintenance notice stands in for the screen. */
  maintenanceFlags?: readonly string[];
}

interface MicroAppStackOptions {
  /** A wide window then needs no way back in the header. A web page never does. */
  hasSideNavigation?: boolean;
}

interface MicroAppStackProps<Name extends string> {
  /** Without it the stack starts at the first screen of its table. */
  initialRouteName?: Name;
}

/** Builds a micro app's navigator. Its screens get the host's header, with their titles from `useTitles`. */
export function createMicroAppStack<ParamList extends ParamListBase>(
  screens: { [Name in keyof ParamList]: MicroAppScreen },
  useTitles: () => { [Name in keyof ParamList]?: string },
  { hasSideNavigation = false }: MicroAppStackOptions = {},
): ComponentType<MicroAppStackProps<keyof ParamList & string>> {
  const Stack = createNativeStackNavigator();

  return function MicroAppStack({ initialRouteName }) {
    const { screenOptions, screenOptionsLanding } = useMicroAppContext();
    const { features: remoteFlags } = useMicroappRemoteConfig();
    const titles = useTitles();
    // A wide page has a side navigation instead. A tablet has only the header to go back by.
    const hidesBack = useIsDesktop() && (hasSideNavigation || isWebPage());

    return (
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenLayout={({ children, navigation, route }) => (
          <IsInFrontContext value={navigation.isFocused}>
            <MicroappRemoteConfigGate>
              {screens[route.name]?.isEnd && <EndScreen />}
              {screens[route.name]?.maintenanceFlags?.some((flag) => remoteFlags.includes(flag)) ? (
                <Maintenance />
              ) : (
                children
              )}
            </MicroappRemoteConfigGate>
          </IsInFrontContext>
        )}
        screenOptions={{
          ...screenOptions,
          contentStyle: { backgroundColor: '#ffffff' },
          ...(hidesBack && { headerLeft: () => null }),
        }}
      >
        {keysOf(screens).map((name) => (
          <Stack.Screen
            key={name}
            getComponent={screens[name].getComponent}
            initialParams={screens[name].initialParams}
            name={name}
            options={({ navigation, route }) => ({
              // A link can open it above a half-filled form, to which a way back must lead.
              ...(screens[name].isLanding &&
                navigation.getState().routes[0]?.key === route.key &&
                screenOptionsLanding),
              title: titles[name] ?? '',
            })}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
