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

// What it takes to keep the 4.5 that text needs on an off-white page too.
const MIN_CONTRAST = 4.83;

function contrastWithWhite(color: string): number {
  const [red = 0, green = 0, blue = 0] = toChannels(color)
    .map((channel) => channel / 255)
    .map((share) => (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4));
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}

/** A brand's color, darkened only as far as it takes to read as text on white, or behind white text. */
export function legibleColor(color: string): string {
  return contrastWithWhite(color) >= MIN_CONTRAST ? color : legibleColor(darkenColor(color, 0.05));
}

/** The color of a gradient at `position`, from 0 to 1. */
export function colorAt(gradient: Gradient, position: number): string | undefined {
  const stop = position * (gradient.length - 1);
  const [from, to] = gradient.slice(Math.floor(stop));
  return from && to ? mixColors(from, to, stop % 1) : from;
}
