/*
 * Turns Lucide icons into picture components of one build: an icon centred in a box of the given
 * size. `sign` takes a getter for the icon and the colours and returns the component; `tile` fixes
 * them to white on dark blue. The getter runs at each drawing, and after the first time `require`
 * answers from the module cache.
 */
import type { LucideProps } from 'lucide-react-native';
import { type ComponentType, createElement } from 'react';
import { View } from 'react-native';

interface DrawingProps {
  height?: number;
  width?: number;
}

// Required when first drawn: a default import would be evaluated at start.
const sign =
  (getIcon: () => ComponentType<LucideProps>, color: string, background?: string) =>
  ({ height = 56, width = 56 }: DrawingProps) => (
    <View
      aria-hidden
      style={{
        alignItems: 'center',
        backgroundColor: background,
        borderRadius: width * 0.18,
        height,
        justifyContent: 'center',
        width,
      }}
    >
      {createElement(getIcon(), { color, size: width * (background ? 0.6 : 0.9) })}
    </View>
  );

const NIGHT = '#113966';
/**
 * A background also makes the icon smaller, to leave a rim around it: at width 56 it is 33.6 wide,
 * against 50.4 without one.
 */
const tile = (getIcon: () => ComponentType<LucideProps>) => sign(getIcon, 'white', NIGHT);

/**
 * Each path is written out in its own `require` because the Metro bundler resolves only literal
 * paths, so a helper taking the icon's name would not work.
 */
export const Calories = tile(() => require('lucide-react-native/icons/flame').default);
export const Carbs = tile(() => require('lucide-react-native/icons/wheat').default);
export const Dental = tile(() => require('lucide-react-native/icons/smile').default);
export const Fat = tile(() => require('lucide-react-native/icons/droplet').default);
export const Protein = tile(() => require('lucide-react-native/icons/egg').default);
export const Sleep = tile(() => require('lucide-react-native/icons/moon').default);
export const Steps = tile(() => require('lucide-react-native/icons/footprints').default);

/** For dark grounds; the black one is for light ones. */
export const Watch = sign(() => require('lucide-react-native/icons/watch').default, 'white');
export const WatchBlack = sign(() => require('lucide-react-native/icons/watch').default, 'black');

/** On what is locked. */
export const GatekeeperLockBlack = sign(() => require('lucide-react-native/icons/lock').default, 'black');
