import { createContext, type ReactNode, use, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

type DeviceType = 'desktop' | 'mobile' | 'tablet';

const MOBILE_MAX_WIDTH = 767;
const DESKTOP_MIN_WIDTH = 1024;

const DeviceTypeContext = createContext<DeviceType>('mobile');

/** The layout follows the window, so a turned tablet or a resized page changes it. */
export function DeviceTypeProvider({ children }: { children?: ReactNode }) {
  const { width } = useWindowDimensions();
  const wide = width >= DESKTOP_MIN_WIDTH ? 'desktop' : 'tablet';
  return <DeviceTypeContext value={width <= MOBILE_MAX_WIDTH ? 'mobile' : wide}>{children}</DeviceTypeContext>;
}

export function useDeviceType() {
  const deviceType = use(DeviceTypeContext);
  return useMemo(
    () => ({
      deviceType,
      isDesktop: deviceType === 'desktop',
      isMobile: deviceType === 'mobile',
      isTablet: deviceType === 'tablet',
    }),
    [deviceType],
  );
}

export const useIsMobile = () => use(DeviceTypeContext) === 'mobile';
export const useIsDesktop = () => use(DeviceTypeContext) === 'desktop';
