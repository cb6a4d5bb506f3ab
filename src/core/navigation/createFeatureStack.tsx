import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { IsInFrontContext } from '@platform/accessibility/useSpokenText';
import { KeyboardProvider } from '@platform/keyboard';

import type { CommonContextValue } from '../host/sdkConfig';
import type { Theme } from '../host/theme';
import { CommonContext } from '../sdk/CommonContext';
import { EndScreen } from './EndScreen';
import { AfterFirstState, FirstState } from './FirstState';
import { AboveLowerEdge } from './LowerEdge';
import { ScreenLife } from './ScreenLife';

type HeaderOptions = NativeStackNavigationOptions & { hideTitle?: boolean };

type ParamNames<TRoute> = TRoute extends { params?: infer Params }
  ? Params extends object
    ? readonly (keyof Params & string)[]
    : never
  : never;

interface StackScreen<TContext, TRoute> {
  /** The parameters that say what the screen shows. When a link changes one while it is open, it starts anew. */
  about?: ParamNames<TRoute>;
  /** A function, so that the screen's code is evaluated when it is first opened. */
  getComponent: (context: TContext) => ComponentType;
  /**
   * "landing" is for the first screen of a tab; the default is "internal", with a back button. Without one a screen has to
   * lead a screen reader to its start with `useFocusOnArrival`, and with a light top to set `statusBarStyle: 'dark'`.
   */
  header?: 'internal' | 'landing' | 'none';
  /** It reports that something is done. Once left, no way back from another screen leads to it. */
  isEnd?: boolean;
  title?: (context: TContext, route: TRoute) => string | undefined;
  options?: (context: TContext, route: TRoute) => HeaderOptions;
}

export type StackScreens<TContext, TParamList extends ParamListBase = ParamListBase> = {
  [Name in keyof TParamList]: StackScreen<TContext, RouteProp<TParamList, Name>>;
};

/** A screen that the host adds to a feature's stack. Its options are the navigator's own. */
interface AdditionalScreen {
  about?: readonly string[];
  getComponent: () => ComponentType;
  isEnd?: boolean;
  options?:
    | NativeStackNavigationOptions
    | ((props: { route: RouteProp<ParamListBase> }) => NativeStackNavigationOptions);
}

interface FeatureStackProps {
  /** By route name. */
  additionalScreens?: Record<string, AdditionalScreen>;
  /** Without it the stack starts at the first screen of its table. */
  initialRouteName?: string;
}

/** What the screen is about at the moment, as a key. */
const subjectOf = (params: object = {}, about: readonly string[] = []) =>
  about.map((name): unknown => Reflect.get(params, name)).join();

/** Builds a feature's navigator. Each screen gets the brand's header and its own loading and error frame. */
export function createFeatureStack<TContext extends { theme: Theme }, TParamList extends ParamListBase = ParamListBase>(
  useFeatureContext: () => TContext,
  screens: StackScreens<TContext, TParamList>,
): ComponentType<FeatureStackProps>;
export function createFeatureStack(
  useFeatureContext: () => CommonContextValue | { theme: Theme },
  screens: StackScreens<{ theme: Theme }>,
): ComponentType<FeatureStackProps> {
  const Stack = createNativeStackNavigator();

  return function FeatureStack({ additionalScreens = {}, initialRouteName }) {
    const context = useFeatureContext();
    const { errorBoundary, headers } = context.theme;
    const rowOf = (name: string) => screens[name] ?? additionalScreens[name];

    const navigator = (
      <FirstState>
        <Stack.Navigator
          initialRouteName={initialRouteName}
          screenLayout={({ children, navigation, route }) => (
            <AfterFirstState>
              <IsInFrontContext value={navigation.isFocused}>
                <ScreenLife key={subjectOf(route.params, rowOf(route.name)?.about)}>
                  <errorBoundary.screen>
                    {rowOf(route.name)?.isEnd && <EndScreen />}
                    {/* A screen without a header is drawn up to the edges. Before login, it has no field. */}
                    {screens[route.name]?.header === 'none' ? (
                      children
                    ) : (
                      <KeyboardProvider>
                        <AboveLowerEdge>{children}</AboveLowerEdge>
                      </KeyboardProvider>
                    )}
                  </errorBoundary.screen>
                </ScreenLife>
              </IsInFrontContext>
            </AfterFirstState>
          )}
        >
          {Object.entries(screens).map(([name, { getComponent, header = 'internal', options, title }]) => (
            <Stack.Screen
              key={name}
              name={name}
              getComponent={() => getComponent(context)}
              options={({ route }) => {
                const own = { title: title?.(context, route) ?? '', ...options?.(context, route) };
                return header === 'none'
                  ? { headerShown: false, statusBarStyle: 'light', ...own }
                  : headers[header](own);
              }}
            />
          ))}
          {Object.entries(additionalScreens).map(([name, { getComponent, options }]) => (
            <Stack.Screen key={name} name={name} getComponent={getComponent} options={options} />
          ))}
        </Stack.Navigator>
      </FirstState>
    );

    // The shared contexts of other features lie between a feature's root and its screens, and would hide its metrics.
    if (!('metrics' in context)) return navigator;
    return (
      <CommonContext source="featureStack" value={context}>
        {navigator}
      </CommonContext>
    );
  };
}
