import {
  createNavigatorFactory,
  NavigationProvider,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
  NativeStackTypeBag,
} from '@react-navigation/native-stack';
import { View } from 'react-native';

function WindowStack(props: NativeStackNavigatorProps) {
  const { descriptors, render, state } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);

  return render(
    state.routes.map(({ key }, index) => {
      const descriptor = descriptors[key];
      if (!descriptor) return null;
      const { navigation, options, render: renderScreen, route } = descriptor;
      const back = index > 0 ? { href: undefined, title: undefined } : undefined;
      return (
        <View key={key} style={{ display: index === state.index ? 'flex' : 'none', flex: 1 }}>
          <NavigationProvider navigation={navigation} route={route}>
            {options.headerShown !== false && options.header?.({ back, navigation, options, route })}
          </NavigationProvider>
          <View style={[{ flex: 1 }, options.contentStyle]}>{renderScreen()}</View>
        </View>
      );
    }),
  );
}

/** A stack that can stand in a window: the native one would end the app there, on Android. */
export const createWindowStack = <ParamList extends ParamListBase>(): TypedNavigator<NativeStackTypeBag<ParamList>> =>
  createNavigatorFactory(WindowStack)();
