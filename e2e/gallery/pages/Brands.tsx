/*
 * Shows how each brand theme styles its navigation headers, followed by sample illustrations and
 * every drawing in iconMap. Three themes are built once, when the module loads, and the page maps
 * over them to ask each for a landing and an internal header configuration. Those options go to a
 * tiny one-screen navigator, since native stack headers are only drawn by a navigator.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { createCommercialBranding } from '@context/commercial';
import { tavrinContent } from '@context/shared/content';
import { createTheme } from '@context/shared/theme';
import { iconMap } from '@context/shared/theme/iconMap';
import { createTolvaBranding } from '@context/tolva';
import { Business, Icon, PlanCode, TolvaStateCode } from '@core/models';
import { consoleLog } from '@core/utils';
import { Illustration } from '@ui';

import type { GalleryPageProps } from './types';

const host = { logger: consoleLog };
/**
 * The second and third entries share a business and differ in state and plan code. Adding a
 * branding here is enough to get its two headers on the page, as long as its primary colour
 * differs from the others.
 */
const themes = [
  createCommercialBranding(host),
  createTolvaBranding(host, { business: Business.TOLVA, state: TolvaStateCode.TX }),
  createTolvaBranding(host, { business: Business.TOLVA, planCode: PlanCode.FLMCD_BHA, state: TolvaStateCode.FL }),
].map((branding) =>
  createTheme({
    branding,
    // App content is pinned to English whatever language the page shows; only the header titles
    // passed through t follow the language.
    getAppContent: () => tavrinContent.EN,
    getIcon: (name, props) => createElement(iconMap[name], props),
  }),
);

/**
 * Created at module level because a navigator made during render would be a new component type
 * each time, and React would remount it. All headers share this definition, while each
 * NavigationContainer keeps its own navigation state.
 */
const Stack = createNativeStackNavigator();
/**
 * A screen must have a component, but only the header matters here. The constant reference also
 * keeps the screen from remounting on each render.
 */
const Empty = () => null;

/**
 * Mounts a complete navigation tree for a single header. The fixed height bounds the navigator,
 * which would otherwise have no size of its own to fill, and leaves little beyond the header
 * visible.
 */
function Header({ height, options }: { height: number; options: NativeStackNavigationOptions }) {
  return (
    <View style={{ height }}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen component={Empty} name="Header" options={options} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}

/**
 * The primary colour serves as the React key, so two themes with the same primary would clash.
 */
export function Brands({ t }: GalleryPageProps) {
  return (
    <>
      {themes.map(({ colorScheme, headers }) => (
        <View key={colorScheme.primary}>
          <Header height={140} options={headers.landing({ title: t('Claims', 'Reclamaciones') })} />
          <Header
            height={84}
            options={headers.internal({ title: t('Claim Details', 'Declaración de Explicación de beneficios') })}
          />
        </View>
      ))}
      <View style={styles.wrap}>
        <Illustration icon={iconMap[Icon.TOOTH]} />
        <Illustration icon={iconMap[Icon.MESSAGE]} width={100} />
      </View>
      <View style={styles.wrap}>
        {Object.entries(iconMap).map(([name, Drawing]) => (
          <Drawing key={name} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  wrap: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 16 },
});
