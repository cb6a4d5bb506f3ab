import { processColor } from 'react-native';

import { fendraColors, type Gradient } from '../theming/palette';

/** Red, green and blue, each from 0 to 255. */
export function toChannels(color: string): number[] {
  const argb = processColor(color);
  return [16, 8, 0].map((shift) => (typeof argb === 'number' ? (argb >>> shift) & 0xff : 0));
}

function mixColors(from: string, to: string, amount: number): string {
  const target = toChannels(to);
  const mixed = toChannels(from).map((channel, index) =>
    Math.round(channel + ((target[index] ?? 0) - channel) * amount),
  );
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

export const lightenColor = (color: string, amount: number) => mixColors(color, fendraColors.WHITE, amount);

export const darkenColor = (color: string, amount: number) => mixColors(color, fendraColors.BLACK, amount);

/** The colour of a gradient at `position`, from 0 to 1. */
export function colorAt(gradient: Gradient, position: number): string | undefined {
  const stop = position * (gradient.length - 1);
  const [from, to] = gradient.slice(Math.floor(stop));
  return from && to ? mixColors(from, to, stop % 1) : from;
}
