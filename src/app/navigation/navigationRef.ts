import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The navigation container that is mounted, if one is. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
