export { useOnAppBackground, usePixelRatio, usePreventScreenshotsOnBackground } from './appState';
export { useEffectAsync, useEventBus, useInterval, useIsMounted, usePrevious } from './effects';
export { useAnalyticsOnFocus, useFocus, useRefocusEffect } from './focus';
export { useApi } from './useApi';
export { useDebouncedValue } from './useDebouncedValue';
export { useRequiredContext } from './useRequiredContext';
export { useSingleFlight } from './useSingleFlight';
export { withAnalyticsOnPress } from './withAnalyticsOnPress';
export { type Screens, useWithHoc, useWithLoading } from './withLoading';
