import { processColor } from 'react-native';

/** Whether light text reads better on the color. */
export function isDark(color = 'white'): boolean {
  const argb = processColor(color);
  if (typeof argb !== 'number' || argb >>> 24 === 0) return false;
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((shift) => (argb >>> shift) & 0xff);
  return 0.3 * red + 0.59 * green + 0.11 * blue < 128;
}
