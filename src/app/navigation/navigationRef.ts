import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The navigation container that is mounted, if one is. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Home is the one signed-in screen with nothing beneath it. */
export const isAtHome = () => navigationRef.isReady() && !navigationRef.canGoBack();
