import * as SplashScreen from 'expo-splash-screen';

export const splash = {
  /** Call before the first render to keep the launch screen up until `hide`. */
  hold: () => void SplashScreen.preventAutoHideAsync(),
  hide: () => SplashScreen.hide(),
};
