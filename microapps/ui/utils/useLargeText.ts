import { useIsMobile } from '@microapps/runtime/device';
import { useWindowDimensions } from 'react-native';

const LARGE = 1.3;

/** Whether words that stand side by side on a phone would no longer fit. */
export function useLargeText(): boolean {
  const { fontScale } = useWindowDimensions();
  return useIsMobile() && fontScale > LARGE;
}
