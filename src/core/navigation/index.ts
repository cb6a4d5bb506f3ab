export * from './handleSSONavigation';
export * from './NavigationInterception';
export * from './useWithNavigation';
export * from './withBackStackNavigator';
export * from './createFeatureStack';
export * from './InterstitialContext';
export * from './switchToCommercialLogin';
export * from './trackedBackButton';
