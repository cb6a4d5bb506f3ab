import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Suspense, useMemo } from 'react';
import { Text } from 'react-native';

import { fakeMetrics, fakeNavigationHandler, fakeServiceContext } from '@testing/service';

import { createSDKContext, type SDKContext, useAsyncResource, useSDKContext, useSDKServices } from '.';
import { simpleCache } from '../cache';
import { useAnalyticsOnFocus, useWithLoading, withAnalyticsOnPress } from '../hooks';
import type { SDKConfig, ServiceFactories, Theme } from '../host';
import { announceChange } from '../lifecycle';
import type { Language } from '../models';
import { NavigationInterceptionProvider } from '../navigation';
import { AbstractService, type BaseServiceContext, type ServiceContext } from '../service';
import { useSDKState } from './useSDKState';

enum LettersFeatures {
  PRINT = 'PRINT',
}
const content = { EN: { list: { title: 'Letters', open: 'Open' } }, ES: { list: { title: 'Cartas', open: 'Abrir' } } };
const makeStyles = ({ scale }: Theme) => ({ list: { title: { fontSize: 10 * scale } } });

interface LettersState {
  opened: number;
  owner: string;
}
type LettersServiceContext = ServiceContext<typeof content.EN, LettersFeatures, LettersState>;

class LettersService extends AbstractService<LettersServiceContext> {
  async getCount(): Promise<number> {
    return this.context.state.opened;
  }

  describe(): string {
    const { features, state } = this.context;
    return `${state.owner} opened ${state.opened}, print ${features.isEnabled(LettersFeatures.PRINT)}`;
  }
}

interface LettersConfig extends SDKConfig {
  owner: string;
  services: ServiceFactories<{ letters: LettersService }, LettersServiceContext>;
}
interface LettersContextValue extends SDKContext<
  typeof content.EN,
  ReturnType<typeof makeStyles>,
  LettersFeatures,
  LettersState
> {
  lettersService: LettersService;
}
type LettersParamList = { List: undefined; Details: { id: string } };

const Letters = createSDKContext<LettersContextValue, LettersParamList>('Letters');
const Stack = createNativeStackNavigator<LettersParamList>();

function List() {
  const { content: texts, lettersService, navigation, setState, styles, testId } = Letters.useContext('list');
  useAnalyticsOnFocus({ tag: 'list' });
  const open = () => {
    setState(({ opened }) => ({ opened: opened + 1 }));
    navigation.navigate('Details', { id: '1' });
  };
  return (
    <>
      <Text testID={testId`title`} style={styles.title}>
        {texts.title}
      </Text>
      <Text onPress={open}>{texts.open}</Text>
      <Text>{lettersService.describe()}</Text>
    </>
  );
}

function Details({ route }: { route: { params: { id: string } } }) {
  return <Text>Letter {route.params.id}</Text>;
}

const components = { Details, List };
const headerLeft = withAnalyticsOnPress(({ onPress }) => <Text onPress={onPress}>Back</Text>, 'back');

function LettersSDK({ config }: { config: LettersConfig }) {
  const sdkContext = useSDKContext(config, {
    content,
    featureNames: LettersFeatures,
    initialState: { opened: 0, owner: config.owner },
    styles: makeStyles,
    syncState: { owner: config.owner },
  });
  const { letters } = useSDKServices(sdkContext, config);
  const value = useMemo(() => ({ ...sdkContext, lettersService: letters }), [letters, sdkContext]);
  const screens = useWithLoading(components, config);
  return (
    <Letters.Provider value={value}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={screens.List} />
        <Stack.Screen name="Details" component={screens.Details} options={{ headerLeft }} />
      </Stack.Navigator>
    </Letters.Provider>
  );
}

async function mount({ underMaintenance = false } = {}) {
  const metrics = fakeMetrics();
  const buildService = jest.fn((context: LettersServiceContext) => new LettersService(context));
  const config: LettersConfig = {
    ...fakeServiceContext(),
    contentOverrides: { list: { title: 'Mail' } },
    enabledFeatures: new Set(['PRINT']),
    getIcon: jest.fn(),
    getIconNode: jest.fn(),
    metrics,
    navigationHandler: fakeNavigationHandler(),
    owner: 'Dana',
    services: { letters: buildService },
    theme: { errorBoundary: { screen: ({ children }) => children }, scale: 2 } as Theme,
  };
  const interceptor = { checkAndIntercept: (name: string) => underMaintenance && name === 'Details' };
  const app = (changes?: Partial<LettersConfig>) => (
    <NavigationContainer>
      <NavigationInterceptionProvider maintenanceInterceptor={interceptor}>
        <LettersSDK config={{ ...config, ...changes }} />
      </NavigationInterceptionProvider>
    </NavigationContainer>
  );
  await render(app());
  return { buildService, metrics, change: (changes: Partial<LettersConfig>) => screen.rerender(app(changes)) };
}

