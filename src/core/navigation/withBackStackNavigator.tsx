import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, useCallback } from 'react';

import { eventBus } from '../events/eventBus';
import { NavigationEvent } from '../events/eventNames';

const GO_BACK = 'GO_BACK';
const goBackOptions: NativeStackNavigationOptions = { animation: 'none', headerTransparent: true, title: '' };

function GoBack() {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      if (navigation.canGoBack()) navigation.goBack();
      else eventBus.emit(NavigationEvent.GO_HOME);
    }, [navigation]),
  );
  return null;
}

/**
 * Puts an invisible screen beneath one that a link can open directly. That gives it a back button, which leaves the
 * whole navigator, or goes home when there is nothing to go back to.
 */
export function withBackStackNavigator(
  component: ComponentType,
  { appUrl, screenName }: { appUrl?: string; screenName: string },
) {
  const Stack = createNativeStackNavigator();

  function BackNavigator({ options }: { options?: NativeStackNavigationOptions }) {
    return (
      <Stack.Navigator initialRouteName={GO_BACK} screenOptions={{ headerShown: false }}>
        <Stack.Screen name={GO_BACK} component={GoBack} options={goBackOptions} />
        <Stack.Screen name={screenName} component={component} options={options} />
      </Stack.Navigator>
    );
  }

  const screens: Record<string, string> = appUrl ? { [screenName]: appUrl } : {};
  return { BackNavigator, pathConfig: { initialRouteName: GO_BACK, screens } };
}
