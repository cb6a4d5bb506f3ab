import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { Fragment, type ReactElement, type ReactNode, useLayoutEffect, useMemo } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { sessionProviders } from '@app/features/sharedContexts';
import { Providers } from '@app/shell/hot/Providers';
import { SharedContexts } from '@app/shell/hot/SharedContexts';
import { AppProviders } from '@app/shell/providers/AppProviders';
import { CommonModal } from '@app/shell/providers/CommonModal';
import { type TavrinContextValue, useAppContext } from '@app/state';
import { PageAlertProvider } from '@ui';

import { type AppStateOptions, testAppState } from './appState';
import { answerCalls } from './businessContext';
import { type CannedAnswers, fakeNavigationHandler, type RecordedCall } from './service';

interface RenderOptions extends AppStateOptions {
  /** Laid over the line's mocks. The record is read at each call, so a test can change it before a retry. */
  answers?: CannedAnswers;
  /** Draws the element where the host mounts a feature: inside the contexts that all features share. */
  hosted?: boolean;
  /** The route's parameters. For a feature's navigator, `{ screen, params }` opens one of its screens. */
  params?: object;
}

const Stack = createNativeStackNavigator();

const SignedInContexts = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView>
    <Providers list={sessionProviders}>
      <SharedContexts>{children}</SharedContexts>
    </Providers>
  </GestureHandlerRootView>
);

/**
 * Renders a screen, or a feature's navigator, as the one route of a stack inside the app's real providers. Nothing
 * goes to the network, and links to other features end in `navigationHandler.linkTo`, a mock.
 *
 *     const { calls } = await renderScreen(<LettersNavigator />, { hosted: true, language: 'ES' });
 *     await userEvent.press(await screen.findByRole('button', { name: 'Abrir' }));
 *     expect(calls('GET_LETTER')).toHaveLength(1);
 */
export async function renderScreen(element: ReactElement, { answers, hosted, params, ...options }: RenderOptions = {}) {
  const Surroundings = hosted ? SignedInContexts : Fragment;
  const initialState = testAppState(options);
  const navigation = createNavigationContainerRef<ParamListBase>();
  const navigationHandler = fakeNavigationHandler();
  const seen: { calls?: (key: string) => RecordedCall[]; appContext?: TavrinContextValue } = {};
  const record = (update: typeof seen) => void Object.assign(seen, update);

  function TestApp() {
    const state = useAppContext(initialState);
    const appContext = useMemo(() => ({ ...state, navigationHandler }), [state]);
    // While rendering, since a screen may ask for its data in its own first render.
    const calls = useMemo(() => answerCalls(state.businessContext, answers), [state.businessContext]);
    useLayoutEffect(() => record({ appContext, calls }));
    const Boundary = state.businessContext.theme.errorBoundary.screen;

    return (
      <AppProviders appContext={appContext}>
        <PageAlertProvider>
          <NavigationContainer ref={navigation}>
            <Surroundings>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="ScreenUnderTest" initialParams={params}>
                  {() => <Boundary>{element}</Boundary>}
                </Stack.Screen>
              </Stack.Navigator>
            </Surroundings>
          </NavigationContainer>
        </PageAlertProvider>
        <CommonModal />
      </AppProviders>
    );
  }

  const { unmount } = await render(<TestApp />);
  return {
    /** The calls of one config key so far. */
    calls: (key: string) => seen.calls?.(key) ?? [],
    getAppContext: () => seen.appContext,
    navigation,
    navigationHandler,
    unmount,
  };
}