test('a screen gets its part of the texts, with overrides, and of the styles', async () => {
  await mount();
  expect(screen.getByTestId('list.title')).toHaveTextContent('Mail');
  expect(screen.getByTestId('list.title')).toHaveStyle({ fontSize: 20 });
});

test('a service reads the current state, and is built again only for another language', async () => {
  const { buildService, change } = await mount({ underMaintenance: true });
  await fireEvent.press(screen.getByText('Open'));
  await change({ owner: 'Eli', services: { letters: (context) => buildService(context) } });
  expect(screen.getByText('Eli opened 1, print true')).toBeOnTheScreen();
  expect(buildService).toHaveBeenCalledTimes(1);

  await change({ language: 'ES' });
  expect(screen.getByText('Abrir')).toBeOnTheScreen();
  expect(buildService).toHaveBeenCalledTimes(2);
});

test('a change makes the services in use ask again, and leaves those alone whose place they took', async () => {
  const ask = jest.fn(async () => 3);
  class ClaimsService extends AbstractService {
    override get staleAfter() {
      return { claims: [this.getClaims] };
    }

    @simpleCache
    getClaims() {
      return ask();
    }
  }
  const buildUnread = jest.fn();
  const services = { claims: (context: BaseServiceContext) => new ClaimsService(context), unread: buildUnread };
  const { rerender, result, unmount } = await renderHook(
    (language: Language) => useSDKServices(fakeServiceContext({ language }), { services }).claims,
    { initialProps: 'EN' },
  );
  const { getClaims } = result.current;
  await getClaims();
  announceChange('claims');
  await getClaims();
  expect(ask).toHaveBeenCalledTimes(2);

  await rerender('ES');
  expect(result.current.getClaims).not.toBe(getClaims);
  announceChange('claims');
  await getClaims();
  expect(ask).toHaveBeenCalledTimes(2);
  await unmount();
  expect(buildUnread).not.toHaveBeenCalled();
});

test('a write that changes nothing leaves the state the same record', async () => {
  const { result } = await renderHook(() => useSDKState({ opened: 0, owner: 'Dana' }));
  const [before, setState] = result.current;
  await act(() => setState({ owner: 'Dana' }));
  expect(result.current[0]).toBe(before);
  await act(() => setState({ opened: 1 }));
  expect(result.current[0]).toEqual({ opened: 1, owner: 'Dana' });
});

test('a screen under maintenance is not opened', async () => {
  await mount({ underMaintenance: true });
  await fireEvent.press(screen.getByText('Open'));
  expect(screen.queryByText('Letter 1')).toBeNull();
});

test('going back tracks the press, and the screen that comes into focus again', async () => {
  const { metrics } = await mount();
  await fireEvent.press(screen.getByText('Open'));
  expect(screen.getByText('Letter 1')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Back'));
  expect(screen.queryByText('Letter 1')).toBeNull();
  expect(metrics.trackAction.mock.calls).toEqual([['back']]);
  expect(metrics.trackState).toHaveBeenCalledTimes(2);
});

test('a reader without a boundary of its own asks once, and the console names its feature', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const getCount = jest.fn(async () => 3);
  function Count() {
    return <Text>{useAsyncResource(Letters.useContextOnly().lettersService.getCount)[0]()} letters</Text>;
  }
  function BareLetters() {
    const { letters } = useSDKServices(fakeServiceContext(), {
      services: { letters: () => ({ getCount: () => getCount() }) },
    });
    return (
      <Letters.Provider value={Object({ lettersService: letters })}>
        <Count />
      </Letters.Provider>
    );
  }
  await render(
    <Suspense>
      <BareLetters />
    </Suspense>,
  );
  expect(await screen.findByText('3 letters')).toBeOnTheScreen();
  expect(getCount).toHaveBeenCalledTimes(1);
  expect(warn.mock.calls).toEqual([[expect.stringMatching(/^Letters /)]]);
});

test('an accessor outside its provider says so', async () => {
  await expect(renderHook(Letters.useContextOnly)).rejects.toThrow(
    'useLettersContext must be used within an LettersContextProvider',
  );
});
