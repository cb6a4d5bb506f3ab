/*
 * Draws one stack screen for each row that is registered for the current business context, with
 * `FeatureHost` filling it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { use } from 'react';

import { LowerEdgeContext } from '@core/navigation';

import { FeatureHost } from '../../navigation/FeatureHost';
import { getRegisteredScreens } from '../../navigation/registeredScreens';
import { ScreenNames } from '../../navigation/ScreenNames';
import { AppInitContext, AppStatus, useTavrinContext } from '../../state';

/**
 * Made once for the module: a navigator created during a render would be a new component type each
 * time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator();

/** The signed-out stack. It starts at the login screen or, when start-up has failed, at the screen that says so. */
export function ColdStateWrapper() {
  const { businessContext } = useTavrinContext();
  const rows = getRegisteredScreens(businessContext);
  // The navigator reads its initial route only when it mounts, so a later change of status does
  // not move a stack that is already open.
  const first = use(AppInitContext).appStatus === AppStatus.ERROR ? ScreenNames.COLD_STATE_SDK : ScreenNames.AUTH_SDK;

  return (
    <LowerEdgeContext value>
      <Stack.Navigator initialRouteName={first} screenOptions={{ headerShown: false }}>
        {rows.map((row) => (
          <Stack.Screen key={row.name} name={row.name}>
            {() => <FeatureHost row={row} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </LowerEdgeContext>
  );
}
