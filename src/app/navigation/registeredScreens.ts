import { signedOutScreens } from '../features/signedOutScreens';
import type { FeatureScreen } from '../features/types';
import { signedInApp } from '../shell/hot/signedInApp';
import { type LinkingConfig, mergeNavConfigs } from './linkingConfig';
import type { NavigationHost } from './NavigationHost';
import { ScreenNames } from './ScreenNames';

/** The rows of the tree that is mounted. */
export function getRegisteredScreens({ enabledFeatures, state }: NavigationHost): FeatureScreen[] {
  const rows = state.current.loggedIn ? (signedInApp.current?.signedInScreens ?? []) : signedOutScreens;
  return rows.filter(({ isAvailable }) => isAvailable?.(enabledFeatures, state.current.memberContext) ?? true);
}

export function getLinkingConfig(businessContext: NavigationHost): LinkingConfig {
  const config = mergeNavConfigs(getRegisteredScreens(businessContext), businessContext.enabledFeatures);
  // A link that starts the app signed out opens on top of the login screen.
  return businessContext.state.current.loggedIn ? config : { ...config, initialRouteName: ScreenNames.AUTH_SDK };
}
