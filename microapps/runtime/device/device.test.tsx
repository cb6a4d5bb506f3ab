import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { DeviceTypeProvider, useDeviceType } from './DeviceTypeContext';

test('the device type follows the width of the window', async () => {
  const { result } = await renderHook(useDeviceType, { wrapper: DeviceTypeProvider });
  const types = [];
  for (const width of [390, 767, 768, 1023, 1024]) {
    const window = { fontScale: 1, height: 800, scale: 1, width };
    await act(() => Dimensions.set({ screen: window, window }));
    types.push(result.current.deviceType);
  }
  expect(types).toEqual(['mobile', 'mobile', 'tablet', 'tablet', 'desktop']);
  expect(result.current).toMatchObject({ isDesktop: true, isMobile: false, isTablet: false });
});
