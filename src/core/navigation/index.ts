export { handleSSONavigation, type ProgramLink } from './handleSSONavigation';
export { NavigationInterceptionProvider } from './NavigationInterception';
export { useIsOnTop } from './useIsOnTop';
export { useWithNavigation } from './useWithNavigation';
export { createFeatureStack, type StackScreens } from './createFeatureStack';
export { createWindowStack } from './createWindowStack';
export { InterstitialContext, type InterstitialFrame, InterstitialScreenKeys } from './InterstitialContext';
export { switchToCommercialLogin } from './switchToCommercialLogin';
export { trackedBackButton } from './trackedBackButton';
