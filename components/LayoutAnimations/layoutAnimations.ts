/*
 * Offers ready-made animations for a menu and for accordion sections. Call one just before the
 * state change it belongs to.
 */
import { LayoutAnimation, type LayoutAnimationConfig } from 'react-native';

const fade = (delay: number, duration: number) => ({ delay, duration, property: 'opacity', type: 'linear' }) as const;
const move = (delay: number, duration: number) => ({ delay, duration, type: 'linear' }) as const;

/**
 * Returns a function, so importing the module configures nothing.
 */
const preset = (config: LayoutAnimationConfig) => () => LayoutAnimation.configureNext(config);

// Each animates the next change of the layout, and that one only.

export const openMenu = preset({ create: fade(150, 300), duration: 450, update: move(0, 300) });

/**
 * The menu fades from 0 to 300 ms while the rest moves from 150 to 450, which ends with the total
 * duration.
 */
export const closeMenu = preset({ delete: fade(0, 300), duration: 450, update: move(150, 300) });

/**
 * Three steps without overlap: old content fades until 200 ms, the layout moves until 400, new
 * content appears until 600.
 */
export const accordianSectionChange = preset({
  create: fade(400, 200),
  delete: fade(0, 200),
  duration: 600,
  update: move(200, 200),
});
